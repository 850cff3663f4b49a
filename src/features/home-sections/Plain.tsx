import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, SIZES } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';

/** What a section of the home shows until it is built: its name. */
export const PlainSection = ({ title }: { title: string }) => (
  <View style={styles.section}>
    <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.title}>
      {title}
    </TextComponent>
  </View>
);

/** What a tab shows until it is built; the tab bar leads on. */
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

const styles = StyleSheet.create({
  section: {
    width: SIZES.width - 32,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: '#DDE0EE',
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.whiteColor },
  title: { color: COLORS.primaryText },
});
