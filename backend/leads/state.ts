import type { Id } from '../../src/api/types/common';
import type { HotLeadRequest, LeadCategoryCall, PortfolioReview } from '../../src/api/types/leads';

/** What a person wants to insure, and the call about it. */
export interface KeptLead extends LeadCategoryCall {
  /** As they were sent. */
  answers?: HotLeadRequest;
  preferredTimeSlot?: string;
  /** What a request from the risk report asks for. */
  productList?: string[];
}

export interface LeadsState {
  leads: KeptLead[];
  /** The call in which an adviser goes through the portfolio. */
  review: PortfolioReview;
  /** The support options for which the user waits to be called back. */
  supportCalls: Id[];
}

export const leads = (): LeadsState => ({ leads: [], review: {}, supportCalls: [] });
