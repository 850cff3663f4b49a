import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { defaultInsurer } from '@/assets/common/pictures';
import { sameId } from '@/common/ids';
import { useBackPress } from '@/navigation/back';
import { leaveScreen } from '@/navigation/navigation';
import type { ReachableParamList } from '@/navigation/routes';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { Touchable } from '@/ui/Touchable';
import { useFrozen } from '@/ui/useFrozen';
import { useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { Loader } from '../../club/Loader';
import { MotorClubHeader } from '../../club/MotorClubHeader';
import { NoPolicyCard } from '../../club/NoPolicyCard';
import { AddPolicyMethodModal } from '../AddPolicyMethodModal';
import { openAddPolicy } from '../addFlow';
import { Coverage } from '../Coverage';
import { NoPolicyVehicle } from '../NoPolicyVehicle';
import { PolicyVehicle } from '../PolicyVehicle';
import { RenewalStrip } from '../RenewalStrip';
import { isRenewalDue } from '../renewal';
import { PolicyFigures } from './PolicyFigures';
import { PolicyRows } from './PolicyRows';

/** The policies of the selected vehicle, one at a time. */
export function PolicyDetailScreen() {
  const { params } = useRoute<RouteProp<ReachableParamList, 'MotorPolicyDetailScreen'>>();
  const { vehicles, vehicle: chosen, toOthers, dataStatus, retry } = useVehicleChoice();
  const vehicle = useFrozen(chosen);
  const [preSelected] = useState({ vehicleId: vehicle?.id, place: params?.preSelectedPolicy ?? 0 });

  // A link may have led here, with nothing beneath.
  useBackPress(() => {
    leaveScreen();
    return true;
  });

  return (
    <View style={styles.page}>
      <MotorClubHeader hasSoS vehicle={vehicle} />
      {!vehicles && <Loader {...dataStatus} retryFunc={retry} />}
      {vehicles && !vehicle && <NoPolicyVehicle toOthers={toOthers} />}
      {vehicle && (
        <Policies
          key={vehicle.id}
          vehicle={vehicle}
          // The place counts among the policies of the vehicle with which the page was opened.
          firstPlace={sameId(preSelected.vehicleId, vehicle.id) ? preSelected.place : 0}
        />
      )}
      <AddPolicyMethodModal />
    </View>
  );
}

/** Finds the policy after a load, where its place may have changed and, once the user has added it, its id too. */
const findAgain = (policies: VehiclePolicyRecord[], before: VehiclePolicyRecord) =>
  policies.find((each) => each === before) ??
  policies.find(
    ({ id, policyNumber, policyCoverType }) =>
      sameId(id, before.id) || (policyNumber === before.policyNumber && policyCoverType === before.policyCoverType),
  );

function Policies({ vehicle, firstPlace }: { vehicle: VehicleRecord; firstPlace: number }) {
  const { bottom } = useSafeAreaInsets();
  const entry = useFrozen(
    useAppSelector(({ motorState }) =>
      motorState.vehiclePolicyDetailsResponse?.find(({ vehicleId }) => sameId(vehicleId, vehicle.id)),
    ),
  );
  const policies = entry?.vehiclePolicyDetailsList ?? [];
  const [chosen, setChosen] = useState(policies[firstPlace]);
  const policy = (chosen && findAgain(policies, chosen)) ?? policies[0];

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <PolicyVehicle vehicle={vehicle} hasBorder />
        {policy ? (
          <>
            <PolicyFigures vehicle={vehicle} policy={policy} />
            <Coverage vehicle={vehicle} policy={policy} linkId={policy.id} />
            {policies.length > 1 && <Switcher policies={policies} selected={policy} onSelect={setChosen} />}
            <PolicyRows vehicle={vehicle} policy={policy} />
          </>
        ) : (
          <NoPolicyCard onPress={() => openAddPolicy(vehicle)} />
        )}
      </ScrollView>
      {isRenewalDue(vehicle) && (
        <View style={[styles.bar, { paddingBottom: bottom }]}>
          <RenewalStrip vehicle={vehicle} policy={policy} isBar />
        </View>
      )}
    </>
  );
}

const DefaultInsurer = drawing(defaultInsurer);

interface SwitcherProps {
  policies: VehiclePolicyRecord[];
  selected: VehiclePolicyRecord;
  onSelect: (policy: VehiclePolicyRecord) => void;
}

const Switcher = ({ policies, selected, onSelect }: SwitcherProps) => (
  <View style={styles.switcher}>
    {policies.map((policy, at) => (
      <Touchable
        key={at}
        role="radio"
        aria-checked={policy === selected}
        aria-label={`${policy.insurerName ?? 'N/A'}, ${policy.policyCoverTypeName ?? 'N/A'}`}
        onPress={() => onSelect(policy)}
        style={[styles.tile, policy === selected && styles.selected]}
      >
        <ImageWithFallback uri={policy.insurerImageUrl} Fallback={DefaultInsurer} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  bar: { backgroundColor: ink.brand },
  switcher: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  tile: {
    width: 48,
    height: 48,
    padding: 6,
    borderWidth: 1,
    borderColor: '#F0F4F8',
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  selected: { borderColor: '#2A3140' },
});
