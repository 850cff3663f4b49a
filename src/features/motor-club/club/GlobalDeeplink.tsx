import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import type { RootParamList } from '@/navigation/routes';
import { action, useAppDispatch } from '@/store';
import { getAllMotorDetailsAsyncAction } from '@/store/actions';
import { sameId } from '@/store/slices/motor';
import { COLORS_NEW } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** By the codes of the links. */
const screens = {
  vh: 'MotorHome',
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
  const { category, vid, screen, section } = route.params ?? {};
  const [status, setStatus] = useState({ loading: false, hasError: false });

  const leave = () => {
    openHome();
    return true;
  };
  useBackPress(leave);

  const lead = (vehicles: { id: string | number }[]) => {
    const [first] = vehicles;
    if (!first) return navigation.replace('MotorAddVehical');
    if (!screen) return navigation.replace('MotorHome');
    const named = vehicles.find(({ id }) => sameId(id, vid && Number(vid)));
    dispatch(action.motorAction.stateChange({ selectVehicleId: (named ?? first).id }));
    if (!isCode(screen)) return;
    if (!named) return navigation.replace('MotorHome');
    const type = screen === 'puch' && section === 'remind' ? 'reminder' : undefined;
    navigation.dispatch(StackActions.replace(screens[screen], type && { type }));
  };

  const load = async () => {
    if (status.loading || category !== 'mc') return;
    setStatus({ loading: true, hasError: false });
    try {
      const { data } = await getAllMotorDetailsAsyncAction();
      // The user may have left meanwhile.
      if (navigation.isFocused()) lead(data.data?.vehicleDetailsResponse?.vehicleDetailsList ?? []);
      setStatus({ loading: false, hasError: false });
    } catch {
      setStatus({ loading: false, hasError: true });
    }
  };

  const start = useEffectEvent(() => void load());
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused, category]);

  return (
    <View style={styles.page}>
      <PageHeader title="Motor club" onBack={leave} />
      {status.loading || status.hasError ? (
        <DataFetchingCard dataStatus={status} retryCall={load} loadingColor={blue} textColor={blue} />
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
