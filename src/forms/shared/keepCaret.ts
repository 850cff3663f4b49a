import type { TextInput } from 'react-native';

/** Phones leave the caret where it is. */
export const keepCaret = (_: TextInput | null) => undefined;

/** Phones select nothing by themselves. */
export const keepAllSelected = (_: TextInput | null) => undefined;
