import type { Id } from '@/api/types/common';
import type { FamilyMember } from '@/api/types/familyMembers';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import type { FamilyPolicyData } from '@/api/types/home';
import type { GroupPolicyRecord } from '@/api/types/policies';

/** What saving a member gives back. `memberIdOf` finds its id. */
export type SavedMember = Omit<FamilyMember, 'familyMemberId'> & {
  familyMemberId?: Id | null;
  fkFamilyMemberId?: Id | null;
};

export interface DashBoardModalProps {
  modalVisible: boolean;
  /** The sheet is closed. It may come twice: set "closed", never flip. */
  toggleModal: () => void;
  /** The opener goes on with the saved member: no question about insurance, and `grantAccessKey` before `toggleModal`. */
  isAccessKeyScreen?: boolean;
  grantAccessKey?: (member: SavedMember) => void;
  /** No step for the new member's policies. */
  isPaymentMember?: boolean;
  /** After the save the user picks the nominee of `filteredObjects`. */
  nominee?: boolean;
  filteredObjects?: Pick<GroupPolicyRecord, 'policyId'>;
  /** Edits `filteredFamilyMembers`. */
  editFamilyDetails?: boolean;
  /** The record of `familyData`; the home's only where that has none. */
  filteredFamilyMembers?: FamilyMember | FamilyPolicyData;
  /** The name to start with. */
  motorClubName?: string;
  /** A person found in policies, to start with. Compared by value, so a new record of the same person changes nothing. */
  prefillData?: Pick<FamilyReviewEntry, 'relation' | 'name' | 'dob' | 'gender'>;
  /** Links DigiLocker for the new member. Without it the sheet leads to the add-policy hub. */
  handleDigiLocker?: () => void;
  /** With "Needs review" there is no step for the new member's policies. */
  selected?: string;
  /** As a part of the sign-up: after each member the user adds another one or goes on. */
  ObModal?: boolean;
  /** There, the cross also tells that the family has somebody. */
  setNavigateState?: (hasFamily: true) => void;
}
