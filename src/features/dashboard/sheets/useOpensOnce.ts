import { useEffect, useState } from 'react';

/** For a sheet that opens by itself once in each visit, as soon as it has something to show. */
export function useOpensOnce(isDue: boolean) {
  const [state, setState] = useState<'waiting' | 'open' | 'closed'>('waiting');
  const mayOpen = isDue && state === 'waiting';
  useEffect(() => {
    if (!mayOpen) return;
    const timer = setTimeout(() => setState('open'), 300);
    return () => clearTimeout(timer);
  }, [mayOpen]);
  return [state === 'open', (isOpen: boolean) => setState(isOpen ? 'open' : 'closed')] as const;
}
