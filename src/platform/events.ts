import { isUser, type MemberId } from '@/common/members';
import { callTrackEvent } from './analytics';
import type { Attributes } from './services';

export const logVisit = (screen: string) => callTrackEvent('Screen_Visit', { Screen_Name: screen });

/** A tap on a button, with what was chosen before it. */
export const logClick = (button: string, screen: string, selection = '') =>
  callTrackEvent('Button_Click', {
    Button_Name: button,
    Button_navigation: screen,
    Screen_Name: screen,
    Subselections: selection,
  });

/** A policy in the words of the events. */
export interface LoggedPolicy {
  categoryName?: string;
  subCategoryName?: string;
  planName?: string;
  /** The owner; none for the user. */
  familyMemberId?: MemberId;
  familyMemberLabel?: string | null;
}

export const planAttributes = ({ categoryName, subCategoryName, planName }: LoggedPolicy): Attributes => ({
  Category_name: categoryName || 'N/A',
  Subcategory_name: subCategoryName || 'N/A',
  Policy_plan_name: planName || 'N/A',
});

/** Logs that the user opened a policy, or did something else with it. A member's label is part of the event's name. */
export const logPolicy = (policy: LoggedPolicy, attributes = planAttributes(policy)) =>
  callTrackEvent(
    isUser(policy.familyMemberId)
      ? 'Policy_details_visited'
      : `FM_${policy.familyMemberLabel ?? ''}_policy_details_visited`,
    attributes,
  );

/** Logs what the user did with a vehicle. The vehicle's `webEngageId` is part of the event's name. */
export const logVehicleEvent = (
  event: string,
  vehicle: { webEngageId?: string | null } | undefined,
  attributes?: Attributes,
) => callTrackEvent(`${event}${vehicle?.webEngageId ?? ''}`, attributes);
