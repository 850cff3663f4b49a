import type { VehicleRecord } from '@/api/types/motorClub';
import { navigationRef } from '@/navigation/navigation';
import { openingOf, useOpening } from '@/navigation/opening';
import { action, store, useAppSelector } from '@/store';

const { motorAction } = action;

/**
 * Opens `AddPolicyMethodModal` on the screen that has the focus, and there alone. With `isToComplete`, "Manual entry" asks
 * only for the figures that the vehicle's policy lacks.
 */
export function openAddPolicy(vehicleDetails: VehicleRecord, isToComplete = false) {
  const page = navigationRef.getCurrentRoute();
  store.dispatch(
    motorAction.stateChange({
      policyAddFlow: {
        open: true,
        vehicleDetails,
        policyDetails: null,
        enableAddPolicyFlow: isToComplete,
        page: page && openingOf(page),
      },
    }),
  );
}

export const closeAddPolicy = () =>
  store.dispatch(
    motorAction.stateChange({
      policyAddFlow: { open: false, vehicleDetails: null, policyDetails: null, enableAddPolicyFlow: false },
    }),
  );

/** The sheet that was asked for on the calling component's screen. */
export function useAddPolicyFlow() {
  const page = useOpening();
  const flow = useAppSelector(({ motorState }) => motorState.policyAddFlow);
  return flow.open && flow.page === page ? flow : undefined;
}
