import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { ErrorText } from './ErrorText';
import { CaptionCard } from './shared/CaptionCard';
import { DateBox } from './shared/DateBox';
import { FloatingBox, valueText } from './shared/FloatingBox';
import { WithMessage } from './shared/WithMessage';
import { TextInputComponent } from './TextInputComponent';

// A member's name and date of birth. The form checks them.

interface MemberNameProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** The caller gives it once the field may complain. */
  error: string | undefined;
}

export const Input = ({ label, value, onChangeText, error }: MemberNameProps) => (
  <TextInputComponent
    inputV2
    glides
    style={{ textTransform: 'capitalize' }}
    prefixIconType="user"
    label={label}
    value={value}
    onChange={(change) => onChangeText(change.value)}
    hasError={!!error}
    message={error}
  />
);

export interface MemberDateProps {
  /** Shown as it is. */
  value: string;
  /** Opens the date picker, which is the caller's. */
  onPress: () => void;
  error?: string;
}

const LABEL = 'Date of birth';

/** The tall pill, beside `Input`. */
export const NewInputOb = ({ value, onPress, error }: MemberDateProps) => (
  <FloatingBox
    role="button"
    aria-label={`${LABEL} ${value}`.trim()}
    inputV2
    prefixIconType="calender"
    label={LABEL}
    isRaised={!!value}
    glides
    hasError={!!error}
    message={error}
    onPress={onPress}
  >
    <TextComponent numberOfLines={1} style={valueText}>
      {value}
    </TextComponent>
  </FloatingBox>
);

/** The compact box under a caption, beside `TextInputComponentNew`. */
export const NewInputFamilyDate = ({ value, onPress, error }: MemberDateProps) => (
  <CaptionCard caption={LABEL}>
    <WithMessage message={error} style={{ gap: 8 }}>
      <DateBox
        label={LABEL}
        value={value}
        placeholder={LABEL}
        hasError={!!error}
        touchedColor={ink.line}
        style={{ borderRadius: 10 }}
        onPress={onPress}
      />
      <ErrorText hasError={!!error} message={error} />
    </WithMessage>
  </CaptionCard>
);
