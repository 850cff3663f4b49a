import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { check } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';

/** Round, with a tick when its card is chosen. */
export const Mark = ({ isChosen, style }: { isChosen: boolean; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.mark, isChosen && styles.chosen, style]}>
    {isChosen && <SvgImage source={{ uri: check(ink.onDark) }} style={styles.tick} />}
  </View>
);

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderColor: '#B3BFD8',
    borderRadius: 10,
    backgroundColor: ink.onDark,
  },
  chosen: { borderColor: ink.brand, backgroundColor: ink.brand },
  tick: { width: 14, height: 14 },
});
