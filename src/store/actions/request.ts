import type { ApiError, ApiResponse } from '@/api';
import { store } from '..';
import { sureData } from '../fetcher';

export const dispatch = store.dispatch;

/** Hands on the reply of a call after `keep` has stored what is needed of it, or its failure after `undo`. */
export async function request<Data>(
  call: Promise<ApiResponse<Data>>,
  keep?: (data: NonNullable<Data> | undefined) => void,
  undo?: (error: ApiError) => void,
): Promise<ApiResponse<Data>> {
  let reply: ApiResponse<Data>;
  try {
    reply = await call;
  } catch (error) {
    undo?.(error as ApiError);
    throw error;
  }
  // No data is one thing to the store, whether the server leaves it out or sends null.
  keep?.(reply.data?.data ?? undefined);
  return reply;
}

/**
 * For a call whose reply always has data: one without counts as no reply at all, so that nobody is told that they have
 * nothing, and what is held stays.
 */
export async function withData<Data>(call: Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> {
  const reply = await call;
  sureData(reply);
  return reply;
}
