export type LeadsRoutes = {
  HotLeadQuestionaireHome: undefined;
  HotLeadVehicleDetailsScreenHome: undefined;
  HotLeadMotorLandingHome: undefined;
  HotLeadSuccessHome: undefined;
  /** It books a call for the lead that was saved last, or moves the one that was missed. */
  GetSlotsNewBooking: { reSchedule: boolean } | undefined;
  HotLeadsNewSuccess: { fromOb?: boolean } | undefined;
  HotLeadDeeplink: { category?: string } | undefined;
};
