import { plain } from '../http';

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
  plain('POST', '/lead/vantiro/support/portfolioReview/bookSlot', { body: ['slotStartTime', 'slotEndTime'] }),
  plain('GET', '/lead/vantiro/support/portfolioReview/getPortfolioReviewDetails'),
  plain('GET', '/lead/vantiro/support/portfolioReview/getSlotsForBooking'),
  plain('POST', '/lead/vantiro/support/portfolioReview/rescheduleBooking', { body: ['slotStartTime', 'slotEndTime'] }),
  plain('POST', '/lead/vantiro/support/talkToUs/createLead', { body: ['selectedSupportOptionId'] }),
  plain('GET', '/lead/vantiro/support/talkToUs/getCategories'),
  plain('GET', '/policy/ins/leads/motorPolicies'),
  plain('GET', '/user/vantiro/getUserProfile'),
];
