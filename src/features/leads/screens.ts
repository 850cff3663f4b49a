export { GetSlotsNewBooking } from './calls/GetSlotsNewBooking';
export { HotLeadsNewSuccess } from './calls/HotLeadsNewSuccess';
export { HotLeadDeeplink } from './entry/HotLeadDeeplink';
export { HotLeadQuestionaireHome } from './form/HotLeadQuestionaireHome';
export { HotLeadSuccessHome } from './HotLeadSuccessHome';
export { HotLeadMotorLandingHome } from './motor/HotLeadMotorLandingHome';
export { HotLeadVehicleDetailsScreenHome } from './motor/HotLeadVehicleDetailsScreenHome';
