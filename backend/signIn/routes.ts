import type { AppVersion, AuthCheck, NewUser, OtpCheck, SignedIn, UserDetails } from '../../src/api/types/signIn';
import { isDay } from '../days';
import { get, post, Refusal, Reply } from '../http';
import { isCode, issueToken, sendCode } from '../sessions';
import { type Account, newAccount, nextId } from '../state';

export const wellness = { wellnessEnabled: true, visitSsoUrl: '/files/wellness' };

/** Always has every field, because the app replaces its whole record. */
const userDetailsOf = ({ profile, mobileNumber, clientId, userToken, riskReport }: Account): UserDetails => ({
  userToken: userToken || undefined,
  fullName: profile.fullName,
  emailAddress: profile.emailAddress,
  dob: profile.dob,
  profileImageUrl: profile.profileImageUrl,
  mobileNumber,
  clientId,
  onboardingRedirectPage: riskReport ? 'Homepage' : 'Journey_RA',
  isWhitelisted: true,
  ...wellness,
});

export const signIn = [
  post<null>(
    '/user/vantiro/sendOTP/:mobileNumber',
    ({ state, params: { mobileNumber } }) => {
      if (!/^\d{10}$/.test(mobileNumber!)) throw new Refusal(400, 'Enter a mobile number of ten digits.');
      sendCode(state, mobileNumber!);
      return new Reply(null, 'OTP sent successfully');
    },
    { open: true },
  ),

  post<SignedIn, OtpCheck>(
    '/user/vantiro/authenticateOTP',
    async ({ state, body: { mobileNumber, otp } }) => {
      if (!isCode(state, mobileNumber, otp)) throw new Refusal(401, 'Invalid Mobile Number or OTP');
      state.accounts[mobileNumber] ??= newAccount(mobileNumber, nextId(state));
      return { authToken: await issueToken(mobileNumber), userDetails: userDetailsOf(state.accounts[mobileNumber]) };
    },
    { open: true, body: ['mobileNumber', 'otp'] },
  ),

  post<UserDetails, NewUser>(
    '/user/vantiro/createUser',
    ({ account, body: { fullName, email, dob } }) => {
      if (dob && !isDay(dob)) throw new Refusal(400, 'Enter the date of birth as DD/MM/YYYY.');
      account.userToken ||= `user-${account.clientId}`;
      account.profile = { ...account.profile, fullName: fullName.trim(), emailAddress: email, dob };
      return userDetailsOf(account);
    },
    { body: ['mobileNumber', 'fullName'] },
  ),

  get<AuthCheck>('/user/vantiro/authCheck', () => ({ downtime: [] })),

  get<AppVersion>(
    '/catalog/vantiro/appversion',
    () => ({ status: 'Latest', latestVersionAndroid: '4.15', latestVersionIos: '4.15' }),
    { open: true },
  ),
];
