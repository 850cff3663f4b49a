import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { type BrowserState, phoneState } from '@/platform/reader';
import { useMessage } from './WithMessage';

/** The text inside a field's box. The box shows the focus. */
export const BareInput = ({ style, ...props }: TextInputProps & BrowserState & { ref?: Ref<TextInputInstance> }) => (
  <TextInput {...phoneState(props)} {...useMessage()} {...props} style={[styles.bare, style]} />
);

const styles = StyleSheet.create({
  // Browsers ignore the width of an outline that has the style "auto", which is their own.
  bare: { minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
