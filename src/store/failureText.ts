import type { Outcome } from '@/api';

/** What to tell the user of a call that came back with a failure, or with a reply that is none. */
export const failureText = ({ response, message }: Outcome<unknown>) =>
  response?.data?.message || response?.statusText || message || 'Something went wrong';
