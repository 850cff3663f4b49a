import type { PortfolioReview, SlotBooking } from '../../src/api/types/leads';
import { Refusal } from '../http';
import type { Account, State } from '../state';
import { leadTexts } from './replies';
import { callSlots, type Taken } from './slots';

/** The calls that advisers have promised, to whomever. */
export const takenSlots = (state: State): Taken[] =>
  Object.values(state.accounts)
    .flatMap(({ review, leads }) => [review.scheduledCallDetails, ...leads])
    .flatMap((call) => call?.callStartDateTime ?? [])
    .map((start) => ({ slotDate: start.slice(0, 10), slotStartTime: start.slice(11, 16) }));

/** Refuses a time that somebody else has, or that is not among those offered. */
export function checkSlot(state: State, { slotDate, slotStartTime }: SlotBooking, forMotor: boolean) {
  const day = callSlots(forMotor, takenSlots(state)).allSlots?.find(({ date }) => date === slotDate);
  const slot = day?.slotDetails?.find((each) => each.slotStartTime === slotStartTime);
  if (!slot) throw new Refusal(400, leadTexts.slotPassed);
  if (!slot.available) throw new Refusal(400, leadTexts.slotTaken);
}

/** Nobody calls these users without an appointment: a time that has passed was missed. */
export const isMissed = (start?: string) => Date.parse(start ?? '') < Date.now();

export function reviewOf({ review }: Account): PortfolioReview {
  const call = review.scheduledCallDetails ?? null;
  const rescheduleCall = isMissed(call?.callStartDateTime);
  return {
    clientEligible: Boolean(review.clientEligible),
    rescheduleCall,
    scheduledCallDetails: rescheduleCall ? null : call,
  };
}
