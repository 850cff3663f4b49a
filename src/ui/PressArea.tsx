import { Pressable, type PressableProps } from 'react-native';

/**
 * An area that fingers press as a whole, such as the box around a field. Keys and screen readers pass over it, because
 * they find the control within it that does the same.
 */
export const PressArea = (props: PressableProps) => <Pressable accessible={false} tabIndex={-1} {...props} />;
