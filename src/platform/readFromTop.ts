import type { HostInstance } from 'react-native';
import { firstText, goTo } from './goTo';
import { placeIn } from './reader';

/** By then, what a sheet has covered can be read again. */
const TRY_EVERY = 150;
const TRIES = 20;

let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * To be called when another screen or sheet has come to the front. A phone's screen reader goes to a new screen by
 * itself, but not to a sheet, which is a part of the same window: it goes on at that one's first text. What had been
 * covered is read from where the reader was.
 */
export function readFromTop(sheet?: HostInstance | null, tries = TRIES) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const next = placeIn(sheet) ?? (sheet && firstText(sheet));
    if (next) goTo(next);
    else if (sheet && tries > 0) readFromTop(sheet, tries - 1);
  }, TRY_EVERY);
}
