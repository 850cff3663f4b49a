import { ScrollView, StyleSheet } from 'react-native';
import type { Id } from '@/api/types/common';
import { radioOff } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface ChoicesProps<Value> {
  choices: { key: Id; label: string; value: Value }[];
  onChoose: (value: Value) => void;
}

/** What the user may say next. */
export const Choices = <Value,>({ choices, onChoose }: ChoicesProps<Value>) => (
  <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
    <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.text}>
      Choose an appropriate action
    </TextComponent>
    {choices.map(({ key, label, value }) => (
      <Touchable key={key} aria-label={label} onPress={() => onChoose(value)} style={styles.choice}>
        <SvgImage source={{ uri: radioOff('#9AA5B8') }} style={styles.mark} />
        <TextComponent variant="DMSansMedium14" style={[styles.text, styles.label]}>
          {label}
        </TextComponent>
      </Touchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: SIZES.height * 0.5,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
    boxShadow: '0px -2px 12px rgba(7, 12, 26, 0.12)',
  },
  content: { gap: 8, padding: 16, paddingBottom: 24 },
  text: { color: ink.text },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
  },
  mark: { width: 20, height: 20 },
  label: { flex: 1 },
});
