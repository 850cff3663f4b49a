import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '..';
import { loadSosDetails } from '../actions/sos';

/**
 * The SOS record with the people to call, which another phone may have changed: it loads at each opening. Until the
 * first one has loaded, `details` is undefined: draw a `DataFetchingCard`, not an empty list.
 */
export function useSosDetails() {
  const held = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails);
  /** Whether the last load has worked; undefined until it has ended. */
  const [hasCome, setHasCome] = useState<boolean>();

  const load = async () => {
    setHasCome(undefined);
    setHasCome(!!(await loadSosDetails()));
  };
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);

  return {
    details: hasCome || Object.keys(held).length ? held : undefined,
    dataStatus: { loading: hasCome === undefined, hasError: hasCome === false },
    retry: () => void load(),
  };
}
