import { StyleSheet, View } from 'react-native';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import type { HelpKind } from './kinds';
import { PlacePrompt } from './PlacePrompt';
import { PlaceStrip } from './PlaceStrip';
import { useIsPlaceKnown } from './useIsPlaceKnown';

interface HelpNearbyProps {
  kinds: readonly HelpKind[];
  /** The phone is finding out where it is. */
  isLooking: boolean;
}

/** A strip for each kind of help, or the button to pick a place. */
export function HelpNearby({ kinds, isLooking }: HelpNearbyProps) {
  const isKnown = useIsPlaceKnown();
  if (isKnown) return kinds.map((kind) => <PlaceStrip key={kind} kind={kind} />);
  if (!isLooking) return <PlacePrompt />;
  return (
    <View style={styles.waiting}>
      <DataFetchingCard dataStatus={{ loading: true, hasError: false }} retryCall={() => undefined} />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { height: 300 } });
