import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import * as accessKey from './slices/accessKey';
import { authSlice } from './slices/auth';
import { authCheckSlice } from './slices/authCheck';
import * as bills from './slices/bills';
import * as calculator from './slices/calculator';
import { catalogSlice } from './slices/catalog';
import { couchSlice } from './slices/coach';
import { creditCardSlice } from './slices/creditCards';
import { creditScoreSlice } from './slices/creditScore';
import * as disputes from './slices/disputes';
import * as family from './slices/family';
import * as fastag from './slices/fastag';
import { fuelSlice } from './slices/fuel';
import { homeSlice } from './slices/home';
import * as knowYourPolicy from './slices/knowYourPolicy';
import * as leads from './slices/leads';
import * as maps from './slices/maps';
import { motorSlice } from './slices/motor';
import { motorAddSlice } from './slices/motorAdd';
import * as onboarding from './slices/onboarding';
import { permissionSlice } from './slices/permission';
import { addPolicySlice, editCumViewPolicySlice } from './slices/policyForm';
import * as policySources from './slices/policySources';
import * as policySync from './slices/policySync';
import * as portfolio from './slices/portfolio';
import * as profile from './slices/profile';
import { getQuizDataSlice } from './slices/quiz';
import * as sos from './slices/sos';
import { staticDataSlice } from './slices/staticData';

/** Every root key with its slice. The keys are saved and read by name, and follow no common rule. */
export const slices = {
  authState: authSlice,
  onBoardData: onboarding.onBoardDataSlice,
  intialOnBoardIndex: onboarding.intialOnBoardIndexSlice,
  privacyPolicy: onboarding.privacyPolicySlice,
  referFriend: onboarding.referFriendSlice,
  toastState: portfolio.toastSlice,
  dashboardData: portfolio.dashboardDataSlice,
  carouselData: portfolio.carouselDataSlice,
  getCategory: portfolio.getCategorySlice,
  addPolicyState: addPolicySlice,
  editCumViewPolicyState: editCumViewPolicySlice,
  userProfileData: profile.userProfileDataSlice,
  imageUploadData: profile.imageUploadDataSlice,
  support: profile.supportSlice,
  faq: profile.faqSlice,
  updateUser: profile.updateUserSlice,
  catalogState: catalogSlice,
  supportSubject: profile.supportSubjectSlice,
  supportCategory: profile.supportCategorySlice,
  pincode: profile.pincodeSlice,
  creditCardState: creditCardSlice,
  accessKeyCarousel: accessKey.accessKeyCarouselSlice,
  familyMembers: accessKey.familyMembersSlice,
  getAllFamilyMembersSlice: accessKey.familyMembersSlice,
  policyDetails: accessKey.policyDetailsSlice,
  historyDetails: accessKey.historyDetailsSlice,
  clientAccessDetails: accessKey.clientAccessDetailsSlice,
  familyData: family.familyDataSlice,
  familyPolicy: family.familyPolicySlice,
  staticData: staticDataSlice,
  addOrUpdateFamily: family.addOrUpdateFamilySlice,
  getAvatar: family.getAvatarSlice,
  familyReview: family.familyReviewSlice,
  familyDashboard: family.familyDataSlice,
  skipMember: family.skipMemberSlice,
  familyDashboardData: family.familyDashboardDataSlice,
  digiLocker: policySources.digiLockerSlice,
  syncStatus: policySources.syncStatusSlice,
  creditScoreState: creditScoreSlice,
  dataSource: policySources.dataSourceSlice,
  uploadCalculator: calculator.uploadCalculatorSlice,
  getAddrees: calculator.getAddressSlice,
  getOccupations: calculator.getOccupationsSlice,
  calculateCulculator: calculator.calculateCulculatorSlice,
  paymentHandlerState: bills.paymentHandlerSlice,
  familyRelation: family.familyRelationSlice,
  upcomingPayments: bills.upcomingPaymentsSlice,
  bbpsCategory: bills.bbpsCategorySlice,
  billersInput: bills.billersInputSlice,
  fetchBillsData: bills.fetchBillsDataSlice,
  getState: bills.getStateSlice,
  familyDigilocker: family.familyDigilockerSlice,
  paymentHistory: bills.paymentHistorySlice,
  vantiroReport: calculator.vantiroReportSlice,
  accessKeyState: accessKey.accessKeySlice,
  DashboardContent: portfolio.dashboardContentSlice,
  RaiseDisputeComplaintType: disputes.complaintTypesSlice,
  RaiseDisputeQueryByRef: disputes.queryByReferenceSlice,
  RaiseDisputeQueryByDate: disputes.queryByDateRangeSlice,
  RaiseDisputeComplaintStatus: disputes.complaintStatusSlice,
  RaiseDisputeComplaintHistory: disputes.complaintHistorySlice,
  CalcualtorLastReport: calculator.calculatorLastReportSlice,
  postPaymentInsState: bills.postPaymentInsSlice,
  getfamilyInsurancePayment: bills.familyInsurancePaymentSlice,
  policyJourney: bills.policyJourneySlice,
  paymentAndTrans: bills.paymentAndTransSlice,
  policyRenewalStatus: bills.policyRenewalStatusSlice,
  FilterPayment: bills.filterPaymentSlice,
  getRegisteredMail: policySources.getRegisteredMailSlice,
  policyVerifyEmail: policySources.policyVerifyEmailSlice,
  policyAuthOtp: policySources.policyAuthOtpSlice,
  couchState: couchSlice,
  knowYourPolicy: knowYourPolicy.knowYourPolicySlice,
  talktousOptions: leads.talktoUsSlice,
  getLeads: leads.createLeadSlice,
  confirmMember: family.confirmMemberSlice,
  getPortFolioReviewDetails: leads.portfolioReviewSlice,
  getSlotBookings: leads.getSlotBookingsSlice,
  getLeadSlotBookings: leads.getLeadSlotBookingsSlice,
  getLeadBanner: leads.getLeadBannerSlice,
  bookSlot: leads.bookSlotSlice,
  bookLeadSlot: leads.bookLeadSlotSlice,
  upcomingPolicy: portfolio.upcomingPolicySlice,
  permissionState: permissionSlice,
  homeState: homeSlice,
  saveNomineeDetails: family.saveNomineeDetailsSlice,
  getQuizData: getQuizDataSlice,
  getVerifiedEmail: policySources.getVerifiedEmailSlice,
  suggestedFamily: family.suggestedFamilySlice,
  motorState: motorSlice,
  motorAddState: motorAddSlice,
  getfastagBillers: fastag.getfastagBillersSlice,
  initiateFastagRecharge: fastag.initiateFastagRechargeSlice,
  getFastagFilters: fastag.getFastagFiltersSlice,
  fastagPaymentHistory: fastag.fastagPaymentHistorySlice,
  fuelState: fuelSlice,
  contactState: sos.contactSlice,
  sosHomePageState: sos.sosHomeSlice,
  nearbyMaps: maps.nearbyMapsSlice,
  sosVehicleRSAState: sos.sosVehicleRSASlice,
  getMapsDetails: maps.getMapsDetailsSlice,
  autoCompleteSearch: maps.autoCompleteSearchSlice,
  location: maps.locationSlice,
  sosSupportState: sos.sosSupportSlice,
  getSosMessage: sos.getSosMessageSlice,
  sosPaymentReceipt: sos.sosPaymentReceiptSlice,
  healthKypData: knowYourPolicy.healthKypDataSlice,
  kypTemplateState: knowYourPolicy.kypTemplateSlice,
  getWhatsappEnable: policySync.getWhatsappEnableSlice,
  getPolicyStatus: policySync.getPolicyStatusSlice,
  getFamilyReviewSyncData: policySync.getFamilyReviewSyncDataSlice,
  hotLeadState: leads.hotLeadSlice,
  AuthCheck: authCheckSlice,
  policyUploadRe: onboarding.policyUploadReSlice,
  onBoardQuestion: onboarding.onBoardQuestionSlice,
  saveOnboardDetails: onboarding.saveOnboardDetailsSlice,
  nivoraOnBoard: onboarding.nivoraOnBoardSlice,
  resumeDataOnBoard: onboarding.resumeJourneySlice,
};

type Slices = typeof slices;
export type RootState = { [Key in keyof Slices]: ReturnType<Slices[Key]['reducer']> };
type Key = keyof RootState;

/** Data that only this phone has: the session, typed texts, and requests without an answer. */
export const phoneOnly: Key[] = [
  'authState',
  'permissionState',
  'location',
  'intialOnBoardIndex',
  'addPolicyState',
  'accessKeyState',
  'contactState',
  'paymentHandlerState',
];

/** Keys that show the state of another one. */
export const twins = { getAllFamilyMembersSlice: 'familyMembers', familyDashboard: 'familyData' } as const;

const reducers = Object.entries(slices)
  .filter(([key]) => !(key in twins))
  .map(([key, { name, reducer, getInitialState }]) => ({
    key,
    prefix: `${name}/`,
    reducer: reducer as Reducer,
    getInitialState,
  }));

/** Puts back an earlier state. Keys that aren't given get their initial state. */
export const putBack = createAction<Partial<RootState>>('root/putBack');

function treeBefore(state: Partial<RootState> | undefined, action: UnknownAction) {
  if (authSlice.actions.logoutUser.match(action)) return {};
  return putBack.match(action) ? action.payload : (state ?? {});
}

export function rootReducer(state: Partial<RootState> | undefined, action: UnknownAction): RootState {
  const before = treeBefore(state, action) as Record<string, unknown>;
  const after: Record<string, unknown> = {};
  for (const { key, prefix, reducer, getInitialState } of reducers) {
    const held = before[key] === undefined ? getInitialState() : before[key];
    // Only the slices with the action's name can handle it. Calling all reducers would take longer than most changes.
    // It would also slow down the start, because a reducer is built at its first call.
    after[key] = action.type.startsWith(prefix) ? reducer(held, action) : held;
  }
  for (const [twin, key] of Object.entries(twins)) after[twin] = after[key];
  const changed = Object.keys(after).some((key) => after[key] !== state?.[key as Key]);
  return (changed ? after : state) as RootState;
}
