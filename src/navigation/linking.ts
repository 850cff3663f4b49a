import { getStateFromPath, type PathConfigMap } from '@react-navigation/native';
import { settings } from '@/common/settings';
import type { RootParamList } from './routes';

const number = (segment: string) => Number.parseInt(segment, 10);
const nothing = () => null;
const yes = () => true;

const vehicle = { vehicleId: number };
/** Links open the user's own records, even if they name a member of the family. */
const own = { familyMemberId: nothing, familyMemberLabel: nothing };

/**
 * The paths of links from outside. Messages and web pages contain them already, so a path never changes. If its screen no
 * longer exists, the path opens the first screen of the navigator.
 */
const screens: PathConfigMap<RootParamList> = {
  Dashboard: {
    screens: {
      DashboardHome: 'dashboard/:section?',
      FamilyHome: 'familyhome',
      InsuranceDashboard: 'InsuranceDashboard/:selected?',
      HotLeadsHome: 'selectins',
    } as object,
  },
  AccessKey: {
    path: 'accesskey',
    screens: {
      LandingPageAccessKey: { path: 'landingPageAccessKey', exact: true },
      AddMembers: { path: 'addMembers', exact: true },
      DisabledMembers: { path: 'disabledMember/:familyMemberId?', exact: true, parse: { familyMemberId: number } },
      GrantAccessKey: { path: 'grantAccessKey/:memberId?', exact: true, parse: { memberId: number } },
    },
  },
  AddPolicy: {
    screens: {
      GmailSync: 'add-policy/email',
      Home: 'add-policy',
      ManualEntry: {
        path: 'add-policy/manual/:step?/:category?/:categoryId?/:subCategory?/:subCategoryId?/:insurerId?',
        parse: { categoryId: number, subCategoryId: number, insurerId: number },
      },
    },
  },
  CreditCard: { screens: { CreditCardHome: 'credit-card/:cardId?', AddCreditCard: 'credit-card/add' } },
  NivoraScreen: { path: 'calculator/:fromOB?', parse: { fromOB: yes } },
  CreditScore: { screens: { Pan: 'credit-score' } },
  ProfileNavigator: { screens: { Profile: 'profile', PersonalDetails: 'profile/personal-details' } },
  BharatBillPayNavigator: {
    screens: {
      BillsPayments: 'bills-and-payments',
      InsurancePayments: 'renewInsurance',
      AllInsurance: { path: 'all-insurance/:categoryId?/:categoryName?', parse: { categoryId: number } },
    },
  },
  DashboardNavigator: {
    screens: { PolicyFetched: 'confirm-member/:name?/:navigationKey?', RejectedScreen: 'rejected' },
  },
  InsuranceNavigator: {
    screens: {
      PolicyDetails: {
        path: 'policy-details/:policyId?/:categoryName?/:subCategoryName?/:familyMemberId?/:familyMemberLabel?',
        parse: own,
      },
      GroupPolicyDetails: {
        path: 'group-policy-details/:policyId?/:categoryName?/:insuranceKey?/:section?/:familyMemberId?/:familyMemberLabel?',
        parse: own,
      },
      HealthScreen: {
        path: 'health-card/:policyId?/:categoryName?/:insuranceKey?/:familyMemberId?/:familyMemberLabel?',
        parse: own,
      },
      Policy: {
        path: 'user-policy/:familyMemberId?/:categoryName?/:filterinActive?',
        parse: { familyMemberId: nothing, filterinActive: yes },
      },
      GroupPolicy: { path: 'group-policy/:familyMemberId?/:insuranceKey?', parse: { familyMemberId: nothing } },
      KnowYourPolicy: 'know-your-policy/:kypId?',
      ScheduleCallScreen: 'scheduleCall',
    },
  },
  SosNavigator: {
    screens: {
      SetupSOS: { path: 'SoSSetup/:keyword?/:step?/:isEdit?', parse: { step: number } },
      SosHomeScreen: 'SosHomeScreen/:keyword?',
      SosLanding: 'SosLanding/:keyword?',
      MedicalEmergency: 'medical-emergency/:locationPermissionDenied?',
      vehicleEmergency: 'vehicle-emergency/:locationPermissionDenied?',
    },
  },
  MotorHome: { path: 'motorhome/:vehicleId?/:type?', parse: vehicle },
  MotorOnboardingHome: 'onBoardingMotor/:key?',
  MotorAddVehical: 'addVehicle',
  VehicalFoundScreen: 'vehicleFound',
  MotorPolicyDetailScreen: { path: 'motorPolicyDetails/:vehicleId?', parse: vehicle },
  HotLeadDeeplink: 'hl/:category',
  WelviaWebView: 'Wellness',
  FastagHome: { path: 'fastagHome/:vehicleId?', parse: vehicle },
  FastagDetails: { path: 'fastagDetails/:vehicleId?', parse: vehicle },
  FastagHistory: { path: 'fastagHistory/:vehicleId?', parse: vehicle },
  FastagRecharge: { path: 'fastagRecharge/:vehicleId?', parse: vehicle },
  ChallanHome: { path: 'challanHome/:vehicleId?/:type?', parse: vehicle },
  ChallanDetails: { path: 'challanDetails/:vehicleId?/:challanId?', parse: { vehicleId: number, challanId: number } },
  PucHome: { path: 'pucHome/:vehicleId?/:type?', parse: vehicle },
  VehicleHome: { path: 'vehicleHome/:vehicleId?', parse: vehicle },
  MotorVehicleAlertHome: 'motorAlert',
  MotorPolicyAddHome: { path: 'motorPolicyAddHome/:vehicleId?', parse: vehicle },
  GlobalDeeplink: 'g/:category',
};

const prefixes = ['vantiro://', `https://${settings.linkHost}/deeplink`];

type Parse = Record<string, (value: string) => unknown>;
type Row = { parse?: Parse; screens?: Record<string, Row> };

/** Reads a path's parameter from the query, as in "motorhome?vehicleId=12". React Navigation's parser ignores it there. */
function addQuery(target: LinkTarget, query = '') {
  const route = target.routes[0]!;
  const screen = route.state?.routes[0];
  const row = (screens as Record<string, Row>)[route.name]!;
  const parse = (screen ? row.screens?.[screen.name] : row)?.parse;
  const opened = (screen ?? route) as { params?: Record<string, unknown> };
  for (const [name, value] of new URLSearchParams(query)) {
    if (opened.params?.[name] === undefined) {
      opened.params = { ...opened.params, [name]: parse?.[name] ? parse[name](value) : value };
    }
  }
}

export type LinkTarget = NonNullable<ReturnType<typeof getStateFromPath>>;

/** The state of the root stack for a link; undefined for another site's address and for an unknown path. */
export function linkTarget(url: string): LinkTarget | undefined {
  const prefix = prefixes.find((start) => url.startsWith(start));
  if (!prefix) return undefined;
  const path = url.slice(prefix.length);
  const target = getStateFromPath(path, { screens });
  if (target) addQuery(target, path.split('?')[1]);
  return target;
}
