import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { Mark } from './Mark';

interface OptionRowProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One answer of a list with a single choice. */
export const OptionRow = ({ label, isChosen, onPress }: OptionRowProps) => (
  <Touchable
    role="radio"
    aria-label={label}
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <TextComponent variant="DMSansMedium14" style={[styles.label, isChosen && { color: ink.text }]}>
      {label}
    </TextComponent>
    <Mark isChosen={isChosen} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  chosen: { borderColor: ink.brand, backgroundColor: '#F5F8FF' },
  label: { flex: 1, color: '#5B6478' },
});
