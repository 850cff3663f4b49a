import type { Open } from './shared';

export type MotorPoliciesRoutes = {
  MotorAddVehical: Open;
  MotorPolicyDetailScreen: Open;
  MotorConfirmVehicleDetails: Open;
  VehicalFoundScreen: Open;
  MotorPolicyAddHome: Open;
  MotorPolicyAddEditScreen: Open;
  MotorPolicyInsurerScreen: Open;
  MotorVehicleAlertHome: Open;
  McSyncInProgress: Open;
  MotorOnboardingHome: { key?: string } | undefined;
  VehicleHome: { vehicleId?: number } | undefined;
};
