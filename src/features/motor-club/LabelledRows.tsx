import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** Labels and values in two equal columns; "N/A" stands for what is missing. */
export const LabelledRows = ({ rows }: { rows: [label: string, value: string | null | undefined][] }) => (
  <View style={styles.rows}>
    {rows.map(([label, value]) => (
      <View key={label} style={styles.row}>
        <TextComponent variant="DMSansRegular12" style={styles.label}>
          {label}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold12" style={styles.value}>
          {value || 'N/A'}
        </TextComponent>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { width: '100%', gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1, color: ink.muted },
  value: { flex: 1, color: ink.text },
});
