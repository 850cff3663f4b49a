import { StyleSheet, View } from 'react-native';
import { defaultBank } from '@/assets/common/pictures';
import { ink } from '@/theme/ink';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';

const BankLogo = drawing(defaultBank);

/** The logo of the bank that has issued a tag. Without a logo, a drawn bank takes its place. */
export const IssuerLogo = ({ uri }: { uri: string | undefined }) => (
  <View style={styles.ring}>
    <ImageWithFallback uri={uri} Fallback={BankLogo} />
  </View>
);

const styles = StyleSheet.create({
  ring: {
    width: 40,
    height: 40,
    padding: 4,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 20,
    backgroundColor: ink.onDark,
  },
});
