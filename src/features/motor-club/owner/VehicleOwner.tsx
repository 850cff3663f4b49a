import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { getPlusIconXml } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { BriefDisabledPressable } from '@/ui/buttons/BriefDisabledPressable';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { AssignFamilyMemberModal } from './AssignFamilyMemberModal';
import { OwnerRow, type OwnerRowProps } from './OwnerRow';

interface VehicleOwnerProps extends Omit<OwnerRowProps, 'children'> {
  /** Offers to make the owner a member of the family: for a vehicle whose owner isn't assigned. */
  addToFamilyMember?: boolean;
  /** The vehicle that "Add as family" is about; nothing opens without it. */
  vehicalObj?: VehicleRecord;
  /** Set inside a view that is swiped. */
  insidePan?: boolean;
}

/** Whose vehicle it is, in one line. */
export function VehicleOwner({ addToFamilyMember, vehicalObj, insidePan, ...row }: VehicleOwnerProps) {
  const [isAssigning, setIsAssigning] = useState(false);
  return (
    <>
      <OwnerRow {...row}>
        {addToFamilyMember && (
          <BriefDisabledPressable
            aria-label="Add as family"
            hitSlop={8}
            insidePan={insidePan}
            onPress={() => setIsAssigning(true)}
            style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
          >
            <SvgImage source={{ uri: getPlusIconXml(ink.brand) }} style={styles.plus} />
            <TextComponent variant="DMSansSemiBold10" style={styles.text}>
              Add as family
            </TextComponent>
          </BriefDisabledPressable>
        )}
      </OwnerRow>
      {vehicalObj && (
        <AssignFamilyMemberModal open={isAssigning} onClose={() => setIsAssigning(false)} vehicalDetails={vehicalObj} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: '#E6EEFE',
  },
  pressed: { opacity: 0.7 },
  plus: { width: 10, height: 10 },
  text: { color: ink.brand },
});
