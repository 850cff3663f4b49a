import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '..';
import { loadSosDetails } from '../actions/sos';

/**
 * The SOS record with the people to call, which another phone may have changed: it loads at each opening. Until the
 * first one has loaded, `details` is undefined: draw a `DataFetchingCard`, not an empty list.
 */
export function useSosDetails() {
  const held = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails);
  const [hasCome, setHasCome] = useState(Object.keys(held).length > 0);
  const [hasError, setHasError] = useState(false);

  const load = async () => {
    setHasError(false);
    const isLoaded = Boolean(await loadSosDetails());
    setHasCome(isLoaded);
    setHasError(!isLoaded);
  };
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);

  return {
    details: hasCome || Object.keys(held).length ? held : undefined,
    dataStatus: { loading: !hasError, hasError },
    retry: () => void load(),
  };
}
