import { appNotification } from './appNotification';
import { askToSignIn } from './connection';
import type { ApiError } from './types/envelope';

const UNREACHABLE = ['ECONNREFUSED', 'ERR_BAD_RESPONSE', 'ERR_NETWORK'];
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
  return status >= 500 ? '' : 'Something went wrong';
}

/** Shows why a request failed, unless it is a quiet one, or ends the session if the back-end no longer accepts it. */
export function errorHandler(error?: ApiError, isQuiet = false) {
  if (!error) return;
  const status = error.response?.status;
  if (status === 401 || status === 403) return askToSignIn();
  if (isQuiet) return;
  const text = textOf(error);
  if (!SILENT.includes(text)) appNotification('error', text);
}
