import { StyleSheet, View } from 'react-native';
import scoreSpark from '@/assets/credit/scoreSpark.json';
import { SIZES } from '@/theme/theme';
import { SeenAnimation } from '../SeenAnimation';
import { TextComponent } from '../TextComponent';

/** Announces the free check of the credit score. The card can't be pressed. */
export const CreditScore = () => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <View style={styles.line}>
        <TextComponent variant="DMSansBold16" style={styles.title}>
          Credit Score
        </TextComponent>
        <TextComponent variant="DMSansMedium12" style={styles.soon}>
          Coming soon...
        </TextComponent>
      </View>
      <TextComponent variant="DMSansMedium12" style={styles.text}>
        Check your Credit Score for FREE
      </TextComponent>
    </View>
    <SeenAnimation source={scoreSpark} style={styles.spark} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    width: SIZES.width - 20,
    height: 90,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: '#1F1F2D',
    boxShadow: '0px 4px 12px rgba(7, 12, 26, 0.16)',
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: '#FFFFFF' },
  soon: { color: '#D4F064' },
  text: { color: '#73738C' },
  spark: { width: 50, height: 50 },
});
