import { Suspense, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '@/common/clock';
import { latest, sameSession } from '@/common/session';
import { deviceLock } from '@/platform/deviceLock';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { Overlay } from '@/ui/Overlay';
import { useAppStatus } from '@/ui/useAppStatus';
import { latePrompt } from './latePrompt';
import { useIsSignedIn } from './useIsSignedIn';

const LockDialog = latePrompt('LockDialog');

/** The app locks when it was in the background for this long. */
const LOCK_AFTER = 300_000;

/** In milliseconds. After that the dialog is drawn beneath the phone's prompt: the prompt may never have come. */
const PROMPT = 3000;

/**
 * The app lock: a signed-in user passes the phone's own authentication at every start and after a long absence.
 * `phoneLoginAccess` says that it is passed; it is false when the app starts.
 */
export function LocalAuth() {
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const isUnlocked = useAppSelector(({ authState }) => authState.phoneLoginAccess);
  const appStatus = useAppStatus();
  const [step, setStep] = useState<'checking' | 'prompting' | 'waiting'>('checking');
  const [error, setError] = useState('');
  const leftAt = useRef(0);
  const [begin] = useState(latest);
  const isAsking = useRef(false);
  const isPromptOpen = useRef(false);
  const leftDuringPrompt = useRef(false);

  const unlock = async () => {
    const isLatest = begin();
    const isCurrent = sameSession();
    isAsking.current = true;
    setStep('checking');
    // A phone without a lock, or one that can't tell whether it has a lock, opens the app.
    let hasPassed = !(await deviceLock.isEnrolled().catch(() => false));
    if (!isLatest()) return;
    if (!hasPassed) {
      setStep('prompting');
      setError('');
      isPromptOpen.current = true;
      hasPassed = await deviceLock.authenticate().catch(() => false);
    }
    if (!isLatest()) return;
    isAsking.current = false;
    isPromptOpen.current = false;
    if (!isCurrent()) return;
    if (hasPassed) dispatch(action.authAction.setLocalAuth(true));
    setError(hasPassed ? '' : 'Authentication failed, please try again');
    setStep('waiting');
  };

  /** The button of the dialog. A prompt that has given no answer ends here. */
  const unlockAnew = () => {
    if (isAsking.current) deviceLock.cancel().catch(() => undefined);
    void unlock();
  };

  useEffect(() => {
    if (step === 'waiting') return;
    const timer = setTimeout(() => setStep('waiting'), PROMPT);
    return () => clearTimeout(timer);
  }, [step]);

  useEffect(() => {
    if (appStatus !== 'active') {
      // The prompt itself takes the app out of the foreground, and the return from it must not ask again.
      leftDuringPrompt.current ||= isPromptOpen.current;
      if (appStatus === 'background' && !isPromptOpen.current) leftAt.current ||= now();
      return;
    }
    const absence = leftAt.current ? now() - leftAt.current : 0;
    const isBackFromPrompt = leftDuringPrompt.current;
    leftAt.current = 0;
    leftDuringPrompt.current = false;

    if (isUnlocked && absence >= LOCK_AFTER) dispatch(action.authAction.setLocalAuth(false));
    else if (!isSignedIn || isUnlocked) deviceLock.cancel().catch(() => undefined);
    else if (!isBackFromPrompt && !isAsking.current) unlock();
  }, [appStatus, isSignedIn, isUnlocked]);

  if (!isSignedIn || isUnlocked) return null;
  return (
    <Overlay layer="lock">
      <View style={styles.cover}>
        {/* The cover is drawn at once, even if its dialog's file has yet to load. */}
        <Suspense fallback={null}>
          {step !== 'prompting' && appStatus === 'active' && (
            <LockDialog isChecking={step === 'checking'} error={error} onUnlock={unlockAnew} />
          )}
        </Suspense>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  // Opaque, so that nothing beneath can be read.
  cover: { flex: 1, backgroundColor: '#010918' },
});
