import { platformName } from '@/platform/platformName';
import { bearer, session } from './connection';
import { deviceRecord, headerJson } from './device';
import { errorHandler, type Silence } from './errorHandler';
import { failWith, type Options as SendOptions, send } from './send';
import type { ApiError, ApiResponse } from './types/envelope';

interface Options<Data> extends SendOptions<Data>, Silence {
  /** The request goes without tokens. */
  isOpen?: boolean;
}

/** Shows a failure to the user before the call rejects with it. */
const request = <Data>(method: 'GET' | 'POST', address: string, body?: unknown, options: Options<Data> = {}) =>
  send<Data>(() => {
    const { authToken, userToken } = options.isOpen ? {} : session();
    const device = deviceRecord();
    const tokens = { Authorization: bearer(authToken), 'user-token': userToken ?? '' };
    return {
      ...options,
      method,
      address,
      body,
      headers: {
        ...options.headers,
        ...(!address.includes('login') && tokens),
        deviceDetails: headerJson(device),
        'Device-Type': platformName(),
      },
      params: { ...options.params, ...device },
    };
  }).catch((error: ApiError) => failWith(error, () => errorHandler(error, options)));

/** The client of the calls named `call…Api`. Shows a failure to the user, and rejects with it. */
export const serviceClient = {
  get: <Data>(address: string, options?: Options<Data>): Promise<ApiResponse<Data>> =>
    request('GET', address, undefined, options),
  /**
   * For data that the app asks for by itself. The screens draw what is missing, so a failure is shown only if it has a
   * reason, and no other message stands there.
   */
  load: <Data>(address: string, options?: Options<Data>): Promise<ApiResponse<Data>> =>
    request('GET', address, undefined, { ...options, isUnasked: true }),
  post: <Data>(address: string, body?: unknown, options?: Options<Data>): Promise<ApiResponse<Data>> =>
    request('POST', address, body, options),
};
