/*
 * Shows the stored choice in a box and opens the list of choices in a sheet, on a tap or by itself
 * when the field has `autoFocus`. The way it was opened is the only state, and it decides whether
 * the sheet offers a way back. A choice closes the sheet and goes to `onChange`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isBlank } from '@/common/rules/field';
import { ink } from '@/theme/ink';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { AnswerBox } from './AnswerBox';
import type { InputProps } from './input';
import { OptionList } from './OptionList';

/** One of a list, which opens in a sheet. The box shows the value that is stored. */
export function SelectAnswer({ field, value, hasError, placeholder, onChange }: InputProps) {
  const { fieldName, name, readonly, autoFocus, focusChange } = field;
  const [opened, setOpened] = useState<'by a tap' | 'by itself'>();
  const close = () => setOpened(undefined);

  // An effect event reads the latest `readonly` and `focusChange` without being a dependency. The
  // sheet thus opens on mount or when `autoFocus` turns true, and not again each time the parent
  // passes a new function.
  const openItself = useEffectEvent(() => {
    if (readonly) return;
    setOpened('by itself');
    focusChange?.(fieldName, true);
  });
  useEffect(() => {
    if (autoFocus) openItself();
  }, [autoFocus]);

  // Only this way out calls `focusChange` with false; closing the sheet or choosing from it
  // doesn't.
  const goBack = () => {
    close();
    focusChange?.(fieldName, false);
  };

  return (
    <>
      <AnswerBox
        hasError={hasError}
        isActive={!!opened}
        label={isBlank(value) ? placeholder : `${name}: ${value}`}
        disabled={readonly}
        onPress={() => setOpened('by a tap')}
      >
        <TextComponent
          variant="DMSansMedium14"
          numberOfLines={1}
          style={[styles.text, isBlank(value) && styles.placeholder]}
        >
          {isBlank(value) ? placeholder : String(value)}
        </TextComponent>
        <SvgImage source={{ uri: chevronDown() }} style={styles.arrow} />
      </AnswerBox>
      {opened && (
        <OptionList
          field={field}
          value={value}
          onClose={close}
          onBack={opened === 'by itself' && focusChange ? goBack : undefined}
          onChoose={(chosen) => {
            close();
            onChange({ name: fieldName, value: chosen });
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, color: ink.text },
  placeholder: { color: '#8D9AB2' },
  arrow: { width: 16, height: 16 },
});
