import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { sameId } from '@/common/ids';
import { useBackPress } from '@/navigation/back';
import { openHome, replaceStack } from '@/navigation/navigation';
import { openAbove } from '@/navigation/openAbove';
import { useOpening } from '@/navigation/opening';
import type { RootParamList } from '@/navigation/routes';
import { action, useAppDispatch } from '@/store';
import { getAllMotorDetailsAsyncAction } from '@/store/actions';
import { COLORS_NEW } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { useBusy } from '@/ui/useBusy';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** By the codes of the links. Any other code leads to the club. */
const screens = {
  fth: 'FastagHome',
  ch: 'ChallanHome',
  puch: 'PucHome',
  idh: 'MotorPolicyDetailScreen',
} as const;

const isCode = (screen: string): screen is keyof typeof screens => Object.hasOwn(screens, screen);

const blue = COLORS_NEW.blue[1];

/** Where a short link lands: it selects the vehicle and opens the screen that the link means, in its own place. */
export function GlobalDeeplink({ navigation, route }: NativeStackScreenProps<RootParamList, 'GlobalDeeplink'>) {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const opening = useOpening();
  const { category, vid, screen, section } = route.params ?? {};
  const [loading, run] = useBusy(opening);
  const [hasError, setHasError] = useState(false);

  useBackPress(openHome);

  /** Leaves this page first, so that the next one is found if it is open already. */
  const open = (...[name, params]: Parameters<typeof replaceStack>) => {
    if (!navigation.canGoBack()) return replaceStack(name, params);
    navigation.goBack();
    openAbove({ name, params, path: route.path });
  };

  const lead = (vehicles: { id: string | number }[]) => {
    const [first] = vehicles;
    if (!first) return open('MotorAddVehical');
    if (!screen) return open('MotorHome');
    const vehicleId = Number(vid) || undefined;
    const named = vehicles.find(({ id }) => sameId(id, vehicleId));
    dispatch(action.motorAction.stateChange({ selectVehicleId: (named ?? first).id }));
    if (!named || !isCode(screen)) return open('MotorHome', { vehicleId });
    // With a `vehicleId` the page of the certificate would open the reminder sheet.
    if (screen === 'puch') return open('PucHome', { type: section === 'remind' ? 'reminder' : undefined });
    open(screens[screen], { vehicleId: named.id });
  };

  const load = () => {
    if (category !== 'mc') {
      appNotification('error', 'This link can’t be opened.');
      return openHome();
    }
    setHasError(false);
    void run(() => getAllMotorDetailsAsyncAction().catch(() => undefined), {
      show: (reply) => setHasError(!reply),
      lead: (reply) => reply && lead(reply.data.data?.vehicleDetailsResponse?.vehicleDetailsList ?? []),
    });
  };

  const start = useEffectEvent(load);
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused, opening]);

  return (
    <View style={styles.page}>
      <PageHeader title="Motor club" onBack={openHome} />
      {loading || hasError ? (
        <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={load} loadingColor={blue} textColor={blue} />
      ) : (
        <View style={styles.middle}>
          <ActivityIndicator color={blue} aria-label="Loading" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
