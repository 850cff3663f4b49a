import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { updateLabel } from '@/assets/motorClub/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { openAddPolicy } from './addFlow';
import { CompletePolicySheet } from './CompletePolicySheet';

interface CardFootProps {
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord | undefined;
}

/** "Update", for a policy that has expired or lacks figures. */
export function CardFoot({ vehicle, policy }: CardFootProps) {
  const [isCompleting, setIsCompleting] = useState(false);
  const isExpired = policy?.isPolicyExpired;
  const canComplete = !isExpired && policy?.enableAddPolicyFlow && vehicle.isOwnerAssigned;
  return (
    <>
      {(isExpired || canComplete) && (
        <View style={styles.foot}>
          <TextComponent variant="DMSansMedium12" style={styles.text}>
            {isExpired ? 'Renewed insurance for this vehicle?' : 'Actions on your policy?'}
          </TextComponent>
          <Touchable
            aria-label="Update"
            hitSlop={10}
            onPress={() => (isExpired ? openAddPolicy(vehicle) : setIsCompleting(true))}
          >
            <SvgImage source={{ uri: updateLabel }} style={styles.update} />
          </Touchable>
        </View>
      )}
      {isCompleting && (
        <CompletePolicySheet vehicle={vehicle} policy={policy} hasOtherOption onClose={() => setIsCompleting(false)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // The card gets the touches beside the button.
  foot: { pointerEvents: 'box-none', flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, pointerEvents: 'none', color: ink.muted },
  update: { width: 78, height: 24 },
});
