import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { memberIdOf } from '@/common/members';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { DashBoardModal, type SavedMember } from '@/features/family';
import { loadFamily } from '@/forms/saveMember';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { reloadHome, showTryAgain, store } from '@/store';
import { assignVehicleOwnerAsyncAction, reloadVehicles } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';
import { VehicleNumberComponent } from '@/ui/vehicles/VehicleNumberComponent';
import { LabelledRows } from '../LabelledRows';
import { OwnerRow } from './OwnerRow';

interface AssignFamilyMemberModalProps {
  open: boolean;
  onClose: () => void;
  vehicalDetails: VehicleRecord;
}

/** Makes the registered owner of a vehicle a member of the family, and the vehicle that member's. */
export const AssignFamilyMemberModal = ({ open, ...props }: AssignFamilyMemberModalProps) =>
  open && <OpenSheet {...props} />;

/** The server sends "14 Aug 2036" or an ISO date. */
function shownDate(text: string | undefined) {
  const date = dayjs(text || null);
  return date.isValid() ? date.format('D MMM YYYY') : text;
}

function reload() {
  // The owner's row takes name and picture from the home's data.
  store.dispatch(reloadHome());
  reloadVehicles();
}

function OpenSheet({ onClose, vehicalDetails: vehicle }: Omit<AssignFamilyMemberModalProps, 'open'>) {
  const { id, ownerName, familyMemberId } = vehicle;
  const [isAddingMember, setIsAddingMember] = useState(false);
  const [isBusy, run] = useBusy();

  useEffect(() => {
    callTrackEvent('MC_assign_policy_page_viewed');
  }, []);

  /** After a failure "Confirm" tries again. */
  const assign = (member: SavedMember) => {
    const memberId = memberIdOf(member);
    if (!memberId) return showTryAgain();
    const giveVehicle = async () => {
      await assignVehicleOwnerAsyncAction({ vehicleId: id, familyMemberId: memberId });
      reload();
    };
    void run(giveVehicle, { show: onClose });
  };

  const takeMember = (member: SavedMember) => {
    setIsAddingMember(false);
    callTrackEvent('FM_profile_initiated', {
      FM_source: '',
      FM_relation: member.relation,
      FM_name: member.name,
      FM_DOB: member.dob,
    });
    callTrackEvent('MC_add_FM_page_viewed');
    if (member.name !== ownerName) {
      reload();
      return onClose();
    }
    assign(member);
  };

  const addMember = () => {
    setIsAddingMember(true);
    logVehicleEvent('MC_FM_addition_', vehicle);
    callTrackEvent('MC_create_vehicle_owner_profile_page_viewed');
  };

  const confirm = () =>
    run(loadFamily, {
      show: (family) => {
        // The owner may be in the family already, and only the vehicle is still to be assigned.
        const owner = family?.find(({ name }) => name && name === ownerName);
        if (owner) assign(owner);
        else if (family) addMember();
      },
    });

  return (
    <>
      <BottomSheet tapCloses={false} onClose={onClose}>
        <SheetTitle title="Add member as a family" onClose={onClose} />
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Add your family to track and manage their insurance portfolio seamlessly
        </TextComponent>
        <LinearGradient colors={['#EDF0F6', '#FFFFFF']} style={styles.panel}>
          <VehicleImage uri={vehicle.imageUrl} style={styles.picture} />
          <TextComponent variant="DMSansBold20" numberOfLines={1} style={styles.name}>
            {getVehicleDisplayName(vehicle)}
          </TextComponent>
          <VehicleNumberComponent value={vehicle.rcNumber} center />
          <OwnerRow owner={{ name: ownerName || 'N/A', familyMemberId }} showOwner />
          <LabelledRows
            rows={[
              ['RC status', vehicle.isRcActive ? 'Active' : 'Inactive'],
              ['RC expiry', shownDate(vehicle.rcExpiryDate)],
              ['registration RTO', vehicle.rcRTO],
            ]}
          />
        </LinearGradient>
        <BlueShadowButton title="Confirm" loading={isBusy} onPress={confirm} />
      </BottomSheet>
      <DashBoardModal
        modalVisible={isAddingMember}
        toggleModal={() => setIsAddingMember(false)}
        isAccessKeyScreen
        grantAccessKey={takeMember}
        motorClubName={ownerName ?? ''}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { color: '#374257' },
  panel: { alignItems: 'center', gap: 12, padding: 16, borderRadius: 16 },
  picture: { maxWidth: 200 },
  name: { maxWidth: '100%', color: ink.text },
});
