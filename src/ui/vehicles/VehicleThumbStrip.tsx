import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { plus } from '../icons/line';
import { SvgImage } from '../SvgImage';
import { Touchable } from '../Touchable';
import { VehicleImage } from './VehicleImage';

export interface VehicleThumbStripProps {
  list: VehicleRecord[];
  selectedVehicle: Id | null | undefined;
  onPress: (vehicle: VehicleRecord) => void;
  /** Ends the strip with "+". */
  hasAddOption?: boolean;
}

const TILE = 60;
const GAP = 12;
const SIDE = 16;

/** The frame's colours, from its top to its foot. */
const CHOSEN = [ink.text, ink.text] as const;
const OTHER = ['#D3D9E5', '#FFFFFF'] as const;

/** Small pictures of the vehicles, scrolled to `selectedVehicle`. The caller changes that in `onPress`. */
export function VehicleThumbStrip({ list, selectedVehicle, onPress, hasAddOption }: VehicleThumbStripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  const selected = list.findIndex(({ id }) => sameId(id, selectedVehicle));

  useEffect(() => {
    if (selected < 0 || !width) return;
    const middle = SIDE + selected * (TILE + GAP) + TILE / 2;
    strip.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated: true });
  }, [selected, width]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {list.map((vehicle, index) => (
        <Touchable
          key={`${index}_${vehicle.rcNumber}`}
          aria-label={`${getVehicleDisplayName(vehicle)} ${vehicle.rcNumber ?? ''}`}
          aria-pressed={index === selected}
          onPress={() => onPress(vehicle)}
          style={styles.tile}
        >
          <LinearGradient colors={index === selected ? CHOSEN : OTHER} style={styles.frame}>
            <View style={styles.picture}>
              <VehicleImage uri={vehicle.imageUrl} />
            </View>
          </LinearGradient>
        </Touchable>
      ))}
      {hasAddOption && <AddComponent />}
    </ScrollView>
  );
}

/** Starts adding a vehicle from the beginning. */
function AddComponent() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const add = () => {
    callTrackEvent('MC_add_vehicle_intent');
    dispatch(action.motorAddAction.reset());
    navigation.navigate('MotorAddVehical');
  };
  return (
    <Touchable aria-label="Add vehicle" hitSlop={8} onPress={add} style={styles.add}>
      <SvgImage source={{ uri: plus() }} style={styles.plus} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: GAP, paddingHorizontal: SIDE },
  tile: { width: TILE, height: TILE },
  frame: { flex: 1, padding: 2, borderRadius: 12 },
  picture: {
    flex: 1,
    justifyContent: 'center',
    padding: 4,
    borderWidth: 2,
    borderColor: ink.onDark,
    borderRadius: 10,
    backgroundColor: '#F1F4FA',
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 10,
    backgroundColor: '#E1EBFF',
  },
  plus: { width: 20, height: 20 },
});
