import { useEffect, useRef, useState } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';
import { type AlertNotice, type AlertStage, raiseAlert } from './raiseAlert';

/** The alert of the SOS home: one at a time. */
export function useAlert() {
  const [stage, setStage] = useState<AlertStage>('idle');
  const [notice, setNotice] = useState<AlertNotice>();
  const end = useRef<() => void>(undefined);

  useEffect(() => () => end.current?.(), []);

  const show = (next: AlertStage) => {
    if (next === 'idle') end.current = undefined;
    setStage(next);
  };

  const raise = () => {
    if (end.current) return;
    const { emergencyContactDetails } = store.getState().sosHomePageState.sosHomePageDetails;
    callTrackEvent('SOS_SOS_button_clicked', {
      SOS_Emergency_contact_added: emergencyContactDetails?.length ? 'Yes' : 'No',
    });
    setNotice(undefined);
    end.current = raiseAlert(show, setNotice);
  };

  const close = () => {
    callTrackEvent('SOS_message_cancel_button', {});
    end.current?.();
  };

  return { stage, notice, raise, close, closeNotice: () => setNotice(undefined) };
}
