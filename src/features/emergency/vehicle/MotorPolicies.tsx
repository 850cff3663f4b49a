import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { noMotorInsurance } from '@/assets/emergency/pictures';
import { sameId } from '@/common/ids';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { action, makersFor, store, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useIsPlaceKnown } from '../places/useIsPlaceKnown';
import { usePolicies } from '../usePolicies';
import { AssistanceCard } from './AssistanceCard';
import { OtherMakes } from './OtherMakes';
import { VEHICLE_CARD, VehicleCard } from './VehicleCard';

const GAP = 12;

const { setSelectedVehiclePolicy } = action.sosVehicleRSAAction;

/** The user's vehicles, and the helpline of the chosen vehicle's insurer. */
export function MotorPolicies() {
  const dispatch = useAppDispatch();
  const isPlaceKnown = useIsPlaceKnown();
  const held = useAppSelector(({ sosVehicleRSAState }) => sosVehicleRSAState.selectedVehiclePolicy);
  const row = useRef<ScrollViewInstance>(null);

  const { policies, dataStatus, retry } = usePolicies('Motor', '0', (found) => {
    // A helpline must not change under the finger.
    const { policyId } = store.getState().sosVehicleRSAState.selectedVehiclePolicy;
    dispatch(setSelectedVehiclePolicy(found.find((policy) => sameId(policy.policyId, policyId)) ?? found[0] ?? {}));
    callTrackEvent('SOS_Vehicle_Added', { SOS_Vehicle_Added: found.length ? 'True' : 'False' });
  });
  const hasPolicies = Boolean(policies?.length);
  useEffect(() => {
    if (!hasPolicies) return;
    callTrackEvent('SOS_VE_page_viewed', { SOS_Location_Access: isPlaceKnown, SOS_Vehicle_Added: 'True' });
  }, [hasPolicies, isPlaceKnown]);

  // The last choice is stored, for a phone that is offline.
  const chosen = held.policyId ? (held as Policy) : policies?.[0];
  const shown = policies ?? (chosen && [chosen]);
  if (!shown) {
    return (
      <View style={styles.waiting}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  if (!chosen) return <NoPolicy />;

  const { insurerDetails: insurer, motor } = chosen;
  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Vehicles"
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {shown.map((policy, at) => (
          <VehicleCard
            key={policy.policyId}
            policy={policy}
            isChosen={sameId(policy.policyId, chosen.policyId)}
            onPress={() => {
              row.current?.scrollTo({ x: at * (VEHICLE_CARD + GAP), animated: true });
              dispatch(setSelectedVehiclePolicy(policy));
            }}
          />
        ))}
      </ScrollView>
      <View style={styles.help}>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          Roadside Assistance
        </TextComponent>
        {insurer?.contactUs?.rsaNumber && (
          <AssistanceCard
            from="insurer"
            name={insurer.name}
            logo={insurer.logo}
            numbers={insurer.contactUs.rsaNumber}
          />
        )}
        {motor?.make && insurer?.name && (
          <AssistanceCard
            from="manufacturer"
            name={motor.make}
            logo={motor.manufactureLogo}
            numbers={motor.rsaNumber}
          />
        )}
        <OtherMakes type={makersFor(chosen)} />
      </View>
    </>
  );
}

const NoPolicy = () => (
  <View style={styles.banner}>
    <SvgImage source={{ uri: noMotorInsurance }} style={styles.picture} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansBold14" style={styles.white}>
        No motor insurance?
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.white}>
        Add your policy to access your insurer’s helpline details
      </TextComponent>
    </View>
    <Touchable
      aria-label="Add policy"
      hitSlop={8}
      onPress={() => navigate('AddPolicy', { screen: 'Home' })}
      style={styles.add}
    >
      <TextComponent variant="DMSansSemiBold12" style={styles.blue}>
        Add policy
      </TextComponent>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  waiting: { height: 92 },
  row: { flexGrow: 0 },
  cards: { gap: GAP, paddingHorizontal: 16 },
  help: { gap: 12, paddingHorizontal: 16 },
  title: { color: ink.text },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
  picture: { width: 56, height: 56 },
  texts: { flex: 1, gap: 4 },
  white: { color: ink.onDark },
  add: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 16, backgroundColor: ink.onDark },
  blue: { color: ink.brand },
});
