import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { VehicleRecord } from '@/api/types/motorClub';
import type { InsurerDetails, PolicyPerson } from '@/api/types/policies';
import { sameId } from '@/common/ids';
import { InsurerHeaderCard } from '@/forms/InsurerHeaderCard';
import { QuestionRenderer } from '@/forms/QuestionRenderer';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Fields } from '@/ui/Fields';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { useBusy } from '@/ui/useBusy';
import { useStayWhile } from '@/ui/useStayWhile';
import { MotorClubHeader } from '../../club/MotorClubHeader';
import { PolicyVehicle } from '../PolicyVehicle';
import { saveVehiclePolicy } from '../savePolicy';
import { useFormVehicle, useVehicleForm } from '../useVehicleForm';
import { PolicyStart } from './AddEditMotorPolicyHome';
import { InsuredMemberSection } from './InsuredMemberSection';

const { savePolicyDetailsChange, stateChange } = action.addPolicyAction;

export function AddEditScreen() {
  const vehicle = useFormVehicle();
  return vehicle ? <PolicyForm vehicle={vehicle} /> : <PolicyStart />;
}

/** The form for a vehicle's policy, or only for its figures after the kind of cover has changed. */
function PolicyForm({ vehicle }: { vehicle: VehicleRecord }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { movePolicyType, insurerResponseList, familyMemberId } = useAppSelector(
    ({ addPolicyState }) => addPolicyState,
  );
  const { policy, form, check } = useVehicleForm(
    movePolicyType ? 'move_motor_policy_type' : 'motor_single_question_set',
  );
  const insured = policy.insuredDetails ?? [];
  const [asksHolder] = useState(!movePolicyType || !insured.length);
  const [isChoosing, setIsChoosing] = useState(!insured.length);
  const [isSaving, run] = useBusy();
  const page = useRef<FormHandle>(null);
  const goBack = useStayWhile(isSaving);
  const insurer =
    insurerResponseList.find(({ id }) => sameId(id, policy.insurerId)) ??
    (policy.insurerDetails as InsurerDetails | undefined);

  useEffect(() => {
    callTrackEvent('MC_manually_enter_policy_details_page_viewed');
  }, []);

  const chooseHolder = (holder: PolicyPerson) => {
    setIsChoosing(false);
    dispatch(savePolicyDetailsChange({ data: { insuredDetails: [holder] } }));
    if (holder.fkFamilyMemberId !== familyMemberId) dispatch(stateChange({ familyMemberId: holder.fkFamilyMemberId }));
  };

  const leave = () => navigation.navigate('MotorHome');

  const save = async () => {
    const unlinked = await saveVehiclePolicy(vehicle);
    if (!movePolicyType || unlinked) return unlinked;
    logVehicleEvent('MC_policy_mismatch_update_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      Policy_details_updated: true,
      Premium_amount: policy.premium,
      Policy_term: policy.policyTerm,
      IDV: policy.motor?.insuredDeclaredValue,
    });
  };
  const leadOn = (unlinked: Awaited<ReturnType<typeof save>>) => {
    // A link may have led here while another vehicle was selected.
    if (!unlinked) return navigation.navigate('MotorHome', { vehicleId: vehicle.id });
    const params = { ...unlinked, origin: 'addPolicyFlow' } as const;
    navigation.navigate('InsuranceNavigator', { screen: 'PolicyDetails', params });
  };
  const submit = () => {
    if (!check()) return page.current?.showFirstError();
    if (!insured.length) {
      setIsChoosing(true);
      appNotification('error', 'Validation Error', 'Kindly select policyholder');
      return;
    }
    void run(save, { leave: leadOn });
  };

  return (
    <View style={styles.page}>
      <MotorClubHeader title="Manual enter policy" onBack={goBack} />
      <FormScroll ref={page} contentContainerStyle={styles.content}>
        <PolicyVehicle vehicle={vehicle} />
        <Fields isSaving={isSaving} style={styles.fields}>
          {asksHolder && (
            <InsuredMemberSection
              insured={insured}
              isChoosing={isChoosing}
              onChoosingChange={setIsChoosing}
              onChoose={chooseHolder}
            />
          )}
          <View style={styles.form}>
            <InsurerHeaderCard logo={insurer?.logo} name={insurer?.name} />
            <QuestionRenderer {...form} />
          </View>
        </Fields>
        <BlueShadowButton title="Proceed" loading={isSaving} onPress={submit} />
        <ThemeButton title="Skip" variant="gray" disabled={isSaving} onPress={leave} />
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  fields: { gap: 16 },
  form: { padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: '#FFFFFF' },
});
