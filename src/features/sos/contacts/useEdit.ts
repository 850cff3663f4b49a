import { useEffect, useEffectEvent, useState } from 'react';
import { store } from '@/store';
import { beginEdit } from './editing';

/**
 * Begins an edit with the screen or sheet, once; with `isAsked` false only if somebody was named before. Until `isReady`,
 * `DataFetchingCard` takes its place.
 */
export function useEdit(isAsked = true) {
  const [hadContacts, setHadContacts] = useState<boolean>();
  const [hasError, setHasError] = useState(false);

  const begin = async () => {
    setHasError(false);
    const isKnown = await beginEdit(isAsked);
    if (isKnown) setHadContacts(!!store.getState().sosHomePageState.sosHomePageDetails.sosContactsAdded);
    setHasError(!isKnown);
  };
  const start = useEffectEvent(() => void begin());
  useEffect(() => start(), []);

  return {
    isReady: hadContacts !== undefined,
    hadContacts: !!hadContacts,
    dataStatus: { loading: !hasError, hasError },
    retryCall: () => void begin(),
  };
}
