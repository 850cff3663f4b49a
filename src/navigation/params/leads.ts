import type { Open } from './shared';

export type LeadsRoutes = {
  HotLeadQuestionaireHome: Open;
  HotLeadVehicleDetailsScreenHome: Open;
  HotLeadMotorLandingHome: Open;
  HotLeadSuccessHome: Open;
  GetSlotsNewBooking: Open;
  HotLeadsNewSuccess: Open;
  HotLeadDeeplink: { category?: string } | undefined;
};
