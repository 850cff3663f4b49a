import type { Id } from '../../src/api/types/common';
import type { LeadCategoryCall, PortfolioReview } from '../../src/api/types/leads';

export interface LeadsState {
  leads: LeadCategoryCall[];
  /** The call in which an adviser goes through the portfolio. */
  review: PortfolioReview;
  /** The support options for which the user waits to be called back. */
  supportCalls: Id[];
}

export const leads = (): LeadsState => ({ leads: [], review: {}, supportCalls: [] });
