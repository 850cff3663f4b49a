import { useEffect, useState } from 'react';

type Params = { section?: string } | undefined;

/**
 * What a link asked the sections for. They are given it once: every reload of the home mounts them anew, and what the
 * user has closed would open again. A second link of the same name is a new request, hence the empty text in between.
 */
export function useLinkedSection(params: Params, isHomeDrawn: boolean) {
  const [served, setServed] = useState<{ params: Params; isOver: boolean }>();

  useEffect(() => setServed({ params, isOver: false }), [params]);

  useEffect(() => {
    if (!isHomeDrawn) return;
    return () => setServed((last) => last && { ...last, isOver: true });
  }, [isHomeDrawn]);

  return served && served.params === params && !served.isOver ? (params?.section ?? '') : '';
}
