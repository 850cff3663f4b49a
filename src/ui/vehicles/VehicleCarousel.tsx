import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/types/common';
import type { VehicleRecord } from '@/api/types/motorClub';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { restructureRCNumber } from '@/common/rules/registration';
import { clipped } from '@/platform/clipped';
import { SIZES } from '@/theme/theme';
import { PressArea } from '../PressArea';
import { Touchable } from '../Touchable';
import { useVehiclePlaces } from './useVehiclePlaces';
import { VEHICLE_RATIO, VehicleImage } from './VehicleImage';
import { VehicleImageNameNumberComponentAlt } from './VehicleImageNameNumberComponentAlt';

export interface VehicleCarouselProps {
  list: VehicleRecord[];
  selectedVehicle: Id | null | undefined;
  onSelect: (vehicle: VehicleRecord) => void;
  onPressSelected?: () => void;
  /** With it each vehicle is a card with name, plate and this row, otherwise only a picture. */
  ownerRow?: (vehicle: VehicleRecord) => ReactNode;
}

const W = SIZES.width;

/** From the middle of one vehicle to the next, how large that one is, and the size of the one in the middle. */
const looks = {
  card: { step: 0.375 * W + 6, rest: 0.5, width: 0.75 * W, height: (0.75 * W * 246) / 268 },
  picture: { step: 0.56 * W, rest: 0.5, width: 0.6 * W, height: (0.6 * W) / VEHICLE_RATIO },
};

/** The vehicles side by side, the selected one in the middle. The caller changes `selectedVehicle` in `onSelect`. */
export function VehicleCarousel({ onPressSelected, ownerRow, ...vehicles }: VehicleCarouselProps) {
  const { position, panHandlers, places, tap } = useVehiclePlaces(vehicles);
  const { step, rest, width, height } = ownerRow ? looks.card : looks.picture;

  const moved = (place: number) => {
    const along = (outputRange: number[], extrapolate?: 'clamp') =>
      position.interpolate({ inputRange: [place - 1, place, place + 1], outputRange, extrapolate });
    return { transform: [{ translateX: along([step, 0, -step]) }, { scale: along([rest, 1, rest], 'clamp') }] };
  };

  return (
    <View {...panHandlers} style={[styles.strip, { height: height + 20 }]}>
      {places.map(({ place, vehicle, isCentred }) => {
        const press = isCentred ? onPressSelected : () => vehicles.onSelect(vehicle);
        const picture = (
          <Touchable
            activeOpacity={1}
            aria-pressed={isCentred}
            // A card's texts are its name.
            aria-label={
              ownerRow ? undefined : `${getVehicleDisplayName(vehicle)} ${restructureRCNumber(vehicle.rcNumber)}`
            }
            disabled={!press}
            onPress={() => press && tap(press)}
            style={ownerRow ? styles.cardPicture : styles.picture}
          >
            {ownerRow ? (
              <VehicleImageNameNumberComponentAlt
                {...vehicle}
                rcNumberType="rounded"
                adjustsFontSizeToFit
                rowGap={16}
              />
            ) : (
              <VehicleImage uri={vehicle.imageUrl} />
            )}
          </Touchable>
        );
        return (
          <Animated.View
            key={`${vehicle.id}_${place}`}
            style={[
              styles.place,
              { width, height, left: (W - width) / 2, zIndex: isCentred ? 1 : 0 },
              ownerRow && styles.card,
              moved(place),
            ]}
          >
            {ownerRow && !isCentred && (
              // At the side the whole card selects its vehicle.
              <PressArea
                aria-hidden
                style={StyleSheet.absoluteFill}
                onPress={() => tap(() => vehicles.onSelect(vehicle))}
              />
            )}
            {picture}
            {ownerRow && <View style={[styles.owner, !isCentred && styles.untouched]}>{ownerRow(vehicle)}</View>}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // A finger that moves upwards scrolls the page.
  strip: { ...clipped, width: W, touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  place: { position: 'absolute', top: 10, justifyContent: 'center' },
  picture: { width: '100%' },
  card: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 2px 8px rgba(13, 36, 107, 0.12)',
  },
  cardPicture: { width: '70%' },
  owner: { width: '85%' },
  untouched: { pointerEvents: 'none' },
});
