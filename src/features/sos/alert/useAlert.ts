import { useEffect, useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';
import { type AlertNotice, type AlertStage, raiseAlert } from './raiseAlert';

/** The alert of the SOS home: one at a time. */
export function useAlert() {
  const [stage, setStage] = useState<AlertStage>('idle');
  const [notice, setNotice] = useState<AlertNotice>();
  const running = useRef<ReturnType<typeof raiseAlert>>(undefined);
  const isGone = useRef(false);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      running.current?.leave();
    };
  }, []);

  const show = (next: AlertStage) => {
    if (next === 'idle') running.current = undefined;
    setStage(next);
  };

  const showNotice = (next: AlertNotice) => {
    if (isGone.current) appNotification('error', next.title, next.text);
    else setNotice(next);
  };

  const raise = () => {
    if (running.current) return;
    const { emergencyContactDetails } = store.getState().sosHomePageState.sosHomePageDetails;
    callTrackEvent('SOS_SOS_button_clicked', {
      SOS_Emergency_contact_added: emergencyContactDetails?.length ? 'Yes' : 'No',
    });
    setNotice(undefined);
    running.current = raiseAlert(show, showNotice);
  };

  return { stage, notice, raise, close: () => running.current?.dismiss(), closeNotice: () => setNotice(undefined) };
}
