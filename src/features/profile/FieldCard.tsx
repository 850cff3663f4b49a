import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';

/** The fields of one page. */
export const FieldCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
});
