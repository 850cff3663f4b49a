import type { ApiError, ApiResponse } from '@/api';
import { sameSession } from '@/common/session';
import { store } from '..';

export const put = store.dispatch;

/**
 * Hands on the reply of a call after `keep` has stored what is needed of it, or its failure after `undo`.
 * Neither runs once the session that made the call is over.
 */
export async function request<Data>(
  call: Promise<ApiResponse<Data>>,
  keep?: (data: NonNullable<Data> | undefined) => void,
  undo?: (error: ApiError) => void,
): Promise<ApiResponse<Data>> {
  const isCurrent = sameSession();
  let reply: ApiResponse<Data>;
  try {
    reply = await call;
  } catch (error) {
    if (isCurrent()) undo?.(error as ApiError);
    throw error;
  }
  // No data is one thing to the store, whether the server leaves it out or sends null.
  if (isCurrent()) keep?.(reply.data?.data ?? undefined);
  return reply;
}

/**
 * For calls that fill one place with the answers to different questions: each call of the result numbers a question,
 * and what it gives tells whether that question is still the last one.
 */
export function lastQuestion() {
  let last = 0;
  return () => {
    last += 1;
    const mine = last;
    return () => mine === last;
  };
}
