import type { Id } from '@/common/records/values';

/** A screen that gets a vehicle selects it; without one the selected vehicle is meant. */
type Vehicle = { vehicleId?: Id };

export type MotorClubRoutes = {
  GlobalDeeplink: { category?: string; vid?: string; screen?: string; section?: string } | undefined;
  MotorHome: (Vehicle & { type?: string }) | undefined;
  MotorAddVehical: undefined;
  MotorPolicyDetailScreen:
    | (Vehicle & {
        /** The place of the policy to show among those of the vehicle. */
        preSelectedPolicy?: number;
      })
    | undefined;
  MotorConfirmVehicleDetails: undefined;
  VehicalFoundScreen: undefined;
  MotorPolicyAddHome: Vehicle | undefined;
  MotorPolicyAddEditScreen: undefined;
  MotorPolicyInsurerScreen: undefined;
  MotorVehicleAlertHome: undefined;
  McSyncInProgress: undefined;
  MotorOnboardingHome: { key?: string } | undefined;
  VehicleHome: Vehicle | undefined;
};
