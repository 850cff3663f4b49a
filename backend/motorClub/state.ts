import type { AlertConfig, FastagRecord, VehicleChallans, VehicleRecord } from '../../src/api/types/motorClub';
import type { VehiclePolicy } from './insurances';

/**
 * One vehicle with all its stored data; `pucDetails` stands among its own fields. What follows from the rest
 * is added when it is shown: see `rules.ts`.
 */
export interface HeldVehicle extends Omit<VehicleRecord, 'featureCardList'> {
  id: number;
  rcNumber: string;
  policies: VehiclePolicy[];
  /** Missing until its bank is known. */
  fastag?: FastagRecord;
  /** Missing until they are asked for. */
  challans?: VehicleChallans;
}

export interface MotorClubState {
  vehicles: HeldVehicle[];
  /** The numbers of vehicles that the user has removed. */
  deletedVehicles: string[];
  alertConfigs: AlertConfig | null;
  isMotorClubAccessed: boolean;
  /** The app has to load all vehicles again. The next reply says so once. */
  hasVehicleNews: boolean;
}

export const motorClub = (): MotorClubState => ({
  vehicles: [],
  deletedVehicles: [],
  alertConfigs: null,
  isMotorClubAccessed: false,
  hasVehicleNews: false,
});
