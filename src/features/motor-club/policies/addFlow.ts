import type { VehicleRecord } from '@/api/types/motorClub';
import { action, store } from '@/store';

const { motorAction } = action;

/**
 * Opens `AddPolicyMethodModal` on the screen that has the focus. With `isToComplete`, "Manual entry" asks only for the
 * figures that the vehicle's policy lacks.
 */
export const openAddPolicy = (vehicleDetails: VehicleRecord, isToComplete = false) =>
  store.dispatch(
    motorAction.stateChange({
      policyAddFlow: { open: true, vehicleDetails, policyDetails: null, enableAddPolicyFlow: isToComplete },
    }),
  );

export const closeAddPolicy = () =>
  store.dispatch(
    motorAction.stateChange({
      policyAddFlow: { open: false, vehicleDetails: null, policyDetails: null, enableAddPolicyFlow: false },
    }),
  );
