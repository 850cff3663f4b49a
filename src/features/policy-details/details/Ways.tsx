import { StyleSheet, View } from 'react-native';
import { cornerDecoration } from '@/assets/common/pictures';
import { help } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export const COMING = 'Coming soon...';

interface WayProps {
  title: string;
  icon: (color: string) => string;
  /** There is nothing to show yet. */
  isComing?: boolean;
  onPress: () => void;
}

/** One of the two large buttons. */
export const Tile = ({ title, icon, isComing, onPress }: WayProps) => (
  <Touchable disabled={isComing} onPress={onPress} style={[styles.tile, isComing && styles.greyTile]}>
    <SvgImage source={{ uri: cornerDecoration() }} style={styles.corner} />
    <View style={styles.tileTitle}>
      <SvgImage source={{ uri: icon(ink.onDark) }} style={styles.icon} />
      <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={[styles.onDark, styles.fits]}>
        {title}
      </TextComponent>
    </View>
    {isComing && (
      <View style={styles.strip}>
        <TextComponent variant="DMSansMedium10" style={styles.onDark}>
          {COMING}
        </TextComponent>
      </View>
    )}
  </Touchable>
);

/** One of the small buttons in a row, with a title of two lines. */
export const Column = ({ title, icon, isComing, onPress }: WayProps) => (
  <Touchable disabled={isComing} onPress={onPress} style={styles.column}>
    <View style={styles.disc}>
      <SvgImage source={{ uri: icon(isComing ? '#8D9AB2' : ink.brand) }} style={styles.icon} />
    </View>
    <TextComponent variant="DMSansMedium12_5" style={[styles.label, isComing && styles.grey]}>
      {title}
    </TextComponent>
    {isComing && (
      <TextComponent variant="DMSansRegular10" style={[styles.label, styles.grey]}>
        {COMING}
      </TextComponent>
    )}
  </Touchable>
);

interface FaqFooterProps {
  /** Shows "Coming soon...". */
  isComing: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/** The button to the questions, fixed at the foot of a policy's page. */
export const FaqFooter = ({ isComing, isDisabled, onPress }: FaqFooterProps) => (
  <Touchable disabled={isDisabled} onPress={onPress} style={styles.footer}>
    <View>
      <TextComponent variant="DMSansSemiBold16_4" style={isDisabled ? styles.grey : styles.dark}>
        Frequently asked questions
      </TextComponent>
      {isComing && (
        <TextComponent variant="DMSansRegular12" style={styles.grey}>
          {COMING}
        </TextComponent>
      )}
    </View>
    <SvgImage source={{ uri: help(isDisabled ? ink.muted : ink.brand) }} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { flex: 1, height: 70, borderRadius: 12, backgroundColor: '#0D246B', overflow: 'hidden' },
  greyTile: { backgroundColor: ink.muted },
  corner: { position: 'absolute', top: 0, right: 0, width: 48, height: 48 },
  tileTitle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  icon: { width: 20, height: 20 },
  onDark: { color: ink.onDark },
  fits: { flexShrink: 1 },
  strip: { alignItems: 'center', paddingVertical: 3, backgroundColor: '#6B7790' },
  column: { flex: 1, alignItems: 'center', gap: 6 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 24,
    backgroundColor: ink.onDark,
  },
  label: { textAlign: 'center', color: ink.text },
  grey: { color: ink.muted },
  dark: { color: ink.text },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 80,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: ink.line,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
  },
});
