import { useEffect } from 'react';
import type { VehicleRecord } from '@/api/types/motorClub';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { sameId } from '@/store/slices/motor';
import { useScreenFocus } from '../useScreenFocus';

/**
 * Selects the first vehicle while the selected one is not among them, unless that is still on its way. Only the screen that
 * the user sees does so: another one may show vehicles that this one leaves out.
 */
export function useKnownSelection(vehicles: VehicleRecord[] | undefined, isAwaited = false) {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const selectedId = useAppSelector(({ motorState }) => motorState.selectVehicleId);
  useEffect(() => {
    const [first] = vehicles ?? [];
    if (!isFocused || isAwaited || !first || vehicles?.some(({ id }) => sameId(id, selectedId))) return;
    dispatch(action.motorAction.stateChange({ selectVehicleId: first.id }));
  }, [isFocused, isAwaited, vehicles, selectedId, dispatch]);
}
