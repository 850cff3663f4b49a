import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import type { TouchableProps } from '@/ui/Touchable';
import { ErrorText } from '../ErrorText';
import { PrefixIcon } from './PrefixIcon';
import { BlendingText, useBlend } from './useBlend';
import { AnswerButton, WithMessage } from './WithMessage';

type FloatingBoxProps = TouchableProps & {
  label?: string;
  /** The label has moved up, above the value. */
  isRaised: boolean;
  /** It glides there. Otherwise it jumps. */
  glides?: boolean;
  isFocused?: boolean;
  hasError?: boolean;
  message?: string;
  isFlat?: boolean;
  prefixIconType?: string;
  inputV2?: boolean;
  end?: ReactNode;
  children: ReactNode;
};

/** The pill of the plain fields. Its label moves up once there is a value. */
export function FloatingBox({
  label,
  isRaised,
  glides,
  isFocused,
  hasError,
  message,
  isFlat,
  prefixIconType,
  inputV2,
  end,
  children,
  role = 'none',
  ...pressProps
}: FloatingBoxProps) {
  const border = isFocused ? COLORS.primaryText : COLORS.secondGreyBorder;
  return (
    <WithMessage hasError={hasError} message={message} style={!inputV2 && styles.fill}>
      <AnswerButton
        {...pressProps}
        role={role}
        activeOpacity={1}
        style={[
          styles.box,
          {
            borderColor: hasError ? COLORS.errorBorderColor : border,
            backgroundColor: hasError ? COLORS.inputErrorBackground : COLORS.whiteColor,
          },
          isFlat && styles.flat,
        ]}
      >
        <PrefixIcon type={prefixIconType} />
        <View style={styles.content}>
          {glides ? (
            <GlidingLabel isRaised={isRaised}>{label}</GlidingLabel>
          ) : (
            <TextComponent numberOfLines={1} style={[styles.label, isRaised && styles.raised]}>
              {label}
            </TextComponent>
          )}
          <View style={styles.value}>{children}</View>
        </View>
        {end}
      </AnswerButton>
      <ErrorText hasError={hasError} message={message} />
    </WithMessage>
  );
}

function GlidingLabel({ isRaised, children }: { isRaised: boolean; children: ReactNode }) {
  const glide = useBlend(isRaised);
  const place = { top: glide(18, RAISED.top), fontSize: glide(16, RAISED.fontSize) };
  return (
    <BlendingText numberOfLines={1} style={[styles.label, place, { color: glide(COLORS.primaryText, RAISED.color) }]}>
      {children}
    </BlendingText>
  );
}

/** The face of a value inside the box. */
export const valueText = {
  color: COLORS.primaryText,
  fontFamily: FONTS.plusJakartaSansMedium,
  fontSize: 16,
} as const;

const RAISED = { top: 6, color: COLORS.greyText, fontSize: 10 };
const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 60,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 30,
  },
  flat: { height: 44, paddingHorizontal: 1, borderWidth: 0, borderRadius: 0 },
  content: { flex: 1, height: '100%', justifyContent: 'center' },
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    color: COLORS.primaryText,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 16,
  },
  raised: RAISED,
  value: { height: '100%', paddingTop: 14, justifyContent: 'center' },
});
