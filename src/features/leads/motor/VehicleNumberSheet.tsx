import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LeadMotorPolicy } from '@/api/types/leads';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { TextComponent } from '@/ui/TextComponent';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';
import { LeadSheet } from '../LeadSheet';
import { PlateInput } from './PlateInput';

interface VehicleNumberSheetProps {
  vehicle: LeadMotorPolicy;
  error: string;
  isBusy: boolean;
  onType: () => void;
  onClose: () => void;
  onContinue: (number: string) => void;
}

/** Asks for the number of one of the user's vehicles, if its insurer hasn't sent it. */
export function VehicleNumberSheet({ vehicle, error, isBusy, onType, onClose, onContinue }: VehicleNumberSheetProps) {
  const { vehicleNumber, vehicleLogo, vehicleDescription, vehicleType } = vehicle;
  const [number, setNumber] = useState(vehicleNumber ?? '');
  return (
    <LeadSheet title="Enter car registration number" onClose={onClose}>
      <View style={styles.vehicle}>
        <View style={styles.frame}>
          <VehicleImage uri={vehicleLogo} />
        </View>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.name}>
          {vehicleDescription || 'N/A'}
        </TextComponent>
      </View>
      <View style={styles.field}>
        <TextComponent variant="DMSansMedium12" style={styles.name}>
          {`${vehicleType ?? ''} Number`.trim()}
        </TextComponent>
        <PlateInput
          autoFocus
          value={number}
          error={error}
          placeholder="For eg. MH 02 AB 3933"
          onChange={(typed) => {
            setNumber(typed);
            onType();
          }}
        />
      </View>
      <BlueShadowButton
        variant="BLUE_BUTTON2"
        title="Continue"
        disabled={!number}
        loading={isBusy}
        onPress={() => onContinue(number)}
      />
    </LeadSheet>
  );
}

const styles = StyleSheet.create({
  vehicle: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: {
    width: 48,
    height: 48,
    justifyContent: 'center',
    padding: 4,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 8,
  },
  name: { flexShrink: 1, color: ink.text },
  field: { gap: 6 },
});
