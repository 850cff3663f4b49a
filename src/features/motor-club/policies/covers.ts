import type { CoverageItem, VehicleRecord } from '@/api/types/motorClub';
import { logVehicleEvent } from '@/platform/events';

export const coverPicture = ({ isCoverActive, activeImageUrl, inactiveImageUrl }: CoverageItem) =>
  (isCoverActive ? activeImageUrl : inactiveImageUrl) ?? '';

export const activeCovers = (covers: CoverageItem[]) => covers.filter(({ isCoverActive }) => isCoverActive);

/** Logs which covers a policy has. */
export const logCovers = (vehicle: VehicleRecord, coverType: string | undefined, covers: CoverageItem[]) =>
  logVehicleEvent('MotorClub_AddOn_Default_', vehicle, {
    coverType,
    addOns: activeCovers(covers)
      .map(({ cover }) => cover)
      .join(', '),
  });
