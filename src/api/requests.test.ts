import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import axios, { CanceledError } from 'axios';
import * as api from '@/api';
import { appNotification } from '@/api/appNotification';
import { dayStart, moveClock } from '@/common/clock';
import { PATIENCE } from '@/common/inTime';
import { daysLeft } from '@/common/rules/bills';
import { endSession } from '@/common/session';
import { settings } from '@/common/settings';
import { turns } from '@/common/turns';
import { deviceInfo } from '@/platform/deviceInfo';
import { headerName } from './headerName.web';

jest.mock('./appNotification');

interface Seen {
  method?: string;
  /** Without the fields of the device. */
  address: string;
  device: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: string;
}

const SUCCESS = { status: 200, body: { status: 1, message: 'Done', data: { id: 1 } } as unknown };

let answer = SUCCESS;
let beforeAnswer = () => {};
let seen: Seen[] = [];
const last = () => seen[seen.length - 1]!;

const deviceFields = /[?&](build_|device_|manufacturer|brand|os_|hasNotch|application_)\w*=[^&]*/g;

const server = createServer(async (request, response) => {
  let body = '';
  for await (const piece of request) body += piece;
  const { method, headers, url = '' } = request;
  const device = Object.fromEntries(new URL(url, 'http://host').searchParams);
  seen.push({ method, address: url.replace(deviceFields, ''), device, headers, body });
  beforeAnswer();
  response.writeHead(answer.status, { 'Content-Type': 'application/json' }).end(JSON.stringify(answer.body));
});

const jwt = (exp: number) => `head.${btoa(JSON.stringify({ exp }))}.signature`;
const held = { authToken: 'auth', userToken: 'user' };
const logout = jest.fn();

beforeAll(async () => {
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  Object.assign(settings, { backendHost: `http://127.0.0.1:${(server.address() as AddressInfo).port}` });
  api.connectApi({ session: () => held, logout });
});
afterAll(() => server.close());

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(held, { authToken: 'auth', userToken: 'user' });
  answer = SUCCESS;
  beforeAnswer = () => {};
  seen = [];
});

const slot = { slotDate: '2026-12-24', slotStartTime: '10:00', slotEndTime: '10:30' };
const progress = { mobileNumber: '9876543210', dropPage: 'Profile_Question' };

describe('headers', () => {
  const signedIn = { authorization: 'Bearer auth', 'user-token': 'user', 'device-type': 'ios' };
  const nobody = { ...signedIn, authorization: 'Bearer', 'user-token': '' };

  test.each<[string, () => Promise<unknown>, IncomingHttpHeaders, boolean]>([
    ['most calls', api.getDashboardData, signedIn, true],
    ['service calls', api.callGetDashboardDataApi, signedIn, true],
    ['a code', () => api.getOtpDetails('9876543210'), { ...nobody, 'user-token': undefined }, true],
    ['the page after it', () => api.callGetOnboardingLatestStatusApi('9876543210', true), nobody, true],
    ['onboarding', () => api.SaveOnboardData(progress), { ...signedIn, 'user-token': undefined }, false],
    ['the profile', api.getUserProfileData, { ...signedIn, 'device-type': undefined }, true],
    ['a delete', () => api.callGetDeletePolicy(1), { ...signedIn, 'policy-state': 'PendingVerification' }, true],
    ['tokens of the caller', () => api.authCalling(held), { ...signedIn, authorization: 'auth' }, false],
  ])('%s', async (_, call, expected, withDevice) => {
    await call();
    const { authorization, 'user-token': userToken, 'device-type': type, 'policy-state': state } = last().headers;
    expect({ authorization, 'user-token': userToken, 'device-type': type, 'policy-state': state }).toEqual(expected);
    expect('os_name' in last().device).toBe(withDevice);
    expect(JSON.parse(last().headers.devicedetails as string).application_version_number).toBe('4.15');
  });

  test('hold a device name in any script', async () => {
    const name = jest.replaceProperty(deviceInfo, 'deviceName', 'Asha’s फ़ोन');
    await api.getDashboardData();
    const text = last().headers.devicedetails as string;
    expect(text).toMatch(/^[ -~]+$/);
    expect(JSON.parse(text).device_name).toBe('Asha’s फ़ोन');
    expect(headerName('आशा')).toMatch(/^[ -~]+$/);
    name.restore();
  });

  test('carry false and 0, and leave out null', async () => {
    await api.callGetScoreMainApi();
    expect(last().headers.enablerefreshbutton).toBe('false');
    await api.getFamilyDashboardData(0);
    expect(last().headers.familymemberid).toBe('0');
    await api.confirmMemberPolicy({ policyId: [1], selectedMemberId: null });
    expect(last().headers).not.toHaveProperty('familymemberid');
  });
});

test.each<[string, () => Promise<unknown>]>([
  ['/catalog/vantiro/getCalculatorOccupations', api.getOccupationsDetails],
  ['/catalog/pincode/pinCodeData/400001', () => api.pincodeCall('400001')],
  ['/catalog/vantiro/vehicle/makeDetails/?type=4W', () => api.getRSAList({ type: '4W' })],
  ['/policy/vantiro/sos/policyList', () => api.getSosPolicyList({ id: '' })],
  ['/policy/vantiro/sos/policyList/?policyOwnerFamilyId=0', () => api.getSosPolicyList({ id: '0' })],
  ['/user/vantiro/updateWhatsAppSyncStatus/?whatsAppEnable=false', () => api.getWhatsappEnableCalling(false)],
  ['/third-party/vantiro/unlinkEmail?emailId=a%2Bb@mail.example', () => api.emailUnlinkCalling('a+b@mail.example')],
  [
    '/third-party/vantiro/map/autocomplete?searchQuery=Flat%20%234,%20Pune',
    () => api.autocompleteLoction('Flat #4, Pune'),
  ],
  [
    '/policy/vantiro/template/knowYourPolicy?subCatId=9&insurerId=1&planName=Heart%20%26%20Care&sumInsured=0',
    () => api.healthKypDataCalling({ subCategoryId: 9, insurerId: 1, planName: 'Heart & Care', sumInsured: 0 }),
  ],
  ['/third-party/vantiro/digiLocker', () => api.getDigiLockerData(null)],
  ['/third-party/vantiro/digiLocker?motorVehicleId=7', () => api.getDigiLockerData(null, 7)],
  ['/third-party/vantiro/digiLocker?familyMemberId=5', () => api.getDigiLockerData(5)],
  ['/policy/vantiro/pdmsFullSummary', () => api.callPDMSFullSummaryApi(0)],
  ['/policy/vantiro/family/delete/57', () => api.callDeletePolicyApi(57, 'Verified', 9)],
  ['/policy/vantiro/verify/57', () => api.callVerifyPolicyApi(57, 9)],
  ['/lead/vantiro/support/portfolioReview/rescheduleBooking', () => api.bookSlotCalling(slot, false)],
  ['/lead/vantiro/insuranceBuyLeads/rescheduleBooking', () => api.bookLeadSlotCalling({ ...slot, leadId: 1 }, true)],
])('reaches %s', async (address, call) => {
  await call();
  expect(last().address).toBe(address);
});

test('the device fields win over parameters of the same name', async () => {
  await api.callSaveBillDeskPaymentResponseApi({ os_name: 'mine', order: 'O-1' });
  expect(last().device).toMatchObject({ os_name: deviceInfo.osName, order: 'O-1' });
});

test('saves a policy of a member with its named nominees', async () => {
  const policy = { policyNumber: 'P-1', nomineeDetails: [{ name: 'Asha' }, { name: '' }] };
  await api.callAddUpdatePolicyApi(policy, undefined, 9);
  expect(last()).toMatchObject({
    address: '/policy/vantiro/family/addOrUpdate',
    headers: { 'policy-state': 'PendingVerification', familymemberid: '9' },
  });
  expect(JSON.parse(last().body).nomineeDetails).toEqual([{ name: 'Asha' }]);
  expect(policy.nomineeDetails).toHaveLength(2);
});

test('uploads may take longer, in a form whose boundary the server can read', async () => {
  const request = jest.spyOn(axios, 'request');
  const form = new FormData();
  form.append('attachment', new Blob(['text']), 'note.txt');
  await api.uploadSupportAttachment(form);
  expect(last().headers['content-type']).toMatch(/^multipart\/form-data; *boundary=/);
  expect(last().body).toContain('name="attachment"');
  await api.getFamilyData();
  await api.callGetDashboardDataApi();
  expect(request.mock.calls.map(([{ timeout }]) => timeout)).toEqual([600_000, 120_000, 120_000]);
});

test('a change may begin with a slow load, until the next change has waited for half a minute', async () => {
  jest.useFakeTimers();
  const request = jest.spyOn(axios, 'request');
  const silent = ({ signal }: { signal?: unknown }) =>
    new Promise((_, fail) => (signal as AbortSignal).addEventListener('abort', () => fail(new CanceledError())));
  request.mockImplementationOnce(silent as never).mockResolvedValueOnce({ status: 200, data: SUCCESS.body });
  const inTurn = turns('member');
  const ended = jest.fn();
  void inTurn(api.getFamilyData).then(ended);
  await jest.advanceTimersByTimeAsync(2 * PATIENCE);
  const next = inTurn(api.getFamilyData);
  await jest.advanceTimersByTimeAsync(PATIENCE - 1);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledWith({ code: 'ERR_CANCELED', message: 'Something went wrong' });
  expect((await next).status).toBe(200);
  jest.useRealTimers();
});

test('a file comes as base64, and its host gets no tokens', async () => {
  const file = await api.callGetBase64Response(`${settings.backendHost}/report.pdf`);
  expect(JSON.parse(atob(file))).toEqual(SUCCESS.body);
  expect(last().headers).not.toHaveProperty('authorization');
});

test('an answer comes without the missing entries of its lists, and with everything else', async () => {
  const members = [null, { name: 'Asha', dob: null, policies: [null, 0, '', [null], {}] }, { name: null, dob: null }];
  answer = { status: 200, body: { status: 1, data: { members, cards: null } } };
  const data = { members: [{ name: 'Asha', dob: null, policies: [0, '', [], {}] }], cards: null };
  expect((await api.getFamilyData()).data?.data).toEqual(data);
  expect((await api.callGetDashboardDataApi()).data.data).toEqual(data);
});

test('a bill keeps its due day, however long its answer is held', async () => {
  answer = { status: 200, body: { status: 1, data: { payments: [{ bills: [{ dueInDays: 19 }] }] } } };
  const [group] = (await api.getUpcomingPayments()).data?.data?.payments ?? [];
  moveClock(10 * 86_400_000);
  expect(daysLeft(group!.bills![0]!, dayStart())).toBe(9);
  moveClock(0);
});

describe('a failure', () => {
  const refusal = { status: 0, message: 'Wrong code', data: { message: 'Wrong code' } };
  const failure = {
    response: { status: 400, statusText: 'Bad Request', data: refusal },
    code: 'ERR_BAD_REQUEST',
    message: 'Request failed with status code 400',
  };
  beforeEach(() => {
    answer = { status: 400, body: refusal };
  });

  test('is a plain value without a status for most calls, and the user sees no message', async () => {
    const outcome = await api.getFamilyData();
    expect(outcome).toStrictEqual(failure);
    expect(outcome.status).toBeUndefined();
    expect(appNotification).not.toHaveBeenCalled();
    expect(logout).not.toHaveBeenCalled();
  });

  test.each<[string, () => Promise<unknown>]>([
    ['authenticateOtpDetails', () => api.authenticateOtpDetails({ mobileNumber: '9876543210', otp: '123456' })],
    ['verifyPolicy', () => api.verifyPolicy(1)],
  ])('rejects %s', async (_, call) => {
    await expect(call()).rejects.toStrictEqual(failure);
    expect(appNotification).not.toHaveBeenCalled();
  });

  test.each<[string, () => Promise<unknown>]>([
    ['most calls', api.getFamilyData],
    ['service calls', api.callGetDashboardDataApi],
    ['the sign-up', () => api.SaveOnboardData(progress)],
    ['calls that reject', () => api.verifyPolicy(1)],
  ])('of %s for want of a valid sign-in ends the session, and a message says so', async (_, call) => {
    answer.status = 401;
    await call().catch(() => undefined);
    expect(logout.mock.calls).toEqual([[true]]);
    expect(appNotification).toHaveBeenCalledWith('error', 'Please sign in again');
  });

  test.each<[string, () => Promise<unknown>]>([
    ['a wrong code', () => api.authenticateOtpDetails({ mobileNumber: '9876543210', otp: '123456' })],
    ['a wrong code for a mailbox', () => api.policyAuthOtpCalling({ emailId: 'asha@mail.example', otp: '123456' })],
    ['an alert', api.getpushSOSEmergency],
    ['its text', api.getPushSOSMessageDetails],
    ['a call without a sign-in', api.getOnboardDataDetails],
  ])('of %s leaves the user signed in', async (_, call) => {
    answer.status = 401;
    await call().catch(() => undefined);
    expect(logout).not.toHaveBeenCalled();
  });

  test.each(['<html>Welcome to the hotel</html>', {}])(
    'is also what answers in place of the back-end: %j',
    async (body) => {
      answer = { status: 200, body };
      expect(await api.getFamilyData()).toEqual({ code: 'ERR_NETWORK', message: 'Network Error' });
      await expect(api.callGetDashboardDataApi()).rejects.toMatchObject({ code: 'ERR_NETWORK' });
      expect(appNotification).toHaveBeenCalledWith('error', 'Network Error');
    },
  );

  test('is also a reply without what the app needs of it', async () => {
    answer = { status: 200, body: { status: 1, data: { fullName: 'Asha' } } };
    const outcome = await api.createUserDetails({ mobileNumber: '9876543210', fullName: 'Asha' });
    expect(outcome).toEqual({ message: 'Something went wrong' });
    answer = { status: 200, body: { status: 1, data: null } };
    await expect(api.callGetScoreMainApi(true)).rejects.toEqual(outcome);
    expect(appNotification).toHaveBeenCalledWith('error', 'Something went wrong');
  });
});

describe('after the end of its session', () => {
  const settled = jest.fn();
  /** The version check comes last. It belongs to no session. */
  const sendAll = async (...calls: (() => Promise<unknown>)[]) => {
    for (const call of calls) call().then(settled, settled);
    expect((await api.callGetAppUpdateStatusApi()).data).toEqual(SUCCESS.body);
    expect(settled).not.toHaveBeenCalled();
  };

  test('no reply settles, and the user sees no message', async () => {
    beforeAnswer = endSession;
    await sendAll(api.getFamilyData, api.onBoardQuesionCalling, api.callGetDashboardDataApi);
    expect(appNotification).not.toHaveBeenCalled();
  });

  test.each([api.onBoardQuesionCalling, api.callGetDashboardDataApi])(
    'nor does the refusal that has ended it, which is shown once',
    async (call) => {
      beforeAnswer = () => {
        answer = seen.length > 2 ? SUCCESS : { status: 401, body: { message: 'Status 401' } };
      };
      logout.mockImplementationOnce(endSession);
      await sendAll(call, call);
      expect(jest.mocked(appNotification).mock.calls).toEqual([['error', 'Please sign in again']]);
    },
  );
});

// Only an expired token ends the session.
test.each<[string, string, () => Promise<unknown>, boolean]>([
  ['an expired token', jwt(1), api.getFamilyData, true],
  ['an expired token at sign-up', jwt(1), () => api.createUserDetails({ ...progress, fullName: 'Asha' }), true],
  ['a valid token', jwt(9_999_999_999), api.getFamilyData, false],
  ['no token', '', api.getFamilyData, false],
  ['an unreadable token', 'auth', api.getFamilyData, false],
])('a request with %s goes out', async (_, authToken, call, ends) => {
  held.authToken = authToken;
  await call();
  expect(last().headers.authorization).toBe(`Bearer ${authToken}`.trim());
  expect(logout.mock.calls).toEqual(ends ? [[true]] : []);
});
