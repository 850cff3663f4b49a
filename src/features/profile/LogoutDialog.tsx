import { resetStore } from '@/store/actions';
import { Dialog } from '@/ui/Dialog';

export function LogoutDialog({ onClose }: { onClose: () => void }) {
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
        { text: 'Yes, log out', variant: 'blue', flex: 2, hasArrow: true, onPress: logOut },
      ]}
    />
  );
}
