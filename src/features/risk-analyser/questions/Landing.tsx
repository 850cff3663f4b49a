import { StyleSheet, View } from 'react-native';
import nivoraIndicator from '@/assets/risk/nivoraIndicator.json';
import { ink } from '@/theme/ink';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';

/** Explains what the questions of the sign-up are for. */
export const Landing = () => (
  <View style={styles.page}>
    <SeenAnimation source={nivoraIndicator} style={{ width: '100%' }} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
        Are you aware of your insurance coverage gaps?
      </TextComponent>
      <TextComponent variant="DMSansMedium16" style={styles.text}>
        Find it now. Get a personalised report for FREE.
      </TextComponent>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 24 },
  texts: { gap: 8 },
  title: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: '#374257' },
});
