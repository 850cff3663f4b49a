import type { OnboardingProgress } from '@/api/types/onboarding';
import { saveOnboardDetailsApi, showTryAgain, store } from '@/store';
import { hasSignedUp } from '@/store/slices/auth';

/**
 * Saves how far the sign-up has come: a later start goes on from there. Gives whether the server has accepted it, or
 * nothing without an answer. A user who has signed up before, and follows a link here, starts on the home.
 */
export async function savePage(dropPage: string, more?: Partial<OnboardingProgress>) {
  const { authState } = store.getState();
  if (hasSignedUp(authState)) return true;
  const mobileNumber = authState.userDetails?.mobileNumber ?? '';
  const reply = await store.dispatch(saveOnboardDetailsApi({ mobileNumber, dropPage, question: null, ...more }));
  return reply?.data && reply.data.status === 1;
}

/** Ends the sign-up on the server, and gives whether it did. A failure is shown. */
export async function endSignUp() {
  const isSaved = await savePage('HotLeads_Page', { answers: null });
  if (!isSaved) showTryAgain();
  return isSaved;
}
