import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { assignPolicyToVehicleAsyncAction, reloadVehicles } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { drawing } from '@/ui/drawing';
import { plus } from '@/ui/icons/line';
import { ProfileImageWithNameNRelation } from '@/ui/ProfileImage';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { ConfirmationModal } from '../arrival/ConfirmationModal';
import { Coverage } from './Coverage';
import { InsuranceStatusHeader, InsurerPlanLabel, shortDate } from './labels';
import { PolicyVehicle } from './PolicyVehicle';

/** Copies from the moment in which the sheet opened. */
export interface FoundPolicy {
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord;
}

const Plus = drawing(plus('#FFFFFF'));

/** Shows a policy that was found for a vehicle, and adds it to the portfolio. */
export function PolicyFoundSheet({ vehicle, policy, onClose }: FoundPolicy & { onClose: () => void }) {
  const navigation = useNavigation();
  const [isBusy, run] = useBusy();
  const [isConfirming, setIsConfirming] = useState(false);
  const { isOwnerAssigned, rcNumber } = vehicle;
  const { id: vehiclePolicyMappingId, policyWiseData: held } = policy;
  const holder = held?.insuredDetails?.[0];
  const insurer = held?.insurerDetails;

  useEffect(() => {
    callTrackEvent('MC_vehicle_found_FM_name_page_viewed');
  }, []);

  const close = () => {
    callTrackEvent('MC_add_vehicle_success');
    onClose();
  };
  const openClub = () => navigation.navigate('MotorHome');

  const add = () => {
    if (!held?.policyId || !vehiclePolicyMappingId) return;
    const link = { policyId: held.policyId, vehiclePolicyMappingId };
    const assign = async () => {
      await assignPolicyToVehicleAsyncAction(link);
      reloadVehicles();
      if (isOwnerAssigned) logVehicleEvent('MC_policy_auto_added_', vehicle);
    };
    void run(assign, isOwnerAssigned ? { show: close, lead: openClub } : { show: () => setIsConfirming(true) });
  };

  if (isConfirming) {
    const goOn = () => {
      close();
      openClub();
    };
    return <ConfirmationModal open vehicalDetails={vehicle} rcNumber={rcNumber} onContinue={goOn} />;
  }
  return (
    <BottomSheet onClose={onClose}>
      <SheetTitle
        title={isOwnerAssigned ? 'Policy found' : 'Policy fetched'}
        text={
          isOwnerAssigned
            ? "We've found the policy attached to your vehicle"
            : "We've found the policy for your family member's vehicle"
        }
        onClose={onClose}
      />
      <PolicyVehicle vehicle={vehicle} />
      <LinearGradient colors={['#FFFFFF', '#F1F3F8']} style={styles.panel}>
        <View style={styles.holder}>
          <TextComponent variant="DMSansRegular12" style={styles.muted}>
            Policy belongs to
          </TextComponent>
          <View style={styles.person}>
            <ProfileImageWithNameNRelation
              uri={holder?.photoLink}
              size={24}
              name={holder?.name}
              nameTextVariant="PoppinRegular12"
              rightAligned
            />
          </View>
        </View>
        <InsuranceStatusHeader isExpired={Boolean(policy.isPolicyExpired)} />
        <InsurerPlanLabel logoUrl={insurer?.logo} companyName={insurer?.name} planName={policy.policyCoverTypeName} />
        <TextComponent variant="DMSansRegular12" style={styles.date}>
          valid till {shortDate(policy.policyExpiryDate)}
        </TextComponent>
        <Coverage vehicle={vehicle} policy={policy} />
      </LinearGradient>
      <PrimaryButton title="Add to Motor Club" ImageComponent={Plus} loading={isBusy} onPress={add} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, borderRadius: 16 },
  holder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  muted: { color: ink.muted },
  person: { flex: 1 },
  date: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 11,
    color: ink.muted,
    backgroundColor: '#E1E6EF',
    overflow: 'hidden',
  },
});
