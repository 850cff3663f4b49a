import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NearbyPlace } from '@/api/types/maps';
import { directions } from '@/assets/icons';
import { getEmptyStateLocation } from '@/assets/payments/pictures';
import { useAppSelector } from '@/store';
import { useNearbyPlaces } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { AlertModal } from '@/ui/AlertModal';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { openPlace } from '@/ui/shared/openPlace';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { PlaceCard } from './PlaceCard';

/** Test centres near the user or near the chosen place. */
export function Centres() {
  const isKnown = useAppSelector(({ location }) => location.latitude !== 0 || location.longitude !== 0);
  const { data, dataStatus, retry } = useNearbyPlaces('Emission_Testing_near_me');
  const [failure, setFailure] = useState<string>();
  const [, run] = useBusy();

  const openMap = (place: NearbyPlace) =>
    void run(() => openPlace(place), { show: (outcome) => setFailure(outcome.failure) });

  const list = () => {
    if (!isKnown) return <SvgImage source={{ uri: getEmptyStateLocation() }} style={styles.picture} />;
    if (!data) {
      return (
        <View style={styles.waiting}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      );
    }
    if (!data.length) {
      return (
        <TextComponent variant="DMSansMedium14" style={styles.muted}>
          We know of no centre near this place. Try another one.
        </TextComponent>
      );
    }
    return data.map((place, index) => (
      <View key={place.id} style={[styles.row, index > 0 && styles.ruled]}>
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={3} style={styles.text}>
            {place.name}
          </TextComponent>
          <TextComponent variant="DMSansRegular12" style={styles.muted}>
            {place.distance != null && `${Number(place.distance).toFixed(2)} km`}
          </TextComponent>
        </View>
        <Touchable
          aria-label={`Open ${place.name} in maps`}
          hitSlop={4}
          onPress={() => openMap(place)}
          style={styles.map}
        >
          <SvgImage source={{ uri: directions(ink.brand) }} style={styles.icon} />
        </Touchable>
      </View>
    ));
  };

  return (
    <View style={styles.card}>
      <PlaceCard />
      <View>{list()}</View>
      <AlertModal
        visible={Boolean(failure)}
        title={failure ?? ''}
        confirmButton={{ text: 'OK', variant: 'black', onPress: () => setFailure(undefined) }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  picture: { width: '100%', height: 135, borderRadius: 12, overflow: 'hidden' },
  waiting: { height: 300 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  ruled: { borderTopWidth: 1, borderColor: ink.line },
  texts: { flex: 1, gap: 4 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  map: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#E6EEFE',
  },
  icon: { width: 20, height: 20 },
});
