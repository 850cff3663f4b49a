import { sameScreen } from '@/navigation/sameScreen';
import { links } from '@/platform/links';
import { getReferFriendValue, showTryAgain } from '..';
import { dispatch } from './request';

interface ShareStatus {
  loading: boolean;
  hasError: boolean;
  /** The link, once the share sheet has closed. */
  data: string | null;
}

/**
 * Offers the user's referral link in the share sheet. Without a link there is nothing to offer, and the user is told. Who has
 * gone elsewhere meanwhile isn't asked.
 */
export async function OnShare({
  setReferFreindDataStatus,
}: {
  setReferFreindDataStatus?: (status: ShareStatus) => void;
} = {}) {
  const isStillThere = sameScreen();
  setReferFreindDataStatus?.({ loading: true, hasError: false, data: null });
  let data: string | null = null;
  try {
    const reply = await dispatch(getReferFriendValue());
    const link = reply?.status === 200 && reply.data?.data?.app_link;
    if (link) {
      if (isStillThere()) await links.share({ message: link });
      data = link;
    } else if (reply?.status === 200) showTryAgain();
  } catch {
    // Some phones fail where no app can take the text.
  }
  setReferFreindDataStatus?.({ loading: false, hasError: data === null, data });
}
