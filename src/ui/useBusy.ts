import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { sameSession } from '@/common/session';

/** The steps after a call's answer. */
interface Next<Result> {
  /** Closes a sheet or shows something. Runs only if the button's sheet or screen is still open, for the same user. */
  show?: (result: Result) => void;
  /** Opens or leaves a screen. Runs only if, besides, the user still looks at the button's screen. */
  lead?: (result: Result) => void;
  /** Leaves the button's screen, whose subject is gone or done: at once, or when the user comes back to the screen. */
  leave?: (result: Result) => void;
}

/**
 * For a button that sends something. `run` makes one call at a time, and a tap until it ends only waits for the same
 * answer. The first value is the button's `loading`.
 *
 *     run(() => saveContacts(sent), { show: (isSaved) => isSaved && onClose() });
 *
 * Steps that are always needed, such as an event or a reload of the store, belong into the call. A call that rejects
 * has shown a message by then, and nothing follows it.
 *
 * Nothing follows an earlier call once `about` has changed: pass it if the same button may later stand for something else.
 * It is an id and no record, because a record that loads again is another one.
 */
export function useBusy(about?: string | number | boolean | null) {
  const navigation = useContext(NavigationContext);
  const [isBusy, setIsBusy] = useState(false);
  // A second tap may come before the next render.
  const opening = useRef<{ answer?: Promise<unknown> }>({});

  useEffect(
    () => () => {
      opening.current = {};
      setIsBusy(false);
    },
    [about],
  );

  const run = async <Result>(call: () => Promise<Result>, { show, lead, leave }: Next<Result> = {}) => {
    const mine = opening.current;
    if (mine.answer) {
      await mine.answer.catch(() => undefined);
      return;
    }
    const isCurrent = sameSession();
    const answer = (async () => call())();
    mine.answer = answer;
    setIsBusy(true);
    let result: Result;
    try {
      result = await answer;
    } catch (failure) {
      if (failure instanceof Error) throw failure;
      return;
    } finally {
      // Before the steps that follow: they may make the next call.
      mine.answer = undefined;
      if (mine === opening.current) setIsBusy(false);
    }
    if (!isCurrent() || mine !== opening.current) return;
    show?.(result);
    if (navigation?.isFocused() ?? true) {
      lead?.(result);
      leave?.(result);
    } else if (leave) {
      const stop = navigation?.addListener('focus', () => {
        stop?.();
        if (mine === opening.current) leave(result);
      });
    }
  };
  return [isBusy, run] as const;
}
