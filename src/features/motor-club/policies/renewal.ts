import type { VehicleRecord } from '@/api/types/motorClub';
import { withoutSpaces } from '@/common/rules/registration';
import { saveHotLeadsAsyncAction } from '@/store/actions';

export const isRenewalDue = ({ featureCardList }: VehicleRecord) =>
  Boolean(featureCardList?.some(({ showRenewalBanner }) => showRenewalBanner));

/** Asks for an adviser's call about the insurance of a vehicle, and gives what the page needs on which its time is chosen. */
export function askForCall({ rcNumber, vehicleType }: VehicleRecord) {
  const category = vehicleType === 'TWO_WHEELER' ? 'Bike' : 'Car';
  const lead = { registrationNumber: withoutSpaces(rcNumber ?? ''), source: 'Motor_Club', category };
  return saveHotLeadsAsyncAction(lead);
}
