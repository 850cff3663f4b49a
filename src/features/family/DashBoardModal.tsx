import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { readFromTop } from '@/platform/readFromTop';
import { fetchFamilyData, staticDataActions, useAppDispatch } from '@/store';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { useLeadOn } from '@/ui/useLeadOn';
import { AddMemberModal } from './AddMemberModal';
import { EditFamilyDetails } from './EditFamilyDetails';
import { FamilySheet } from './FamilySheet';
import { MemberInsurance } from './MemberInsurance';
import { ObSelectedMemberDetails } from './ObSelectedMemberDetails';
import type { DashBoardModalProps, SavedMember } from './props';
import { type ChosenRelation, RelationshipDetails } from './RelationshipDetails';
import { SaveNomineeModal } from './SaveNomineeModal';
import { SelectedMemberDetails } from './SelectedMemberDetails';

type Step = 'relation' | 'suggested' | 'nominee' | { chosen: ChosenRelation } | { insured: SavedMember };

/**
 * The sheet that adds a family member in steps, or edits a member. Its opener has to stay mounted until the sheet
 * closes. If the opener keeps the closed sheet mounted, the sheet opens again on the step where the back button left it,
 * unless it is opened for another person.
 */
export function DashBoardModal(props: DashBoardModalProps) {
  const { modalVisible, prefillData, motorClubName } = props;
  const person = [prefillData?.relation, prefillData?.name, motorClubName].join('\n');
  const [left, setLeft] = useState<{ person: string; step: Step }>();
  return (
    modalVisible && (
      <OpenSheet
        {...props}
        start={left?.person === person ? left.step : 'relation'}
        onLeave={(step) => setLeft({ person, step })}
      />
    )
  );
}

interface OpenSheetProps extends DashBoardModalProps {
  start: Step;
  /** Called when the sheet is about to close, with the step to open next time. */
  onLeave: (step: Step) => void;
}

function OpenSheet({ start, onLeave, toggleModal, ...opener }: OpenSheetProps) {
  const dispatch = useAppDispatch();
  // After the save the opener passes nobody any more, while the form still shows the person.
  const [prefillData] = useState(opener.prefillData);
  const [step, setStep] = useState(start);
  // The button that was pressed has gone with the last step, so a screen reader starts at the top.
  useEffect(() => readFromTop(), [step]);
  const busy = useBusy();
  const {
    data: family,
    dataStatus,
    reloadStatus,
    retry,
  } = useFetched('familyData', { load: fetchFamilyData, anew: 'opening' });
  const { filteredFamilyMembers: member, filteredObjects } = opener;

  const closeOn = (last: Step) => {
    onLeave(last);
    toggleModal();
  };
  const finish = () => closeOn('relation');
  // A member who was deleted on another phone is missing from the fresh list.
  useLeadOn(opener.editFamilyDetails && !member && family && !reloadStatus.loading && !reloadStatus.hasError, finish);
  const close = () => {
    finish();
    dispatch(staticDataActions.supportSuccess(null));
    dispatch(staticDataActions.familyModal(false));
    dispatch(staticDataActions.saveImageAvatar(null));
    if (opener.ObModal && family?.familyMemberList?.length) opener.setNavigateState?.(true);
  };
  // If a save is still running when the sheet closes, the next opening starts with the first step.
  const leave = () => closeOn(busy[0] ? 'relation' : step);

  if (opener.editFamilyDetails) {
    return (
      <FamilySheet title={member ? `Edit ${member.name}'s details` : 'Edit details'} onClose={close} onBack={leave}>
        {member ? (
          <EditFamilyDetails busy={busy} member={member} onSaved={finish} />
        ) : (
          // The opener passes the member once the list is loaded.
          <View style={{ height: 160 }}>
            <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
          </View>
        )}
      </FamilySheet>
    );
  }
  if (typeof step === 'object' && 'insured' in step) {
    return (
      <MemberInsurance
        member={step.insured}
        handleDigiLocker={opener.handleDigiLocker}
        toggleModal={() => setStep('relation')}
        togglefamilyModal={finish}
      />
    );
  }
  if (step === 'suggested') return <AddMemberModal isSuggestedFM toggleModal={finish} onBack={leave} />;
  if (step === 'nominee' && filteredObjects) {
    return (
      <SaveNomineeModal
        filteredObjects={filteredObjects}
        toggleModal={() => setStep('relation')}
        togglefamilyModal={finish}
      />
    );
  }

  const hasPolicies = !opener.isAccessKeyScreen && !opener.isPaymentMember && opener.selected !== 'Needs review';
  const goOn = (saved: SavedMember, isInsured: boolean) => {
    if (isInsured && hasPolicies) setStep({ insured: saved });
    else if (opener.nominee) setStep('nominee');
    else finish();
  };

  return (
    <FamilySheet title="Add family member" onClose={close} onBack={leave}>
      {typeof step !== 'object' ? (
        <RelationshipDetails
          proceed={(chosen) => setStep({ chosen })}
          showSuggested={() => setStep('suggested')}
          suggestedFamilyMemberSize={family?.suggestedFamilyMemberList?.length}
          prefillData={prefillData}
        />
      ) : opener.ObModal ? (
        <ObSelectedMemberDetails
          {...opener}
          relation={step.chosen.relation}
          busy={busy}
          addAnother={() => setStep('relation')}
          onDone={finish}
        />
      ) : (
        <SelectedMemberDetails {...opener} {...step.chosen} prefillData={prefillData} busy={busy} onSaved={goOn} />
      )}
    </FamilySheet>
  );
}
