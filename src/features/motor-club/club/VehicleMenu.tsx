import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import { deleteVehicleAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { AlertModal } from '@/ui/AlertModal';
import { CountBadge } from '@/ui/CountBadge';
import { Overlay } from '@/ui/Overlay';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';

interface VehicleMenuProps {
  vehicleId: Id;
  isOpen: boolean;
  onClose: () => void;
  pendingVehicles: number;
}

/** Deletes the vehicle, or opens the vehicles that wait for the user's confirmation. */
export function VehicleMenu({ vehicleId, isOpen, onClose, pendingVehicles }: VehicleMenuProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const [isAsking, setIsAsking] = useState(false);
  const [, run] = useBusy();

  const review = () => {
    onClose();
    navigation.navigate('VehicalFoundScreen');
  };
  const askToDelete = () => {
    onClose();
    setIsAsking(true);
  };
  const stopAsking = () => setIsAsking(false);
  const send = async () => {
    const isLast = await deleteVehicleAsyncAction(vehicleId);
    appNotification('success', 'Vehicle deleted', '');
    return isLast;
  };
  const remove = () =>
    run(send, {
      show: stopAsking,
      lead: (isLast) => isLast && navigation.navigate('Dashboard', { screen: 'DashboardHome' }),
    });

  return (
    <>
      {isOpen && (
        <Overlay onClose={onClose}>
          <Touchable activeOpacity={1} aria-label="Close menu" onPress={onClose} style={styles.dim} />
          <View role="menu" style={[styles.menu, { top: top + 52 }]}>
            {pendingVehicles > 0 && (
              <Touchable role="menuitem" onPress={review} style={styles.row}>
                <TextComponent variant="DMSansMedium14" style={styles.text}>
                  Pending confirmation
                </TextComponent>
                <CountBadge count={pendingVehicles} color="#E72445" />
              </Touchable>
            )}
            <Touchable role="menuitem" onPress={askToDelete} style={styles.row}>
              <TextComponent variant="DMSansMedium14" style={styles.text}>
                Delete Vehicle
              </TextComponent>
            </Touchable>
          </View>
        </Overlay>
      )}
      <AlertModal
        visible={isAsking}
        title="Are you sure your want to delete?"
        description="Once deleted, this vehical won't be available in your portfolio"
        confirmButton={{ text: 'Yes, Delete', variant: 'red-solid', onPress: remove }}
        cancelButton={{ text: 'Cancel', variant: 'black', onPress: stopAsking }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  menu: {
    position: 'absolute',
    right: 16,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 8px 16px rgba(0, 0, 0, 0.12)',
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  text: { color: ink.text },
});
