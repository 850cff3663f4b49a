import { StyleSheet, View } from 'react-native';
import vehicleLoader from '@/assets/motor/vehicleLoader.json';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';

interface LoaderProps {
  loading: boolean;
  hasError: boolean;
  retryFunc?: () => void;
}

/** Takes the place of a page of the motor club while its data loads, and after the load failed. */
export function Loader({ loading, hasError, retryFunc }: LoaderProps) {
  if (hasError && !loading) {
    return (
      <View style={[styles.page, styles.failed]}>
        <TextComponent variant="PoppinSemiBold14" role="alert" style={styles.text}>
          Something went wrong while fetching the data!
        </TextComponent>
        <View>
          <ThemeButton title="Retry" variant="black" size="m" onPress={retryFunc} />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.page} role="progressbar" aria-label="Loading">
      <SeenAnimation source={vehicleLoader} style={styles.animation} />
      <View style={styles.words}>
        <TextComponent variant="PoppinRegular14" style={styles.text}>
          Adding vehicle to
        </TextComponent>
        <TextComponent variant="PoppinExtraBold24" style={styles.text}>
          Motor Club
        </TextComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  failed: { gap: 16, paddingHorizontal: 16 },
  animation: { width: '100%', aspectRatio: 1 },
  words: { gap: 5, marginTop: -120 },
  text: { color: ink.text, textAlign: 'center' },
});
