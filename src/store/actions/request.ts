import type { ApiError, ApiResponse } from '@/api';
import { store } from '..';

export const dispatch = store.dispatch;

/** Passes on the reply after `keep` has stored its data, or the failure after `undo`. */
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
  // The server leaves missing data out or sends null. The store gets undefined for both.
  keep?.(reply.data?.data ?? undefined);
  return reply;
}
