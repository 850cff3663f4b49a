import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder } from 'react-native';
import type { Id } from '@/api/types/common';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';

/** A finger that moves this far sideways swipes to the next vehicle. */
const SLACK = 10;
/** In milliseconds: the vehicle glides to the middle, then it is selected. */
const GLIDE = 200;

interface Vehicles {
  list: VehicleRecord[];
  selectedVehicle: Id | null | undefined;
  onSelect: (vehicle: VehicleRecord) => void;
}

/**
 * The places of the carousel have endless numbers. With three vehicles or more the first one follows the last again, so
 * every vehicle has many places. With fewer vehicles the row ends.
 */
export function useVehiclePlaces({ list, selectedVehicle, onSelect }: Vehicles) {
  const count = list.length;
  const isEndless = count > 2;
  const vehicleAt = (place: number) => list[isEndless ? ((place % count) + count) % count : place];

  const selected = Math.max(
    0,
    list.findIndex(({ id }) => sameId(id, selectedVehicle)),
  );
  const nearest = (place: number) => (isEndless ? selected + count * Math.round((place - selected) / count) : selected);

  // `from` is where the last move began, until it has ended: what lies between is drawn.
  const [{ centre, from }, setPlace] = useState({ centre: selected, from: selected });
  const [position] = useState(() => new Animated.Value(selected));

  const followed = [selectedVehicle, ...list.map(({ id }) => id)].join();
  const [lastFollowed, setLastFollowed] = useState(followed);
  if (followed !== lastFollowed) {
    setLastFollowed(followed);
    setPlace({ centre: nearest(centre), from: centre });
  }

  useEffect(() => {
    const glide = Animated.timing(position, {
      toValue: centre,
      duration: GLIDE,
      easing: Easing.out(Easing.quad),
      useNativeDriver: true,
    });
    glide.start(({ finished }) => {
      if (finished) setPlace((now) => (now.centre === centre ? { centre, from: centre } : now));
    });
    return () => glide.stop();
  }, [centre, position]);

  const landing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(landing.current), []);

  const select = (place: number) => {
    const vehicle = vehicleAt(place);
    if (vehicle && !sameId(vehicle.id, selectedVehicle)) onSelect(vehicle);
  };

  const swipe = (step: number) => {
    const next = centre + step;
    if (landing.current || count < 2 || !vehicleAt(next)) return;
    setPlace({ centre: next, from: centre });
    landing.current = setTimeout(() => {
      landing.current = undefined;
      current.current.select(next);
    }, GLIDE);
  };

  // The same responder for the carousel's whole life, because a new one would lose a running swipe.
  const current = useRef({ swipe, select });
  useLayoutEffect(() => {
    current.current = { swipe, select };
  });
  const isSwiped = useRef(false);
  const [{ panHandlers }] = useState(() => {
    let step = 0;
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        isSwiped.current = false;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        // `dx` starts at 0 again when the responder is granted.
        step = dx > 0 ? -1 : 1;
        return Math.abs(dx) >= SLACK && Math.abs(dx) > Math.abs(dy);
      },
      onPanResponderGrant: () => {
        isSwiped.current = true;
        current.current.swipe(step);
      },
      onPanResponderTerminationRequest: () => false,
    });
  });

  const first = Math.min(centre, from) - 1;
  const places = Array.from({ length: Math.abs(centre - from) + 3 }, (_, index) => first + index);
  return {
    position,
    panHandlers,
    places: places.flatMap((place) => {
      const vehicle = vehicleAt(place);
      return vehicle ? [{ place, vehicle, isCentred: place === centre }] : [];
    }),
    /** The click that ends a swipe with the mouse is no tap. */
    tap: (step: () => void) => {
      if (!isSwiped.current) step();
    },
  };
}
