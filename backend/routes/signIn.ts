/*
 * Signs a user in by mobile number and one-time code, and completes a new user's details. The
 * order is to send a code, check it, and then create the user, which needs the account that the
 * check has made. Both later steps answer with `userDetailsOf`, so the app gets the same set of
 * fields from either.
 */
import type { AppVersion, AuthCheck, NewUser, OtpCheck, SignedIn, UserDetails } from '../../src/api/types/signIn';
import { get, post, Refusal, Reply } from '../http';
import { isCode, issueToken, sendCode } from '../sessions';
import { type Account, newAccount, nextId } from '../state';

/** Every field each time: the app replaces what it held by it. */
export const userDetailsOf = (
  { profile, mobileNumber, clientId, userToken }: Account,
  origin: string,
): UserDetails => ({
  userToken: userToken || undefined,
  fullName: profile.fullName,
  email: profile.emailAddress,
  dob: profile.dob,
  profileImageUrl: profile.profileImageUrl,
  mobileNumber,
  clientId,
  wellnessEnabled: true,
  visitSsoUrl: `${origin}/pages/wellness`,
});

/**
 * Exactly ten digits, so a number with a country code or spaces is refused.
 */
const isMobileNumber = (text: unknown) => /^\d{10}$/.test(String(text));

export const signIn = [
  post<null>(
    '/user/vantiro/sendOTP/:mobileNumber',
    ({ state, params: { mobileNumber } }) => {
      if (!isMobileNumber(mobileNumber)) throw new Refusal(400, 'Enter a mobile number of ten digits.');
      sendCode(state, mobileNumber);
      return new Reply(null, 'OTP sent successfully');
    },
    { open: true },
  ),

  post<SignedIn, OtpCheck>(
    '/user/vantiro/authenticateOTP',
    async ({ state, body: { mobileNumber, otp }, origin }) => {
      // The code is checked before the account is looked up, so a wrong one creates no account.
      if (!isCode(state, mobileNumber, otp)) throw new Refusal(401, 'Invalid Mobile Number or OTP');
      // An account and its id are made at the first sign-in; later ones find the held account.
      state.accounts[mobileNumber] ??= newAccount(mobileNumber, nextId(state));
      return {
        authToken: await issueToken(mobileNumber),
        userDetails: userDetailsOf(state.accounts[mobileNumber], origin),
      };
    },
    { open: true, query: ['appsFlyerId', 'googleAppInstanceId'], body: ['mobileNumber', 'otp'] },
  ),

  post<UserDetails, NewUser>(
    '/user/vantiro/createUser',
    ({ account, body: { fullName, email, dob }, origin }) => {
      // Calling this again keeps the token that was given first, while name, address and date of
      // birth are replaced by what is sent.
      account.userToken ||= `user-${account.clientId}`;
      account.profile = { ...account.profile, fullName, emailAddress: email, dob };
      return userDetailsOf(account, origin);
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
