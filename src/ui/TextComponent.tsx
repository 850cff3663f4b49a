import { Text, type TextProps, type TextStyle } from 'react-native';
import { TextComponentVariant, type TextVariantName } from './textVariants';

export type { TextVariantName } from './textVariants';

export type TextComponentProps = TextProps & {
  /** Its face, size and spacing win over `style`, which adds colour, alignment and margins. */
  variant?: TextVariantName;
};

const variants: Partial<Record<string, TextStyle>> = TextComponentVariant;

export function TextComponent({ variant, style, ...props }: TextComponentProps) {
  return <Text {...props} style={variant ? [style, variants[variant]] : style} />;
}
