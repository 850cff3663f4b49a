import type { TextInputInstance } from 'react-native';

/** Phones leave the caret where it is. */
export const keepCaret = (_: TextInputInstance | null) => undefined;

/** Phones select nothing by themselves. */
export const keepAllSelected = (_: TextInputInstance | null) => undefined;
