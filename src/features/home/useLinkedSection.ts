import { useEffect, useState } from 'react';

type Params = { section?: string } | undefined;

/**
 * The section that a link names, once the latest layout has loaded. It becomes an empty text when the next load begins:
 * a section that mounts then would open again what the user has closed. A second link to the same section is a new
 * request, hence the empty text in between.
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
