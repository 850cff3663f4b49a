import { jwtDecode } from 'jwt-decode';
import { now } from '@/common/clock';
import { settings } from '@/common/settings';
import { platformName } from '@/platform/platformName';
import { join, type Values } from './address';
import { askToSignIn, bearer, session } from './connection';
import { deviceRecord, headerJson, unknownDevice } from './device';
import { failWith, type Options as SendOptions, send } from './send';
import type { ApiError, ApiResponse, Outcome } from './types/envelope';
import type { Tokens } from './types/signIn';

/** What a client adds to its requests: headers, and for some clients parameters. */
type Transform = (path: string) => { headers: Values; params?: Values };

function hasExpired(token: string | null | undefined) {
  try {
    const { exp } = jwtDecode(token ?? '');
    return exp !== undefined && exp * 1000 < now();
  } catch {
    // There is no token before the sign-in. One that can't be read is left to the back-end.
    return false;
  }
}

/** A request with an expired token is sent all the same, and the back-end decides. */
function identify({ authToken }: Tokens) {
  if (hasExpired(authToken)) askToSignIn();
  const device = deviceRecord();
  return { headers: { Authorization: bearer(authToken), deviceDetails: headerJson(device) }, params: device };
}

/** A one-time password is requested and checked without tokens, even if a session is still held. */
const signIn: Transform = (path) => identify(/\/(sendOTP|authenticateOTP)/.test(path) ? {} : session());

const signedIn: Transform = () => {
  const held = session();
  const { headers, params } = identify(held);
  return { headers: { ...headers, 'user-token': held.userToken ?? '' }, params };
};

const onboarding: Transform = () => ({
  headers: { Authorization: bearer(session().authToken), deviceDetails: headerJson(deviceRecord(false)) },
});

/** The calls of these clients add any tokens themselves. */
const plain: Transform = () => ({ headers: {} });

const standard: Values = { deviceDetails: headerJson(unknownDevice), 'Device-Type': platformName() };

type Row = readonly [base: string, transform: Transform, headers?: Values];

const clients = {
  authClient: ['/user/vantiro', signIn],
  onBoardClient: ['/catalog/vantiro', plain],
  onBoardClientCarousel: ['/catalog/vantiro', signedIn],
  authUserClient: ['/user/vantiro', signIn],
  referFriendClient: ['/catalog/vantiro', signedIn],
  apiClient: ['/user/vantiro', signedIn],
  dashboardClient: ['/policy/vantiro', signedIn],
  deletePolicy: ['/policy/vantiro', signedIn, { ...standard, 'policy-state': 'PendingVerification' }],
  deleteFamilyPolicy: ['/policy/vantiro', signedIn, { ...standard, 'policy-state': 'PendingVerification' }],
  carouselClient: ['/catalog/vantiro', signedIn],
  userProfileClient: ['/user/vantiro', signedIn, {}],
  pincodeClient: ['/catalog/', signedIn],
  allFamily: ['/user/vantiro', signedIn],
  familyShortSummary: ['/policy/vantiro/family', signedIn],
  familyClient: ['/user/vantiro/family', signedIn],
  familyClientCatalog: ['/catalog/vantiro/family', signedIn],
  familyReviewClient: ['/policy/vantiro/family', signedIn],
  onSplashClient: ['/user/vantiro', plain],
  digiLocker: ['/third-party/vantiro', signedIn],
  syncStatus: ['/third-party/vantiro/digiLocker', signedIn],
  dataSource: ['/third-party/vantiro', signedIn],
  calcultaorClient: ['/catalog/vantiro', signedIn, {}],
  familyRelation: ['/user/vantiro/family', signedIn],
  upcomingPayments: ['/third-party/vantiro', signedIn],
  bbsCategory: ['/catalog/vantiro/bbps', signedIn],
  billersInputData: ['/catalog/vantiro/bbps', signedIn],
  fetchBillClient: ['/third-party/vantiro/bbps', signedIn],
  fetchBillClienttest: ['/third-party/vantiro/bbps', signedIn],
  fetchVantiroReport: ['/policy/vantiro', signedIn],
  deleteBulkPolicy: ['/policy/vantiro', signedIn],
  fectchDashboardContent: ['/policy/vantiro', signedIn],
  fetchLastReport: ['/policy/vantiro/calculator', signedIn],
  RaiseComplaintTypes: ['/catalog/vantiro/bbps', signedIn],
  RaiseQueryTransactionByReferenceId: ['/third-party/vantiro/bbps', signedIn],
  RaiseQueryTransactionByDateRange: ['/third-party/vantiro/bbps', signedIn],
  RaiseComplaintStatus: ['/third-party/vantiro/bbps', signedIn],
  RaiseComplaintHistory: ['/third-party/vantiro/bbps', signedIn],
  upcomingInsurancePaymentsFamily: ['/third-party/vantiro/bbps', signedIn],
  policyRenewStatus: ['/third-party/vantiro/bbps', signedIn],
  PaymentsFilter: ['/third-party/vantiro/bbps', signedIn],
  policyForward: ['/third-party/vantiro/policy-forward', signedIn],
  TalktoUsNew: ['/lead/vantiro/support/talkToUs', signedIn],
  TalktoUsLead: ['/lead/vantiro/support', signedIn],
  PortFolioReview: ['/lead/vantiro/support/portfolioReview', signedIn],
  LeadReview: ['/lead/vantiro/insuranceBuyLeads', signedIn],
  getUpcomingPOlicy: ['/policy/vantiro', signedIn],
  addNominee: ['/policy/vantiro/groupPolicy', signedIn],
  quizUrl: ['/policy/vantiro/homepage/gamification', signedIn],
  deleteSuggestedMember: ['/user/vantiro/suggested/family', signedIn],
  fastagClient: ['/policy/vantiro/motorclub/fastag', signedIn],
  addUpdateSOSUrl: ['/user/vantiro', signedIn],
  sosHomeVideo: ['/catalog/vantiro', plain],
  searchNearbyPlaces: ['/third-party/vantiro/map', signedIn],
  sosPolicyList: ['/policy/vantiro/sos/policyList', plain],
  rsaVehicle: ['/catalog/vantiro/vehicle/makeDetails', plain],
  getChatSupport: ['/catalog/vantiro/sos', signedIn],
  getPushMessage: ['/user/vantiro/sos', signedIn],
  sosReceipt: ['/third-party/vantiro/sos', signedIn],
  pushSOSEmergency: ['/user/vantiro/sos', signedIn],
  sosPolicy: ['/catalog/vantiro', signedIn],
  healthKyp: ['/policy/vantiro', signedIn],
  whatsAppStatus: ['/user/vantiro/updateWhatsAppSyncStatus', signedIn],
  statusClient: ['/dezizeri', signedIn],
  policyUploadRe: ['/user/vantiro', signedIn],
  onBoardQuesionClient: ['/catalog', onboarding],
  SaveOnBoardDetails: ['/user/vantiro', onboarding],
  resumeJourneyOnboard: ['/user/vantiro', onboarding],
  LeadRAOnboard: ['/lead/vantiro', signedIn],
} satisfies Record<string, Row>;

type Client = keyof typeof clients;

interface Options<Data> extends SendOptions<Data> {
  /** A 401 isn't about the sign-in, or has to wait. Otherwise it ends the session: every retry would fail. */
  keepsSession?: boolean;
}

function endIfRefused({ response }: ApiError) {
  if (response?.status === 401) askToSignIn();
}

function request<Data>(
  client: Client,
  method: 'GET' | 'POST',
  path: string,
  body: unknown,
  options: Options<Data> = {},
) {
  const [base, transform, headers = standard]: Row = clients[client];
  const call = send<Data>(() => {
    const added = transform(path);
    return {
      ...options,
      method,
      address: settings.backendHost + join(base, path),
      body,
      headers: { ...headers, ...options.headers, ...added.headers },
      params: { ...options.params, ...added.params },
    };
  });
  // The calls of plain clients may go out while nobody is signed in.
  const keepsSession = options.keepsSession || transform === plain;
  return keepsSession ? call : call.catch((error: ApiError) => failWith(error, endIfRefused));
}

/** The calls of the endpoint clients never reject: they resolve with the failure. */
const settled = <Data>(call: Promise<ApiResponse<Data>>): Promise<Outcome<Data>> =>
  call.catch((error: ApiError) => error);

export const get = <Data>(client: Client, path: string, options?: Options<Data>) =>
  settled(request<Data>(client, 'GET', path, undefined, options));

export const post = <Data>(client: Client, path: string, body?: unknown, options?: Options<Data>) =>
  settled(request<Data>(client, 'POST', path, body, options));

/** For the few calls that reject. */
export const orReject = {
  get: <Data>(client: Client, path: string) => request<Data>(client, 'GET', path, undefined),
  post: <Data>(client: Client, path: string, body: unknown, options?: Options<Data>) =>
    request<Data>(client, 'POST', path, body, options),
};
