import { NavigationContext } from '@react-navigation/native';
import { AlertOverlay } from './AlertOverlay';
import { AlertSheet } from './AlertSheet';
import type { useAlert } from './useAlert';

type AlertProps = Pick<ReturnType<typeof useAlert>, 'stage' | 'notice' | 'close' | 'closeNotice'>;

/** Draws an alert above all screens: no screen that opens meanwhile may hide the alert's outcome. */
export const Alert = ({ stage, notice, close, closeNotice }: AlertProps) => (
  <NavigationContext.Provider value={undefined}>
    {stage !== 'idle' && <AlertOverlay stage={stage} onClose={close} />}
    {notice && <AlertSheet {...notice} onClose={closeNotice} />}
  </NavigationContext.Provider>
);
