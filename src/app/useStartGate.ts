import { useEffect, useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { sameSession } from '@/common/session';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store';
import { asyncGetOnboardingLatestStatusAction } from '@/store/actions';
import { fontsReady } from './fonts';
import { openLink } from './openLink';

/**
 * Whether it is known where the app opens. For a signed-in user that takes the page where onboarding stands,
 * unless a link says where to go. Once open, the gate stays open: a later sign-in asks for the page again,
 * and nobody waits for it.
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
      if (link) openLink(link);
      else await asyncGetOnboardingLatestStatusAction();
    };
    findPage()
      .catch(() => {
        if (isCurrent()) appNotification('error', 'App Error', 'initial apis error');
      })
      .then(() => fontsReady)
      .then(open);
  }, [authToken]);

  return isOpen;
}
