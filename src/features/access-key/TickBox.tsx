import { StyleSheet, View } from 'react-native';
import { Choice } from '@/forms/shared/Choice';
import { ink } from '@/theme/ink';
import { check } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';

interface TickBoxProps {
  label: string;
  isTicked: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export const TickBox = ({ label, isTicked, disabled, onPress }: TickBoxProps) => (
  <Choice role="checkbox" isChosen={isTicked} aria-label={label} hitSlop={12} disabled={disabled} onPress={onPress}>
    <View style={[styles.box, isTicked && styles.ticked, disabled && styles.resting]}>
      {isTicked && <SvgImage source={{ uri: check(ink.onDark) }} style={styles.tick} />}
    </View>
  </Choice>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderWidth: 2,
    borderColor: '#8D9AB3',
    borderRadius: 6,
    backgroundColor: ink.onDark,
  },
  ticked: { borderColor: ink.brand, backgroundColor: ink.brand },
  resting: { opacity: 0.4 },
  tick: { width: 14, height: 14 },
});
