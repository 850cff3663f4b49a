import type { VehicleRecord } from '@/api/types/motorClub';
import { callTrackEvent } from '@/platform/analytics';

/** Reports what was done with one vehicle: its own number ends the name of the event. */
export const tellOfVehicle = (
  event: string,
  vehicle: VehicleRecord | undefined,
  attributes?: Parameters<typeof callTrackEvent>[1],
) => callTrackEvent(`${event}${vehicle?.webEngageId ?? ''}`, attributes);
