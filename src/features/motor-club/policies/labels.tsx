import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { defaultInsurer } from '@/assets/common/pictures';
import { getPolicyXml } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useToday } from '@/ui/useToday';
import { StatusPill } from '../club/ServiceCard';

export const RED = '#B60C28';
/** The lines of a card whose policy has run out. */
export const PINK = '#F7C3CB';

export const shortDate = (date: string | undefined) => (date ? dayjs(date).format('D MMM YYYY') : '');

export interface InsuranceStatusHeaderProps {
  /** Undefined without a policy: then there is no pill. */
  isExpired: boolean | undefined;
  /** Expired, or to be renewed soon. */
  isRed?: boolean;
  expiryDate?: string;
}

function expiryText({ isExpired, isRed, expiryDate }: InsuranceStatusHeaderProps, today: number) {
  if (isExpired) return `expired on ${shortDate(expiryDate)}`;
  if (!isRed) return `valid till ${shortDate(expiryDate)}`;
  // Today doesn't count.
  const days = dayjs(expiryDate).diff(dayjs(today).endOf('day'), 'day');
  return `expires in ${days ? `${days} day(s)` : ''}`;
}

const Expiry = (props: InsuranceStatusHeaderProps) => (
  <TextComponent variant="DMSansRegular12" style={[styles.expiry, props.isRed && styles.red]}>
    {expiryText(props, useToday())}
  </TextComponent>
);

/** Whether a vehicle is insured, and until when. */
export const InsuranceStatusHeader = (props: InsuranceStatusHeaderProps) => (
  <View style={styles.row}>
    <SvgImage source={{ uri: getPolicyXml() }} style={styles.icon} />
    <TextComponent variant="DMSansSemiBold16" style={styles.text}>
      Insurance
    </TextComponent>
    {props.isExpired !== undefined && (
      <StatusPill text={props.isExpired ? 'Expired' : 'Active'} isGood={!props.isExpired} />
    )}
    {props.expiryDate && <Expiry {...props} />}
  </View>
);

const DefaultInsurer = drawing(defaultInsurer);

interface InsurerPlanLabelProps {
  logoUrl?: string;
  companyName?: string;
  planName?: string;
}

export const InsurerPlanLabel = ({ logoUrl, companyName, planName }: InsurerPlanLabelProps) => (
  <View style={styles.insurer}>
    <View style={styles.logo}>
      <ImageWithFallback uri={logoUrl} Fallback={DefaultInsurer} />
    </View>
    <View style={styles.names}>
      <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.text}>
        {companyName}
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.muted}>
        {planName || 'N/A'}
      </TextComponent>
    </View>
  </View>
);

export const MismatchPill = () => (
  <View style={styles.pill}>
    <View style={styles.dot} />
    <TextComponent variant="DMSansSemiBold10" style={styles.pillText}>
      Policy mismatch
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  // Narrow gaps, so that the date fits into the same line.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 8, columnGap: 4 },
  icon: { width: 24, height: 24, marginRight: 4 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  expiry: { flexGrow: 1, color: ink.muted, textAlign: 'right' },
  red: { color: RED },
  insurer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 44, height: 44, padding: 4, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  names: { flex: 1, gap: 4 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 11,
    backgroundColor: '#FFF0DE',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#E8710A' },
  pillText: { color: '#9A4600' },
});
