import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BaseCard } from '@/ui/cards/BaseCard';

interface AnswerBoxProps {
  hasError: boolean;
  isActive: boolean;
  /** Of the page, or of a question that is still to be answered. */
  fill?: string;
  label?: string;
  disabled?: boolean;
  onPress?: () => void;
  children: ReactNode;
}

/** The frame of an input: red where something is wrong, blue while it is being answered. */
export const AnswerBox = ({
  hasError,
  isActive,
  fill = '#FFF',
  label,
  disabled,
  onPress,
  children,
}: AnswerBoxProps) => (
  <BaseCard
    variant={hasError ? 'ERROR_INPUT_BORDER' : 'ACTIVE_INPUT_BORDER'}
    shadow={hasError || isActive}
    width="100%"
    height={44}
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={[
      styles.box,
      { borderColor: hasError ? '#E72445' : isActive ? '#4070FF' : '#DDE0EE', backgroundColor: fill },
    ]}
  >
    {children}
  </BaseCard>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
});
