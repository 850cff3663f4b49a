/*
 * Sets up four FASTag requests: the billers, the recharge limits of a vehicle, the filters and the
 * payment history. Each one has a slice for its state and a fetcher that joins the slice to one
 * API call and passes the reply through `bodyData`. The payment history alone gives its fetcher
 * options as well, for refusals and for the owner of the data.
 */
import * as api from '@/api';
import { bodyData, fetcher, whole } from '../fetcher';
import { type DataOf, type Failure, fetchSlice, loader, triple } from '../fetchSlice';

export const getfastagBillersSlice = fetchSlice<DataOf<typeof api.getFastagBillersCalling>>()(
  'GetfastagBillersSlice',
  loader('getfastagBillersData'),
  { keepError: true, dropData: true },
);
export const getfastagBillersActions = getfastagBillersSlice.actions;
export const getfastagBillersDetails = fetcher(getfastagBillersSlice, api.getFastagBillersCalling, bodyData);

/** The recharge limits of one vehicle. */
export const initiateFastagRechargeSlice = fetchSlice<DataOf<typeof api.initiateFastagRechargeCalling>>()(
  'InitiateFastagRechargeSlice',
  loader('initiateFastagRechargeData'),
  { keepError: true, dropData: true, owned: true },
);
export const initiateFastagRechargeActions = initiateFastagRechargeSlice.actions;
export const initiateFastagRechargeDetails = fetcher(
  initiateFastagRechargeSlice,
  api.initiateFastagRechargeCalling,
  bodyData,
);

export const getFastagFiltersSlice = fetchSlice<DataOf<typeof api.getFastagFiltersCalling>>()(
  'GetFastagFiltersSlice',
  loader('getFastagFiltersData'),
  { keepError: true, dropData: true },
);
export const getFastagFiltersActions = getFastagFiltersSlice.actions;
export const getFastagFiltersDetails = fetcher(getFastagFiltersSlice, api.getFastagFiltersCalling, bodyData);

/**
 * The second type argument goes with `refusal: whole` on the fetcher below; change the two
 * together.
 */
export const fastagPaymentHistorySlice = fetchSlice<DataOf<typeof api.fastagPaymentHistoryCalling>, Failure>()(
  'FastagPaymentHistory',
  triple('fastagPaymentHistory'),
  { dropData: true, owned: true },
);
export const fastagPaymentHistoryActions = fastagPaymentHistorySlice.actions;
export const fastagPaymentHistoryApi = fetcher(fastagPaymentHistorySlice, api.fastagPaymentHistoryCalling, bodyData, {
  refusal: whole,
  // Takes the second argument of the call, so ('a', 7) gives the owner [7]. If the API function's
  // arguments change their order, this has to follow.
  owner: ([, vehicleId]) => [vehicleId],
});
