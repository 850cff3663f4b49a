import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { Touchable } from './Touchable';

interface SwitchProps {
  label: string;
  isOn: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Moves only when `isOn` changes, not with the tap. */
export const Switch = ({ label, isOn, disabled, onPress }: SwitchProps) => (
  <Touchable
    role="switch"
    aria-label={label}
    aria-checked={isOn}
    hitSlop={10}
    disabled={disabled}
    onPress={onPress}
    style={[styles.track, isOn && styles.on, disabled && styles.resting]}
  >
    <View style={styles.knob} />
  </Touchable>
);

const styles = StyleSheet.create({
  track: { width: 40, height: 24, padding: 2, borderRadius: 12, alignItems: 'flex-start', backgroundColor: '#8D9AB3' },
  on: { alignItems: 'flex-end', backgroundColor: ink.good },
  resting: { opacity: 0.5 },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: ink.onDark },
});
