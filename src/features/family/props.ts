import type { Id } from '@/api/types/common';
import type { FamilyMember } from '@/api/types/familyMembers';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import type { FamilyPolicyData } from '@/api/types/home';
import type { GroupPolicyRecord } from '@/api/types/policies';
import type { Found } from '@/forms/saveMember';

/** The record that the server returns for a saved member. `memberIdOf` reads its id. */
export type SavedMember = Omit<FamilyMember, 'familyMemberId'> & {
  familyMemberId?: Id | null;
  fkFamilyMemberId?: Id | null;
};

export interface DashBoardModalProps {
  modalVisible: boolean;
  /** Called when the sheet closes, sometimes twice: set your flag to false, don't flip it. */
  toggleModal: () => void;
  /** The opener continues with the saved member. There is no insurance step, and `grantAccessKey` comes first. */
  isAccessKeyScreen?: boolean;
  grantAccessKey?: (member: SavedMember) => void;
  /** No step for the new member's policies. */
  isPaymentMember?: boolean;
  /** After the save the user picks the nominee of `filteredObjects`. */
  nominee?: boolean;
  filteredObjects?: Pick<GroupPolicyRecord, 'policyId'>;
  /** Edits `filteredFamilyMembers`. */
  editFamilyDetails?: boolean;
  /** The member's record in `familyData`, or the home's record if that has none. */
  filteredFamilyMembers?: FamilyMember | FamilyPolicyData;
  /** The name to start with. */
  motorClubName?: string;
  /** A person found in policies, to start with. Compared by value, so a new record of the same person changes nothing. */
  prefillData?: Found & Pick<FamilyReviewEntry, 'gender' | 'suggestedFMId'>;
  /** Links DigiLocker for the new member. Without it the sheet leads to the add-policy hub. */
  handleDigiLocker?: () => void;
  /** With "Needs review" there is no step for the new member's policies. */
  selected?: string;
  /** As a part of the sign-up: after each member the user adds another one or goes on. */
  ObModal?: boolean;
  /** In the sign-up, called when the sheet is closed by its cross and the family has a member. */
  setNavigateState?: (hasFamily: true) => void;
}
