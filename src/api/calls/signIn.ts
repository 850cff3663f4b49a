import { at } from '../address';
import { get, orReject, post } from '../endpointClients';
import { APP_UPSATE_STATUS_API_PATH } from '../paths';
import { serviceClient } from '../serviceClient';
import type { AppVersion, AuthCheck, NewUser, OtpCheck, SignedIn, Tokens, UserDetails } from '../types/signIn';

export const getOtpDetails = (mobileNumber: string) =>
  post<unknown>('authClient', at`/sendOTP/${mobileNumber}`, undefined, { keepsSession: true });

/** Rejects when the code is refused. */
export const authenticateOtpDetails = ({ mobileNumber, otp, ...installIds }: OtpCheck) =>
  orReject.post<SignedIn>(
    'authClient',
    '/authenticateOTP',
    { mobileNumber, otp },
    { params: { ...installIds }, keepsSession: true },
  );

export const createUserDetails = ({ appsFlyerId, googleAppInstanceId, ...user }: NewUser) =>
  post<UserDetails>('authUserClient', '/createUser', user, {
    params: { appsFlyerId, googleAppInstanceId },
    needs: ['userToken'],
  });

/** The one call whose token goes without "Bearer". */
export const authCalling = ({ authToken, userToken }: Tokens) =>
  get<AuthCheck>('onSplashClient', '/authCheck', { headers: { Authorization: authToken, 'user-token': userToken } });

export const callGetAppUpdateStatusApi = () =>
  serviceClient.get<AppVersion | string>(APP_UPSATE_STATUS_API_PATH(), { outlivesSession: true });
