import type { Id } from '../../src/api/types/common';
import type { HotLeadRequest, LeadCategoryCall, PortfolioReview } from '../../src/api/types/leads';

/** A request for insurance, and its call. */
export interface KeptLead extends LeadCategoryCall {
  /** As they were sent. */
  answers?: HotLeadRequest;
  preferredTimeSlot?: string;
  /** The covers that a request from the risk report names. */
  productList?: string[];
}

export interface LeadsState {
  leads: KeptLead[];
  /** The call in which an adviser goes through the portfolio. */
  review: PortfolioReview;
  /** The support options with a call that is still to come. */
  supportCalls: Id[];
}

export const leads = (): LeadsState => ({ leads: [], review: {}, supportCalls: [] });
