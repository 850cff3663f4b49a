import type { VehicleRecord } from '@/api/types/motorClub';
import { withoutSpaces } from '@/common/rules/registration';
import { saveHotLeadsAsyncAction } from '@/store/actions';

export const isRenewalDue = ({ featureCardList }: VehicleRecord) =>
  Boolean(featureCardList?.some(({ showRenewalBanner }) => showRenewalBanner));

/** Requests a call about a vehicle's insurance. Returns the parameters of the page on which its time is chosen. */
export function askForCall({ rcNumber, vehicleType }: VehicleRecord) {
  const category = vehicleType === 'TWO_WHEELER' ? 'Bike' : 'Car';
  const lead = { registrationNumber: withoutSpaces(rcNumber ?? ''), source: 'Motor_Club', category };
  return saveHotLeadsAsyncAction(lead);
}
