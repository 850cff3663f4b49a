import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { SelectValueModalNew } from './SelectValueModalNew';
import { CaptionCard } from './shared/CaptionCard';
import { cardBox } from './shared/cardBox';
import { PrefixIcon } from './shared/PrefixIcon';
import { SelectEnd } from './shared/SelectEnd';
import { type SelectFieldProps, useSelectField } from './shared/useSelectField';

type SelectInputComponentNewProps = SelectFieldProps & {
  fieldName?: string;
  prefixIconType?: string;
  /** The options are loaded again when it changes. */
  asyncDepedent?: unknown;
};

export function SelectInputComponentNew({
  fieldName,
  prefixIconType,
  asyncDepedent,
  ...field
}: SelectInputComponentNewProps) {
  const { shown, isLoading, sheet, pressProps } = useSelectField(field, asyncDepedent);
  const { label, hasError, disabled } = field;
  return (
    <CaptionCard caption={fieldName}>
      <Touchable
        activeOpacity={1}
        {...pressProps}
        aria-label={[fieldName || (shown && label), shown || label].filter(Boolean).join(' ')}
        style={[cardBox.box, hasError && cardBox.error, disabled && cardBox.disabled]}
      >
        <PrefixIcon type={prefixIconType} />
        <TextComponent numberOfLines={1} style={[cardBox.text, !shown && cardBox.placeholder]}>
          {shown || label}
        </TextComponent>
        {!disabled && <SelectEnd isLoading={isLoading} />}
      </Touchable>
      <SelectValueModalNew {...sheet} />
    </CaptionCard>
  );
}
