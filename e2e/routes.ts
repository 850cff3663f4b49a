import { nestedRoutes } from '../src/app/nestedRoutes';
import { rootRoutes } from '../src/app/rootRoutes';

const biller = { billerId: { id: 102 }, insurerName: 'Saptarishi Life' };
const meera = { familyMemberId: 302, name: 'Meera Iyer', relation: 'Daughter' };

/** What a screen, root or nested, gets from its callers, where it shows nothing or leaves at once without it. */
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
 * What leads on at once, such as the landing of a link, or a review without anything to look through, and the page of the
 * bank, which needs an order and has its own way out.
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

/** What leads to another screen of its navigator once its data has come. */
export const leadsOn = ['AccessKey/ShareAccesskey'];

/** Where others meet what the first has not, such as what has run out or failed. */
export const elsewhere: Record<string, string[]> = {
  '9000000003': ['Dashboard'],
  '9000000004': ['Dashboard', 'VehicleHome', 'ProfileNavigator/PaymentAndTransaction', 'SosNavigator/SosHomeScreen'],
  '9000000005': ['Dashboard', 'DashboardNavigator/PolicyFetched'],
  '9000000007': ['CreditScore/CreditScoreHome'],
};
