import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { action, useAppDispatch } from '@/store';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { TextComponent } from '../TextComponent';
import { VehicleImage } from './VehicleImage';

interface NoVehicleProps {
  /** What the user gains by adding a vehicle. Left out on pages that have content without one. */
  text?: string;
  /** The vehicle of the page isn't there, but the user has others: leads to them. */
  toOthers?: () => void;
  /** Said in that case. */
  goneText?: string;
}

/** In place of a page about a vehicle, where there is none. */
export function NoVehicle({ text, toOthers, goneText = 'This vehicle is not in your motor club.' }: NoVehicleProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const addVehicle = () => {
    dispatch(action.motorAddAction.reset());
    navigation.navigate('MotorAddVehical');
  };
  return (
    <View style={styles.empty}>
      <VehicleImage uri={undefined} style={styles.car} />
      <TextComponent variant="DMSansMedium16" role="status" style={styles.text}>
        {toOthers ? goneText : text}
      </TextComponent>
      <PrimaryButton title={toOthers ? 'See your vehicles' : 'Add vehicle'} onPress={toOthers ?? addVehicle} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', gap: 24, padding: 16 },
  car: { width: '60%', alignSelf: 'center' },
  text: { color: '#374257', textAlign: 'center' },
});
