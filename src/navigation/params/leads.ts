/** A lead for which a call can be booked. */
export interface OpenLead {
  leadId?: number | string;
  category?: string;
}

export type LeadsRoutes = {
  HotLeadQuestionaireHome: undefined;
  HotLeadVehicleDetailsScreenHome: undefined;
  HotLeadMotorLandingHome: undefined;
  HotLeadSuccessHome: undefined;
  /** It books a call for this lead, or moves the one that was missed; without a lead, for the one that was saved last. */
  GetSlotsNewBooking: (OpenLead & { reSchedule?: boolean }) | undefined;
  HotLeadsNewSuccess: { fromOb?: boolean } | undefined;
  HotLeadDeeplink: { category?: string } | undefined;
};
