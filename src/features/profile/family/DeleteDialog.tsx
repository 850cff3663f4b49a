import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import { deleteFamilyMemberApi, useAppDispatch } from '@/store';
import { Dialog } from '@/ui/Dialog';
import { useBusy } from '@/ui/useBusy';

interface DeleteDialogProps {
  familyMemberId: Id;
  onDeleted: (familyMemberId: Id) => void;
  onClose: () => void;
}

/** Closes after a refusal too, whose message has been shown. */
export function DeleteDialog({ familyMemberId, onDeleted, onClose }: DeleteDialogProps) {
  const dispatch = useAppDispatch();
  const [isBusy, run] = useBusy();
  const remove = async () => {
    if (!(await dispatch(deleteFamilyMemberApi(familyMemberId)))) return;
    onDeleted(familyMemberId);
    appNotification('success', 'success', 'Family Member Deleted');
  };

  return (
    <Dialog
      title="Are you sure your want to delete?"
      description="If you delete this member, you won't have access to tracking and managing their insurance."
      onClose={onClose}
      buttons={[
        { text: 'Cancel', variant: 'blueBorder', flex: 1, onPress: () => !isBusy && onClose() },
        {
          text: 'Yes, Disable',
          variant: 'blue',
          flex: 3,
          loading: isBusy,
          hasArrow: true,
          onPress: () => run(remove, { show: onClose }),
        },
      ]}
    />
  );
}
