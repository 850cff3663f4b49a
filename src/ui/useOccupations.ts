import type { Occupation } from '@/api/types/riskCalculator';
import { getCalculatorOccupationsDetails } from '@/store';
import type { DataStatus } from './DataFetchingCard';
import { useFetched } from './useFetched';

/**
 * The kinds of work to choose from. Each screen draws its own rows, and `DataFetchingCard` in their place while `data` is
 * null. Call it once in a screen.
 */
export function useOccupations(): { data: Occupation[] | null; dataStatus: DataStatus; retry: () => void } {
  const { data, dataStatus, retry } = useFetched('getOccupations', getCalculatorOccupationsDetails);
  return { data: data?.data ?? null, dataStatus, retry };
}
