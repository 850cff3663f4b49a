import { useState } from 'react';
import type { Id } from '@/api/types/common';
import type { FamilyMember } from '@/api/types/familyMembers';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import type { FamilyPolicyData } from '@/api/types/home';
import type { GroupPolicyRecord } from '@/api/types/policies';
import { fetchFamilyData, staticDataActions, useAppDispatch } from '@/store';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { AddMemberModal } from './AddMemberModal';
import { EditFamilyDetails } from './EditFamilyDetails';
import { FamilySheet } from './FamilySheet';
import { MemberInsurance } from './MemberInsurance';
import { RelationshipDetails } from './RelationshipDetails';
import { SaveNomineeModal } from './SaveNomineeModal';
import { SelectedMemberDetails } from './SelectedMemberDetails';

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
  /** Edits `filteredFamilyMembers`. The opener first puts the member's picture into `ImageAvatar` of `staticData`. */
  editFamilyDetails?: boolean;
  /** The record of `familyData`; the home's only where that has none. */
  filteredFamilyMembers?: FamilyMember | FamilyPolicyData;
  /** The name to start with. */
  motorClubName?: string;
  /** A person found in policies, to start with. Compared by value, so a new record of the same person changes nothing. */
  prefillData?: Pick<FamilyReviewEntry, 'relation' | 'name' | 'dob' | 'gender'>;
  /** Links DigiLocker for the new member. Without it the sheet leads to the add-policy hub. */
  handleDigiLocker?: () => void;
}

type Step = 'relation' | 'details' | 'suggested' | 'nominee' | { insured: SavedMember };

/**
 * The sheet that adds a family member in steps, or edits one. What holds it stays mounted until it closes. One that is
 * kept while it is closed opens again on the step where the back button left it.
 */
export function DashBoardModal(props: DashBoardModalProps) {
  const [step, setStep] = useState<Step>('relation');
  const busy = useBusy();
  return props.modalVisible && <OpenSheet {...props} step={step} setStep={setStep} busy={busy} />;
}

interface OpenSheetProps extends DashBoardModalProps {
  step: Step;
  setStep: (step: Step) => void;
  busy: ReturnType<typeof useBusy>;
}

function OpenSheet({ step, setStep, busy, toggleModal, ...opener }: OpenSheetProps) {
  const dispatch = useAppDispatch();
  const { data: family } = useFetched('familyData', { load: fetchFamilyData, anew: 'opening' });
  const { filteredFamilyMembers: member, filteredObjects } = opener;

  const finish = () => {
    toggleModal();
    setStep('relation');
  };
  const close = () => {
    finish();
    dispatch(staticDataActions.supportSuccess(null));
    dispatch(staticDataActions.familyModal(false));
    dispatch(staticDataActions.saveImageAvatar(null));
  };
  // A save that goes on after the sheet has closed ends its step.
  const leave = () => (busy[0] ? finish() : toggleModal());

  if (opener.editFamilyDetails && member) {
    return (
      <FamilySheet title={`Edit ${member.name}'s details`} onClose={close} onBack={leave}>
        <EditFamilyDetails busy={busy} member={member} onSaved={finish} />
      </FamilySheet>
    );
  }
  if (typeof step === 'object') {
    return (
      <MemberInsurance
        member={step.insured}
        handleDigiLocker={opener.handleDigiLocker}
        toggleModal={() => setStep('relation')}
        togglefamilyModal={finish}
      />
    );
  }
  if (step === 'suggested') return <AddMemberModal isSuggestedFM toggleModal={finish} onBack={toggleModal} />;
  if (step === 'nominee' && filteredObjects) {
    return (
      <SaveNomineeModal
        filteredObjects={filteredObjects}
        toggleModal={() => setStep('relation')}
        togglefamilyModal={finish}
      />
    );
  }

  const goOn = (saved: SavedMember, isInsured: boolean) => {
    if (isInsured && !opener.isAccessKeyScreen && !opener.isPaymentMember) setStep({ insured: saved });
    else if (opener.nominee) setStep('nominee');
    else finish();
  };

  return (
    <FamilySheet title="Add family member" onClose={close} onBack={leave}>
      {step === 'details' ? (
        <SelectedMemberDetails {...opener} busy={busy} onSaved={goOn} />
      ) : (
        <RelationshipDetails
          setProceedTrue={() => setStep('details')}
          showSuggested={() => setStep('suggested')}
          suggestedFamilyMemberSize={family?.suggestedFamilyMemberList?.length}
          prefillData={opener.prefillData}
        />
      )}
    </FamilySheet>
  );
}
