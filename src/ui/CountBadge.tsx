import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';

/** How many there are, on a small disc. */
export const CountBadge = ({ count, color = ink.danger }: { count: number | string; color?: string }) => (
  <TextComponent variant="DMSansSemiBold10" style={[styles.badge, { backgroundColor: color }]}>
    {count}
  </TextComponent>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    lineHeight: 20,
    textAlign: 'center',
    color: ink.onDark,
    overflow: 'hidden',
  },
});
