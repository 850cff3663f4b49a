import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

interface FactRowsProps {
  rows: [label: string, value: string | undefined][];
  /** Stands for a value that is missing; without it the row is left out. */
  missing?: string;
}

/** Labels and what belongs to them, which may be long. */
export const FactRows = ({ rows, missing }: FactRowsProps) =>
  rows.map(([label, value]) => {
    const text = value || missing;
    return (
      text && (
        <View key={label} style={styles.row}>
          <TextComponent variant="DMSansRegular12" style={styles.label}>
            {label}
          </TextComponent>
          <TextComponent variant="DMSansSemiBold12" numberOfLines={5} style={styles.value}>
            {text}
          </TextComponent>
        </View>
      )
    );
  });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  label: { width: 108, color: ink.muted },
  value: { flex: 1, color: ink.text },
});
