import { isUser } from '@/common/members';
import { logPolicy, planAttributes } from '@/platform/events';
import type { PolicyView } from './rules';

/** The whole policy was opened, to be read or edited. */
export const logOpened = (view: PolicyView) =>
  logPolicy(view, { Policy_details_visited: isUser(view.familyMemberId) ? 'yes' : true });

/** The insurer's texts: the field of each, and the event attributes for the user's own policies and for a member's. */
const visits = {
  explanation: { field: 'knowYourPolicy', own: 'KYP_visited', member: 'KYP_visited', namesPlan: true },
  claim: { field: 'claimProcess', own: 'Claim_visited', member: 'Claim_visited', namesPlan: true },
  about: { field: 'aboutUs', own: 'About_visited', member: 'About_insurer_visited', namesPlan: false },
  contact: { field: 'contactUs', own: 'Contact_visited', member: 'Contact_insurer_visited', namesPlan: false },
  faqs: { field: 'frequentlyAskedQuestion', own: 'FAQs_visited', member: 'Policy_FAQ_visited', namesPlan: false },
} as const;

export function logVisited(what: keyof typeof visits, view: PolicyView) {
  const { field, own, member, namesPlan } = visits[what];
  const isOwn = isUser(view.familyMemberId);
  logPolicy(view, {
    [isOwn ? own : member]: isOwn ? (view.policy.insurerDetails?.[field] ? 'Yes' : 'No') : true,
    ...((namesPlan || !isOwn) && planAttributes(view)),
  });
}

/** Logs a brochure of a member's policy. Brochures of the user's own policies aren't counted. */
export function logBrochure(view: PolicyView) {
  if (!isUser(view.familyMemberId)) {
    logPolicy(view, { Brochure_visited: true, ...planAttributes(view) });
  }
}
