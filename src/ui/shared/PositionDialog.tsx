import { permissions } from '@/platform/permissions';
import type { PositionOutcome } from '@/store/actions';
import { AlertModal } from '../AlertModal';

export interface PositionDialogProps {
  outcome: PositionOutcome | undefined;
  /** Called by each button: forget the outcome. */
  onClose: () => void;
}

/**
 * Explains the outcomes "refused" and "notFound" of `takePosition`. The host takes the position anew when the user
 * is back from the settings.
 */
export function PositionDialog({ outcome, onClose }: PositionDialogProps) {
  if (outcome === 'refused') {
    return (
      <AlertModal
        visible
        title="Location Permission"
        description={
          'Allow "Vantiro" to use your location? Turning on location services allows us to show you emergency places nearby.'
        }
        cancelButton={{ text: 'Cancel', onPress: onClose }}
        confirmButton={{
          text: 'Open Settings',
          variant: 'blue',
          onPress: () => {
            onClose();
            return permissions.openSettings();
          },
        }}
      />
    );
  }
  return (
    <AlertModal
      visible={outcome === 'notFound'}
      title="Error"
      description="Unable to fetch location"
      confirmButton={{ text: 'OK', variant: 'black', onPress: onClose }}
    />
  );
}
