import type { AlertConfig, VehicleRecord } from '../../src/api/types/motorClub';
import type { VehiclePolicy } from './insurances';

export interface MotorClubState {
  vehicles: VehicleRecord[];
  /** By the vehicle's id. */
  vehiclePolicies: Record<string, VehiclePolicy[]>;
  /** The numbers of vehicles that the user has removed. */
  deletedVehicles: string[];
  alertConfigs: AlertConfig | null;
  isMotorClubAccessed: boolean;
}

export const motorClub = (): MotorClubState => ({
  vehicles: [],
  vehiclePolicies: {},
  deletedVehicles: [],
  alertConfigs: null,
  isMotorClubAccessed: false,
});
