import type { TextInputInstance } from 'react-native';

const boxOf = (input: TextInputInstance | null) => input as unknown as HTMLInputElement | null;

/**
 * Call it with each edit. When the form answers with another text than was typed, such as one in capitals, a browser
 * moves the caret to the end, where the next letters would land.
 */
export function keepCaret(input: TextInputInstance | null) {
  const box = boxOf(input);
  // Some kinds of boxes don't say where their caret is.
  if (!box || box.selectionEnd === null) return;
  const behind = box.value.length - box.selectionEnd;
  queueMicrotask(() => {
    const caret = Math.max(box.value.length - behind, 0);
    if (box.selectionEnd !== caret) box.setSelectionRange(caret, caret);
  });
}

/**
 * Call it before the field learns of its focus. The tab key selects the whole text, to be typed over; an amount loses
 * its commas a moment later, and the selection with them.
 */
export function keepAllSelected(input: TextInputInstance | null) {
  const box = boxOf(input);
  queueMicrotask(() => {
    if (!box?.value || box.selectionStart !== 0 || box.selectionEnd !== box.value.length) return;
    queueMicrotask(() => box.select());
  });
}
