import type { ApiError } from '@/api';

/** What to tell the user of a call that came back with a failure, or with a reply that is none. */
export function failureText(reply: object) {
  const { response, message } = reply as Partial<ApiError>;
  return response?.data?.message || response?.statusText || message || 'Something went wrong';
}
