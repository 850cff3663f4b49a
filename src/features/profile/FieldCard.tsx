import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { Fields, type FieldsProps } from '@/ui/Fields';

/** The fields of one page. */
export const FieldCard = (props: Omit<FieldsProps, 'style'>) => <Fields {...props} style={styles.card} />;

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
