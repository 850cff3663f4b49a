import { useState } from 'react';
import { WebPage, type WebPageProps } from '@/platform/WebPage';
import { DataFetchingCard } from './DataFetchingCard';

/**
 * A page of another firm. "Retry" after a failure begins with the first address again: to load the page that has failed
 * might send its form twice, and with it a payment.
 */
export function Website({ onError, ...page }: WebPageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) {
    return <DataFetchingCard dataStatus={{ loading: false, hasError: true }} retryCall={() => setHasFailed(false)} />;
  }
  const fail = () => {
    setHasFailed(true);
    onError?.();
  };
  return <WebPage {...page} onError={fail} />;
}
