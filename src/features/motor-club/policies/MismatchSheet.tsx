import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { MOTOR_TYPE_MAPPING } from '@/common/constants';
import { logVehicleEvent } from '@/platform/events';
import { showTryAgain } from '@/store';
import { initiateMotorPolicyAddEditAction, makePortfolioPolicyPrimaryAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { InsurerPlanLabel, MismatchPill, shortDate } from './labels';
import { PolicyVehicle } from './PolicyVehicle';

interface MismatchSheetProps {
  vehicle: VehicleRecord;
  /** The policy of the portfolio. */
  moved: VehiclePolicyRecord;
  /** The one that was found for the vehicle, and is to replace it. */
  updated: VehiclePolicyRecord;
  onClose: () => void;
}

/** Replaces a policy of the portfolio by the one that was found for the vehicle. */
export function MismatchSheet({ vehicle, moved, updated, onClose }: MismatchSheetProps) {
  const navigation = useNavigation();
  const [isBusy, run] = useBusy();
  const { id, rcNumber } = vehicle;
  const cover = moved.movePolicyCoverTypeTo;

  const openForm = () => {
    // The form is about the found policy, so it shows that policy's insurer.
    const policyWiseData = moved.policyWiseData && {
      ...moved.policyWiseData,
      insurerDetails: updated.insurerDetails,
    };
    if (!initiateMotorPolicyAddEditAction('edit', id, { ...moved, policyWiseData })) return showTryAgain();
    onClose();
    logVehicleEvent('MC_policy_mismatch_update_', vehicle, {
      ...{ Vehicle_number: rcNumber, Policy_details_updated: false },
      ...{ Premium_amount: '', Policy_term: '', IDV: '' },
    });
    navigation.navigate('MotorPolicyAddEditScreen');
  };

  const update = () => {
    if (!moved.isHiddenOnVehicleHomepage) return openForm();
    void run(() => makePortfolioPolicyPrimaryAsyncAction({ vehicleId: id }), { lead: openForm });
  };

  const skip = () => {
    logVehicleEvent('MC_policy_mismatch_skipped_', vehicle);
    onClose();
  };

  return (
    <BottomSheet onClose={onClose}>
      <SheetTitle
        title="Update policy details"
        text="Enter existing policy details to add to your insurance portfolio"
        onClose={onClose}
      />
      <PolicyVehicle vehicle={vehicle} />
      <PolicyBox title="Policy currently in portfolio" policy={moved} />
      <PolicyBox title="Updated policy found" policy={updated} />
      <BlueShadowButton
        title={cover ? `Update as ${MOTOR_TYPE_MAPPING[cover] ?? cover}` : 'Update policy'}
        loading={isBusy}
        onPress={update}
      />
      <ThemeButton title="Skip" variant="gray" disabled={isBusy} onPress={skip} />
    </BottomSheet>
  );
}

const PolicyBox = ({ title, policy }: { title: string; policy: VehiclePolicyRecord }) => (
  <View style={styles.policy}>
    <TextComponent variant="DMSansRegular12" style={styles.muted}>
      {title}
    </TextComponent>
    <View style={styles.box}>
      <InsurerPlanLabel
        logoUrl={policy.insurerImageUrl}
        companyName={policy.insurerName}
        planName={policy.policyCoverTypeName}
      />
      <View style={styles.row}>
        <TextComponent variant="DMSansRegular12" style={styles.date}>
          valid till {shortDate(policy.policyExpiryDate)}
        </TextComponent>
        {policy.movePolicyCoverTypeTo && <MismatchPill />}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  policy: { gap: 8 },
  muted: { color: ink.muted },
  box: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 11,
    color: ink.muted,
    backgroundColor: '#EDF0F6',
    overflow: 'hidden',
  },
});
