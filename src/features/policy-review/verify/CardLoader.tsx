import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { Skeleton } from '@/ui/Skeleton';

const colors = { color: '#E4E9F2', shine: '#FFF' };
/** The bars in each row of figures. */
const rows = [2, 3, 3];

/** Three pale cards while the found policies are loading. */
export const CardLoader = () => (
  <View role="progressbar" aria-label="Loading" style={styles.cards}>
    {[1, 2, 3].map((card) => (
      <View key={card} style={styles.card}>
        <View style={styles.row}>
          <Skeleton {...colors} width={48} height={48} />
          <View style={styles.texts}>
            <Skeleton {...colors} width="80%" height={14} radius={7} />
            <Skeleton {...colors} width="50%" height={10} radius={5} />
          </View>
        </View>
        {rows.map((count, row) => (
          <View key={row} style={styles.row}>
            {Array.from({ length: count }, (_, bar) => (
              <Skeleton key={bar} {...colors} width={72} height={10} radius={5} />
            ))}
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: 12, padding: 16 },
  card: {
    justifyContent: 'space-between',
    height: 180,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 8 },
});
