import { useEffect, useState } from 'react';

type Params = { section?: string } | undefined;

/**
 * What a link asked the sections for, once they are those of the latest load. It ends when the next load begins: that
 * may bring sections that weren't there, and what the user has closed would open again. A second link of the same name
 * is a new request, hence the empty text in between.
 */
export function useLinkedSection(params: Params, isLoading: boolean) {
  const [served, setServed] = useState<{ params: Params; isOver: boolean }>();
  // The first drawing doesn't know yet of the load that it starts.
  const isGiven = !!served && !isLoading;

  useEffect(() => setServed({ params, isOver: false }), [params]);

  useEffect(() => {
    if (!isGiven) return;
    return () => setServed((last) => last && { ...last, isOver: true });
  }, [isGiven]);

  return isGiven && served.params === params && !served.isOver ? (params?.section ?? '') : '';
}
