import type { ApiError } from '@/api';

/** The words of the bureau, which tell what helps; not those of the toast. */
export function refusalText(error: unknown) {
  const data = (error as ApiError).response?.data?.data;
  return (typeof data === 'object' && data?.message) || '';
}
