import { useEffect, useRef, useState } from 'react';
import { platformName } from '@/platform/platformName';
import { RefreshControl } from '@/platform/RefreshControl';
import { CustomRefreshControl } from '@/ui/CustomRefreshControl';

/** The spinner is shown for this long, however fast the reply is. */
const SHOWN = 2500;

/** The `refreshControl` of a page. */
export function usePullToRefresh(reload: () => void) {
  const [refreshing, setRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onRefresh = () => {
    setRefreshing(true);
    reload();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setRefreshing(false), SHOWN);
  };
  return platformName() === 'ios' ? (
    <CustomRefreshControl refreshing={refreshing} onRefresh={onRefresh} />
  ) : (
    <RefreshControl refreshing={refreshing} onRefresh={onRefresh} colors={['rgba(17, 54, 166, 1)']} />
  );
}
