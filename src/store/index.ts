export { action } from './action';
export { body, bodyData, fetcher, type Thunk, wrappingFetcher } from './fetcher';
export {
  type BodyOf,
  type DataOf,
  type Failure,
  type FetchState,
  fetchSlice,
  loader,
  triple,
  type Wrapped,
} from './fetchSlice';
export { type FetchKey, heldData, isTaken } from './held';
export { isGone, isMade, showFailure, showRefusal, showTryAgain } from './notices';
export { dataFor, ownerKey } from './owners';
export type { RootState } from './root';
export { signedInTokens } from './signedInTokens';
export * from './slices/accessKey';
export { type AuthState, authAction, authActions, authSlice, type UserDetails } from './slices/auth';
export * from './slices/authCheck';
export * from './slices/bills';
export * from './slices/calculator';
export * from './slices/catalog';
export * from './slices/coach';
export * from './slices/creditCards';
export * from './slices/creditScore';
export * from './slices/disputes';
export * from './slices/family';
export * from './slices/fastag';
export * from './slices/fuel';
export * from './slices/home';
export * from './slices/knowYourPolicy';
export * from './slices/leads';
export * from './slices/maps';
export * from './slices/motor';
export * from './slices/motorAdd';
export * from './slices/onboarding';
export * from './slices/permission';
export * from './slices/policyForm';
export * from './slices/policySources';
export * from './slices/policySync';
export * from './slices/portfolio';
export * from './slices/profile';
export * from './slices/quiz';
export * from './slices/sos';
export * from './slices/staticData';
export * from './store';
