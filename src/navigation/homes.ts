import type { NestedParamLists } from './routes';

type Screens<Navigator extends keyof NestedParamLists> = (keyof NestedParamLists[Navigator])[];

/**
 * The screens of nested navigators that `navigate` reaches by their own name, also while their navigator is closed.
 * Where two navigators hold a screen of one name, the open one is meant, else the first one here.
 */
const screens: { [Navigator in keyof NestedParamLists]: Screens<Navigator> } = {
  Dashboard: ['DashboardHome', 'Portfolio', 'HotLeadsHome', 'AddPolicyHomeScreen'],
  InsuranceNavigator: [
    'InsuranceDashboard',
    'InsuranceCard',
    'Policy',
    'PolicyDetails',
    'KnowYourPolicy',
    'GroupPolicyDetails',
    'GroupPolicyRouter',
    'HealthScreen',
    'GroupPolicy',
    'ScheduleCallScreen',
    'ScheduleCallCongratsScreen',
  ],
  DashboardNavigator: [
    'EmailDetails',
    'ViewPolicy',
    'PolicyFetched',
    'ConfirmFetched',
    'PolicyDisplayPage',
    'FamilyReview',
    'ConfirmFamilyMember',
    'AllFetched',
    'Talktous',
    'RejectedScreen',
  ],
  AddPolicy: ['Home', 'Email', 'PolicyFetchStatus', 'ManualEntry', 'PolicyViewRouter', 'GmailSync', 'PolicyView'],
  BharatBillPayNavigator: [
    'BillsPayments',
    'PaymentReceipt',
    'InsurancePayments',
    'AllInsurance',
    'PolicyDetailUser',
    'MobileRecharge',
    'PaymentHistory',
    'upcomingPayment',
    'RaiseDispute',
    'paymentSuccess',
    'PostPayment',
    'PolicyDetailScreen',
    'AddMemberPayment',
    'SelectInsuranceCat',
    'SelectInsuranceSum',
    'SelectInsurancePolicy',
    'SelectInsurancePremium',
    'SelectInsuranceVehicle',
  ],
  SosNavigator: [
    'SosLanding',
    'MedicalEmergency',
    'CongratulationsScreen',
    'IllustrationScreen',
    'SetupSOS',
    'FinalSosSetupScreen',
    'AllSetScreen',
    'SosHomeScreen',
    'vehicleEmergency',
    'DetailPage',
    'SosEmergency',
    'VantiroSupport',
  ],
  CreditScore: ['CreditScoreHome', 'OTP', 'Pan', 'Mobile', 'ErrorScreen'],
  CreditCard: ['CreditCardHome', 'CardListHome', 'AddedCreditCardDetails', 'AddCreditCard', 'CreditCardDetails'],
  AccessKey: [
    'ShareAccesskey',
    'AddMembers',
    'GrantAccessKey',
    'SelectedMembers',
    'LandingPageAccessKey',
    'DisabledMembers',
  ],
  ProfileNavigator: [
    'Profile',
    'PersonalDetails',
    'ContactDetails',
    'Support',
    'Settings',
    'FamilyMember',
    'PaymentAndTransaction',
  ],
  CalculatorNavigator: [
    'AgeSlider',
    'LoaderScreen',
    'LoaderOnboard',
    'AgeWithSkills',
    'AnnualIncome',
    'MonthlyEmi',
    'MonthlyExpenditure',
    'FamilyMembers',
    'HealthCondition',
    'FamilyCondition',
    'PinCode',
    'HouseType',
    'ValueYourHouse',
    'ValueYourAssets',
    'InsurancePlanning',
    'vantiroReport',
    'vantiroDetailReport',
  ],
  Kinvara: ['FamilyHome'],
};

export const homes = new Map<string, keyof NestedParamLists>();
for (const [navigator, names] of Object.entries(screens)) {
  for (const name of names) {
    if (!homes.has(name)) homes.set(name, navigator as keyof NestedParamLists);
  }
}
