import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';

/** One line for each text, behind a small dot. */
export const Points = ({ texts }: { texts: string[] | null | undefined }) => (
  <View style={styles.list}>
    {texts?.map((text, index) => (
      <View key={index} style={styles.row}>
        <View style={styles.dot} />
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          {text}
        </TextComponent>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', gap: 10 },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: '#A3AEC2' },
  text: { flex: 1, color: '#374257' },
});
