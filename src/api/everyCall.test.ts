import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ApiError, Outcome } from '@/api';
import * as api from '@/api';
import { settings } from '@/common/settings';
import { startBackend } from '../../backend/server';

jest.mock('./appNotification');

type Calls = Omit<typeof api, 'appNotification' | 'connectApi' | 'callGetBase64Response'>;

type Replies = { [Name in keyof Calls]: Extract<Awaited<ReturnType<Calls[Name]>>, { status: number }>['data']['data'] };

type Plain = string | number | boolean | null | undefined;
type Lacking<Data> = Data extends Plain
  ? Data
  : Data extends (infer Entry)[]
    ? Lacking<Entry>[]
    : { [Name in keyof Data]: Lacking<Data[Name]> | (Data[Name] extends Plain ? never : null) };

// The server may send null for each list and record. This doesn't compile if the type of a reply denies that.
({}) as Lacking<Replies> satisfies Replies;

const form = (field: string) => {
  const data = new FormData();
  data.append(field, new Blob(['%PDF-1.4'], { type: 'application/pdf' }), 'policy.pdf');
  return data;
};

const member = { familyMemberId: 1 };
const range = { mobileNumber: '9876543210', fromDate: '01/01/2026', toDate: '31/01/2026' };
const slot = { slotDate: '2026-12-24', slotStartTime: '10:00', slotEndTime: '10:30' };
const kyp = { policyId: 1, portfolioBelongsTo: 'self' } as const;
const vehicle = { vehicleId: 1 };

/** The arguments of each call. Some calls take the tokens as arguments. */
const callsWith = (tokens: {
  authToken: string;
  userToken: string;
}): { [Name in keyof Calls]: Parameters<Calls[Name]> } => ({
  getOtpDetails: ['9876543210'],
  authenticateOtpDetails: [
    { mobileNumber: '9876543210', otp: '123456', appsFlyerId: 'install', googleAppInstanceId: 'instance' },
  ],
  createUserDetails: [
    {
      mobileNumber: '9876543210',
      fullName: 'Asha Rao',
      email: 'asha@mail.example',
      dob: '15/08/1990',
      consentDetails: { syncGmail: true, appAuthentication: true },
      appsFlyerId: 'install',
      googleAppInstanceId: 'instance',
    },
  ],
  authCalling: [tokens],
  callGetAppUpdateStatusApi: [],

  getOnboardDataDetails: [],
  onBoardQuesionCalling: [],
  SaveOnboardData: [
    {
      mobileNumber: '9876543210',
      dropPage: 'Q1_Type_of_Insurance',
      question: 'insuranceCategories',
      answers: ['Health'],
    },
  ],
  ResumeJourneyDetails: ['9876543210'],
  policyUploadReCalling: [{ sourceList: ['Gmail'] }],
  nivoraOnBoardCalling: [{ nivoraSkip: false }],
  callUpdateOnboardSkipApi: [{ gmailSkipped: true }],
  callGetOnboardingLatestStatusApi: ['9876543210'],
  callOnboardNivoraCalcApi: [{ age: 30 }, { onBoardingFlow: true, nivoraSkip: false }],

  callGetDashboardDataApi: [],
  callGetDashboardLayoutDataApi: [],
  callGetPolicySyncDataApi: [],
  callGetPolicyPendingReviewDataApi: [],
  callGetOnBoardingBannerDetailsApi: [],
  callGetDashboardStoryDataApi: [],
  callGetDashboardTestimonialDataApi: [],
  getDashboardContentData: [],
  getCarouselData: [],
  referFriendDetails: [],
  getQuizData: [],
  postQuizData: [1],

  getDashboardData: [],
  getFamilyDashboardData: [1],
  callPDMSFullSummaryApi: [1],
  getFamilyPolicy: [],
  upcomingPolicy: [],
  callGetCategoryDetails: [],
  callGetCategoryApi: [],
  callGetInsurerByCategoryApi: [9],
  callGetInsurerPlanDetailsApi: [1, 9],
  callGetInsuredMemberDetailsApi: [{ policyNumber: 'P-1' }],
  callAddUpdatePolicyApi: [{ policyNumber: 'P-1', categoryId: 2, subCategoryId: 9, insurerId: 1 }, 'Verified'],
  callDeletePolicyApi: [1],
  callVerifyPolicyApi: [1],
  verifyPolicy: [1],
  callGetDeletePolicy: [1],
  callGetDeletePolicyForFamily: [{ policyId: 1, familyMemberId: 1 }],
  getdeleteBulkPolicy: [{ policyIds: [1] }],
  knowYourPolicyCalling: [],
  healthKypDataCalling: [{ subCategoryId: 9, insurerId: 1, planName: 'Heart & Care', sumInsured: 500000 }],
  callFetchKYPDataApi: [kyp],
  callPlanVariantUpdateApi: [{ ...kyp, selectedPlanVariant: 'Gold' }],
  saveNominee: [{ familyMemberId: 1, policyId: 1 }],

  documentsUpload: [form('policyDoc')],
  documentsUploadForFamily: [form('policyDoc'), member],
  documentsDelete: [{ documentIds: [1] }],
  documentsDeleteForFamily: [[member, { payload: { documentIds: [1] } }]],
  documentsConfirm: [{ documentIds: [1] }],
  documentsConfirmForFamily: [[member, { payload: { documentIds: [1] } }]],
  getDigiLockerData: [],
  getFamilyDigilockerData: [1],
  callGetDigilockerSyncDetailsApi: [{}],
  getSyncStatus: ['transaction'],
  callGetDigilockerSyncStatusApi: ['transaction'],
  digilockerUnlinkCalling: [],
  dataSourceSettings: [],
  callSaveGmailAuthApi: [
    { emailId: 'asha@mail.example', oAuthService: 'GOOGLE', authorizationCode: 'code', tokenDetails: null },
  ],
  callGetEmailSyncDetailsApi: [],
  emailSyncCalling: ['asha@mail.example'],
  emailUnlinkCalling: ['asha@mail.example'],
  getVerifiedEmailCalling: [],
  getRegisteredMailCalling: [],
  policyVerifyEmailCalling: [{ emailId: 'asha@mail.example' }],
  policyAuthOtpCalling: [{ otp: '123456', emailId: 'asha@mail.example' }],
  policyUnlinkEmailCalling: [{ id: 1, emailId: 'asha@mail.example' }],
  getPolicyStatusCalling: [],
  callPolicySyncStatusApi: [],
  callPolicySyncCurrentSyncCountApi: [{ source: 'Email', syncEventId: 'event' }],
  callUpdateSyncStatusApi: ['sync'],
  getWhatsappEnableCalling: [true],

  familyReview: [],
  getFamilyReviewSyncDataCalling: ['event', 'Email'],
  confirmMemberPolicy: [{ policyId: [1], selectedMemberId: null }],
  skipMember: ['Asha'],
  skipMemberPermanent: ['Asha'],

  getFamilyData: [],
  getAllFamilyMembersDetails: [],
  getFamilyRelation: [],
  familyAddOrUpdate: [{ name: 'Asha', dob: '15/08/1990', relation: 'Mother', insuredStatus: true, avatarId: 1 }],
  uploadImageFamily: [form('profilePic')],
  getAvatar: [],
  deleteFamilyMember: [1],
  deleteMember: [1],

  getAccessKeyCarouselDetails: [],
  getClientAccessDetails: [],
  getPolicyDetails: [1, 0],
  getPolicyHistoryDetails: [1],
  saveAccessKeyDetails: [
    {
      familyId: 1,
      notificationFrequency: 'Quarterly',
      notifyEmail: false,
      notifyWhatsapp: false,
      notifySms: false,
      status: 'Enabled',
      policyDetailsList: [],
      isGrantAccessToPolicy: true,
    },
  ],
  enableOrDisableFamilyMember: [{ familyId: 1, status: 'Disabled' }],
  callGetAccessKeyReportLinkApi: [1],

  callGetAllMotorDetailsApi: [],
  callGetMotorCarouselDataApi: [],
  callAddNewVehicleApi: ['MH01AB1234'],
  callConfirmNewVehicleApi: [{ rcNumber: 'MH01AB1234', vehicleId: 1 }],
  callMarkNewVehicleSeenApi: [{ vehicleIds: [1] }],
  callDeleteVehicleApi: [vehicle],
  callRefreshVehicleApi: [vehicle],
  callAssignVehicleOwnerApi: [{ vehicleId: 1, familyMemberId: null }],
  callMarkMotorClubAccessedApi: [],
  callSetAlertConfigDataApi: [{ puccAlertConfig: { isPushAlertEnabled: true } }],
  callSetPUCReminderDataApi: [{ vehicleId: 1, is7Days: true }],
  callAssignPolicyToVehicleApi: [{ policyId: 1, vehiclePolicyMappingId: 1 }],
  callMakePortfolioPolicyPrimaryApi: [vehicle],
  callManualPolicyMappingAfterAddUpdateApi: [{ policyId: 1, vehicleId: 1 }],
  callUpdateMotorCoverageApi: [{ vehicleId: 1, policyId: 1, selectedCoverIds: [1] }],
  callMappingAfterAddUpdateApi: [{}],
  callNewVehicleChallanApi: [vehicle],
  callRefreshVehicleChallanApi: [vehicle],
  callMarkChallanPaidApi: [{ challanId: 1 }],
  callGetFuelPricesApi: [{ lat: 19, lng: 72, month: 8 }],
  callGetAvailableFuelDataMonthsApi: [],
  callGetVehicleFastTagDetailsApi: [vehicle],
  callGetBillerFastTagDetailsApi: [{ vehicleId: 1, billerId: 1 }],
  getFastagBillersCalling: [],
  initiateFastagRechargeCalling: [1],
  getFastagFiltersCalling: [],
  fastagPaymentHistoryCalling: [
    { paymentStatusFilterIds: [], monthYearFilterIds: [], paymentFilters: {}, lastPaymentDateTime: null },
    1,
  ],

  getBbspsCategory: [],
  getState: [],
  getBillersInputData: [1],
  callGetLICBillerDetailsApi: [],
  fetchBillInput: [{ accountName: 'Home', billerId: 1, planId: null, customerParameters: [], accountId: null }],
  getUpcomingPayments: [],
  upcomingInsurancePaymentFamily: [1],
  getRenewStatus: [1],
  paymentHistoryCalling: [1],
  deleteAccountUseCalling: [{ accountId: 1 }],
  editAccountUseCalling: [{ accountId: 1, newAccountName: 'Home' }],
  getPaymentFilters: [],
  paymentAndTransCalling: [
    {
      billerNameSearch: '',
      paymentModeFilterIds: [],
      monthYearFilterIds: [],
      paymentFilters: {},
      lastPaymentDateTime: null,
    },
  ],
  getComplaintTypes: [],
  queryTransactionByReferenceId: [{ transactionByReferenceId: 'T-1' }],
  queryTransactionByDateRange: [range],
  getComplaintStatus: [{ complaintId: 'C-1', complaintType: 'Transaction' }],
  getComplaintHistory: [range],
  callInitiatePaymentApi: [{ transactionId: 'bill', billDetails: { deviceDetails: {} } }],
  callGetPaymentStatusApi: ['payment'],
  callGetTransactionPaymentStatusApi: ['payment'],
  callBillDeskCreateOrderApi: [{}],
  callSaveBillDeskPaymentResponseApi: [{}],

  getSosHomeDetails: [],
  addOrUpdateSOSDetails: [{ emergencyContactDetails: [{ name: 'Asha', mobileNumber: '9876543210' }] }],
  sosSkipButton: [true],
  getpushSOSEmergency: [],
  getPushSOSMessageDetails: [19, 72],
  saveSosPaymentDetails: [tokens],
  getSosReceiptDetails: [{ referenceId: 'R-1' }],
  getSosPolicy: [{ appName: 'vantiro', type: 'sos_t&c_policy' }],
  getSosHomeScreenVideo: [{ ...tokens, type: 'HOME_PAGE' }],
  getSosPolicyList: [{ ...tokens, id: '0' }],
  getRSAList: [{ ...tokens, type: '4W' }],
  getChatBoxData: [],
  createLead: [{ sosCategory: 'Others', sosSubCategory: '', otherDescription: 'Help' }],

  getNearbyMaps: [19, 72, 'hospital'],
  locDetails: [19, 72],
  autocompleteLoction: ['Andheri'],
  getLocationDetails: ['place'],

  callGetScoreMainApi: [],
  callCreditScoreTriggerOTPApi: [{ pan: 'ABCDE1234F', consentCreditReportFetch: true, mobileNumber: '' }],
  callCreditScoreVerifyOTPApi: [{ otp: '123456' }],

  callGetCreditCardsListApi: [{ filterValue: 'All insurance' }],
  callCheckCreditCardApi: [],
  callGetUserCreditCardDetailsApi: [],
  callAddCreditCardApi: [[{ cardId: 1 }]],
  callDeleteCreditCardApi: [1],

  getAddressDetails: ['400001'],
  getOccupationsDetails: [],
  callcalculateCulculatorDetails: [
    {
      personalDetails: { age: 30, occupationId: 1, annualIncome: 1, monthlyEmi: 0, monthlyExpenditure: 0 },
      familyDetails: { self: { healthStatus: 'GOOD' } },
      houseDetails: { pincode: '400001', houseType: 'RENTED', houseValue: 0, assetValue: 0 },
    },
  ],
  getVantiroReport: [],
  calculatorLastReport: [],

  callGetHotLeadsCategoryDataApi: [],
  callGetMotorPoliciesForRenewalApi: [],
  callGetUserProfileDataApi: [],
  callSaveHotLeadsApi: [{ category: 'Health', name: 'Asha', number: '9876543210' }],
  callUpdateHotLeadsTimeSlotApi: [{ leadId: 1, preferredTimeSlot: 'Morning' }],
  getLeadOnBoardRA: [
    { name: 'Asha', number: '9876543210', leadSource: 'Nivora Leads', productList: ['Term Insurance'] },
  ],
  callGetVehicleMakeApi: [{ vehicleType: 'car' }],
  callGetVehicleModelsApi: [{ vehicleType: 'car', make: 'Maruti' }],
  callGetVehicleVariantsApi: [{ vehicleType: 'car', make: 'Maruti', model: 'Swift' }],
  talktoUsOption: [],
  CreateLead: [{ selectedSupportOptionId: 1, description: 'Help', talkToUsSupportOptions: [] }],
  getPortFolioReviewDetailsCalling: [],
  getSlotBookingsCalling: [],
  bookSlotCalling: [slot, true],
  getLeadSlotBookingsCalling: [false],
  getLeadBannerCalling: [],
  bookLeadSlotCalling: [{ ...slot, leadId: 1 }, false],

  getUserProfileData: [],
  imageUpload: [form('profilePic')],
  updateUser: [{ name: 'Asha Rao' }],
  pincodeCall: ['400001'],
  callGetPincodeDataApi: ['400001'],
  support: [{ subject: 'Policies', category: 'Upload', query: 'Help', link: [] }],
  supportSub: [],
  supportCat: [1],
  faqs: [],
  uploadSupportAttachment: [form('attachment')],
  getPrivacyPolicyDetails: [],
  getTermsDetails: [],
  callTnCPolicyContentApi: ['privacy_policy'],
});

/** The back-end's messages for a request that isn't as agreed, and for its own failures. */
const broken = /^There is no [A-Z]+ \/|^Please sign in|^The back-end failed|is missing\.$/;

let backend: Awaited<ReturnType<typeof startBackend>>;

beforeAll(async () => {
  process.env.VANTIRO_OTP = '123456';
  jest.spyOn(console, 'log').mockImplementation();
  const folder = mkdtempSync(join(tmpdir(), 'vantiro-'));
  backend = await startBackend({ port: 0, dataFile: join(folder, 'data.json'), webRoot: folder });
  Object.assign(settings, { backendHost: backend.url });
});
afterAll(() => backend.close());

test('the back-end understands every call', async () => {
  await api.getOtpDetails('9876543210');
  const reply = await api.authenticateOtpDetails({
    mobileNumber: '9876543210',
    otp: '123456',
    appsFlyerId: 'install',
    googleAppInstanceId: 'instance',
  });
  const tokens = { authToken: reply.data.data!.authToken, userToken: 'user' };
  api.connectApi({ session: () => tokens, logout: () => {} });

  const functions = { ...api } as unknown as Record<string, (...args: unknown[]) => Promise<Outcome<unknown>>>;
  const misunderstood: string[] = [];
  for (const [name, args] of Object.entries(callsWith(tokens))) {
    const { response } = await functions[name]!(...args).catch((error: ApiError) => error);
    const said = response?.data?.message ?? '';
    if (broken.test(said)) misunderstood.push(`${name}: ${said}`);
  }
  expect(misunderstood).toEqual([]);
});
