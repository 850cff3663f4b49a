/*
 * Shows a yes-or-no question as one line and reports the opposite of the current value on a press.
 * The picture follows the value that the parent passes back. A question without an answer counts
 * as off, so the first press gives true and the next exactly false, which `Questions` checks for
 * to empty a follow-up.
 */
import { StyleSheet } from 'react-native';
import { toggleOff, toggleOn } from '@/assets/leads/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { InputProps } from './input';

/** Yes or no; the whole line can be pressed. */
export const SwitchAnswer = ({ field, value, onChange }: Pick<InputProps, 'field' | 'value' | 'onChange'>) => (
  <Touchable
    role="switch"
    aria-label={field.name}
    aria-checked={!!value}
    disabled={field.readonly}
    onPress={() => onChange({ name: field.fieldName, value: !value })}
    style={styles.row}
  >
    <TextComponent variant="DMSansMedium14" style={styles.label}>
      {field.name}
    </TextComponent>
    <SvgImage source={{ uri: value ? toggleOn : toggleOff }} style={styles.toggle} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, color: ink.text },
  toggle: { width: 48, height: 32 },
});
