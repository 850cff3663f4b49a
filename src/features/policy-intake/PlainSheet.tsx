import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { SheetLayer } from '@/ui/SheetLayer';
import { TextComponent } from '@/ui/TextComponent';

/** What a sheet shows until it is built: its name, and the way out. */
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
  sheet: {
    gap: 24,
    padding: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.whiteColor,
  },
  title: { color: COLORS.primaryText },
});
