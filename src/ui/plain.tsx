import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { COLORS, SIZES } from '@/theme/theme';
import { OnboardButton } from './buttons/OnboardButton';
import { SheetLayer } from './SheetLayer';
import { TextComponent } from './TextComponent';

// What stands in for a part of a feature that is not built yet. The feature draws its own in the same place.

/** A section of the home: its name. */
export const PlainSection = ({ title }: { title: string }) => (
  <View style={styles.section}>
    <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.title}>
      {title}
    </TextComponent>
  </View>
);

/** A tab: its name; the tab bar leads on. */
export function PlainTab({ title }: { title: string }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.tab, { paddingTop: top }]}>
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        {title}
      </TextComponent>
    </View>
  );
}

/** A sheet: its name, and the way out. */
export const PlainSheet = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <SheetLayer onClose={onClose}>
    <View style={styles.sheet}>
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        {title}
      </TextComponent>
      <OnboardButton title="Close" variant="outlined" showArrow={false} onPress={onClose} />
    </View>
  </SheetLayer>
);

const styles = StyleSheet.create({
  section: {
    width: SIZES.width - 32,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.whiteColor },
  sheet: {
    gap: 24,
    padding: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.whiteColor,
  },
  title: { color: COLORS.primaryText },
});
