import { useEffect, useEffectEvent, useState } from 'react';
import type { NearbyPlace } from '@/api/types/maps';
import { inTime } from '@/common/inTime';
import { latest } from '@/common/session';
import { sharing } from '@/common/turns';
import { store, useAppSelector } from '..';
import { fetchNearbyMaps } from '../slices/maps';

export type PlaceKind = 'hospital' | 'ambulance' | 'gas_station' | 'car_repair' | 'Emission_Testing_near_me';

interface Point {
  latitude: number;
  longitude: number;
}

/** In kilometres: a list from within this distance stays useful while the next one loads. */
const NEAR = 5;
const KILOMETRES = 111.2;

/** Exact enough for short distances. A degree of longitude gets shorter towards the poles. */
const isNear = (one: Point, other: Point) =>
  Math.hypot(
    one.latitude - other.latitude,
    (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180),
  ) *
    KILOMETRES <=
  NEAR;

const share = sharing();

/** Calls for the same places at the same time share one request. */
export const loadPlaces = (latitude: number, longitude: number, kind: PlaceKind) =>
  share(`${latitude} ${longitude} ${kind}`, () => store.dispatch(fetchNearbyMaps(latitude, longitude, kind)));

/**
 * The places of one kind near the stored position. They load by themselves, and again when the position changes.
 * Without a position, which is 0, 0, nothing loads or fails: draw the prompt for the location.
 */
export function useNearbyPlaces(kind: PlaceKind) {
  const latitude = useAppSelector(({ location }) => location.latitude);
  const longitude = useAppSelector(({ location }) => location.longitude);
  const places = useAppSelector(({ nearbyMaps }) => nearbyMaps.data?.[kind]);
  const near = useAppSelector(({ nearbyMaps }) => nearbyMaps.near[kind]);
  const [hasError, setHasError] = useState(false);
  const [begin] = useState(latest);
  const isKnown = latitude !== 0 || longitude !== 0;

  const retry = async () => {
    const isLatest = begin();
    setHasError(false);
    if (!isKnown) return;
    await inTime(loadPlaces(latitude, longitude, kind), (reply) => {
      if (isLatest()) setHasError(!reply?.data?.data);
    });
  };
  const start = useEffectEvent(() => void retry());
  useEffect(() => start(), [latitude, longitude, kind]);

  const data: NearbyPlace[] | null =
    isKnown && places && near && isNear(near, { latitude, longitude }) ? (places as NearbyPlace[]) : null;
  const isMissing = isKnown && !data;
  return {
    data,
    /** For `DataFetchingCard`, in the place of the list. */
    dataStatus: { loading: isMissing && !hasError, hasError: isMissing && hasError },
    retry: () => void retry(),
  };
}
