import { appNotification, shownNotification } from './appNotification';
import { askToSignIn } from './connection';
import type { ApiError } from './types/envelope';

const UNREACHABLE = ['ECONNREFUSED', 'ERR_BAD_RESPONSE', 'ERR_NETWORK'];
const UNKNOWN = 'Something went wrong';
/** The sign-in screen says this in its own place. */
const SILENT = ['Invalid Mobile Number or OTP'];

function refusalText({ response, message }: ApiError) {
  const body = response?.data;
  if (typeof body?.data === 'string') return body.data;
  return body?.data?.responseMessage || body?.data?.message || body?.message || response?.statusText || message;
}

function textOf(error: ApiError) {
  const status = error.response?.status ?? 0;
  if (status >= 400 && status < 500) return refusalText(error);
  if (UNREACHABLE.includes(error.code ?? '')) return 'Network Error';
  return status >= 500 ? '' : UNKNOWN;
}

/** Which failures of a request are not shown. */
export interface Silence {
  /** None is: the caller handles them. */
  isQuiet?: boolean;
  /** Those without a reason aren't, nor any that would take the place of another message. */
  isUnasked?: boolean;
}

/** Shows why a request failed, or ends the session if the back-end no longer accepts it. */
export function errorHandler(error?: ApiError, { isQuiet, isUnasked }: Silence = {}) {
  if (!error) return;
  const status = error.response?.status;
  if (status === 401 || status === 403) return askToSignIn();
  if (isQuiet) return;
  const text = textOf(error);
  if (SILENT.includes(text) || (isUnasked && (text === UNKNOWN || shownNotification()))) return;
  appNotification('error', text);
}
