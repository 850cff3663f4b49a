import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { addMoreVehicleText, brickWall, elipse36, mcText2 } from '@/assets/motorClub/pictures';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { asyncMotorSyncCallerIntervalAction } from '@/store/actions';
import { SIZES } from '@/theme/theme';
import { ShrinkingButton } from '@/ui/buttons/ShrinkingButton';
import { CardStrip } from '@/ui/CardStrip';
import { SvgImage } from '@/ui/SvgImage';
import { useAddNow } from './useAddNow';
import { VehiclePortfolioCard } from './VehiclePortfolioCard';

const GROUND = '#0B102A';

/** The user's vehicles side by side, with the place of the next one behind them. */
export function VehiclePortfolioCarousel({ vehicles }: { vehicles: VehicleRecord[] }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const openClub = () => navigation.navigate('MotorHome');
  const { addNow, isAdding, sheets } = useAddNow(openClub);

  const isSignedIn = useAppSelector(({ authState }) =>
    Boolean(authState.authToken && authState.userDetails?.userToken),
  );
  useFocusEffect(
    useCallback(() => {
      if (!isSignedIn) return;
      void asyncMotorSyncCallerIntervalAction();
      return () => void asyncMotorSyncCallerIntervalAction(true);
    }, [isSignedIn]),
  );

  const isSingle = vehicles.length === 1;
  const width = SIZES.width - (isSingle ? 80 : 78);

  return (
    <View>
      <View style={styles.panel}>
        <SvgImage source={{ uri: brickWall }} style={styles.wall} />
      </View>
      <SvgImage source={{ uri: elipse36(GROUND) }} style={styles.foot} />
      <SvgImage source={{ uri: mcText2 }} style={styles.name} />
      <CardStrip
        items={vehicles}
        idOf={({ id }) => id}
        cardWidth={width}
        inset={isSingle ? 40 : 33}
        contentStyle={styles.cards}
        end={
          <ShrinkingButton
            aria-label="Add more vehicles"
            heldScale={0.97}
            onPress={() => navigation.navigate('MotorAddVehical')}
            style={[styles.next, { width }]}
          >
            <SvgImage source={{ uri: addMoreVehicleText }} style={styles.more} />
          </ShrinkingButton>
        }
      >
        {(vehicle) => (
          <VehiclePortfolioCard
            vehicle={vehicle}
            isAdding={isAdding(vehicle)}
            onAddNow={() => addNow(vehicle)}
            onOpen={() => {
              dispatch(action.motorAction.stateChange({ selectVehicleId: vehicle.id }));
              navigation.navigate('MotorHome');
            }}
          />
        )}
      </CardStrip>
      {sheets}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 20,
    right: 20,
    height: 200,
    alignItems: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: GROUND,
  },
  wall: { width: '80%', aspectRatio: 360 / 192 },
  foot: { position: 'absolute', top: 199, left: 20, right: 20, height: 24 },
  name: { alignSelf: 'center', width: '45%', aspectRatio: 189 / 48, marginTop: 16, marginBottom: 6 },
  cards: { paddingVertical: 10 },
  next: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.2)',
  },
  more: { width: '40%', aspectRatio: 110 / 92 },
});
