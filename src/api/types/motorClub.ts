import type { Id } from './common';
import type { InsurerDetails, Policy } from './policies';

export interface PucReminder {
  vehicleId?: Id;
  is30Days?: boolean;
  is15Days?: boolean;
  is7Days?: boolean;
  is1Day?: boolean;
}

/** A pollution certificate and the reminders of its end. */
export interface PucRecord extends PucReminder {
  puccNumber?: string;
  puccExpiryDate?: string;
  isPuccActive?: boolean;
  isUpdatePuccEnabled?: boolean;
  lastPucRefreshDateTime?: string;
}

export interface FeatureCardItem {
  cardType: 'INSURANCE' | 'CHALLAN' | 'FASTAG' | 'PUC';
  status: 'ACTIVE' | 'PAID' | 'NOT_FOUND' | 'EXPIRED' | 'EXPIRING_SOON' | 'UNPAID' | 'LOW_BALANCE';
  title: string;
  subTitle?: string;
  value?: string;
  /** Without it the card can't be pressed. */
  ctaText?: string;
  showRenewalBanner?: boolean;
  showTalkToUsBanner?: boolean;
}

export interface VehicleRecord {
  id: Id;
  rcNumber?: string;
  make?: string;
  model?: string;
  manufacturer?: string;
  /** "TWO_WHEELER", "FOUR_WHEELER" or "COMMERCIAL". */
  vehicleType?: string | null;
  imageUrl?: string;
  homePageModelImageUrl?: string;
  ownerName?: string | null;
  familyMemberId?: Id | null;
  isOwnerAssigned?: boolean;
  isNewVehicle?: boolean;
  confirmVehicleDetailsRequired?: boolean;
  webEngageId?: string;
  insurerId?: Id;
  insurerName?: string;
  insurerImageUrl?: string;
  insurancePolicyType?: string;
  insurancePolicyNumber?: string;
  insurancePolicyExpiryDate?: string;
  isRcActive?: boolean;
  rcExpiryDate?: string;
  rcRTO?: string;
  manufactureDate?: string;
  variant?: string;
  vehicleClass?: string;
  fuelType?: string;
  seatingCapacity?: string | number;
  unladenWeight?: string | number;
  wheelBase?: string | number;
  engineNumber?: string;
  chassisNumber?: string;
  /** The engine's capacity in cubic centimetres. */
  cc?: string | number;
  numberOfCylinders?: string | number;
  featureCardList?: FeatureCardItem[] | null;
  pucDetails?: PucRecord | null;
}

export interface CoverageItem {
  id: Id;
  cover: string;
  coverDescription?: string;
  isCoverActive?: boolean;
  activeImageUrl?: string;
  inactiveImageUrl?: string;
}

export interface VehiclePolicyRecord {
  /** The policy's link to the vehicle. Missing while it is only found and not linked. */
  id?: Id;
  insurerId?: Id;
  insurerName?: string;
  insurerImageUrl?: string;
  insurerDetails?: InsurerDetails | null;
  policyNumber?: string;
  /** "COMPREHENSIVE", "LIABILITY_ONLY" or "OWN_DAMAGE". */
  policyCoverType?: string;
  policyCoverTypeName?: string;
  policyExpiryDate?: string;
  isPolicyExpired?: boolean;
  /** Only the policy's insurer, number and end are known, and the user may add the rest. */
  enableAddPolicyFlow?: boolean;
  movePolicyCoverTypeTo?: string | null;
  isHiddenOnVehicleHomepage?: boolean;
  isUnAddedPolicy?: boolean;
  coverageDetails?: CoverageItem[] | null;
  policyWiseData?: Policy | null;
}

export interface VehiclePolicies {
  vehicleId: Id;
  overAllPolicyCoverType?: string;
  vehiclePolicyDetailsList?: VehiclePolicyRecord[] | null;
}

export interface ChallanRecord {
  id: Id;
  challanNumber?: string;
  challanDate?: string;
  challanPaymentDate?: string;
  amount?: number;
  isChallanPaid?: boolean;
  accusedName?: string;
  offenseDetails?: string;
  challanPlace?: string;
  state?: string;
  rto?: string;
  challanPaymentUrl?: string;
}

export interface VehicleChallans {
  vehicleId: Id;
  challanDetails?: ChallanRecord[] | null;
  lastChallanCheckDate?: string;
  /** The most common offences. */
  rtoOffenseDetails?: { offenceDetails?: { ruleName: string; ruleDescription: string }[] | null } | null;
}

export interface FastagRecord {
  vehicleId: Id;
  billerId?: Id;
  currentBalance?: number;
  isBalanceSufficient?: boolean;
  isFastagActive?: boolean;
  isUpdateEnabled?: boolean;
  lastUpdatedAt?: string;
}

export interface AlertChannels {
  isWhatsappAlertEnabled?: boolean;
  isPushAlertEnabled?: boolean;
  isEmailAlertEnabled?: boolean;
}

export interface AlertConfig {
  challanAlertConfig?: AlertChannels | null;
  puccAlertConfig?: AlertChannels | null;
  fastagAlertConfig?: AlertChannels | null;
  policyAlertConfig?: AlertChannels | null;
}

export interface MotorAllDetails {
  vehicleDetailsResponse: {
    vehicleDetailsList?: VehicleRecord[] | null;
    /** The challans may be fetched anew, for all vehicles alike. */
    isCheckChallanEnabled?: boolean;
  } | null;
  vehiclePolicyDetailsResponse: VehiclePolicies[] | null;
  challansResponse: { allVehicleChallanDetails?: VehicleChallans[] | null } | null;
  fastagDetailsResponse: FastagRecord[] | null;
  alertConfigs: AlertConfig | null;
  canAddNewVehicles: boolean;
  isFreshJourney: boolean;
}

export interface AddedVehicle {
  rcNumber?: string;
  vehicleDetails?: VehicleRecord | null;
  isVehicleAlreadyPresent?: boolean;
  isDeletedVehicle?: boolean;
  isWrongVehicleInformation?: boolean;
  isVehicleOwnerKnown?: boolean;
}

export interface VehicleConfirmation {
  rcNumber?: string;
  vehicleId: Id;
  manufacturingYear?: string | number;
  vehicleOwnerName?: string;
}

export interface ConfirmedVehicle {
  isVehicleAdded?: boolean;
  vehicleDetails?: VehicleRecord | null;
}

export interface MotorSyncEntry {
  vehicleId: Id;
  /** "Email", "DigiLocker", "Email_Forward", "ManualUpload", "GroupPolicy" or another source. */
  syncType: string;
  syncState: 'IN_PROGRESS' | 'SYNC_COMPLETE_POLICIES' | 'SYNC_COMPLETE_NO_POLICIES';
  syncSourceId?: string;
}

export interface MotorCarouselData {
  carousels?: MotorSyncEntry[] | null;
  challanSyncDetails?: {
    challanAvailableVehicleIds?: Id[] | null;
    challanSyncInProgressVehicleIds?: Id[] | null;
  } | null;
  /** Asks for a reload of all motor data. */
  refreshAllVehicleData?: boolean;
  refreshFrequencySeconds?: number;
}

export interface PolicyMapping {
  policyId: Id;
  vehicleId: Id;
  familyMemberId?: Id | null;
}

export interface MotorCoverage {
  vehicleId: Id;
  policyId: Id;
  selectedCoverIds: Id[];
}

export interface FuelPrices {
  /** The month of the prices, by its name. */
  selectedMonth?: string;
  city?: string;
  state?: string;
  petrolPrice?: number;
  dieselPrice?: number;
  cngPrice?: number;
  dataFetchDate?: string;
}

export interface FuelMonths {
  /** 1 to 12. */
  availableMonths?: number[] | null;
}

export interface FastagIssuer {
  id: Id;
  name: string;
  iconUrl?: string;
}

export interface FastagRechargeTerms {
  minimumRechargeAmount?: number | string;
  maximumRechargeAmount?: number | string;
  defaultRechargeAmounts?: number[] | null;
  bbpsTransactionId: Id;
}
