import { Suspense, useEffect, useState } from 'react';
import { sameSession } from '@/common/session';
import { setUserAttribute } from '@/platform/analytics';
import { permissions } from '@/platform/permissions';
import { action, store, useAppSelector } from '@/store';
import { takePosition } from '@/store/actions';
import { resetLocation } from '@/store/slices/maps';
import { useAppStatus } from '@/ui/useAppStatus';
import { useModelPriorityCheck } from '@/ui/useModelPriorityCheck';
import { latePrompt } from './latePrompt';
import { useUndisturbed } from './undisturbed';

const PermissionPrompt = latePrompt('PermissionPrompt');
const Notice = latePrompt('Notice');

/** In milliseconds, before the system is asked, and before it is asked again on the return from the settings. */
const PAUSE = 1000;

const { setPermissions, stopTrigger } = action.permissionAction;

const openSheet = (isOpen: boolean) =>
  store.dispatch(action.authAction.stateChange({ permissionPopupVisible: isOpen }));

/** The screen that raised the request waits for `permissionUpdated`, so this changes even without an answer. */
const release = () => store.dispatch(setPermissions({}));

/** After a refusal, the sheet asks once more if the request wants that. The user's answer there then counts. */
function refuse(type: 'notification' | 'location', isRequest: boolean) {
  const { hasLock } = store.getState().permissionState;
  if (isRequest) openSheet(hasLock);
  if (!isRequest || !hasLock) store.dispatch(setPermissions({ [type]: false }));
}

async function askForNotifications(isRequest: boolean, isCurrent: () => boolean) {
  const answer = await permissions.request('notification');
  if (!isCurrent()) return;
  if (answer === 'unavailable') {
    release();
    return;
  }
  const isGranted = answer === 'granted' || answer === 'limited';
  setUserAttribute('notification', isGranted);
  if (isGranted) store.dispatch(setPermissions({ notification: true }));
  else refuse('notification', isRequest);
}

/** Gives false when the position is allowed and can't be found. */
async function askForLocation(isRequest: boolean, isCurrent: () => boolean) {
  const outcome = await takePosition();
  if (!isCurrent()) return true;
  if (outcome === 'taken') store.dispatch(setPermissions({ location: true }));
  else if (outcome === 'notFound') release();
  else {
    if (outcome === 'unavailable') store.dispatch(resetLocation());
    refuse('location', isRequest);
  }
  return outcome !== 'notFound';
}

/**
 * Screens never ask the system for a permission. They raise a request in `permissionState`. This component asks the
 * system, stores the answer there, and offers the phone's settings after a refusal.
 */
export function PermissionHandler() {
  const { permissionOptInTrigger, parmissionType, hasLock, triggerTime, title, description } = useAppSelector(
    ({ permissionState }) => permissionState,
  );
  const isSheetOpen = useAppSelector(({ authState }) => authState.permissionPopupVisible);
  const mayShow = useModelPriorityCheck('PUSH_NOTIFICATION');
  const isUndisturbed = useUndisturbed();
  const appStatus = useAppStatus();
  const [wasInSettings, setWasInSettings] = useState(false);
  const [hasNoPosition, setHasNoPosition] = useState(false);

  const ask = async (isRequest: boolean) => {
    const isCurrent = sameSession();
    const type = store.getState().permissionState.parmissionType;
    store.dispatch(stopTrigger());
    try {
      if (type === 'notification') await askForNotifications(isRequest, isCurrent);
      else if (type === 'location') setHasNoPosition(!(await askForLocation(isRequest, isCurrent)));
    } catch {
      if (isCurrent()) release();
    }
  };

  useEffect(() => {
    if (!permissionOptInTrigger) return;
    const timer = setTimeout(() => ask(true), PAUSE);
    return () => clearTimeout(timer);
  }, [permissionOptInTrigger, parmissionType, hasLock, triggerTime]);

  useEffect(() => {
    if (!wasInSettings || appStatus !== 'active') return;
    const timer = setTimeout(() => {
      setWasInSettings(false);
      ask(false);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [wasInSettings, appStatus]);

  const deny = () => {
    store.dispatch(setPermissions({ [parmissionType]: false }));
    openSheet(false);
  };
  const allow = async () => {
    openSheet(false);
    try {
      await permissions.openSettings();
      setWasInSettings(true);
    } catch {
      release();
    }
  };

  if (!isUndisturbed) return null;
  return (
    <>
      {isSheetOpen && mayShow && (
        <Suspense fallback={null}>
          <PermissionPrompt
            type={parmissionType}
            title={title}
            description={description}
            onDeny={deny}
            onAllow={allow}
          />
        </Suspense>
      )}
      {hasNoPosition && (
        <Suspense fallback={null}>
          <Notice title="Error" text="Unable to fetch location" onClose={() => setHasNoPosition(false)} />
        </Suspense>
      )}
    </>
  );
}
