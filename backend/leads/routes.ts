/*
 * Takes requests for insurance, books the calls with advisers and serves what the forms around
 * them need. A lead comes first: saveLead or saveRiskLead gives out the leadId by which bookCall
 * and updateTimeslot find it again. The call about the portfolio needs no lead and is kept in
 * account.review. Booking and rescheduling share a handler and differ only in their message. Both
 * kinds of call draw on the same taken times, so one booked for a review is also passed as taken
 * when slots for leads are listed.
 */
import type { Id } from '../../src/api/types/common';
import type {
  BookedCall,
  BookedReview,
  CallSlots,
  HotLeadCatalog,
  HotLeadRequest,
  LeadBookings,
  LeadProfile,
  LeadSlotBooking,
  MotorRenewals,
  PortfolioReview,
  RiskLead,
  SavedLead,
  SavedRiskLead,
  SlotBooking,
  TalkToUsRequest,
  TalkToUsSupportOption,
} from '../../src/api/types/leads';
import { type Call, get, post, Refusal, Reply } from '../http';
import { makeNames, modelNames, variantNames } from '../motorClub/catalogue';
import { policiesOf } from '../policies/rules';
import { nextId } from '../state';
import { leadCategories } from './categories';
import { bannersFor, leadTexts } from './replies';
import { bookingsOf, checkSlot, isMissed, leadIn, leadProfileOf, motorRenewalsOf, reviewOf, takenSlots } from './rules';
import { callSlots, isMotorSlot, startOf } from './slots';
import { supportOptions } from './support';

/** Both ways of booking the call about the portfolio: there is one at most. */
const bookReview =
  (message: string) =>
  ({ account, state, body }: Call<SlotBooking>) => {
    // Throws before anything is changed. The review uses the slots that aren't for motor
    // insurance, as its own list of slots does.
    checkSlot(state, body, false);
    const slotStartDateTime = startOf(body);
    // Replaces the whole review, so an earlier time is gone and the client counts as eligible from
    // now on.
    account.review = { clientEligible: true, scheduledCallDetails: { callStartDateTime: slotStartDateTime } };
    // The banner of a missed call goes.
    account.news.callLayoutAPI = true;
    // The answer may be a single value or a list, and flat() makes both a list: 3 and [3] both
    // give 3, and no answer gives 0. An empty list or text that is no number gives NaN, and since
    // no comparison with NaN is true, the banner stays hidden.
    const statedCount = Number([account.onboarding.policyCount ?? 0].flat()[0]);
    return new Reply<BookedReview>(
      {
        slotStartDateTime,
        showNivoraBanner: (account.riskReport?.overallCoveragePercent ?? 0) < 100,
        showAddInsuranceBanner: policiesOf(account, null).length < statedCount,
      },
      message,
    );
  };

/** Both ways of booking the call about a lead: a new time takes the place of the one before. */
const bookCall =
  (message: string) =>
  ({ account, state, body }: Call<LeadSlotBooking>) => {
    // An unknown lead is refused before the slot is looked at.
    const lead = leadIn(account, body.leadId);
    checkSlot(state, body, isMotorSlot(body));
    const slotStartDateTime = startOf({ ...body, slotDate: String(body.slotDate) });
    // leadIn returns the object that is in account.leads, so this assignment is the booking
    // itself.
    lead.callStartDateTime = slotStartDateTime;
    return new Reply<BookedCall>({ slotStartDateTime }, message);
  };

/**
 * Keeps one lead for each category. A call still to come blocks a new request, and the refusal
 * carries isSlotBooked in place of the usual message. Otherwise the lead keeps its id and gets the
 * new answers.
 */
function saveLead({ account, state, body }: Call<HotLeadRequest>) {
  const category = String(body.category);
  const open = account.leads.find((lead) => lead.category === category);
  if (open?.callStartDateTime && !isMissed(open.callStartDateTime))
    throw new Refusal(400, leadTexts.isOpen(category), { isSlotBooked: true });
  // Without a call it is the same request, sent once more.
  const leadId = open?.leadId ?? nextId(state);
  // The new object has no call time, so a missed call disappears with the old one, as does a
  // preferred time slot. The lead moves to the end of the list.
  account.leads = [...account.leads.filter((lead) => lead !== open), { category, leadId, answers: body }];
  return new Reply<SavedLead>({ leadId, bannerDetails: bannersFor(category) }, leadTexts.saved(category));
}

/**
 * The category under which saveRiskLead finds its lead again, so that a second request changes the
 * first.
 */
const RISK = 'Nivora';

/** Saves the request from the risk report. There is one at most, and it changes until its call is over. */
function saveRiskLead({ account, state, body }: Call<RiskLead>): SavedRiskLead {
  const { leads } = account;
  // Looks at all leads, not just the one from the risk report: a coming call about another
  // category also makes the answer "true".
  const isBooked = leads.some(({ callStartDateTime: start }) => start && !isMissed(start));
  let lead = leads.find(({ category }) => category === RISK);
  if (!lead) {
    lead = { category: RISK, leadId: nextId(state) };
    leads.push(lead);
  }
  // The new list replaces the old one; a booked time on the lead is kept.
  lead.productList = body.productList;
  // The request ends the sign-up, even if the app is closed before the home opens.
  if (body.leadSource !== 'Nivora Leads') account.onboarding.resumePage = 'HomePage';
  // The flag goes out as the text "true" or "false", not as a boolean.
  return { leadId: lead.leadId, isSlotBooked: String(isBooked) };
}

/**
 * Accepts only an id that is on the list of options. The chosen ids are kept once each, and
 * getCategories hands them to supportOptions when the list is next asked for.
 */
function askForHelp({ account, body }: Call<TalkToUsRequest>) {
  const id = body.selectedSupportOptionId;
  if (!supportOptions().some((option) => option.id === id)) throw new Refusal(400, leadTexts.noOption);
  if (!account.supportCalls.includes(id)) account.supportCalls.push(id);
  return null;
}

/**
 * Needed by all four booking routes. The leadId isn't listed, but bookCall still refuses a request
 * without it, because leadIn then finds no lead.
 */
const slot = { body: ['slotDate', 'slotStartTime', 'slotEndTime'] };

/**
 * Required headers are named in lower case, because that is how a call holds them.
 */
export const leads = [
  get<HotLeadCatalog>('/catalog/insuranceBuyLeads', ({ account }) => ({
    categories: leadCategories(account.profile),
  })),
  get<string[]>('/catalog/vendor/razur/getDistinctMake', ({ headers }) => makeNames(headers.vehicletype ?? ''), {
    headers: ['vehicletype'],
  }),
  post<string[], { vehicleType: string; make: string }>(
    '/catalog/vendor/razur/getModelFromMake',
    ({ body }) => modelNames(body.vehicleType, body.make),
    { headers: ['vehicletype'], body: ['vehicleType', 'make'] },
  ),
  post<string[], { vehicleType: string; make: string; model: string }>(
    '/catalog/vendor/razur/getVariantFromMakeAndModel',
    ({ body }) => variantNames(body.vehicleType, body.make, body.model),
    { headers: ['vehicletype'], body: ['vehicleType', 'make', 'model'] },
  ),
  post<null, { leadId: Id; preferredTimeSlot: string }>(
    '/lead/vantiro/hotLead/updateTimeslot',
    ({ account, body }) => {
      // Changes the stored lead, or refuses an unknown id. This is only a wish: it books no call
      // and takes no slot.
      leadIn(account, body.leadId).preferredTimeSlot = body.preferredTimeSlot;
      return null;
    },
    { body: ['leadId', 'preferredTimeSlot'] },
  ),

  post('/lead/vantiro/insuranceBuyLeads/bookSlot', bookCall(leadTexts.booked), slot),
  get<LeadBookings>('/lead/vantiro/insuranceBuyLeads/bookings', ({ account }) => bookingsOf(account)),
  get<CallSlots>(
    '/lead/vantiro/insuranceBuyLeads/getSlotsForBooking',
    ({ state, query }) => callSlots(query.forMotor === 'true', takenSlots(state)),
    { query: ['forMotor'] },
  ),
  post('/lead/vantiro/insuranceBuyLeads/rescheduleBooking', bookCall(leadTexts.moved), slot),
  post('/lead/vantiro/onboardingRALeadsSave', saveRiskLead, { body: ['leadSource', 'productList'] }),
  post('/lead/vantiro/saveInsuranceLeads', saveLead, { body: ['category'] }),

  get<PortfolioReview>('/lead/vantiro/support/portfolioReview/getPortfolioReviewDetails', ({ account }) =>
    reviewOf(account),
  ),
  get<CallSlots>('/lead/vantiro/support/portfolioReview/getSlotsForBooking', ({ state }) =>
    callSlots(false, takenSlots(state)),
  ),
  post('/lead/vantiro/support/portfolioReview/bookSlot', bookReview(leadTexts.booked), slot),
  post('/lead/vantiro/support/portfolioReview/rescheduleBooking', bookReview(leadTexts.moved), slot),

  post('/lead/vantiro/support/talkToUs/createLead', askForHelp, { body: ['selectedSupportOptionId'] }),
  get<TalkToUsSupportOption[]>('/lead/vantiro/support/talkToUs/getCategories', ({ account }) =>
    supportOptions(account.supportCalls),
  ),
  get<MotorRenewals>('/policy/ins/leads/motorPolicies', ({ account }) => motorRenewalsOf(account)),
  get<LeadProfile>('/user/vantiro/getUserProfile', ({ account }) => leadProfileOf(account)),
];
