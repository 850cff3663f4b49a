import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { getLocationDetails } from '@/api';
import type { PlaceSuggestion, PositionDetails } from '@/api/types/maps';
import { locationIcon } from '@/assets/icons';
import { getEmptyStateLocation } from '@/assets/payments/pictures';
import { debounce } from '@/common/debounce';
import { placeName } from '@/common/rules/texts';
import { latest } from '@/common/session';
import { showTryAgain, useAppDispatch, useAppSelector } from '@/store';
import { type PositionOutcome, takePosition } from '@/store/actions';
import { autoCompleteSearchActions, fetchAutoCompleteSearch, positionAged, updateLocation } from '@/store/slices/maps';
import { ink } from '@/theme/ink';
import { ThemeButton } from '../buttons/ThemeButton';
import { PageFoot } from '../PageFoot';
import { Skeleton } from '../Skeleton';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { useAppStatus } from '../useAppStatus';
import { useBusy } from '../useBusy';
import { useScreenFocus } from '../useScreenFocus';
import { PositionDialog } from './PositionDialog';

const PAUSE = 1000;

const { fetchAutoCompleteSearchSuccess } = autoCompleteSearchActions;

/** The position in the link to a place, which stands after the link's first "=". */
function pointIn({ locationUrl, locality = '' }: PositionDetails) {
  const [latitude = Number.NaN, longitude = Number.NaN] = (locationUrl?.split('=')[1] ?? '').split(',').map(parseFloat);
  return Number.isFinite(latitude + longitude) ? { latitude, longitude, locationName: locality } : undefined;
}

export interface PlaceSearchProps {
  /** The present text of the host's search field. The search waits for a pause in the typing. */
  text: string;
}

/**
 * The content below the field of a place search. It stores the picked place, or the phone's own position, in `location`
 * of the store, and goes back once.
 */
export function PlaceSearch({ text }: PlaceSearchProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const isEnabled = useAppSelector(({ location }) => location.locationEnabled);
  const here = useAppSelector(({ getMapsDetails }) => getMapsDetails.data) as PositionDetails | null;
  const { data, isLoading, error } = useAppSelector(({ autoCompleteSearch }) => autoCompleteSearch);
  const [isSearching, setIsSearching] = useState(false);
  const [outcome, setOutcome] = useState<PositionOutcome>();
  const [isLocating, run] = useBusy();
  const [pick] = useState(latest);
  /** The place whose position is being loaded. */
  const [pickedId, setPickedId] = useState('');
  const hasLeft = useRef(false);

  const leave = () => {
    if (hasLeft.current || !navigation.isFocused()) return;
    hasLeft.current = true;
    navigation.goBack();
  };

  const [search] = useState(() =>
    debounce((query: string) => {
      if (query) void dispatch(fetchAutoCompleteSearch(query));
      setIsSearching(query !== '');
    }, PAUSE),
  );
  useEffect(() => search(text), [text, search]);

  useEffect(() => {
    if (!isFocused) return;
    setIsSearching(false);
    dispatch(fetchAutoCompleteSearchSuccess({ data: [] }));
  }, [isFocused, dispatch]);

  const pickPlace = async ({ placeId = '' }: PlaceSuggestion) => {
    const isLatest = pick();
    setPickedId(placeId);
    const reply = await getLocationDetails(placeId);
    if (!isLatest()) return;
    setPickedId('');
    if (!navigation.isFocused()) return;
    const { location, name = '' } = (reply.status === 200 && reply.data.status && reply.data.data) || {};
    if (!location) {
      showTryAgain();
      return;
    }
    dispatch(updateLocation({ latitude: location.lat, longitude: location.lng, locationName: name }));
    leave();
  };

  /** Gives nothing when a place was picked meanwhile. */
  const find = async (ask: boolean) => {
    const isLatest = pick();
    const taken = await takePosition({ ask, mayTurnOn: ask });
    return isLatest() ? taken : undefined;
  };
  const locate = ({ ask } = { ask: true }) =>
    run(() => find(ask), {
      show: (taken) => {
        const known = taken === 'notFound' && here && pointIn(here);
        if (known) {
          dispatch(updateLocation(known));
          dispatch(positionAged());
        }
        if (taken === 'taken' || known) leave();
        else if (ask) setOutcome(taken);
      },
    });

  // Back from the settings, where the dialog has led.
  const appStatus = useAppStatus();
  const wasInSettings = useRef(false);
  const lookAgain = useEffectEvent(() => void locate({ ask: false }));
  useEffect(() => {
    if (appStatus !== 'active' || !wasInSettings.current) return;
    wasInSettings.current = false;
    lookAgain();
  }, [appStatus]);
  const closeDialog = () => {
    wasInSettings.current = outcome === 'refused';
    setOutcome(undefined);
  };

  const places = Array.isArray(data) ? data.filter(({ placeId }) => placeId) : [];
  let body: ReactNode;
  if (isSearching && isLoading) body = [0, 1, 2].map((row) => <WaitingRow key={row} />);
  else if (isSearching && error) {
    const again = () => void dispatch(fetchAutoCompleteSearch(text));
    body = (
      <>
        <TextComponent role="alert" variant="DMSansMedium14" style={styles.error}>
          The search for places didn’t work. Please try again.
        </TextComponent>
        <ThemeButton title="Retry" variant="black" size="m" onPress={again} />
      </>
    );
  } else if (isSearching && places.length === 0) {
    body = (
      <TextComponent variant="DMSansMedium14" role="status" style={styles.text}>
        No results found
      </TextComponent>
    );
  } else if (isSearching) {
    body = places.map((place, at) => (
      <Touchable
        key={place.placeId}
        loading={place.placeId === pickedId}
        onPress={() => pickPlace(place)}
        style={[styles.row, at > 0 && styles.ruled]}
      >
        <TextComponent variant="DMSansMedium14" style={[styles.texts, styles.name]}>
          {place.description}
        </TextComponent>
        {place.placeId === pickedId && <ActivityIndicator size="small" color={ink.muted} />}
      </Touchable>
    ));
  } else if (isEnabled) {
    body = (
      <Touchable loading={isLocating} onPress={() => locate()} style={styles.here}>
        <SvgImage source={{ uri: locationIcon(ink.good) }} style={styles.icon} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" style={styles.green}>
            Use your current location
          </TextComponent>
          <TextComponent variant="DMSansRegular12" style={styles.text}>
            {here && placeName(here)}
          </TextComponent>
        </View>
      </Touchable>
    );
  } else body = <SvgImage source={{ uri: getEmptyStateLocation() }} style={styles.picture} />;

  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {body}
      </ScrollView>
      {!isEnabled && (
        <PageFoot style={styles.footer}>
          <TextComponent variant="DMSansSemiBold16" style={styles.name}>
            Location permission denied
          </TextComponent>
          <TextComponent variant="DMSansMedium14" numberOfLines={2} style={styles.text}>
            Turning on location services allows us to show you places nearby
          </TextComponent>
          <ThemeButton title="Allow access" loading={isLocating} onPress={() => void locate()} />
        </PageFoot>
      )}
      <PositionDialog outcome={outcome} onClose={closeDialog} />
    </View>
  );
}

const WaitingRow = () => (
  <View style={styles.waiting}>
    <Skeleton width={40} height={40} />
    <View style={styles.bars}>
      <Skeleton width="80%" height={10} radius={5} />
      <Skeleton width="60%" height={10} radius={5} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16 },
  error: { marginBottom: 12, color: '#B21212' },
  text: { color: '#374257' },
  name: { color: ink.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 12 },
  ruled: { borderTopWidth: 1, borderColor: ink.line },
  here: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ink.surface,
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 4 },
  green: { color: '#067A49' },
  picture: { width: '100%', height: 135, borderRadius: 12 },
  footer: { gap: 8, borderTopWidth: 1, borderColor: ink.line },
  waiting: { flexDirection: 'row', gap: 10, height: 60 },
  bars: { flex: 1, gap: 10, paddingTop: 5 },
});
