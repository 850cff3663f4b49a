export {
  authenticateOtpValue,
  createUserValue,
  getOtpValue,
  resetNextPage,
  setUserMobileNumber,
  userSignout,
} from '../slices/auth';
export * from './accessKey';
export * from './catalog';
export * from './credit';
export * from './home';
export * from './hotLeads';
export * from './motor';
export { offerNotifications } from './notifications';
export * from './onboarding';
export * from './payments';
export * from './policies';
export { type PositionOutcome, takePosition } from './position';
export { savePicture, saveProfile } from './profile';
export { resetStore } from './resetStore';
export * from './share';
export * from './sos';
