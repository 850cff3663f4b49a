import { getChatBoxData, getSosHomeDetails, type Outcome } from '@/api';
import type { SosHomeDetails } from '@/api/types/sos';
import { inTime } from '@/common/inTime';
import { latest } from '@/common/session';
import { action, store } from '..';
import { showFailure } from '../notices';
import { dispatch } from './request';

const sosRecord = latest();
const hasLists = (details: SosHomeDetails) => Object.values(details).some(Array.isArray);

/** Loads the SOS record and stores it. A save needs the answer, however long that takes. */
export async function askSosDetails(): Promise<{ reply?: Outcome<unknown>; details?: SosHomeDetails }> {
  const isLast = sosRecord();
  const reply = await getSosHomeDetails();
  const found = reply.data?.data;
  const held = store.getState().sosHomePageState.sosHomePageDetails;
  // The reply says that there are contacts, and lacks them all.
  const isBroken = found?.sosContactsAdded && hasLists(held) && !hasLists(found);
  if (reply.status !== 200 || !reply.data.status || isBroken) return { reply };
  // A user without a record gets a reply without data. A stored record stays.
  const details = found ?? held;
  if (isLast()) dispatch(action.sosHomeAction.sosHomePageData(details));
  return { details };
}

/**
 * Loads the SOS record, stores it and gives it. After a failure the stored one stays: it holds the emergency contacts,
 * which are needed most when the network is not there.
 */
export async function loadSosDetails(onFailure?: (reply: Outcome<unknown> | undefined) => void) {
  const { reply, details } = (await inTime(askSosDetails())) ?? {};
  if (!details) onFailure?.(reply);
  return details;
}

function screenFor({ paymentDone, sosContactsAdded, sosIsSkip }: SosHomeDetails) {
  if (sosContactsAdded || (paymentDone && sosIsSkip)) return 'SosHomeScreen';
  return paymentDone ? 'SetupSOS' : 'SosLanding';
}

/**
 * Gives the SOS screen that fits the user, with the record that decides it, or nothing after a failure, which is shown.
 * Held contacts decide at once, and their screen loads them anew.
 */
export async function findSosScreen() {
  const held = store.getState().sosHomePageState.sosHomePageDetails;
  const details = screenFor(held) === 'SosHomeScreen' ? held : await loadSosDetails(showFailure);
  return details && ({ screen: screenFor(details), details } as const);
}

/**
 * Loads the script of the emergency chat, and gives the reply. After a failure, which gives nothing, the stored one
 * stays.
 */
export async function loadSosChat() {
  const reply = await getChatBoxData();
  const script = reply.status === 200 && reply.data.status ? reply.data.data : undefined;
  if (!script) return undefined;
  dispatch(action.sosSupportAction.fetchSosSupport(script));
  return reply;
}
