import { StackActions } from '@react-navigation/native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { withoutSpaces } from '@/common/rules/registration';
import { action, store } from '@/store';
import { saveHotLeadsAsyncAction } from '@/store/actions';

export const isRenewalDue = ({ featureCardList }: VehicleRecord) =>
  Boolean(featureCardList?.some(({ showRenewalBanner }) => showRenewalBanner));

/** Asks for an adviser's call about the insurance of a vehicle. */
export function askForCall({ rcNumber, vehicleType }: VehicleRecord) {
  const category = vehicleType === 'TWO_WHEELER' ? 'Bike' : 'Car';
  store.dispatch(action.hotLeadAction.changeCategory(category));
  const lead = { registrationNumber: withoutSpaces(rcNumber ?? ''), source: 'Motor_Club', category };
  return saveHotLeadsAsyncAction(lead);
}

/** To the times for that call: a page of its own, though one for another call may lie beneath. */
export const toCallTimes = StackActions.push('GetSlotsNewBooking');
