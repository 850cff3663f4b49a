import { StyleSheet, View } from 'react-native';
import { BareInput } from '@/forms/shared/BareInput';
import { MessageText, WithMessage } from '@/forms/shared/WithMessage';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { pencil } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { TickBox } from '../TickBox';
import { added, type Contact, type Way, ways } from './contacts';

interface ContactBoxProps {
  way: Way;
  contact: Contact;
  onChange: (change: Partial<Contact>) => void;
  isEditing: boolean;
  onEdit: (isEditing: boolean) => void;
  /** The access is off, and the box takes no taps. */
  isResting: boolean;
}

/** One way to notify a member: whether it is on, and the number or address. */
export function ContactBox({ way, contact, onChange, isEditing, onEdit, isResting }: ContactBoxProps) {
  const { name, icon, missing, placeholder, keyboardType, clean, mayAdd } = ways[way];
  const { value, text, isOn, error } = contact;
  const isReady = mayAdd(text.trim());

  const add = () => {
    onChange(added(way, contact));
    onEdit(false);
  };

  return (
    <WithMessage message={error} style={styles.group}>
      <View style={[styles.box, isOn && styles.on, isResting && styles.resting]}>
        <View style={styles.row}>
          <TickBox
            label={`Notify by ${name}`}
            isTicked={isOn}
            disabled={isResting || !value}
            onPress={() => onChange({ isOn: !isOn, error: '' })}
          />
          <Touchable
            aria-label={`Change ${name}: ${value || missing}`}
            disabled={isResting}
            onPress={() => onEdit(true)}
            style={[styles.row, styles.value]}
          >
            <SvgImage source={{ uri: icon(isResting ? '#8D9AB3' : ink.text) }} style={styles.icon} />
            <TextComponent
              variant="DMSansMedium14"
              numberOfLines={1}
              style={[styles.text, { color: value ? ink.text : ink.muted }]}
            >
              {value || missing}
            </TextComponent>
            <SvgImage source={{ uri: pencil(ink.brand) }} style={styles.pencil} />
          </Touchable>
        </View>
        {(isEditing || !!error) && !isResting && (
          <View style={[styles.row, styles.editor]}>
            <BareInput
              autoFocus
              aria-label={placeholder}
              aria-invalid={!!error}
              placeholder={placeholder}
              placeholderTextColor={ink.muted}
              keyboardType={keyboardType}
              autoCapitalize="none"
              value={text}
              onChangeText={(typed) => onChange({ text: clean(typed, text) })}
              onSubmitEditing={() => isReady && add()}
              style={styles.input}
            />
            <Touchable aria-label={`Add ${name}`} hitSlop={10} disabled={!isReady} onPress={add}>
              <TextComponent variant="DMSansSemiBold14" style={{ color: isReady ? ink.brand : '#8D9AB3' }}>
                Add
              </TextComponent>
            </Touchable>
          </View>
        )}
      </View>
      {!!error && (
        <MessageText variant="DMSansMedium12" role="alert" style={styles.error}>
          {error}
        </MessageText>
      )}
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  group: { gap: 6 },
  box: { borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  on: { borderColor: ink.brand },
  resting: { opacity: 0.7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 12 },
  value: { flex: 1, gap: 8, minHeight: 48, paddingLeft: 0, paddingRight: 12 },
  icon: { width: 20, height: 20 },
  text: { flex: 1 },
  pencil: { width: 16, height: 16 },
  editor: { paddingRight: 12, borderTopWidth: 1, borderColor: ink.line },
  input: {
    flex: 1,
    height: 48,
    fontFamily: FONTS.dmSansRegular,
    fontSize: 14,
    color: ink.text,
  },
  error: { color: '#B21212' },
});
