import type { CoverageItem, VehicleRecord } from '@/api/types/motorClub';
import { callTrackEvent } from '@/platform/analytics';

export const coverPicture = ({ isCoverActive, activeImageUrl, inactiveImageUrl }: CoverageItem) =>
  (isCoverActive ? activeImageUrl : inactiveImageUrl) ?? '';

export const activeCovers = (covers: CoverageItem[]) => covers.filter(({ isCoverActive }) => isCoverActive);

/** Tells which covers a policy has. */
export const tellCovers = (
  { webEngageId = '' }: VehicleRecord,
  coverType: string | undefined,
  covers: CoverageItem[],
) =>
  callTrackEvent(`MotorClub_AddOn_Default_${webEngageId}`, {
    coverType,
    addOns: activeCovers(covers)
      .map(({ cover }) => cover)
      .join(', '),
  });
