import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { action, useAppDispatch } from '@/store';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { TextComponent } from '../TextComponent';
import { VehicleImage } from './VehicleImage';

/** In place of a page about a vehicle, for who has none: `text` says what an added one brings. */
export function NoVehicle({ text }: { text: string }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const addVehicle = () => {
    dispatch(action.motorAddAction.reset());
    navigation.navigate('MotorAddVehical');
  };
  return (
    <View style={styles.empty}>
      <VehicleImage uri={undefined} style={styles.car} />
      <TextComponent variant="DMSansMedium16" style={styles.text}>
        {text}
      </TextComponent>
      <PrimaryButton title="Add vehicle" onPress={addVehicle} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', gap: 24, padding: 16 },
  car: { width: '60%', alignSelf: 'center' },
  text: { color: '#374257', textAlign: 'center' },
});
