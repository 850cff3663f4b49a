import { useEffect, useRef, useState } from 'react';
import type { Id } from '@/api/types/common';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { QuestionRenderer } from '@/forms/QuestionRenderer';
import { useOwnPolicyDraft } from '@/forms/useOwnPolicyDraft';
import { logVehicleEvent } from '@/platform/events';
import { showTryAgain, store } from '@/store';
import { initiateMotorPolicyAddEditAction } from '@/store/actions';
import { BottomSheet } from '@/ui/BottomSheet';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Fields } from '@/ui/Fields';
import type { FormHandle } from '@/ui/FormScroll';
import { SheetTitle } from '@/ui/SheetTitle';
import { useBusy } from '@/ui/useBusy';
import { useHold } from '@/ui/useStayWhile';
import { openAddPolicy } from './addFlow';
import { insuranceOf } from './insuranceOf';
import { PolicyVehicle } from './PolicyVehicle';
import { saveVehiclePolicy } from './savePolicy';
import { useVehicleForm } from './useVehicleForm';

interface CompletePolicySheetProps {
  vehicle: VehicleRecord;
  /** Without it, the first policy on the vehicle's card that lacks its figures. */
  policy?: VehiclePolicyRecord;
  onClose: () => void;
  /** Offers the other ways to add the policy. */
  hasOtherOption?: boolean;
}

/** The policy that lacks its figures, else one that is not linked to the vehicle. */
function policyToComplete(id: Id) {
  const entry = store.getState().motorState.vehiclePolicyDetailsResponse?.find((each) => sameId(each.vehicleId, id));
  const policies = entry?.vehiclePolicyDetailsList ?? [];
  const incomplete = insuranceOf(policies).displayPolicyList.find(({ main }) => main.enableAddPolicyFlow);
  // Never a complete policy: its figures would be lost.
  return incomplete?.main ?? policies.find((policy) => !policy.id);
}

/** Asks for the figures of a policy of which only insurer, number and end are known. */
export function CompletePolicySheet({ vehicle, policy: given, onClose, hasOtherOption }: CompletePolicySheetProps) {
  const { id, rcNumber } = vehicle;
  const [isReady, setIsReady] = useState(false);
  useOwnPolicyDraft(isReady);
  useEffect(() => {
    if (initiateMotorPolicyAddEditAction('edit', id, given ?? policyToComplete(id))) return setIsReady(true);
    showTryAgain();
    onClose();
  }, [id]);
  const { policy, form, check } = useVehicleForm('move_motor_policy_type');
  const [isSaving, run] = useBusy();
  const page = useRef<FormHandle>(null);
  const { hold } = useHold(isSaving);
  const close = () => !hold() && onClose();

  const save = async () => {
    await saveVehiclePolicy(vehicle);
    logVehicleEvent('MC_add_policy_manually_', vehicle, {
      Vehicle_number: rcNumber,
      Premium_amount: policy.premium,
      Policy_term: policy.policyTerm,
      IDV: policy.motor?.insuredDeclaredValue,
    });
  };

  const submit = () => {
    if (!check()) return page.current?.showFirstError();
    void run(save, { show: onClose });
  };

  const chooseOther = () => {
    onClose();
    if (hasOtherOption) openAddPolicy(vehicle, true);
  };

  if (!isReady) return null;
  return (
    <BottomSheet form={page} tapCloses={false} onClose={close}>
      <SheetTitle
        title="Manual enter policy"
        text="Enter the below details to track and manage your policy"
        onClose={close}
      />
      <PolicyVehicle vehicle={vehicle} />
      <Fields isSaving={isSaving}>
        <QuestionRenderer {...form} />
      </Fields>
      <BlueShadowButton title="Continue" loading={isSaving} onPress={submit} />
      <ThemeButton
        title={hasOtherOption ? 'Choose other options' : 'Skip'}
        variant="gray"
        disabled={isSaving}
        onPress={chooseOther}
      />
    </BottomSheet>
  );
}
