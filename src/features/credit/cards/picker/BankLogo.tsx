import { StyleSheet, View } from 'react-native';
import { defaultBank } from '@/assets/common/pictures';
import { ink } from '@/theme/ink';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';

const AnyBank = drawing(defaultBank);

/** Round; a sign for any bank where the logo is missing. */
export const BankLogo = ({ uri }: { uri?: string }) => (
  <View style={styles.disc}>
    <ImageWithFallback uri={uri} Fallback={AnyBank} />
  </View>
);

const styles = StyleSheet.create({
  disc: { width: 32, height: 32, padding: 4, borderRadius: 16, backgroundColor: ink.onDark, overflow: 'hidden' },
});
