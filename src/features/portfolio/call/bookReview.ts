import dayjs from 'dayjs';
import { callTime } from '@/common/rules/dates';
import { turns } from '@/common/turns';
import { callTrackEvent } from '@/platform/analytics';
import { BookSlotApi, getPortFolioReviewDetailsApi, isMade, store } from '@/store';
import type { ChosenSlot } from '@/ui/SlotPicker';

/** Bookings go out one after the other, so that the time chosen last is the one that counts. */
const inTurn = turns('reviewCall');

/** Books the call about the portfolio, or moves a missed one. It gives whether that worked, and shows a failure itself. */
export const bookReview = (slot: ChosenSlot, isMissed: boolean) => inTurn(() => book(slot, isMissed));

async function book({ slotDate, slotStartTime, slotEndTime }: ChosenSlot, isMissed: boolean) {
  const start = `${slotDate}T${slotStartTime}`;
  callTrackEvent(isMissed ? 'FPR_rescheduled_HP' : 'FPR_scheduled_HP', { FPR_timestamp: dayjs(start).toDate() });
  const reply = await store.dispatch(BookSlotApi({ slotDate, slotStartTime, slotEndTime }, !isMissed));
  return isMade(reply, async () => {
    const review = await store.dispatch(getPortFolioReviewDetailsApi());
    return callTime(review?.data?.data?.scheduledCallDetails?.callStartDateTime) === callTime(start);
  });
}
