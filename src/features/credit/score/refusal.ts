import type { ApiError } from '@/api';

/** The bureau's own message, which decides the next screen. The toast may show another text. */
export function refusalText(error: unknown) {
  const data = (error as ApiError).response?.data?.data;
  return (typeof data === 'object' && data?.message) || '';
}
