import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { navigationRef } from '@/navigation/navigation';
import { frame, restart } from '@/platform/frame';
import { links } from '@/platform/links';
import { useOverlayOpen } from '@/ui/Overlay';
import { useKeyboardStatus } from '@/ui/useKeyboardStatus';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** In milliseconds, for whoever still moves the border between two apps. */
const SETTLED = 1000;

/**
 * In a window of another width, the app is stretched. On the bare home it starts anew instead, to be drawn for that width:
 * here it begins anyway, and nothing gets lost.
 */
export function useNewWidth() {
  const { width, height } = useWindowDimensions();
  const isFocused = useScreenFocus();
  const hasSheet = useOverlayOpen();
  const isTyping = useKeyboardStatus();
  // A tablet that is laid on its side is turned back again.
  const isOnSide = width > height && height === frame.width;
  const isNew = width !== frame.width && !isOnSide;
  const mayRestart = isNew && isFocused && !hasSheet && !isTyping;

  useEffect(() => {
    if (!mayRestart) return;
    const begin = async () => {
      // A page beneath may be half filled in, and the link that has opened the app would open its page again.
      if (navigationRef.getRootState()?.index === 0 && !(await links.launchLink())) await restart();
    };
    const timer = setTimeout(() => begin().catch(() => undefined), SETTLED);
    return () => clearTimeout(timer);
  }, [mayRestart, width]);
}
