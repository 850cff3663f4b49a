import { isValidElement, type ReactNode, useEffect } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { speak } from '@/platform/reader';
import { TextComponentVariant, type TextVariantName } from './textVariants';

export type { TextVariantName } from './textVariants';

export type TextComponentProps = TextProps & {
  /** Its face, size and spacing win over `style`, which adds colour, alignment and margins. */
  variant?: TextVariantName;
};

const variants: Partial<Record<string, TextStyle>> = TextComponentVariant;

/** With the role "alert" or "status" it is said as soon as it appears, and again when it changes. */
export function TextComponent({ variant, style, ...props }: TextComponentProps) {
  const Drawn = props.role === 'alert' || props.role === 'status' ? SpokenText : Text;
  return <Drawn {...props} style={variant ? [style, variants[variant]] : style} />;
}

const words = (content: ReactNode): string => {
  if (Array.isArray(content)) return content.map(words).join('');
  if (isValidElement<{ children?: ReactNode }>(content)) return words(content.props.children);
  return typeof content === 'string' || typeof content === 'number' ? String(content) : '';
};

function SpokenText(props: TextProps) {
  const text = words(props.children);
  useEffect(() => {
    if (text) speak(text);
  }, [text]);
  return <Text {...props} />;
}
