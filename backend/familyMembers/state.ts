import type { FamilyMember, SuggestedFamilyMember } from '../../src/api/types/familyMembers';

export interface FamilyMembersState {
  members: (FamilyMember & { familyMemberId: number })[];
  /** People found in policy documents who aren't in the family yet. */
  suggestedMembers: (SuggestedFamilyMember & { skipCount?: number })[];
}

export const familyMembers = (): FamilyMembersState => ({ members: [], suggestedMembers: [] });
