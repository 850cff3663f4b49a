import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { moreColumn, unlink } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { checkCircle } from '@/ui/icons/line';
import { Pill } from '@/ui/Pill';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface SourceCardProps {
  icon: string;
  title: string;
  /** A second icon, after the title. */
  sign?: string;
  /** Under the title. */
  text?: string;
  /** Left out where a source has no state. */
  isSynced?: boolean;
  /** The consent page is on its way. */
  isBusy?: boolean;
  onMore: () => void;
}

const synced = { text: 'Synced', icon: checkCircle, colors: { color: '#7A4F00', backgroundColor: '#FFF2D6' } };
const unlinked = { text: 'Unlinked', icon: unlink, colors: { color: '#B3230C', backgroundColor: '#FDE8E5' } };

/** One account from which policies come. */
export const SourceCard = ({ icon, title, sign, text, isSynced, isBusy, onMore }: SourceCardProps) => (
  <View style={styles.card}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.title}>
          {title}
        </TextComponent>
        {sign && <SvgImage source={{ uri: sign }} style={styles.sign} />}
      </View>
      {!!text && (
        <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.text}>
          {text}
        </TextComponent>
      )}
      {isSynced !== undefined && <Pill {...(isSynced ? synced : unlinked)} />}
    </View>
    <Touchable aria-label={`More about ${text ?? title}`} hitSlop={12} loading={isBusy} onPress={onMore}>
      {isBusy ? (
        <ActivityIndicator size="small" color={ink.brand} style={styles.more} />
      ) : (
        <SvgImage source={{ uri: moreColumn(ink.text) }} style={styles.more} />
      )}
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  title: { flexShrink: 1, color: ink.text },
  sign: { width: 16, height: 16 },
  text: { color: ink.muted },
  more: { width: 24, height: 24 },
});
