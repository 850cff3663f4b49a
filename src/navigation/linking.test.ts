import { linkTarget } from './linking';

/** The route, the screen in it and the parameters that a path leads to. */
function opened(path: string, prefix = 'vantiro://') {
  const route = linkTarget(prefix + path)?.routes[0];
  const screen = route?.state?.routes[0];
  return route && [screen ? `${route.name}/${screen.name}` : route.name, (screen ?? route).params ?? {}];
}

const own = { familyMemberId: null, familyMemberLabel: null };

test.each<[path: string, route: string, params?: object]>([
  ['dashboard', 'Dashboard/DashboardHome'],
  ['dashboard/bills', 'Dashboard/DashboardHome', { section: 'bills' }],
  ['familyhome', 'Dashboard/FamilyHome'],
  ['InsuranceDashboard/Family', 'Dashboard/InsuranceDashboard', { selected: 'Family' }],
  ['selectins', 'Dashboard/HotLeadsHome'],
  ['accesskey', 'AccessKey'],
  ['landingPageAccessKey', 'AccessKey/LandingPageAccessKey'],
  ['addMembers', 'AccessKey/AddMembers'],
  ['disabledMember/7', 'AccessKey/DisabledMembers', { familyMemberId: 7 }],
  ['grantAccessKey/8x', 'AccessKey/GrantAccessKey', { memberId: 8 }],
  ['add-policy/email', 'AddPolicy/GmailSync'],
  ['add-policy', 'AddPolicy/Home'],
  [
    'add-policy/manual/1/Motor/2/Car/3/4',
    'AddPolicy/ManualEntry',
    { step: '1', category: 'Motor', categoryId: 2, subCategory: 'Car', subCategoryId: 3, insurerId: 4 },
  ],
  ['credit-card/77', 'CreditCard/CreditCardHome', { cardId: '77' }],
  ['credit-card', 'CreditCard/CreditCardHome'],
  ['credit-card/add', 'CreditCard/AddCreditCard'],
  ['calculator/anything', 'NivoraScreen', { fromOB: true }],
  ['calculator', 'NivoraScreen'],
  ['credit-score', 'CreditScore/Pan'],
  ['profile', 'ProfileNavigator/Profile'],
  ['profile/personal-details', 'ProfileNavigator/PersonalDetails'],
  ['bills-and-payments', 'BharatBillPayNavigator/BillsPayments'],
  ['renewInsurance', 'BharatBillPayNavigator/InsurancePayments'],
  [
    'all-insurance/5/Two%20wheeler',
    'BharatBillPayNavigator/AllInsurance',
    { categoryId: 5, categoryName: 'Two wheeler' },
  ],
  ['confirm-member/Asha/key', 'DashboardNavigator/PolicyFetched', { name: 'Asha', navigationKey: 'key' }],
  ['rejected', 'DashboardNavigator/RejectedScreen'],
  [
    'policy-details/P1/Health/Family/5/Self',
    'InsuranceNavigator/PolicyDetails',
    { policyId: 'P1', categoryName: 'Health', subCategoryName: 'Family', ...own },
  ],
  ['policy-details/P1', 'InsuranceNavigator/PolicyDetails', { policyId: 'P1' }],
  [
    'group-policy-details/P1/Health/k/s/5/Self',
    'InsuranceNavigator/GroupPolicyDetails',
    { policyId: 'P1', categoryName: 'Health', insuranceKey: 'k', section: 's', ...own },
  ],
  [
    'health-card/P1/Health/k/5/Self',
    'InsuranceNavigator/HealthScreen',
    { policyId: 'P1', categoryName: 'Health', insuranceKey: 'k', ...own },
  ],
  [
    'user-policy/5/Motor/no',
    'InsuranceNavigator/Policy',
    { familyMemberId: null, categoryName: 'Motor', filterinActive: true },
  ],
  ['group-policy/5/k', 'InsuranceNavigator/GroupPolicy', { familyMemberId: null, insuranceKey: 'k' }],
  ['know-your-policy/9', 'InsuranceNavigator/KnowYourPolicy', { kypId: '9' }],
  ['scheduleCall', 'InsuranceNavigator/ScheduleCallScreen'],
  ['SoSSetup/setup/2/true', 'SosNavigator/SetupSOS', { keyword: 'setup', step: 2, isEdit: 'true' }],
  ['SosHomeScreen/homescreen', 'SosNavigator/SosHomeScreen', { keyword: 'homescreen' }],
  ['SosLanding', 'SosNavigator/SosLanding'],
  ['medical-emergency/true', 'SosNavigator/MedicalEmergency', { locationPermissionDenied: 'true' }],
  ['vehicle-emergency', 'SosNavigator/vehicleEmergency'],
  ['motorhome/12/fastag', 'MotorHome', { vehicleId: 12, type: 'fastag' }],
  ['onBoardingMotor/k', 'MotorOnboardingHome', { key: 'k' }],
  ['addVehicle', 'MotorAddVehical'],
  ['vehicleFound', 'VehicalFoundScreen'],
  ['motorPolicyDetails/3', 'MotorPolicyDetailScreen', { vehicleId: 3 }],
  ['hl/Term', 'HotLeadDeeplink', { category: 'Term' }],
  ['Wellness', 'WelviaWebView'],
  ['fastagHome/abc', 'FastagHome', { vehicleId: Number.NaN }],
  ['fastagDetails/12abc', 'FastagDetails', { vehicleId: 12 }],
  ['fastagHistory/4', 'FastagHistory', { vehicleId: 4 }],
  ['fastagRecharge/4', 'FastagRecharge', { vehicleId: 4 }],
  ['challanHome/4/car', 'ChallanHome', { vehicleId: 4, type: 'car' }],
  ['challanDetails/4/5', 'ChallanDetails', { vehicleId: 4, challanId: 5 }],
  ['pucHome/4/bike', 'PucHome', { vehicleId: 4, type: 'bike' }],
  ['vehicleHome/4', 'VehicleHome', { vehicleId: 4 }],
  ['motorAlert', 'MotorVehicleAlertHome'],
  ['motorPolicyAddHome/4', 'MotorPolicyAddHome', { vehicleId: 4 }],
  ['g/mc?vid=12&screen=vh', 'GlobalDeeplink', { category: 'mc', vid: '12', screen: 'vh' }],
  ['/motorhome//12/?type=puc', 'MotorHome', { vehicleId: 12, type: 'puc' }],
  ['user-policy?filterinActive=no', 'InsuranceNavigator/Policy', { filterinActive: true }],
])('%s opens %s', (...[path, route, params = {}]) => {
  expect(opened(path)).toEqual([route, params]);
});

test('a link counts only with one of the two prefixes', () => {
  expect(opened('/motorhome/12', 'https://links.vantiro.example/deeplink')).toEqual(['MotorHome', { vehicleId: 12 }]);
  expect(opened('/motorhome/12', 'https://elsewhere.example/deeplink')).toBeUndefined();
});

test.each(['', 'wellness', 'newHome', 'portfolio/Family', '/family', 'login', 'hl', 'g', 'profile/unknown', '%'])(
  '"%s" opens nothing',
  (path) => {
    expect(opened(path)).toBeUndefined();
  },
);
