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

async function askForLink() {
  const reply = await dispatch(getReferFriendValue());
  const link = reply?.status === 200 ? reply.data?.data?.app_link : undefined;
  if (reply?.status === 200 && !link) showTryAgain();
  return link;
}

interface ShareOptions {
  /** The link, where it is known already. */
  held?: string;
  setReferFreindDataStatus?: (status: ShareStatus) => void;
}

/**
 * Offers the user's referral link in the share sheet, and shows a message if there is none. The sheet doesn't open if
 * the user has left the screen meanwhile.
 */
export async function OnShare({ held, setReferFreindDataStatus }: ShareOptions = {}) {
  const isStillThere = sameScreen();
  setReferFreindDataStatus?.({ loading: true, hasError: false, data: null });
  let data: string | null = null;
  try {
    const link = held || (await askForLink());
    if (link && isStillThere()) await links.share({ message: link });
    data = link || null;
  } catch {
    // Some phones fail where no app can take the text.
  }
  setReferFreindDataStatus?.({ loading: false, hasError: data === null, data });
}
