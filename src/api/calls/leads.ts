import { at } from '../address';
import { get, post } from '../endpointClients';
import {
  GET_MOTOR_POLICIES_FOR_RENEWAL,
  GET_USER_PROFILE_DATA_API_PATH,
  HOT_LEADS_CATEGORY_DATA_API_PATH,
  HOT_LEADS_VEHICLE_MAKE_API_PATH,
  HOT_LEADS_VEHICLE_MODELS_API_PATH,
  HOT_LEADS_VEHICLE_VARIANTS_API_PATH,
  SAVE_HOT_LEADS_API_PATH,
  UPDATE_HOT_LEADS_TIME_SLOT_API_PATH,
} from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type {
  BookedCall,
  BookedReview,
  CallSlots,
  HotLeadCatalog,
  HotLeadRequest,
  LeadBookings,
  LeadProfile,
  LeadSlotBooking,
  MotorRenewals,
  PortfolioReview,
  RiskLead,
  SavedLead,
  SavedRiskLead,
  SlotBooking,
  TalkToUsRequest,
  TalkToUsSupportOption,
  VehicleChoice,
} from '../types/leads';

export const callGetHotLeadsCategoryDataApi = () =>
  serviceClient.load<HotLeadCatalog>(HOT_LEADS_CATEGORY_DATA_API_PATH());

export const callGetMotorPoliciesForRenewalApi = () =>
  serviceClient.load<MotorRenewals>(GET_MOTOR_POLICIES_FOR_RENEWAL());

export const callGetUserProfileDataApi = () => serviceClient.load<LeadProfile>(GET_USER_PROFILE_DATA_API_PATH());

/** In a refusal, `isSlotBooked` means that the user has an open request of the category. */
export const callSaveHotLeadsApi = (lead: HotLeadRequest) =>
  serviceClient.post<SavedLead>(SAVE_HOT_LEADS_API_PATH(), lead);

export const callUpdateHotLeadsTimeSlotApi = (slot: { leadId: Id; preferredTimeSlot: string }) =>
  serviceClient.post<unknown>(UPDATE_HOT_LEADS_TIME_SLOT_API_PATH(), slot);

export const getLeadOnBoardRA = (lead: RiskLead) =>
  post<SavedRiskLead>('LeadRAOnboard', '/onboardingRALeadsSave', lead);

// The vehicle catalogue

export const callGetVehicleMakeApi = ({ vehicleType }: VehicleChoice) =>
  serviceClient.get<string[]>(HOT_LEADS_VEHICLE_MAKE_API_PATH(), { headers: { vehicleType } });

export const callGetVehicleModelsApi = (choice: VehicleChoice & { make: string }) =>
  serviceClient.post<string[]>(HOT_LEADS_VEHICLE_MODELS_API_PATH(), choice, {
    headers: { vehicleType: choice.vehicleType },
  });

export const callGetVehicleVariantsApi = (choice: VehicleChoice & { make: string; model: string }) =>
  serviceClient.post<string[]>(HOT_LEADS_VEHICLE_VARIANTS_API_PATH(), choice, {
    headers: { vehicleType: choice.vehicleType },
  });

// Calls of an adviser

export const talktoUsOption = () => get<TalkToUsSupportOption[]>('TalktoUsNew', '/getCategories');

/** The body's message is "Success" when the request is recorded. */
export const CreateLead = (request: TalkToUsRequest) => post<unknown>('TalktoUsLead', '/talkToUs/createLead', request);

export const getPortFolioReviewDetailsCalling = () =>
  get<PortfolioReview | null>('PortFolioReview', '/getPortfolioReviewDetails');

export const getSlotBookingsCalling = () => get<CallSlots>('PortFolioReview', '/getSlotsForBooking');

/** Beware: `bookLeadSlotCalling` has the opposite flag. */
export const bookSlotCalling = (slot: SlotBooking, isNewBooking: boolean) =>
  post<BookedReview>('PortFolioReview', isNewBooking ? '/bookSlot' : '/rescheduleBooking', slot);

export const getLeadSlotBookingsCalling = (forMotor: boolean) =>
  get<CallSlots>('LeadReview', at`/getSlotsForBooking?forMotor=${forMotor}`);

export const getLeadBannerCalling = () => get<LeadBookings>('LeadReview', '/bookings');

export const bookLeadSlotCalling = (slot: LeadSlotBooking, isReschedule: boolean) =>
  post<BookedCall>('LeadReview', isReschedule ? '/rescheduleBooking' : '/bookSlot', slot);
