import { callTrackEvent } from '@/platform/analytics';
import { action, getVerifiedEmailApi, store } from '@/store';
import { connectGmail } from '@/ui/gmail/connectGmail';

/**
 * Renews the access to a Gmail account, and learns which others need it. It needs no component, so it outlives the
 * sheet that began it. Rejects when the access wasn't renewed, which the user has been told or has chosen.
 */
export async function reverifyGmail(accountName: string | undefined, change?: { mailIdListVisible: true }) {
  // The user may have taken another account than the one that was offered.
  const { email } = await connectGmail({ accountName });
  const reply = await store.dispatch(getVerifiedEmailApi());
  // It is renewed, also when nobody can tell which others are left.
  store.dispatch(action.homeAction.stateChange({ verifiedMailId: email, ...change }));
  if (reply?.status !== 200) return;
  const { expiredGmailList, expiringGmailList } = reply.data?.data ?? {};
  callTrackEvent('Gmail_auth_verification_success', {
    Gmail_pending_reverify_count: (expiredGmailList?.length ?? 0) + (expiringGmailList?.length ?? 0),
    Reverify_status: 'Success',
  });
}
