import { useEffect, useEffectEvent, useState } from 'react';
import { beginEdit } from './editing';

/** Begins an edit with the screen or sheet, or nothing where all is new. Until `isReady`, `DataFetchingCard` takes its place. */
export function useEdit(isEdit = true) {
  const [isReady, setIsReady] = useState(!isEdit);
  const [hasError, setHasError] = useState(false);

  const begin = async () => {
    setHasError(false);
    const hasBegun = await beginEdit();
    setIsReady(hasBegun);
    setHasError(!hasBegun);
  };
  const start = useEffectEvent(() => {
    if (!isReady) void begin();
  });
  useEffect(() => start(), []);

  return { isReady, dataStatus: { loading: !hasError, hasError }, retryCall: () => void begin() };
}
