import { useAppSelector } from '@/store';

/** Whether there is a position to look for help around, the phone's own or a picked one. */
export const useIsPlaceKnown = () =>
  useAppSelector(({ location }) => location.latitude !== 0 || location.longitude !== 0);
