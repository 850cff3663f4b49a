import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';

/** How many there are, on a small disc. */
export const CountBadge = ({ count, color = ink.danger }: { count: number | string; color?: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <TextComponent variant="DMSansSemiBold10" style={styles.count}>
      {count}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 10,
  },
  count: { color: ink.onDark },
});
