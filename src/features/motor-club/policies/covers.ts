import type { CoverageItem, VehicleRecord } from '@/api/types/motorClub';
import { tellOfVehicle } from '@/platform/events';

export const coverPicture = ({ isCoverActive, activeImageUrl, inactiveImageUrl }: CoverageItem) =>
  (isCoverActive ? activeImageUrl : inactiveImageUrl) ?? '';

export const activeCovers = (covers: CoverageItem[]) => covers.filter(({ isCoverActive }) => isCoverActive);

/** Tells which covers a policy has. */
export const tellCovers = (vehicle: VehicleRecord, coverType: string | undefined, covers: CoverageItem[]) =>
  tellOfVehicle('MotorClub_AddOn_Default_', vehicle, {
    coverType,
    addOns: activeCovers(covers)
      .map(({ cover }) => cover)
      .join(', '),
  });
