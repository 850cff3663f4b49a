import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { useAppSelector } from '@/store';
import { useFrozen } from '@/ui/useFrozen';
import { openAddPolicy } from '../policies/addFlow';
import { MotorPolicyCard } from '../policies/MotorPolicyCard';
import { HomeChallanCard } from './HomeChallanCard';
import { HomeFtCard } from './HomeFtCard';
import { HomePucCard } from './HomePucCard';
import { NoPolicyCard } from './NoPolicyCard';
import { ServiceTiles } from './ServiceTiles';

interface VehicleCardsProps {
  vehicle: VehicleRecord;
  /** The sheet that a link opens. */
  modalType?: string;
}

/** Insurance, FASTag, fines and pollution certificate of one vehicle. */
export function VehicleCards({ vehicle, modalType }: VehicleCardsProps) {
  const { id, rcNumber, insurerName } = vehicle;
  const policies = useFrozen(
    useAppSelector(({ motorState }) =>
      motorState.vehiclePolicyDetailsResponse?.find(({ vehicleId }) => sameId(vehicleId, id)),
    ),
  );
  const fastag = useAppSelector(({ motorState }) =>
    motorState.fastagDetailsResponse?.find(({ vehicleId }) => sameId(vehicleId, id)),
  );
  const list = policies?.vehiclePolicyDetailsList ?? [];
  const isInsured = list.some(({ insurerId }) => insurerId);

  useEffect(() => {
    const first = isInsured ? list[0] : undefined;
    logVehicleEvent('MC_insurance_details_', vehicle, {
      Vehicle_number: rcNumber,
      Insurance_status: first ? (first.isPolicyExpired ? 'Inactive' : 'Active') : 'No Policy',
      Insurer_name: first ? first.insurerName : insurerName,
      Policy_type: first && policies?.overAllPolicyCoverType,
      Policy_expiry: first?.policyExpiryDate ?? '',
    });
  }, []);

  const addPolicy = () => {
    callTrackEvent('MC_add_policy_intent');
    openAddPolicy(vehicle);
  };

  return (
    <View style={styles.cards}>
      {isInsured ? (
        <MotorPolicyCard vehicle={vehicle} policies={list} modalType={modalType} />
      ) : (
        <NoPolicyCard onPress={addPolicy} />
      )}
      <HomeFtCard vehicle={vehicle} fastag={fastag} />
      <HomeChallanCard vehicle={vehicle} />
      <HomePucCard vehicle={vehicle} />
      <ServiceTiles />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 16, paddingTop: 8, paddingBottom: 24 } });
