import type { OnboardingProgress } from '@/api/types/onboarding';
import { saveOnboardDetailsApi, showTryAgain, store } from '@/store';
import { hasSignedUp } from '@/store/slices/auth';

/**
 * Notes how far the sign-up has come, where a later start goes on, and gives whether the server knows it. Who has signed
 * up before, and follows a link here, starts on the home.
 */
export async function savePage(dropPage: string, more?: Partial<OnboardingProgress>) {
  const { authState } = store.getState();
  if (hasSignedUp(authState)) return true;
  const mobileNumber = authState.userDetails?.mobileNumber ?? '';
  const reply = await store.dispatch(saveOnboardDetailsApi({ mobileNumber, dropPage, question: null, ...more }));
  return reply?.data?.status === 1;
}

/** The home opens only once the server knows that the sign-up is over; a failure is told. */
export async function endSignUp() {
  const isSaved = await savePage('HotLeads_Page', { answers: null });
  if (!isSaved) showTryAgain();
  return isSaved;
}
