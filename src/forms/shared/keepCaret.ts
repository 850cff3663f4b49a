import type { TextInput } from 'react-native';

/** Phones leave the caret where it is. */
export const keepCaret = (_: TextInput | null) => undefined;
