import type { TextInput } from 'react-native';

/**
 * Call it with each edit. When the form answers with another text than was typed, such as one in capitals, a browser
 * moves the caret to the end, where the next letters would land.
 */
export function keepCaret(input: TextInput | null) {
  const box = input as unknown as HTMLInputElement | null;
  // Some kinds of boxes don't tell where their caret is.
  if (!box || box.selectionEnd === null) return;
  const behind = box.value.length - box.selectionEnd;
  queueMicrotask(() => {
    const caret = Math.max(box.value.length - behind, 0);
    if (box.selectionEnd !== caret) box.setSelectionRange(caret, caret);
  });
}
