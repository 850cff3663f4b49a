import { Image, StyleSheet, View } from 'react-native';
import { indiaPlate } from '@/assets/home/pictures';
import { frequencyText, isMotorPolicy } from '@/common/rules/policies';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { type PolicyItem, pictureOf, policyTexts, statusText } from './texts';

type PolicyCardProps = { item: PolicyItem; onPress: () => void };

/** One of the user's policies: what it covers, what it costs and when it ends. */
export function PolicyCard({ item, onPress }: PolicyCardProps) {
  const { insurer, logo, plan, rows } = policyTexts(item);
  const isMotor = isMotorPolicy(item);
  const frequency = frequencyText(item.paymentFrequency);
  const status = statusText(item);

  return (
    <Touchable activeOpacity={0.4} onPress={onPress} style={styles.card}>
      <View style={styles.header}>
        <View style={styles.logo}>
          <ImageWithFallback uri={logo} />
        </View>
        <View style={styles.names}>
          <TextComponent variant="DMSansBold14" numberOfLines={1} style={styles.insurer}>
            {insurer}
          </TextComponent>
          <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.grey}>
            {plan}
          </TextComponent>
        </View>
      </View>

      <View style={styles.body}>
        <View style={styles.rows}>
          {rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <TextComponent
                variant="DMSansRegular12"
                style={[styles.label, isMotor && styles.shortLabel, styles.grey]}
              >
                {label}
              </TextComponent>
              <TextComponent variant="DMSansSemiBold12" style={styles.value}>
                {value}
              </TextComponent>
            </View>
          ))}
        </View>
        <View style={isMotor ? styles.vehicle : styles.kind}>
          <PolicyPicture uri={pictureOf(item)} />
          {isMotor && <NumberPlate registrationNumber={item.motor?.registrationNumber} />}
        </View>
      </View>

      <View style={styles.pills}>
        <Pill text={item.subCategoryName} />
        {frequency && <Pill text={frequency} isCapitalised />}
        <Pill text={status} isCapitalised isGreen />
      </View>
    </Touchable>
  );
}

function PolicyPicture({ uri }: { uri?: string }) {
  if (!uri) return <View style={styles.picture} />;
  if (uri.endsWith('.svg')) return <SvgImage source={{ uri }} style={styles.picture} />;
  return <Image source={{ uri }} resizeMode="contain" style={styles.picture} />;
}

const NumberPlate = ({ registrationNumber = '' }: { registrationNumber?: string | null }) => (
  <View style={styles.plate}>
    <SvgImage source={{ uri: indiaPlate }} style={styles.country} />
    <View style={styles.number}>
      <TextComponent variant="DMSansSemiBold10" numberOfLines={1} style={styles.numberText}>
        {registrationNumber?.toUpperCase()}
      </TextComponent>
    </View>
  </View>
);

type PillProps = { text?: string; isCapitalised?: boolean; isGreen?: boolean };

const Pill = ({ text, isCapitalised, isGreen }: PillProps) =>
  text && (
    <View style={[styles.pill, isGreen && styles.greenPill]}>
      <TextComponent
        variant="DMSansMedium10"
        style={[styles.pillText, isCapitalised && styles.capitalised, isGreen && styles.greenText]}
      >
        {text}
      </TextComponent>
    </View>
  );

const LINE = '#EBEEF5';
const PLATE = '#1136A6';

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFF',
    boxShadow: '0px 2px 8px rgba(122, 157, 237, 0.16)',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 40, height: 40 },
  names: { flex: 1, gap: 2 },
  insurer: { color: ink.text },
  grey: { color: '#6A6D76' },
  body: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: LINE,
  },
  rows: { flex: 1, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: 82 },
  // The picture of a vehicle takes more room.
  shortLabel: { width: 66 },
  value: { flex: 1, color: ink.text },
  vehicle: { width: '40%', alignItems: 'center', gap: 4 },
  kind: { width: '20%', alignItems: 'flex-end' },
  // Wider than its column: the texts beside it are short.
  picture: { height: Math.min(80, SIZES.width / 4.5), aspectRatio: 51 / 44 },
  plate: { flexDirection: 'row', height: 22 },
  country: { width: 20, height: 22 },
  number: {
    justifyContent: 'center',
    minWidth: 60,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: PLATE,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: '#FFF',
  },
  numberText: { color: ink.text },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: { paddingVertical: 3, paddingHorizontal: 10, borderWidth: 1, borderColor: ink.line, borderRadius: 20 },
  pillText: { color: '#393D48' },
  capitalised: { textTransform: 'capitalize' },
  greenPill: { borderColor: '#E7F7F0', backgroundColor: '#E7F7F0' },
  greenText: { color: '#0C7B4D' },
});
