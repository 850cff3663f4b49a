import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import { leaveScreen } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { deleteFamilyMemberApi, useAppDispatch } from '@/store';
import { Modal } from '@/ui/Modal';
import { SheetLayer } from '@/ui/SheetLayer';
import { useBusy } from '@/ui/useBusy';

interface DeleteMemberProps {
  isOpen: boolean;
  familyMemberId: Id;
  name: string | undefined;
  relation: string | undefined;
  onClose: () => void;
}

/**
 * Asks before it deletes a member, and then leaves the member's page. After a refusal the page stays. Mount it with the
 * page: the user may close the question before the answer comes.
 */
export function DeleteMember({ isOpen, familyMemberId, name, relation, onClose }: DeleteMemberProps) {
  const dispatch = useAppDispatch();
  const [isBusy, run] = useBusy();

  const remove = async () => {
    callTrackEvent('Delete Family member Clicked', { Relation: relation, Name: name });
    if (!(await dispatch(deleteFamilyMemberApi(familyMemberId)))) return false;
    appNotification('success', 'Family Member Deleted', '');
    callTrackEvent('FM_delete', { FM_relationship: relation, FM_name: name });
    return true;
  };

  if (!isOpen) return null;
  return (
    <SheetLayer onClose={onClose} tapCloses>
      <View role="alertdialog" aria-label="Delete member" style={styles.dialog}>
        <Modal
          title="Are you sure your want to delete?"
          description="If you delete this member, you won't have access to tracking and managing their insurance."
          onClose={onClose}
          buttons={[
            { text: 'Cancel', variant: 'blueBorder', flex: 1, onPress: () => !isBusy && onClose() },
            {
              text: 'Yes, Delete',
              variant: 'blue',
              flex: 3,
              loading: isBusy,
              onPress: () => run(remove, { leave: (isGone) => isGone && leaveScreen() }),
            },
          ]}
        />
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  dialog: { margin: 16, padding: 16, paddingTop: 0, borderRadius: 20, backgroundColor: '#FFF' },
});
