import { useState } from 'react';
import { COLORS_NEW } from '@/theme/theme';
import { DataFetchingCard, type DataFetchingCardProps } from './DataFetchingCard';
import { SheetLayer } from './SheetLayer';
import { useHold } from './useStayWhile';

/**
 * The loading card over the whole screen. After a failure the back button puts it away until the next load. After half a
 * minute without an answer it goes by itself, so that the user can leave.
 */
export function DataFetchingModal(props: DataFetchingCardProps) {
  const { loading, hasError } = props.dataStatus;
  const [isPutAway, setIsPutAway] = useState(false);
  const { mustStay } = useHold(loading);
  if (loading && isPutAway) setIsPutAway(false);
  if (loading ? !mustStay : !hasError || isPutAway) return null;
  return (
    <SheetLayer color={COLORS_NEW.white[2]} onClose={loading ? undefined : () => setIsPutAway(true)}>
      <DataFetchingCard {...props} />
    </SheetLayer>
  );
}
