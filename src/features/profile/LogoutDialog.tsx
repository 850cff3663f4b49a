import { resetStore } from '@/store/actions';
import { Dialog } from '@/ui/Dialog';

interface LogoutDialogProps {
  onClose: () => void;
  /** The way out of the account rests. */
  isWaiting?: boolean;
}

export function LogoutDialog({ onClose, isWaiting }: LogoutDialogProps) {
  const logOut = () => {
    onClose();
    resetStore(true);
  };
  return (
    <Dialog
      title="Are you sure you want to logout?"
      onClose={onClose}
      buttons={[
        { text: 'Cancel', variant: 'blueBorder', flex: 1, onPress: onClose },
        { text: 'Yes, log out', variant: 'blue', flex: 2, loading: isWaiting, onPress: logOut },
      ]}
    />
  );
}
