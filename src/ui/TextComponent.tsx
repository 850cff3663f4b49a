import { isValidElement, type ReactNode, useEffect, useRef } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { platformName } from '@/platform/platformName';
import { type BrowserState, phoneState, speak } from '@/platform/reader';
import { pressKeys } from './pressKeys';
import { TextComponentVariant, type TextVariantName } from './textVariants';

export type { TextVariantName } from './textVariants';

export type TextComponentProps = TextProps &
  BrowserState & {
    /** Its face, size and spacing win over `style`, which adds colour, alignment and margins. */
    variant?: TextVariantName;
  };

const variants: Partial<Record<string, TextStyle>> = TextComponentVariant;

const isMessage = ({ role }: TextProps) => role === 'alert' || role === 'status';

/**
 * A screen reader says a text with the role "alert" or "status" when it appears, and again after it has changed; a text
 * with `aria-live` only after it has changed.
 */
export function TextComponent({ variant, style, ...props }: TextComponentProps) {
  // Android and the browser say such a text by themselves.
  const isLive = props['aria-live'] && platformName() === 'ios';
  const Drawn = isMessage(props) || isLive ? SpokenText : Text;
  return (
    <Drawn
      {...(props.role === 'link' && pressKeys('link'))}
      {...phoneState(props)}
      {...props}
      style={variant ? [style, variants[variant]] : style}
    />
  );
}

const words = (content: ReactNode): string => {
  if (Array.isArray(content)) return content.map(words).join('');
  if (isValidElement<{ children?: ReactNode }>(content)) return words(content.props.children);
  return typeof content === 'string' || typeof content === 'number' ? String(content) : '';
};

/** In milliseconds: a text that follows a slider or a field is said once the user lets go of it. */
const REST = 300;

function SpokenText(props: TextProps) {
  const text = words(props.children);
  const last = useRef(isMessage(props) ? undefined : text);
  useEffect(() => {
    if (text === last.current) return;
    const say = () => {
      last.current = text;
      if (text) speak(text);
    };
    if (last.current === undefined) return say();
    const timer = setTimeout(say, REST);
    return () => clearTimeout(timer);
  }, [text]);
  return <Text {...props} />;
}
