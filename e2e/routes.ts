import { nestedRoutes } from '../src/app/nestedRoutes';
import { rootRoutes } from '../src/app/rootRoutes';

const biller = { billerId: { id: 102 }, insurerName: 'Saptarishi Life' };
const meera = { familyMemberId: 302, name: 'Meera Iyer', relation: 'Daughter' };

/** The parameters of the screens, root or nested, that would be empty or close at once without any. */
const params: Record<string, object | undefined> = {
  PdfViewer: { source: { uri: '/files/brochures/101.pdf' }, fileName: 'policy document' },
  AllInsurance: { categoryId: 881, categoryName: 'Electricity' },
  GrantAccessKey: { memberItem: meera },
  SelectedMembers: { memberItem: meera },
  PaymentReceipt: { response: { paymentStatus: 'Failed', amount: 1089 } },
  PolicyDetailUser: biller,
  PaymentHistory: biller,
};

/**
 * Screens that open another one at once, such as the target of a link, or a review without policies. The page of the
 * bank is left out too, because it needs an order.
 */
const passages = ['HotLeadDeeplink', 'GlobalDeeplink', 'LoaderOnboard', 'FamilyReview', 'PaymentHandlerScreen'];

/** Every place that the sweep opens. */
export const places: { name: string; route: string; params?: object }[] = [
  ...Object.keys(rootRoutes)
    .filter((route) => !passages.includes(route))
    .map((route) => ({ name: route, route, params: params[route] })),
  ...Object.entries(nestedRoutes).flatMap(([route, screens]) =>
    Object.keys(screens)
      .filter((screen) => !passages.includes(screen))
      .map((screen) => ({ name: `${route}/${screen}`, route, params: { screen, params: params[screen] } })),
  ),
];

/** Screens that open another screen of their navigator once their data has loaded. */
export const leadsOn = ['AccessKey/ShareAccesskey'];

/** Screens that also have to be tried as other people, who have expired or failed records. */
export const elsewhere: Record<string, string[]> = {
  '9000000003': ['Dashboard'],
  '9000000004': ['Dashboard', 'VehicleHome', 'ProfileNavigator/PaymentAndTransaction', 'SosNavigator/SosHomeScreen'],
  '9000000005': ['Dashboard', 'DashboardNavigator/PolicyFetched'],
  '9000000007': ['CreditScore/CreditScoreHome'],
};
