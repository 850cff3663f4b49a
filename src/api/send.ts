import axios, { AxiosError, type AxiosProgressEvent } from 'axios';
import dayjs from 'dayjs';
import { now } from '@/common/clock';
import { never, sameSession } from '@/common/session';
import { signalOfTurn } from '@/common/turns';
import { given, type Values, withQuery } from './address';
import { noCache } from './noCache';
import type { ApiEnvelope, ApiError, ApiResponse } from './types/envelope';

/** In milliseconds. The upload of a photo or a long document may be slow. */
const TIMEOUT = 120_000;
const UPLOAD_TIMEOUT = 600_000;

export interface Options<Data = unknown> {
  params?: Values;
  headers?: Values;
  onUploadProgress?: (progress: AxiosProgressEvent) => void;
  /** The answer counts even if the session has ended meanwhile. */
  outlivesSession?: boolean;
  /** What the reply can't lack: its data, and these fields of the data. Without them it counts as a failure. */
  needs?: readonly (keyof Data)[];
}

interface Request<Data> extends Options<Data> {
  method: 'GET' | 'POST';
  address: string;
  body?: unknown;
}

/** Makes an `ApiError` of the library's own error, which holds the whole request with its tokens and typed codes. */
export function plainError(error: unknown): ApiError {
  if (!(error instanceof AxiosError)) return { message: error instanceof Error ? error.message : String(error) };
  const { response, code, message } = error;
  if (!response) return { code, message: code === AxiosError.ERR_CANCELED ? UNKNOWN : message };
  const { status, statusText, data } = response;
  return { response: { status, statusText, data }, code, message };
}

/** Whether a network answered in place of the back-end. A hotel's does so with a sign-in page. */
const isForeign = (body: unknown) =>
  typeof body === 'object' ? body !== null && !('status' in body || 'data' in body) : !!body;

/** A record counts as missing if all its values are null. */
function isMissing(entry: unknown) {
  if (entry === null) return true;
  const fields = typeof entry === 'object' && !Array.isArray(entry) ? Object.values(entry) : [];
  return fields.length > 0 && fields.every((field) => field === null);
}

/**
 * Tidies every reply. Missing records are removed from lists, so that no screen has to check for them. A count of days
 * from today gets its date beside it, because a reply may be held for weeks.
 */
function tidy(value: unknown) {
  if (typeof value !== 'object' || value === null) return;
  if ('dueInDays' in value && typeof value.dueInDays === 'number') {
    Object.assign(value, { dueOn: dayjs(now()).startOf('day').add(value.dueInDays, 'day').valueOf() });
  }
  if (Array.isArray(value) && value.some(isMissing)) {
    value.splice(0, value.length, ...value.filter((entry) => !isMissing(entry)));
  }
  Object.values(value).forEach(tidy);
}

const UNKNOWN = 'Something went wrong';
const unreachable: ApiError = { code: 'ERR_NETWORK', message: 'Network Error' };
const incomplete: ApiError = { message: UNKNOWN };

/**
 * Sends what `prepare` makes of a request, and rejects with an `ApiError` unless the answer is a success. If the
 * session has ended meanwhile, the reply never settles: nothing of it may reach the next user.
 */
export async function send<Data>(prepare: () => Request<Data>): Promise<ApiResponse<Data>> {
  // Taken before `prepare`, which ends the session if the token has expired.
  const isCurrent = sameSession();
  const { method, address, body, params = {}, headers, onUploadProgress, outlivesSession, needs } = prepare();
  const isOver = () => !outlivesSession && !isCurrent();
  const { status, statusText, data } = await axios
    .request<ApiEnvelope<Data>>({
      method,
      url: withQuery(address, params),
      data: body,
      // As texts, because axios leaves out a header whose value is false.
      headers: Object.fromEntries(given({ ...noCache, ...headers }).map(([name, value]) => [name, String(value)])),
      timeout: body instanceof FormData ? UPLOAD_TIMEOUT : TIMEOUT,
      timeoutErrorMessage: UNKNOWN,
      signal: signalOfTurn(),
      // The back-end sets no cookies, and reading them would delay the request in a browser.
      withXSRFToken: false,
      onUploadProgress,
    })
    .catch((error) => {
      if (isOver()) return never();
      throw plainError(error);
    });
  if (isOver()) return never();
  if (isForeign(data)) throw unreachable;
  tidy(data);
  if (needs && (data.data == null || needs.some((name) => data.data?.[name] == null))) throw incomplete;
  return { status, statusText, data };
}

/** Handles a failure and then rejects with it. If `handle` ends the session, the result never settles. */
export function failWith(error: ApiError, handle: (error: ApiError) => void): Promise<never> {
  const isCurrent = sameSession();
  handle(error);
  return isCurrent() ? Promise.reject(error) : never();
}
