import { callTrackEvent } from '@/platform/analytics';
import { action, getVerifiedEmailApi, store } from '@/store';
import { connectGmail } from '@/ui/gmail/connectGmail';

/**
 * Renews the access to a Gmail account, and loads the accounts that still need it. The steps go on after their sheet
 * has closed. Rejects if the access wasn't renewed: a failure has shown its message by then, and a cancelled attempt
 * shows none.
 */
export async function reverifyGmail(accountName: string | undefined, change?: { mailIdListVisible: true }) {
  // The user may have taken another account than the one that was offered.
  const { email } = await connectGmail({ accountName });
  const reply = await store.dispatch(getVerifiedEmailApi());
  // The access is renewed, even if the list of the other accounts can't be loaded.
  store.dispatch(action.homeAction.stateChange({ verifiedMailId: email, ...change }));
  if (reply?.status !== 200) return;
  const { expiredGmailList, expiringGmailList } = reply.data?.data ?? {};
  callTrackEvent('Gmail_auth_verification_success', {
    Gmail_pending_reverify_count: (expiredGmailList?.length ?? 0) + (expiringGmailList?.length ?? 0),
    Reverify_status: 'Success',
  });
}
