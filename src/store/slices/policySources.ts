import * as api from '@/api';
import { body, bodyData, fetcher, whole, wrappingFetcher } from '../fetcher';
import { type BodyOf, type DataOf, type Failure, fetchSlice, triple, type Wrapped } from '../fetchSlice';

export const digiLockerSlice = fetchSlice<BodyOf<typeof api.getDigiLockerData>>()(
  'DigiLocker',
  triple('fetchDigiLockerData'),
  { owned: true },
);
export const getDigiLockerActions = digiLockerSlice.actions;
export const fetchDigiLockerData = fetcher(digiLockerSlice, api.getDigiLockerData, body);

export const syncStatusSlice = fetchSlice<BodyOf<typeof api.getSyncStatus>>()(
  'getSyncStatus',
  triple('fetchSyncStatus'),
);
export const getSyncStatusActions = syncStatusSlice.actions;
export const fetchSyncStatus = fetcher(syncStatusSlice, api.getSyncStatus, body);

export const dataSourceSlice = fetchSlice<Wrapped<DataOf<typeof api.dataSourceSettings> | null>>()(
  'DataSource',
  triple('dataSource'),
);
export const dataSourceActions = dataSourceSlice.actions;
export const dataSourceApi = wrappingFetcher(dataSourceSlice, api.dataSourceSettings, bodyData);

export const getRegisteredMailSlice = fetchSlice<BodyOf<typeof api.getRegisteredMailCalling>>()(
  'getRegisteredMail',
  triple('getRegisteredMail'),
);
export const getRegisteredMailActions = getRegisteredMailSlice.actions;
export const getRegisteredMailApi = fetcher(getRegisteredMailSlice, api.getRegisteredMailCalling, body);

export const policyVerifyEmailSlice = fetchSlice<DataOf<typeof api.policyVerifyEmailCalling>, Failure>()(
  'policyVerifyEmail',
  triple('policyVerifyEmail'),
);
export const policyVerifyEmailActions = policyVerifyEmailSlice.actions;
export const policyVerifyEmailApi = fetcher(policyVerifyEmailSlice, api.policyVerifyEmailCalling, bodyData, {
  refusal: whole,
});

export const policyAuthOtpSlice = fetchSlice<BodyOf<typeof api.policyAuthOtpCalling>, Failure>()(
  'policyAuthOtp',
  triple('policyAuthOtp'),
);
export const policyAuthOtpActions = policyAuthOtpSlice.actions;
export const policyAuthOtpApi = fetcher(policyAuthOtpSlice, api.policyAuthOtpCalling, body, {
  refusal: whole,
});

export const getVerifiedEmailSlice = fetchSlice<DataOf<typeof api.getVerifiedEmailCalling>>()(
  'GetVerifiedEmail',
  triple('getVerifiedEmail'),
  { dropData: true },
);
export const getVerifiedEmailActions = getVerifiedEmailSlice.actions;
export const getVerifiedEmailApi = fetcher(getVerifiedEmailSlice, api.getVerifiedEmailCalling, bodyData);
