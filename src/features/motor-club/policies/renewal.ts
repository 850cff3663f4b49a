import type { VehicleRecord } from '@/api/types/motorClub';
import { withoutSpaces } from '@/common/rules/registration';
import { action, store } from '@/store';
import { saveHotLeadsAsyncAction } from '@/store/actions';

export const isRenewalDue = ({ featureCardList }: VehicleRecord) =>
  Boolean(featureCardList?.some(({ showRenewalBanner }) => showRenewalBanner));

/** Asks for an adviser's call about the insurance of a vehicle. Tells whether it comes; a refusal has been told. */
export function askForCall({ rcNumber, vehicleType }: VehicleRecord) {
  const category = vehicleType === 'TWO_WHEELER' ? 'Bike' : 'Car';
  store.dispatch(action.hotLeadAction.changeCategory(category));
  const lead = { registrationNumber: withoutSpaces(rcNumber ?? ''), source: 'Motor_Club', category };
  return saveHotLeadsAsyncAction(lead).then(
    () => true,
    () => false,
  );
}
