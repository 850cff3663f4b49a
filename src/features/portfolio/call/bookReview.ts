import dayjs from 'dayjs';
import { callTime } from '@/common/rules/dates';
import { sameSession } from '@/common/session';
import { turns } from '@/common/turns';
import { callTrackEvent } from '@/platform/analytics';
import { BookSlotApi, getPortFolioReviewDetailsApi, showFailure, showTryAgain, store } from '@/store';
import type { ChosenSlot } from '@/ui/SlotPicker';

/** The last time that was chosen stands, however slow the line was before. */
const inTurn = turns();

/**
 * Books the call about the portfolio, or moves a missed one, and gives whether it stands: the answer may have been lost, so
 * after a failure the review decides. A failure is told, also to who has left by then.
 */
export const bookReview = (slot: ChosenSlot, isMissed: boolean) => inTurn(() => book(slot, isMissed));

async function book({ slotDate, slotStartTime, slotEndTime }: ChosenSlot, isMissed: boolean) {
  const isCurrent = sameSession();
  const start = `${slotDate}T${slotStartTime}`;
  callTrackEvent(isMissed ? 'FPR_rescheduled_HP' : 'FPR_scheduled_HP', { FPR_timestamp: dayjs(start).toDate() });
  const reply = await store.dispatch(BookSlotApi({ slotDate, slotStartTime, slotEndTime }, !isMissed));
  const review = store.dispatch(getPortFolioReviewDetailsApi());
  if (reply?.status === 200) return true;
  const call = (await review)?.data?.data?.scheduledCallDetails;
  if (call && callTime(call.callStartDateTime) === callTime(start)) return true;
  if (isCurrent() && reply) showFailure(reply);
  else if (isCurrent()) showTryAgain();
  return false;
}
