import { getpushSOSEmergency } from '@/api';
import { appNotification } from '@/api/appNotification';
import { sameSession } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';
import { getSosMessageApi, store } from '@/store';

/** "preparing" asks for the message, "counting" is the time to cancel, and "sent" is what the server has confirmed. */
export type AlertStage = 'idle' | 'preparing' | 'counting' | 'sending' | 'sent';

export interface AlertNotice {
  title: string;
  text: string;
}

/** In milliseconds. */
const POSITION_WAIT = 5000;
const POSITION_AGE = 600_000;
const MESSAGE_WAIT = 5000;
export const COUNTDOWN = 8200;
const SEND_WAIT = 15_000;
const SENT_SHOWN = 3000;

/** The server's refusals, by its words. */
const refusals: Partial<Record<string, AlertNotice>> = {
  'SOS push reached max count for this month': {
    title: 'Limit exceeded',
    text: 'You can use SOS up to three times a month',
  },
  'No SOS details present for this client': {
    title: 'Contacts not found',
    text: 'Add your emergency contacts to reach out to them in case of urgency',
  },
};

const unsent: AlertNotice = {
  title: 'Message may not have been sent',
  text: 'Call your emergency contacts',
};

/** The result of `step` if it comes in time; nothing after a failure or a late answer. */
const within = <Result>(wait: number, step: Promise<Result>) =>
  Promise.race([
    step.catch(() => undefined),
    new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), wait)),
  ]);

/** Never asks for the permission: the phone's prompt would stand in the way. */
async function findPhone() {
  if ((await permissions.check('location')) !== 'granted') return undefined;
  return position.current({ timeout: POSITION_WAIT, maximumAge: POSITION_AGE });
}

async function prepare() {
  const { latitude, longitude } = (await within(POSITION_WAIT, findPhone())) ?? {};
  const ask = () => store.dispatch(getSosMessageApi(latitude, longitude));
  const reply = await within(MESSAGE_WAIT, ask());
  const { status, data } = reply?.response ?? {};
  if (status === 400) return refusals[String(data?.data)];
  // The server names the last place that it knows in the alert. Without this request, that is the place of an earlier
  // one.
  if (reply && reply.status !== 200) ask().catch(() => undefined);
  return undefined;
}

/**
 * One alert, from the press to its outcome. The message goes out once: when the countdown is over, or as soon as the
 * app leaves the screen, because phones stop timers then. A user who presses SOS and then phones somebody must not stop
 * it.
 */
export function raiseAlert(show: (stage: AlertStage) => void, showNotice: (notice: AlertNotice) => void) {
  const isCurrent = sameSession();
  let isClosed = false;
  let isSending = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const close = () => {
    if (isClosed) return;
    isClosed = true;
    clearTimeout(timer);
    stopWatching();
    show('idle');
  };

  /** Cancels the alert before it is sent. Later it only closes the overlay, and the outcome is shown all the same. */
  const dismiss = () => {
    callTrackEvent('SOS_message_cancel_button', {});
    close();
  };

  const send = async () => {
    if (isClosed || isSending) return;
    isSending = true;
    clearTimeout(timer);
    stopWatching();
    show('sending');
    // Read within the wait too: an answer that can't be read is none. A session that has run out sends nothing.
    const isSent =
      isCurrent() &&
      (await within(
        SEND_WAIT,
        getpushSOSEmergency().then(({ status, data }) => status === 200 && Boolean(data.status)),
      ));
    if (!isSent) {
      close();
      showNotice(unsent);
    } else if (isClosed) {
      appNotification('success', 'Message sent to emergency contacts');
    } else {
      show('sent');
      timer = setTimeout(dismiss, SENT_SHOWN);
    }
  };

  const stopWatching = appState.onChange((status) => {
    if (status === 'background') void send();
  });

  show('preparing');
  void prepare().then((refusal) => {
    if (isClosed || isSending) return;
    if (refusal) {
      close();
      showNotice(refusal);
    } else {
      show('counting');
      timer = setTimeout(send, COUNTDOWN);
    }
  });
  /** Whatever takes the screen away, the user has not cancelled. */
  const leave = () => {
    void send();
    close();
  };
  return { dismiss, leave };
}
