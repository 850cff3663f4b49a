import { StyleSheet, View } from 'react-native';
import { seal } from '@/assets/icons';
import { buildPortfolio, gmailCard } from '@/assets/intake/pictures';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const RoundArrow = () => (
  <View style={styles.arrow}>
    <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.small} />
  </View>
);

/** Opens the sheet that explains how policies are protected. */
export const BuildPortfolioCard = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.portfolio}>
    <SvgImage source={{ uri: buildPortfolio }} style={styles.folder} />
    <TextComponent variant="DMSansMedium14" style={styles.portfolioText}>
      Build your first ever Insurance Portfolio. 100% safe & secure.
    </TextComponent>
    <RoundArrow />
  </Touchable>
);

interface PolicyClickCardProps {
  title: string;
  /** A picture string. */
  icon: string;
  onPress: () => void;
  loading?: boolean;
}

/** One way to add a policy. Two tiles stand in a row. */
export const PolicyClickCard = ({ title, icon, onPress, loading }: PolicyClickCardProps) => (
  <Touchable aria-label={title} loading={loading} onPress={onPress} style={[styles.tile, loading && styles.busy]}>
    <SvgImage source={{ uri: icon }} style={styles.tileIcon} />
    <View style={styles.tileFoot}>
      <TextComponent variant="DMSansSemiBold14_2" numberOfLines={3} style={styles.tileTitle}>
        {title}
      </TextComponent>
      <RoundArrow />
    </View>
  </Touchable>
);

export const GmailCard = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.gmail}>
    <View style={styles.gmailContent}>
      <View style={styles.gmailTexts}>
        <TextComponent variant="DMSansSemiBold16" style={styles.light}>
          Sync from Gmail
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.pale}>
          {'Automatically fetch your \ninsurance policies to save time'}
        </TextComponent>
        <View style={styles.pill}>
          <TextComponent variant="DMSansSemiBold14" style={styles.light}>
            Fetch policy
          </TextComponent>
          <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.small} />
        </View>
      </View>
      <SvgImage source={{ uri: gmailCard }} style={styles.mailbox} />
    </View>
    <View style={styles.strip}>
      <SvgImage source={{ uri: seal(ink.onDark) }} style={styles.small} />
      <TextComponent variant="DMSansSemiBold10" style={styles.light}>
        Approved by Google
      </TextComponent>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: ink.brand,
  },
  small: { width: 16, height: 16 },
  light: { color: ink.onDark },
  portfolio: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ink.onDark,
    boxShadow: '0px 2px 8px rgba(13, 36, 107, 0.12)',
  },
  folder: { width: 48, height: 48 },
  portfolioText: { flex: 1, color: ink.muted },
  tile: {
    justifyContent: 'space-between',
    gap: 12,
    width: (SIZES.width - 40) / 2,
    minHeight: 116,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  busy: { opacity: 0.5 },
  tileIcon: { width: 40, height: 40 },
  tileFoot: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  tileTitle: { flex: 1, color: ink.text },
  gmail: { borderRadius: 12, backgroundColor: '#0D246B', overflow: 'hidden' },
  gmailContent: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  gmailTexts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  pale: { color: '#D5DFFF' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: ink.brand,
  },
  mailbox: { width: 110, height: 96 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 6,
    backgroundColor: '#0A7F4F',
  },
});
