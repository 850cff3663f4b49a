import { Suspense, useEffect, useLayoutEffect, useState } from 'react';
import { callGetAppUpdateStatusApi } from '@/api';
import { ask } from '@/api/early';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { useModelPriorityCheck } from '@/ui/useModelPriorityCheck';
import { latePrompt } from './latePrompt';
import { patience } from './patience';
import type { LatestVersions } from './prompts';
import { undisturbed, useUndisturbed } from './undisturbed';
import { useIsSignedIn } from './useIsSignedIn';

const UpdatePrompt = latePrompt('UpdatePrompt');

/** The first two hold until the server has answered, or the start has waited long enough. */
export type AppUpdateStatus = 'checking' | 'update_type_checking' | 'normal_update' | 'force_update' | 'no_update';

type VersionReply = string | (LatestVersions & { status?: string }) | null | undefined;

const outcomes: Partial<Record<string, AppUpdateStatus>> = { Normal: 'normal_update', Force: 'force_update' };

type AppUpdateHandlerProps = {
  appUpdateStatus: AppUpdateStatus;
  setAppUpdateStatus: (status: AppUpdateStatus) => void;
};

/** Asks once per start whether this version may still be used, and offers or demands the update. */
export function AppUpdateHandler({ appUpdateStatus, setAppUpdateStatus }: AppUpdateHandlerProps) {
  const dispatch = useAppDispatch();
  const [versions, setVersions] = useState<LatestVersions>({});
  const { appUpdateOpen, phoneLoginAccess } = useAppSelector(({ authState }) => authState);
  const isSignedIn = useIsSignedIn();
  const mayShow = useModelPriorityCheck('APP_UPDATE');

  const settle = (status: AppUpdateStatus) => {
    dispatch(action.authAction.stateChange({ appUpdateOpen: status !== 'no_update' }));
    setAppUpdateStatus(status);
  };

  // The first screen waits for the answer, so this is the first request of a start.
  useLayoutEffect(() => {
    const check = async () => {
      const reply: VersionReply = (await ask(callGetAppUpdateStatusApi)).data?.data;
      const record = typeof reply === 'string' ? { status: reply } : (reply ?? {});
      setVersions(record);
      return outcomes[record.status ?? ''] ?? 'no_update';
    };
    const open = async () => {
      setAppUpdateStatus('update_type_checking');
      const outcome = check().catch(() => 'no_update' as const);
      const first = await Promise.race([outcome, patience()]);
      // Only a forced update keeps the first screen from opening.
      if (first === 'force_update') return settle(first);
      settle('no_update');
      // An optional update is offered above the first screen. A late answer is shown there too.
      const last = await outcome;
      if (last === 'no_update') return;
      await undisturbed();
      settle(last);
    };
    open();
  }, []);

  // An offer steps aside for a payment or an emergency, and doesn't keep other prompts waiting meanwhile.
  const isOffered = appUpdateStatus === 'normal_update';
  const isUndisturbed = useUndisturbed();
  useEffect(() => {
    if (isOffered) dispatch(action.authAction.stateChange({ appUpdateOpen: isUndisturbed }));
  }, [dispatch, isOffered, isUndisturbed]);

  const isForced = appUpdateStatus === 'force_update';
  // A forced update leaves no screen, so signed-out users have to see it too. They have nothing to unlock.
  const isShown = isForced ? phoneLoginAccess || !isSignedIn : appUpdateOpen && mayShow;

  return (
    isShown && (
      <Suspense fallback={null}>
        <UpdatePrompt
          isChecking={appUpdateStatus === 'checking' || appUpdateStatus === 'update_type_checking'}
          isForced={isForced}
          versions={versions}
          onDismiss={() => settle('no_update')}
        />
      </Suspense>
    )
  );
}
