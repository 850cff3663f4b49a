import type { FamilyMember, SuggestedFamilyMember } from '../../src/api/types/familyMembers';

export interface FamilyMembersState {
  members: (FamilyMember & { familyMemberId: number })[];
  /** Found in policy documents and not added to the family. */
  suggestedMembers: (SuggestedFamilyMember & { skipCount?: number })[];
}

export const familyMembers = (): FamilyMembersState => ({ members: [], suggestedMembers: [] });
