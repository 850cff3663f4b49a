import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '..';
import { loadSosDetails } from '../actions/sos';

/**
 * The SOS record, with whom to call. It loads by itself where none is held, or for each opening with `anew`. Until one
 * has come nobody knows whether there are contacts: `details` is missing then, and `DataFetchingCard` takes its place.
 */
export function useSosDetails({ anew = false } = {}) {
  const held = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails);
  const [hasCome, setHasCome] = useState(Object.keys(held).length > 0);
  const [hasError, setHasError] = useState(false);

  const load = async () => {
    setHasError(false);
    const isLoaded = Boolean(await loadSosDetails());
    setHasCome(isLoaded);
    setHasError(!isLoaded);
  };
  const start = useEffectEvent(() => {
    if (anew || !hasCome) void load();
  });
  useEffect(() => start(), []);

  return {
    details: hasCome || Object.keys(held).length ? held : undefined,
    dataStatus: { loading: !hasError, hasError },
    retry: () => void load(),
  };
}
