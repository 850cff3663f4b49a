import { useEffect } from 'react';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { useScreenFocus } from '../useScreenFocus';

/**
 * Selects the first vehicle if the selected one isn't among them. This happens only while the screen has the focus, because
 * other screens may show vehicles that this screen leaves out.
 */
export function useKnownSelection(vehicles: VehicleRecord[] | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const selectedId = useAppSelector(({ motorState }) => motorState.selectVehicleId);
  useEffect(() => {
    const [first] = vehicles ?? [];
    if (!isFocused || !first || vehicles?.some(({ id }) => sameId(id, selectedId))) return;
    dispatch(action.motorAction.stateChange({ selectVehicleId: first.id }));
  }, [isFocused, vehicles, selectedId, dispatch]);
}
