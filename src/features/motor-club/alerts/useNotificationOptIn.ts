import { useEffect, useEffectEvent, useState } from 'react';
import { now } from '@/common/clock';
import { action, useAppDispatch, useAppSelector } from '@/store';

interface Pending {
  since: number;
  onAllowed: () => void;
}

/** Asks for the permission to notify before a step that needs it. The first value is true until it is answered. */
export function useNotificationOptIn() {
  const dispatch = useAppDispatch();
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
    dispatch(
      action.permissionAction.stateChange({
        hasLock: true,
        parmissionType: 'notification',
        permissionOptInTrigger: true,
        title: 'Stay on top of your insurance game!',
        description: 'Enable notification to recieve timely notifications',
        triggerTime: since,
      }),
    );
    setPending({ since, onAllowed });
  };
  return [pending !== undefined, ask] as const;
}
