import { useAppSelector } from '@/store';
import { topFeaturesOf } from './table';

/** The six top features as the home model in the store has them. */
export const useTopFeatureHook = () => topFeaturesOf(useAppSelector(({ homeState }) => homeState.dashboardData));
