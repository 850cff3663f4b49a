import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { sameSession } from '@/common/session';
import { useOpening } from '@/navigation/opening';

/** What follows a call's answer. */
interface Next<Result> {
  /** Closes, draws or tells: only while what the user pressed in is still open, and the user is the same. */
  show?: (result: Result) => void;
  /** Opens or leaves a screen: only while the user, besides, looks at this one. */
  lead?: (result: Result) => void;
  /** Leaves this screen, because what it was about is gone or done: now, or when the user comes back to it. */
  leave?: (result: Result) => void;
}

/**
 * For a button that sends: `run` takes one call at a time, and drops whatever is tapped meanwhile. The first value is the
 * button's `loading`.
 *
 *     run(() => saveContacts(sent), { show: (isSaved) => isSaved && onClose() });
 *
 * What has to happen in any case, such as an event or a reload of the store, belongs into the call. A call that rejects
 * has told the user by then, and nothing follows it.
 *
 * A link that leads to the open screen opens it anew, and nothing follows what was sent before. So does another `about`, for
 * a button that is still drawn when it is there for something else.
 */
export function useBusy(about?: unknown) {
  const navigation = useContext(NavigationContext);
  const screenOpening = useOpening();
  const [isBusy, setIsBusy] = useState(false);
  // A second tap may come before the button is drawn anew.
  const opening = useRef({ isBusy: false });

  useEffect(
    () => () => {
      opening.current = { isBusy: false };
      setIsBusy(false);
    },
    [screenOpening, about],
  );

  const run = async <Result>(call: () => Promise<Result>, { show, lead, leave }: Next<Result> = {}) => {
    const mine = opening.current;
    if (mine.isBusy) return;
    mine.isBusy = true;
    setIsBusy(true);
    const isCurrent = sameSession();
    let result: Result;
    try {
      result = await call();
    } catch (failure) {
      if (failure instanceof Error) throw failure;
      return;
    } finally {
      // Free before what follows, which may send something itself.
      mine.isBusy = false;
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
