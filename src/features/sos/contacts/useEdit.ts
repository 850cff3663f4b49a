import { useEffect, useEffectEvent, useState } from 'react';
import { beginEdit } from './editing';

/** Begins an edit with the screen or sheet, or nothing where all is new. Until `isReady`, `DataFetchingCard` takes its place. */
export function useEdit(isEdit = true) {
  const [hasBegun, setHasBegun] = useState(false);
  const [hasError, setHasError] = useState(false);

  const begin = async () => {
    setHasError(false);
    const isKnown = await beginEdit();
    setHasBegun(isKnown);
    setHasError(!isKnown);
  };
  const start = useEffectEvent(() => {
    if (isEdit && !hasBegun) void begin();
  });
  useEffect(() => start(), [isEdit]);

  return { isReady: hasBegun || !isEdit, dataStatus: { loading: !hasError, hasError }, retryCall: () => void begin() };
}
