import { useEffect, useEffectEvent, useState } from 'react';
import { callGetDigilockerSyncDetailsApi, callGetDigilockerSyncStatusApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { DigiLockerConsent } from '@/api/types/policyImports';
import type { MemberId } from '@/common/members';
import { callTrackEvent } from '@/platform/analytics';
import { fetchDigiLockerData, fetchSyncStatus, useAppDispatch } from '@/store';
import { useBusy } from '../../useBusy';
import { useScreenFocus } from '../../useScreenFocus';

/** How long until the next question: each time, or with `isQuick` after each answer. */
const EVERY = 5000;
const PAUSE = 600;

export type DigiLockerOptions = {
  /** The member who owns the documents; without an id, the user. */
  familyMemberId?: MemberId;
  /** The vehicle whose policy is looked for. */
  vehicleId?: string | number | null;
  /** The user has allowed the access, and the import runs. */
  onSynced: () => void;
  /** The user has refused. The page has gone. */
  onDenied?: () => void;
  /** Logs "DigiLocker_access_status" with the user's answer; the sign-up logs an event of its own. */
  eventPrefix?: 'Onboarding_';
  /** Asks for the answer at once and again soon after each reply. */
  isQuick?: boolean;
};

export type DigiLocker = {
  /** The page on which the user allows or refuses, from the reply to `start` until the answer or `stop`. */
  consent?: DigiLockerConsent;
  loading: boolean;
  /** The page could not be loaded. The user has seen the error. */
  hasError: boolean;
  /** Asks for a new page each time; does nothing while it waits for one. */
  start: () => Promise<void>;
  stop: () => void;
};

const idle = { hasError: false };

/** Without the id the app couldn't ask for the answer, and the page would stay open for ever. */
const isComplete = (consent?: DigiLockerConsent | null) => Boolean(consent?.link && consent.transaction_id);

/**
 * The whole way to the user's DigiLocker: asks for the consent page, which `DigiLockerPage` shows, and then for the
 * user's answer until there is one. What comes after `stop`, or while another screen is in front, has no effect.
 */
export function useDigiLocker({
  familyMemberId,
  vehicleId,
  onSynced,
  onDenied,
  eventPrefix,
  isQuick = false,
}: DigiLockerOptions): DigiLocker {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const [flow, setFlow] = useState<Pick<DigiLocker, 'consent' | 'hasError'>>(idle);
  const [attempt, setAttempt] = useState(0);
  const [loading, run] = useBusy(attempt);
  const transactionId = flow.consent?.transaction_id;

  const requestConsent = async () => {
    if (isQuick) {
      const reply = await callGetDigilockerSyncDetailsApi({ familyMemberId, motorVehicleId: vehicleId }).catch(
        () => null,
      );
      return reply?.data.data;
    }
    const reply = await dispatch(fetchDigiLockerData(familyMemberId, vehicleId));
    const consent = reply?.status === 200 ? reply.data?.data : undefined;
    if (!isComplete(consent))
      appNotification('error', 'Something went wrong', 'DigiLocker did not open. Please try again');
    return consent;
  };

  const start = () => {
    setFlow(idle);
    return run(requestConsent, {
      show: (consent) => setFlow(consent && isComplete(consent) ? { ...idle, consent } : { hasError: true }),
    });
  };

  const stop = () => {
    setAttempt((count) => count + 1);
    setFlow(idle);
  };

  const readAnswer = useEffectEvent((id: string, isQuiet: boolean) =>
    isQuick ? callGetDigilockerSyncStatusApi(id, isQuiet).catch(() => undefined) : dispatch(fetchSyncStatus(id)),
  );

  const finish = useEffectEvent((id: string, isAllowed: boolean) => {
    stop();
    callTrackEvent(`${eventPrefix ?? ''}DigiLocker_access_status`, {
      DigiLocker_id: id,
      Status: isAllowed ? 'Allow' : 'Deny',
    });
    if (isAllowed) onSynced();
    else onDenied?.();
  });

  useEffect(() => {
    if (!transactionId || !isFocused) return;
    let isOver = false;
    let hasFailed = false;
    let timer: ReturnType<typeof setTimeout>;
    const ask = async () => {
      // A reply that hangs doesn't keep the next question back.
      if (!isQuick) timer = setTimeout(ask, EVERY);
      // Only the first of several failures in a row is shown.
      const reply = await readAnswer(transactionId, hasFailed);
      if (isOver) return;
      hasFailed = !reply;
      const answer = reply?.data?.data?.syncStatus;
      if (answer === 'SYNCED' || answer === 'DENIED') {
        isOver = true;
        clearTimeout(timer);
        finish(transactionId, answer === 'SYNCED');
      } else if (isQuick) timer = setTimeout(ask, PAUSE);
    };
    if (isQuick) ask();
    else timer = setTimeout(ask, EVERY);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [transactionId, isFocused, isQuick]);

  return { ...flow, loading, start, stop };
}
