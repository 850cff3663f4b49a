import { createContext, type ReactNode, useContext, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useErrorMark } from '@/ui/FormScroll';
import { TextComponent, type TextComponentProps } from '@/ui/TextComponent';
import { Touchable, type TouchableProps } from '@/ui/Touchable';

const Message = createContext<{ id?: string; message?: string }>({});

interface WithMessageProps {
  /** What is wrong with the answer, or said about it. */
  message?: string;
  hasError?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Around a control and its message, which is then said with the control: a `BareInput` or `AnswerButton`, and an
 * `ErrorText` or `MessageText`. A `FormScroll` leads to it.
 */
export function WithMessage({ message, hasError = !!message, style, children }: WithMessageProps) {
  const id = useId();
  const mark = useErrorMark(hasError);
  return (
    <View ref={mark} style={style}>
      <Message value={message ? { id, message } : {}}>{children}</Message>
    </View>
  );
}

/** Browsers find the message by its id, phones need its words. */
export function useMessage() {
  const { id, message } = useContext(Message);
  return message ? { 'aria-describedby': id, accessibilityHint: message } : undefined;
}

/** The part of a field that the user presses. Around a text field, with the role "none", screen readers skip it. */
export function AnswerButton(props: TouchableProps) {
  const message = useMessage();
  return <Touchable {...(props.role !== 'none' && message)} {...props} />;
}

export const MessageText = (props: TextComponentProps) => <TextComponent id={useContext(Message).id} {...props} />;
