import { StyleSheet, View } from 'react-native';
import type { PositionDetails } from '@/api/types/maps';
import { pinOff } from '@/assets/icons';
import { placeName } from '@/common/rules/texts';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { pin } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { openPlaceSearch } from './openPlaceSearch';
import { useIsPlaceKnown } from './useIsPlaceKnown';

interface PlaceHeaderProps {
  title: string;
  /** The phone is finding out where it is. */
  isLooking?: boolean;
}

/** The header of a page with help nearby. It names the place, and leads to the search for another place. */
export function PlaceHeader({ title, isLooking }: PlaceHeaderProps) {
  const isKnown = useIsPlaceKnown();
  const { locationName, isOld } = useAppSelector(({ location }) => location);
  const { data, isLoading, error } = useAppSelector(({ getMapsDetails }) => getMapsDetails);

  const line = () => {
    if (!isKnown && isLooking) return 'Loading...';
    if (!isKnown) return isOld ? 'Not found' : 'Not shared';
    // After a failure the details are still those of the last place.
    const name = locationName || (!error && placeName((data ?? {}) as PositionDetails));
    if (isOld) return ['Last known place', name].filter(Boolean).join(': ');
    return locationName || (isLoading && 'Loading...') || name || 'Current location';
  };
  return (
    <View style={styles.bar}>
      <PageHeader title={title} isCentred style={styles.title} />
      <View style={styles.row}>
        <SvgImage source={{ uri: isKnown ? pin(ink.brand) : pinOff(ink.muted) }} style={styles.pin} />
        <TextComponent variant="DMSansRegular12" style={styles.place}>
          {line()}
        </TextComponent>
        <Touchable aria-label="Change" hitSlop={8} onPress={openPlaceSearch} style={styles.change}>
          <TextComponent variant="PoppinSemiBold12" style={styles.blue}>
            Change
          </TextComponent>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: ink.line,
    backgroundColor: ink.onDark,
    boxShadow: '0px 2px 8px rgba(7, 12, 26, 0.06)',
  },
  title: { paddingBottom: 0 },
  // Two lines, so that nothing moves under the finger when the place is found.
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32, paddingHorizontal: 16 },
  pin: { width: 20, height: 20 },
  place: { flex: 1, color: ink.muted },
  change: { paddingVertical: 5, paddingHorizontal: 12, borderWidth: 1, borderColor: ink.brand, borderRadius: 14 },
  blue: { color: ink.brand },
});
