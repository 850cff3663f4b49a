import { useAppSelector } from '@/store';

/** Whether a position is known, the phone's own or a place that the user has picked. */
export const useIsPlaceKnown = () =>
  useAppSelector(({ location }) => location.latitude !== 0 || location.longitude !== 0);
