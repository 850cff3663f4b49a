/*
 * Shows the logo and name of the bank behind a vehicle's tag, with a pencil that leads to the list
 * of banks. Both come from useFastag, which finds the tag by the vehicle and then the bank by the
 * tag.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { pencil } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { IssuerLogo } from './IssuerLogo';
import { useFastag } from './useFastag';

/** The bank of a vehicle's tag, and the way to another one. */
export function IssuerLine({ vehicle }: { vehicle: VehicleRecord | undefined }) {
  const navigation = useNavigation();
  const { fastag, issuer } = useFastag(vehicle?.id);
  // The event carries the bank as it was before the change, since the new one is chosen only on
  // the next page.
  const edit = () => {
    navigation.navigate('FastagHome');
    logVehicleEvent('MC_Fastag_edit_Bank_', vehicle, { Vehicle_number: vehicle?.rcNumber, Bank_name: issuer?.name });
  };
  // The prompt depends on the tag and not on the bank. A tag whose bank isn't found, for instance
  // while the issuers are loading, leaves the name empty and doesn't ask the user to choose again.
  return (
    <View style={styles.row}>
      <IssuerLogo uri={issuer?.iconUrl} />
      <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.name}>
        {fastag ? issuer?.name : 'Choose the bank of your FASTag'}
      </TextComponent>
      <Touchable aria-label="Edit bank" hitSlop={12} onPress={edit}>
        <SvgImage source={{ uri: pencil(ink.brand) }} style={styles.icon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, color: ink.text },
  icon: { width: 20, height: 20 },
});
