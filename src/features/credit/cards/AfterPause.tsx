import { type ReactNode, useEffect, useState } from 'react';
import { DataFetchingCard } from '@/ui/DataFetchingCard';

const PAUSE = 300;

/** Shows a spinner for a moment before its content. Another `key` begins with the spinner again. */
export function AfterPause({ children }: { children: ReactNode }) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), PAUSE);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? children : <DataFetchingCard dataStatus={{ loading: true, hasError: false }} retryCall={() => {}} />;
}
