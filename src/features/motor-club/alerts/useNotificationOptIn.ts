import { useEffect, useEffectEvent, useState } from 'react';
import { now } from '@/common/clock';
import { useAppSelector } from '@/store';
import { offerNotifications } from '@/store/actions';

interface Pending {
  since: number;
  onAllowed: () => void;
}

/** Asks for the permission to notify before a step that needs it. The first value is true until it is answered. */
export function useNotificationOptIn() {
  const { permissions, permissionUpdated } = useAppSelector(({ permissionState }) => permissionState);
  const [pending, setPending] = useState<Pending>();
  const isAnswered = pending !== undefined && permissionUpdated > pending.since;

  const goOn = useEffectEvent(() => {
    setPending(undefined);
    if (permissions.notification) pending?.onAllowed();
  });
  useEffect(() => {
    if (isAnswered) goOn();
  }, [isAnswered]);

  const ask = (onAllowed: () => void) => {
    const since = now();
    offerNotifications('Enable notification to recieve timely notifications', { triggerTime: since });
    setPending({ since, onAllowed });
  };
  return [pending !== undefined, ask] as const;
}
