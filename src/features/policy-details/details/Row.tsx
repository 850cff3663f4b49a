import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** A label and its value, which may take several lines. */
export const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <TextComponent variant="DMSansRegular12" style={styles.label}>
      {label}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold12" style={styles.value}>
      {children}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  label: { width: 120, color: ink.muted },
  value: { flex: 1, color: ink.text },
});
