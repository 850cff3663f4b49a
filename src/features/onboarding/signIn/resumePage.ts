import { INITIAL_SCREEN_MAP } from '@/common/constants';
import { openHome, replaceStack } from '@/navigation/navigation';

/** A user who has just signed in doesn't see the slides again. */
const LOGIN_RESUME_MAP = { ...INITIAL_SCREEN_MAP, Onboarding_3_Carsousel: 'Achor' } as const;

type ResumeRoute = (typeof LOGIN_RESUME_MAP)[keyof typeof LOGIN_RESUME_MAP];

/** Goes on where the user stopped; a page that leads nowhere, or none, means the home. */
export function openResumePage(page = '') {
  const route = (LOGIN_RESUME_MAP as Partial<Record<string, ResumeRoute>>)[page];
  if (!route || route === 'Dashboard') openHome();
  else replaceStack(route);
}
