import { useEffect, useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { sameSession } from '@/common/session';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store';
import { asyncGetOnboardingLatestStatusAction } from '@/store/actions';
import { fontsReady } from './fonts';
import { openLink } from './openLink';
import { patience } from './patience';

/**
 * Whether the app knows on which page to open. For a signed-in user, the back-end names the page at which onboarding
 * has to go on. The saved page counts if a link opens a screen, or if the back-end takes too long. Once true, the value
 * stays true: after a later sign-in the page is asked for again, but nothing waits for it.
 */
export function useStartGate() {
  const authToken = useAppSelector(({ authState }) => authState.authToken);
  const [isOpen, setIsOpen] = useState(false);
  const isLaunch = useRef(true);

  useEffect(() => {
    const launchLink = isLaunch.current ? links.launchLink().catch(() => null) : null;
    isLaunch.current = false;
    const open = () => setIsOpen(true);
    if (!authToken) {
      fontsReady.then(open);
      return;
    }
    const isCurrent = sameSession();
    const findPage = async () => {
      const link = await launchLink;
      // A token that has expired ends the session as soon as anything is asked with it.
      if (!isCurrent()) return;
      if (!link || !openLink(link)) await asyncGetOnboardingLatestStatusAction();
    };
    const page = findPage().catch(() => appNotification('error', 'App Error', 'initial apis error'));
    Promise.race([page, patience()])
      .then(() => fontsReady)
      .then(open);
  }, [authToken]);

  return isOpen;
}
