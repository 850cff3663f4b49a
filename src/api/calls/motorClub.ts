import { get, post } from '../endpointClients';
import {
  CONFIRM_ADD_VEHICLE_API_PATH,
  DELETE_VEHICLE_API_PATH,
  FUEL_DATA_AVAILABLE_MONTHS_PATH,
  GET_ADD_VEHICLE_API_PATH,
  GET_ALL_MOTOR_DETAILS_API_PATH,
  GET_BILLER_FASTTAG_DETAILS_PATH,
  GET_FUEL_PRICES_API_PATH,
  GET_MOTOR_CAROUSEL_DATA,
  MAKE_PORTFOLIO_POLICY_PRIMARY,
  MANUAL_POLICY_MAPPING_AFTER_ADD_UPDATE,
  MARK_CHALLAN_PAID_PATH,
  MARK_MOTOR_CLUB_AS_ACCESSED,
  MARK_NEW_VEHICLE_SEEN_API_PATH,
  MOTOR_POLICY_BUY_NOW_LEAD_PATH,
  SET_ALERT_CONFIG_DATA_PATH,
  SET_PUC_REMINDER_DATA_PATH,
  UPDATE_MOTOR_COVERAGE_DETAILS_PATH,
  VEHICLE_FASTTAG_DETAILS_PATH,
  VEHICLE_NEW_CHALLAN_PATH,
  VEHICLE_OWNER_ASSIGN_PATH,
  VEHICLE_POLICY_ASSIGN_PATH,
  VEHICLE_REFRESH_CHALLAN_PATH,
  VEHICLE_REFRESH_PATH,
} from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type {
  AddedVehicle,
  AlertConfig,
  ChallanRecord,
  ConfirmedVehicle,
  FastagIssuer,
  FastagRechargeTerms,
  FastagRecord,
  FuelMonths,
  FuelPrices,
  MotorAllDetails,
  MotorCarouselData,
  MotorCoverage,
  PolicyMapping,
  PucReminder,
  VehicleChallans,
  VehicleConfirmation,
  VehiclePolicies,
  VehicleRecord,
} from '../types/motorClub';
import type { FastagFilters, FastagPaymentRecord, FastagPaymentsQuery, PaymentsPage } from '../types/payments';

type OfVehicle = { vehicleId: Id };

/** With `isAsked` the user has pressed something that needs them. */
export const callGetAllMotorDetailsApi = (isAsked = false) =>
  serviceClient[isAsked ? 'get' : 'load']<MotorAllDetails>(GET_ALL_MOTOR_DETAILS_API_PATH(), { needs: [] });

export const callGetMotorCarouselDataApi = (isQuiet?: boolean) =>
  serviceClient.load<MotorCarouselData>(GET_MOTOR_CAROUSEL_DATA(), { isQuiet });

export const callAddNewVehicleApi = (rcNumber: string) =>
  serviceClient.post<AddedVehicle>(GET_ADD_VEHICLE_API_PATH(), { rcNumber });

export const callConfirmNewVehicleApi = (vehicle: VehicleConfirmation) =>
  serviceClient.post<ConfirmedVehicle>(CONFIRM_ADD_VEHICLE_API_PATH(), vehicle);

export const callMarkNewVehicleSeenApi = (vehicles: { vehicleIds: Id[] }) =>
  serviceClient.post<unknown>(MARK_NEW_VEHICLE_SEEN_API_PATH(), vehicles);

export const callDeleteVehicleApi = (params: OfVehicle) =>
  serviceClient.post<unknown>(DELETE_VEHICLE_API_PATH(), {}, { params });

export const callRefreshVehicleApi = (params: OfVehicle) =>
  serviceClient.post<VehicleRecord>(VEHICLE_REFRESH_PATH(), {}, { params });

export const callAssignVehicleOwnerApi = (owner: OfVehicle & { familyMemberId: Id | null }) =>
  serviceClient.post<VehicleRecord>(VEHICLE_OWNER_ASSIGN_PATH(), owner);

export const callMarkMotorClubAccessedApi = () => serviceClient.post<unknown>(MARK_MOTOR_CLUB_AS_ACCESSED());

export const callSetAlertConfigDataApi = (settings: AlertConfig) =>
  serviceClient.post<AlertConfig>(SET_ALERT_CONFIG_DATA_PATH(), settings);

export const callSetPUCReminderDataApi = (reminder: PucReminder) =>
  serviceClient.post<PucReminder>(SET_PUC_REMINDER_DATA_PATH(), reminder);

// Policies of a vehicle

export const callAssignPolicyToVehicleApi = (params: { policyId?: Id; vehiclePolicyMappingId?: Id }) =>
  serviceClient.post<VehiclePolicies>(VEHICLE_POLICY_ASSIGN_PATH(), {}, { params });

export const callMakePortfolioPolicyPrimaryApi = (params: OfVehicle) =>
  serviceClient.post<VehiclePolicies>(MAKE_PORTFOLIO_POLICY_PRIMARY(), {}, { params });

/** Follows the saving of a motor policy. */
export const callManualPolicyMappingAfterAddUpdateApi = (mapping: PolicyMapping) =>
  serviceClient.post<VehiclePolicies>(MANUAL_POLICY_MAPPING_AFTER_ADD_UPDATE(), mapping);

export const callUpdateMotorCoverageApi = (coverage: MotorCoverage) =>
  serviceClient.post<unknown>(UPDATE_MOTOR_COVERAGE_DETAILS_PATH(), coverage);

export const callMappingAfterAddUpdateApi = (request: Record<string, unknown>) =>
  serviceClient.post<unknown>(MOTOR_POLICY_BUY_NOW_LEAD_PATH(), request);

// Challans

/** Quiet, because the club asks by itself: a vehicle that is just being deleted has none. Its card draws a failure. */
export const callNewVehicleChallanApi = (params: OfVehicle) =>
  serviceClient.get<VehicleChallans>(VEHICLE_NEW_CHALLAN_PATH(), { params, isQuiet: true });

export const callRefreshVehicleChallanApi = (params: OfVehicle) =>
  serviceClient.post<VehicleChallans>(VEHICLE_REFRESH_CHALLAN_PATH(), {}, { params });

export const callMarkChallanPaidApi = (params: { challanId: Id }) =>
  serviceClient.post<ChallanRecord>(MARK_CHALLAN_PAID_PATH(), {}, { params });

// Fuel

export const callGetFuelPricesApi = (params: { lat?: number; lng?: number; month?: string | number }) =>
  serviceClient.load<FuelPrices>(GET_FUEL_PRICES_API_PATH(), { params, needs: [] });

export const callGetAvailableFuelDataMonthsApi = () =>
  serviceClient.load<FuelMonths>(FUEL_DATA_AVAILABLE_MONTHS_PATH(), { needs: ['availableMonths'] });

// FASTag

export const callGetVehicleFastTagDetailsApi = (params: OfVehicle) =>
  serviceClient.get<FastagRecord | null>(VEHICLE_FASTTAG_DETAILS_PATH(), { params });

export const callGetBillerFastTagDetailsApi = (params: OfVehicle & { billerId: Id }) =>
  serviceClient.get<FastagRecord | null>(GET_BILLER_FASTTAG_DETAILS_PATH(), { params });

export const getFastagBillersCalling = () => get<FastagIssuer[]>('billersInputData', '/getFastagBillers');

export const initiateFastagRechargeCalling = (vehicleId: Id) =>
  post<FastagRechargeTerms>('fastagClient', '/initiateRecharge', undefined, { params: { vehicleId } });

export const getFastagFiltersCalling = () => get<FastagFilters>('fastagClient', '/getPaymentFilters');

export const fastagPaymentHistoryCalling = (query: FastagPaymentsQuery, vehicleId: Id) =>
  post<PaymentsPage<FastagPaymentRecord>>('fastagClient', '/getClientPayments', query, { params: { vehicleId } });
