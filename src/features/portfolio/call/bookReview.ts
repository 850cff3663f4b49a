import dayjs from 'dayjs';
import { callTime } from '@/common/rules/dates';
import { callTrackEvent } from '@/platform/analytics';
import { BookSlotApi, getPortFolioReviewDetailsApi, store } from '@/store';
import type { ChosenSlot } from '@/ui/SlotPicker';

/**
 * Books the call about the portfolio, or moves a missed one. The answer may have been lost, so after a failure the review
 * decides whether the call stands.
 */
export async function bookReview({ slotDate, slotStartTime, slotEndTime }: ChosenSlot, isMissed: boolean) {
  const start = `${slotDate}T${slotStartTime}`;
  callTrackEvent(isMissed ? 'FPR_rescheduled_HP' : 'FPR_scheduled_HP', { FPR_timestamp: dayjs(start).toDate() });
  const reply = await store.dispatch(BookSlotApi({ slotDate, slotStartTime, slotEndTime }, !isMissed));
  const review = store.dispatch(getPortFolioReviewDetailsApi());
  if (reply?.status === 200) return { isBooked: true, reply };
  const call = (await review)?.data?.data?.scheduledCallDetails;
  return { isBooked: !!call && callTime(call.callStartDateTime) === callTime(start), reply };
}
