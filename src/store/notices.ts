import type { ApiError, ApiResponse } from '@/api';
import { appNotification } from '@/api/appNotification';

type Reply = ApiResponse<unknown> | ApiError;

/** The server's own reason, without a title where no reply came. */
export function showServerMessage(reply: Reply) {
  const reason = 'response' in reply ? reply.response?.data?.message : undefined;
  appNotification('error', reason ?? '', '');
}

/** The message of the reply itself. A failed request has none, so its notice goes out without a title. */
export const showReplyMessage = (type: 'success' | 'error', reply: Reply) =>
  appNotification(type, (reply.status && reply.data.message) || '', '');
