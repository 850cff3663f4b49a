import { isUser, type MemberId } from '@/common/members';
import { onHost } from './address';
import type { Id } from './types/common';

// The addresses of the calls that go through `serviceClient`, by service family.

export const CHECK_CREDIT_CARDS_STATUS_PATH = () => onHost`/user/vantiro/creditcard/checkCreditCard`;
export const DELETE_CREDIT_CARD_PATH = (cardId: Id) => onHost`/user/vantiro/creditcard/deleteCreditCard/${cardId}`;
export const ADD_CREDIT_CARDS_PATH = () => onHost`/user/vantiro/creditcard/addCardDetails`;
export const GET_USER_CREDIT_CARDS_PATH = () => onHost`/user/vantiro/creditcard/v1/clientCardDetails`;
export const ONBOARD_SKIP_UPDATE_API = () => onHost`/user/vantiro/onBoardFlow`;
export const ONBOARD_LATEST_STATUS_API = () => onHost`/user/vantiro/resumeJourneyDetails`;
export const ACCESS_REPORT_LINK_API_PATH = (familyId: Id) =>
  onHost`/user/vantiro/accesskey/pdfByFamilyMemberId?familyId=${familyId}`;
export const GET_USER_PROFILE_DATA_API_PATH = () => onHost`/user/vantiro/getUserProfile`;
export const UPDATE_USER_PROFILE_DATA_API_PATH = () => onHost`/user/vantiro/updateUser`;

export const GET_CATEGORY_PATH = () => onHost`/catalog/vantiro/categories`;
export const GET_INSURERS_BY_CATEGORY = (subCategoryId: Id) => onHost`/catalog/vantiro/insurer/${subCategoryId}`;
export const INSURER_PLAN_DETAILS_PATH = (insurerId: Id, subCategoryId: Id) =>
  onHost`/catalog/vantiro/insurer/categoryPlans/${insurerId}/${subCategoryId}`;
export const CREDIT_CARDS_LIST_PATH = () => onHost`/catalog/vantiro/creditCard/V1/cardList`;
export const GET_PRIVACY_POLICY_CONTENT_PATH = () => onHost`/catalog/vantiro/policy`;
export const APP_UPSATE_STATUS_API_PATH = () => onHost`/catalog/vantiro/appversion`;
export const HOME_PAGE_STORY_API_PATH = () => onHost`/catalog/vantiro/marketing/getStory`;
export const HOME_PAGE_TESTIMONIALS_API_PATH = () => onHost`/catalog/vantiro/marketing/getTestimonials`;
export const LIC_BILLER_DETAILS_API_PATH = () => onHost`/catalog/vantiro/bbps/getLicBillerDetails`;
export const HOT_LEADS_VEHICLE_MAKE_API_PATH = () => onHost`/catalog/vendor/razur/getDistinctMake`;
export const HOT_LEADS_VEHICLE_MODELS_API_PATH = () => onHost`/catalog/vendor/razur/getModelFromMake`;
export const HOT_LEADS_VEHICLE_VARIANTS_API_PATH = () => onHost`/catalog/vendor/razur/getVariantFromMakeAndModel`;
export const HOT_LEADS_CATEGORY_DATA_API_PATH = () => onHost`/catalog/insuranceBuyLeads`;
export const PINCODE_DATA_API_PATH = (pincode: Id) => onHost`/catalog/pincode/pinCodeData/${pincode}`;

export const ADD_UPDATE_POLICY_PATH = (family?: boolean) =>
  family ? onHost`/policy/vantiro/family/addOrUpdate` : onHost`/policy/vantiro/addOrUpdate`;
export const PDMS_PATH = (familyMemberId: MemberId) =>
  isUser(familyMemberId) ? onHost`/policy/vantiro/pdmsFullSummary` : onHost`/policy/vantiro/family/pdmsFullSummary`;
export const DELETE_POLICY_PATH = (policyId: Id, family?: boolean) =>
  family ? onHost`/policy/vantiro/family/delete/${policyId}` : onHost`/policy/vantiro/delete/${policyId}`;
export const VERIFY_POLICY_PATH = (policyId: Id, family?: boolean) =>
  family ? onHost`/policy/vantiro/family/verify/${policyId}` : onHost`/policy/vantiro/verify/${policyId}`;
export const GET_MEMBER_DETAILS_API_PATH = () => onHost`/policy/vantiro/insuredMembersDetails`;
export const HOME_PAGE_DASHBOARD_API_PATH = () => onHost`/policy/vantiro/homepage/main`;
export const HOME_PAGE_LAYOUT_API_PATH = () => onHost`/policy/vantiro/homepage/layoutConfiguration`;
export const HOME_PAGE_SYNC_API_PATH = () => onHost`/policy/vantiro/homepage/carouselData`;
export const POLICY_PENDING_REVIEW_DATA_API_PATH = () => onHost`/policy/vantiro/homepage/mini/pdms/pendingReview`;
export const KYP_DATA_FETCH_API_PATH = () => onHost`/policy/vantiro/plan/getKyp`;
export const PLAN_VARIANTS_UPDATE_API_PATH = () => onHost`/policy/vantiro/plan/updatePlanVariant`;
export const ONBOARD_NIVORA_CAL_PATH = () => onHost`/policy/vantiro/calculator/calculate`;
export const POLICY_SYNC_CURRENT_SYNC_COUNT_PATH = () => onHost`/policy/vantiro/family/syncStatus/v1/familyReview`;

export const GET_MOTOR_POLICIES_FOR_RENEWAL = () => onHost`/policy/ins/leads/motorPolicies`;
export const GET_ALL_MOTOR_DETAILS_API_PATH = () => onHost`/policy/vantiro/motorclub/getAllMotorDetails`;
export const GET_ADD_VEHICLE_API_PATH = () => onHost`/policy/vantiro/motorclub/addVehicle`;
export const CONFIRM_ADD_VEHICLE_API_PATH = () => onHost`/policy/vantiro/motorclub/confirmAddVehicle`;
export const MARK_NEW_VEHICLE_SEEN_API_PATH = () => onHost`/policy/vantiro/motorclub/markVehiclesAsSeen`;
export const DELETE_VEHICLE_API_PATH = () => onHost`/policy/vantiro/motorclub/deleteVehicle`;
export const VEHICLE_FASTTAG_DETAILS_PATH = () => onHost`/policy/vantiro/motorclub/fastag/getVehicleFastagDetails`;
export const VEHICAL_FASTTAG_REFRESH_PATH = () => onHost`/policy/vantiro/motorclub/fastag/fetchFastagDetails`;
export const VEHICLE_REFRESH_PATH = () => onHost`/policy/vantiro/motorclub/refreshPuc`;
export const VEHICLE_REFRESH_CHALLAN_PATH = () => onHost`/policy/vantiro/motorclub/refreshVehicleChallans`;
export const VEHICLE_NEW_CHALLAN_PATH = () => onHost`/policy/vantiro/motorclub/getVehicleChallans`;
export const SET_PUC_REMINDER_DATA_PATH = () => onHost`/policy/vantiro/motorclub/setPucReminder`;
export const MARK_CHALLAN_PAID_PATH = () => onHost`/policy/vantiro/motorclub/markChallanAsPaid`;
export const SET_ALERT_CONFIG_DATA_PATH = () => onHost`/policy/vantiro/motorclub/setAlertConfigs`;
export const VEHICLE_OWNER_ASSIGN_PATH = () => onHost`/policy/vantiro/motorclub/assignVehicleOwner`;
export const VEHICLE_POLICY_ASSIGN_PATH = () => onHost`/policy/vantiro/motorclub/assignPolicyToVehicle`;
export const MARK_MOTOR_CLUB_AS_ACCESSED = () => onHost`/policy/vantiro/motorclub/markMotorClubFeatureAsAccessed`;
export const GET_MOTOR_CAROUSEL_DATA = () => onHost`/policy/vantiro/motorclub/getCarouselData`;
export const UPDATE_MOTOR_COVERAGE_DETAILS_PATH = () => onHost`/policy/vantiro/motorclub/updatePolicyCoverageDetails`;
export const GET_BILLER_FASTTAG_DETAILS_PATH = () => onHost`/policy/vantiro/motorclub/fastag/fetchFastagDetails`;
export const MAKE_PORTFOLIO_POLICY_PRIMARY = () => onHost`/policy/vantiro/motorclub/makePortfolioPolicyPrimary`;
export const MANUAL_POLICY_MAPPING_AFTER_ADD_UPDATE = () =>
  onHost`/policy/vantiro/motorclub/addUpdateManualPolicyMapping`;
export const MOTOR_POLICY_BUY_NOW_LEAD_PATH = () => onHost`/policy/vantiro/motorclub/policyBuyNowRequest`;

export const SAVE_GMAIL_AUTH_TOKEN_PATH = () => onHost`/third-party/vantiro/saveOauthCredentials`;
export const EMAIL_SYNC_DETAILS_PATH = () => onHost`/third-party/vantiro/getEmailSyncDetails`;
export const GET_CREDIT_SCORE_MAIN_PATH = () => onHost`/third-party/vantiro/creditScore`;
export const CREDIT_SCORE_VERIFY_OTP_PATH = () => onHost`/third-party/vantiro/creditScore/verifyOtp`;
export const CREDIT_SCORE_TRIGGER_OTP_PATH = () => onHost`/third-party/vantiro/creditScore/triggerOtp`;
export const BILLDESK_CREATE_ORDER_PATH = () => onHost`/third-party/vantiro/payment/billDesk/createOrder`;
export const BILLDEK_SAVE_RESPONSE_PATH = () => onHost`/third-party/vantiro/payment/billDesk/paymentResponse`;
export const INITIATE_PAYMENT_PATH = () => onHost`/third-party/vantiro/bbps/initiatePayment`;
export const GET_PAYMENT_STATUS_PATH = () => onHost`/third-party/vantiro/bbps/getPaymentStatus`;
export const GET_TRANSACTION_PAYMENT_STATUS_PATH = () => onHost`/third-party/vantiro/bbps/getPaymentStatusSimple`;
export const GET_FUEL_PRICES_API_PATH = () => onHost`/third-party/vantiro/motorclub/getFuelPriceDetails`;
export const FUEL_DATA_AVAILABLE_MONTHS_PATH = () => onHost`/third-party/vantiro/motorclub/getFuelDataAvailableMonths`;
export const DIGILOCKER_SYNC_PATH = () => onHost`/third-party/vantiro/digiLocker`;
export const DIGILOCKER_SYNC_STATUS_PATH = (transactionId: Id) =>
  onHost`/third-party/vantiro/digiLocker/syncStatus/${transactionId}`;

export const SAVE_HOT_LEADS_API_PATH = () => onHost`/lead/vantiro/saveInsuranceLeads`;
export const UPDATE_HOT_LEADS_TIME_SLOT_API_PATH = () => onHost`/lead/vantiro/hotLead/updateTimeslot`;

export const ONBOARDING_BANNER_DETAILS_PATH = () => onHost`/dezizeri/onBoardingBannerDetails`;
export const POLICY_SYNC_STATUS_PATH = () => onHost`/dezizeri/v1/syncStatus`;
export const UPDATE_SYNC_STATUS_PATH = () => onHost`/dezizeri/v1/updateSyncViewStatus`;
