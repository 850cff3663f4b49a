import type { BookedReview, CallSlots, PortfolioReview, SlotBooking } from '../../src/api/types/leads';
import { type Call, get, plain, post, Reply } from '../http';
import { policiesOf } from '../policies/rules';
import { leadTexts } from './replies';
import { checkSlot, reviewOf, takenSlots } from './rules';
import { callSlots, startOf } from './slots';

/** Both ways of booking the call about the portfolio: there is one at most. */
const bookReview =
  (message: string) =>
  ({ account, state, body }: Call<SlotBooking>) => {
    checkSlot(state, body, false);
    const slotStartDateTime = startOf(body);
    account.review = { clientEligible: true, scheduledCallDetails: { callStartDateTime: slotStartDateTime } };
    // The banner of a missed call goes.
    account.news.callLayoutAPI = true;
    const told = Number([account.onboarding.policyCount ?? 0].flat()[0]);
    return new Reply<BookedReview>(
      {
        slotStartDateTime,
        showNivoraBanner: (account.riskReport?.overallCoveragePercent ?? 0) < 100,
        showAddInsuranceBanner: policiesOf(account, null).length < told,
      },
      message,
    );
  };

const slot = { body: ['slotDate', 'slotStartTime', 'slotEndTime'] };

export const leads = [
  plain('GET', '/catalog/insuranceBuyLeads'),
  plain('GET', '/catalog/vendor/razur/getDistinctMake', { headers: ['vehicletype'] }),
  plain('POST', '/catalog/vendor/razur/getModelFromMake', { headers: ['vehicletype'], body: ['vehicleType', 'make'] }),
  plain('POST', '/catalog/vendor/razur/getVariantFromMakeAndModel', {
    headers: ['vehicletype'],
    body: ['vehicleType', 'make', 'model'],
  }),
  plain('POST', '/lead/vantiro/hotLead/updateTimeslot', { body: ['leadId', 'preferredTimeSlot'] }),
  plain('POST', '/lead/vantiro/insuranceBuyLeads/bookSlot', { body: ['slotStartTime', 'slotEndTime'] }),
  plain('GET', '/lead/vantiro/insuranceBuyLeads/bookings'),
  plain('GET', '/lead/vantiro/insuranceBuyLeads/getSlotsForBooking', { query: ['forMotor'] }),
  plain('POST', '/lead/vantiro/insuranceBuyLeads/rescheduleBooking', { body: ['slotStartTime', 'slotEndTime'] }),
  plain('POST', '/lead/vantiro/onboardingRALeadsSave', { body: ['leadSource', 'productList'] }),
  plain('POST', '/lead/vantiro/saveInsuranceLeads', { body: ['category'] }),

  get<PortfolioReview>('/lead/vantiro/support/portfolioReview/getPortfolioReviewDetails', ({ account }) =>
    reviewOf(account),
  ),
  get<CallSlots>('/lead/vantiro/support/portfolioReview/getSlotsForBooking', ({ state }) =>
    callSlots(false, takenSlots(state)),
  ),
  post('/lead/vantiro/support/portfolioReview/bookSlot', bookReview(leadTexts.booked), slot),
  post('/lead/vantiro/support/portfolioReview/rescheduleBooking', bookReview(leadTexts.moved), slot),

  plain('POST', '/lead/vantiro/support/talkToUs/createLead', { body: ['selectedSupportOptionId'] }),
  plain('GET', '/lead/vantiro/support/talkToUs/getCategories'),
  plain('GET', '/policy/ins/leads/motorPolicies'),
  plain('GET', '/user/vantiro/getUserProfile'),
];
