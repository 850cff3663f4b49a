import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { MotorSyncEntry, VehicleRecord } from '@/api/types/motorClub';
import { type Source, sourceDisc } from '@/assets/common/pictures';
import { sameId } from '@/common/ids';
import { callTrackEvent } from '@/platform/analytics';
import { type RootState, store, useAppSelector } from '@/store';
import { asyncMotorSyncCallerIntervalAction, getAllMotorDetailsAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { chevronRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { type FoundPolicy, PolicyFoundSheet } from './PolicyFoundSheet';

interface SyncStatusProps {
  vehicle: VehicleRecord;
  /** "autoAdd" opens the policy that was found. */
  modalType?: string;
}

/** The running and finished searches for a vehicle's policy. While the strip is in sight, it polls the server. */
export function SyncStatus({ vehicle, modalType }: SyncStatusProps) {
  const { id: selectedVehicleId } = vehicle;
  const navigation = useNavigation();
  const isFocused = useScreenFocus();
  const hasSession = useAppSelector(({ authState }) =>
    Boolean(authState.authToken && authState.userDetails?.userToken),
  );
  useEffect(() => {
    if (!isFocused || !hasSession) return;
    void asyncMotorSyncCallerIntervalAction();
    return () => void asyncMotorSyncCallerIntervalAction(true);
  }, [isFocused, hasSession]);

  const fetched = useAppSelector(({ motorState }) => motorState.carouselData?.carousels);
  const found = useAppSelector((state) => foundPolicy(state, selectedVehicleId));
  const entries: MotorSyncEntry[] = (fetched ?? []).filter(({ vehicleId }) => sameId(vehicleId, selectedVehicleId));
  if (found) {
    entries.unshift({
      vehicleId: selectedVehicleId,
      syncType: found.policyWiseData?.source || 'ManualUpload',
      syncState: 'SYNC_COMPLETE_POLICIES',
    });
  }

  /** Kept here because the chip disappears as soon as the policy is added. */
  const [shown, setShown] = useState<FoundPolicy>();
  const [isBusy, run] = useBusy();
  const confirm = ({ syncState }: MotorSyncEntry) => {
    const find = async () => {
      // The server reports the end of a search before the vehicle's data has the policy.
      if (!found && syncState === 'SYNC_COMPLETE_POLICIES') await getAllMotorDetailsAsyncAction();
      const policy = foundPolicy(store.getState(), selectedVehicleId);
      return policy?.policyWiseData && policy;
    };
    void run(find, {
      show: (policy) => policy && setShown({ vehicle, policy }),
      lead: (policy) => policy || navigation.navigate('MotorPolicyAddHome', { vehicleId: selectedVehicleId }),
    });
  };
  const confirmAsked = useEffectEvent(() => {
    const ended = entries.find(({ syncState }) => syncState !== 'IN_PROGRESS');
    if (ended) confirm(ended);
  });
  useEffect(() => {
    if (modalType === 'autoAdd') confirmAsked();
  }, [modalType]);

  const press = (entry: MotorSyncEntry) => {
    if (entry.syncState === 'IN_PROGRESS') navigation.navigate('McSyncInProgress');
    else confirm(entry);
    logSync(entry);
  };

  return (
    <>
      {entries.length > 0 && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {entries.map((entry, at) => (
            <SyncChip key={`${at}_${entry.syncState}`} entry={entry} isBusy={isBusy} onPress={() => press(entry)} />
          ))}
        </ScrollView>
      )}
      {shown && <PolicyFoundSheet {...shown} onClose={() => setShown(undefined)} />}
    </>
  );
}

/** The policy that the user has still to add. */
const foundPolicy = ({ motorState }: RootState, id: Id) =>
  motorState.vehiclePolicyDetailsResponse
    ?.find(({ vehicleId }) => sameId(vehicleId, id))
    ?.vehiclePolicyDetailsList?.find(({ isUnAddedPolicy }) => isUnAddedPolicy);

const sources: Record<string, { icon: Source; property?: string }> = {
  Email: { icon: 'mail', property: 'Gmail_fetch_status' },
  DigiLocker: { icon: 'digilocker', property: 'DigiLocker_fetch_status' },
  Email_Forward: { icon: 'forward', property: 'Forward_policy_fetch_status' },
  ManualUpload: { icon: 'upload', property: 'Upload_policy_fetch_status' },
};

function logSync({ syncType, syncState, vehicleId }: MotorSyncEntry) {
  const property = sources[syncType]?.property;
  if (!property) return;
  const status = syncState === 'IN_PROGRESS' ? 'In progress' : 'Completed';
  callTrackEvent(`MC_insurance_Fetching_status_${vehicleId}`, { [property]: status });
}

interface SyncChipProps {
  entry: MotorSyncEntry;
  isBusy: boolean;
  onPress: () => void;
}

function SyncChip({ entry: { syncType, syncState }, isBusy, onPress }: SyncChipProps) {
  const isRunning = syncState === 'IN_PROGRESS';
  return (
    <Touchable loading={isBusy} onPress={onPress} style={styles.chip}>
      <SvgImage source={{ uri: sourceDisc(sources[syncType]?.icon ?? 'upload') }} style={styles.icon} />
      <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.title}>
        {isRunning ? 'Sync in-progress' : 'Sync completed'}
      </TextComponent>
      {!isRunning && (
        <View style={styles.pill}>
          <TextComponent variant="DMSansSemiBold10" style={styles.pillText}>
            {syncState === 'SYNC_COMPLETE_NO_POLICIES' ? 'Add manually' : 'Confirm now'}
          </TextComponent>
        </View>
      )}
      <SvgImage source={{ uri: chevronRight(ink.text) }} style={styles.chevron} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 1, gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  chip: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingLeft: 8,
    paddingRight: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 24,
    backgroundColor: '#FFFFFF',
  },
  icon: { width: 32, height: 32 },
  title: { flexGrow: 1, color: ink.text },
  pill: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 11, backgroundColor: '#FFF0DE' },
  pillText: { color: '#9A4600' },
  chevron: { width: 7, height: 12 },
});
