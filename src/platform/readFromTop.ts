import type { HostInstance } from 'react-native';
import { firstText, goTo } from './goTo';
import { placeIn } from './reader';

/** In milliseconds. After the first pause, the screen reader can read again what a closed sheet has covered. */
const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Call it when another screen or sheet has come to the front. A phone's screen reader goes to a new screen by itself.
 * It has to be taken to the first text of a sheet, which is part of the same window, and back to the control that
 * opened the sheet.
 */
export function readFromTop(sheet?: HostInstance | null, tries = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const next = placeIn(sheet) ?? (sheet && firstText(sheet));
    if (next) goTo(next);
    else if (sheet && tries > 0) readFromTop(sheet, tries - 1);
  }, TRY_EVERY);
}
