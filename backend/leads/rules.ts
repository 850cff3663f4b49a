/*
 * Holds the rules for leads and adviser calls: which times can be booked, which calls were missed,
 * and how leads and vehicles are shown. Nothing marks a call as missed; isMissed compares its
 * start with the clock at each request, so a booking moves from one list to the other by itself.
 * The booking routes call checkSlot before they store a time, and it reads the calls of all
 * accounts through takenSlots.
 */
import type { Id } from '../../src/api/types/common';
import type {
  LeadBookings,
  LeadCategoryCall,
  LeadMotorPolicy,
  LeadProfile,
  MotorRenewals,
  PortfolioReview,
  SlotBooking,
} from '../../src/api/types/leads';
import { dayOf } from '../days';
import { Refusal } from '../http';
import { mainOf, policiesOfVehicle } from '../motorClub/rules';
import type { Account, State } from '../state';
import { leadTexts } from './replies';
import { callSlots, type Taken } from './slots';

/** The booked calls of all users. */
export const takenSlots = (state: State): Taken[] =>
  Object.values(state.accounts)
    .flatMap(({ review, leads }) => [review.scheduledCallDetails, ...leads])
    .flatMap((call) => call?.callStartDateTime ?? [])
    .map((start) => ({ slotDate: start.slice(0, 10), slotStartTime: start.slice(11, 16) }));

/** Refuses a time that another user has booked, or that isn't offered. */
export function checkSlot(state: State, { slotDate, slotStartTime }: SlotBooking, forMotor: boolean) {
  // The offer is worked out anew, so a time that was free when the app loaded the list can be
  // refused now.
  const day = callSlots(forMotor, takenSlots(state)).allSlots?.find(({ date }) => date === slotDate);
  const slot = day?.slotDetails?.find((each) => each.slotStartTime === slotStartTime);
  // A day or time that isn't on the list ends here; one that is listed but unavailable gets the
  // other message.
  if (!slot) throw new Refusal(400, leadTexts.slotPassed);
  if (!slot.available) throw new Refusal(400, leadTexts.slotTaken);
}

/** Advisers call at the booked time only, so a call whose time has passed was missed. */
export const isMissed = (start?: string) => Date.parse(start ?? '') < Date.now();

export function reviewOf({ review }: Account): PortfolioReview {
  const call = review.scheduledCallDetails ?? null;
  // Without a call the date parses to NaN, which is not less than the present, so no call is not a
  // missed one. A missed call is reported by the flag alone, and its details become null.
  const rescheduleCall = isMissed(call?.callStartDateTime);
  return {
    clientEligible: Boolean(review.clientEligible),
    rescheduleCall,
    scheduledCallDetails: rescheduleCall ? null : call,
  };
}

/** The lead for which a call is asked. */
export function leadIn({ leads }: Account, leadId: Id | null) {
  // Compared as text, so 12 and "12" name the same lead. A null id becomes "null" and is refused
  // unless a lead has that id.
  const lead = leads.find((each) => String(each.leadId) === String(leadId));
  if (!lead) throw new Refusal(400, leadTexts.noLead);
  return lead;
}

export function bookingsOf({ leads }: Account): LeadBookings {
  // A lead from the risk report has no answers, hence the empty default. The vehicle is named by
  // its registration number, else by make and model; if both are missing, the empty text becomes
  // undefined.
  const shown = leads.map(
    ({ category, leadId, callStartDateTime, answers: { registrationNumber, make, model } = {} }): LeadCategoryCall => ({
      category,
      leadId,
      callStartDateTime,
      vehicle: registrationNumber || [make, model].filter(Boolean).join(' ') || undefined,
    }),
  );
  // Leads without a call appear only in duplicateBannerCategoryList, which holds them all.
  const calls = shown.filter(({ callStartDateTime }) => callStartDateTime);
  return {
    bookedSlotList: calls.filter(({ callStartDateTime }) => !isMissed(callStartDateTime)),
    rescheduleCategoryList: calls.filter(({ callStartDateTime }) => isMissed(callStartDateTime)),
    duplicateBannerCategoryList: shown,
  };
}

/** By the names of the questions that they answer. */
export function leadProfileOf({ profile }: Account): LeadProfile {
  // The defaults turn undefined into null, because JSON leaves out undefined fields.
  const { dob = null, gender = null, annualIncome = null, pincode = null } = profile;
  return { dob, gender, annualIncome, pincode };
}

/** This insurer sends no registration numbers. */
const SILENT_INSURER = 105;

/**
 * Any other type, or none, is called "Car".
 */
const vehicleWords: Record<string, string> = { TWO_WHEELER: 'Bike', COMMERCIAL: 'Vehicle' };

export function motorRenewalsOf(account: Account): MotorRenewals {
  const renewals = account.vehicles.flatMap((vehicle) => {
    // A vehicle for which no policy is found adds nothing to the renewals: the empty list vanishes
    // in flatMap.
    const policy = mainOf(policiesOfVehicle(account, vehicle).vehiclePolicyDetailsList ?? []);
    if (!policy) return [];
    const renewal: LeadMotorPolicy = {
      vehicleNumber: Number(policy.insurerId) === SILENT_INSURER ? undefined : vehicle.rcNumber,
      vehicleLogo: vehicle.imageUrl,
      vehicleDescription: [vehicle.make, vehicle.model].filter(Boolean).join(' '),
      vehicleType: vehicleWords[vehicle.vehicleType ?? ''] ?? 'Car',
      endDate: dayOf(policy.policyExpiryDate),
      planType: policy.policyCoverTypeName,
    };
    return [{ renewal, isExpired: policy.isPolicyExpired }];
  });
  // isExpired travels beside the renewal only to sort it into a list, and isn't sent.
  return {
    currentMotorPolicies: renewals.filter(({ isExpired }) => !isExpired).map(({ renewal }) => renewal),
    expiredMotorPolicies: renewals.filter(({ isExpired }) => isExpired).map(({ renewal }) => renewal),
  };
}
