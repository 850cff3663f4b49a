import { Suspense, useEffect, useState } from 'react';
import { type Notification, notifications, shownNotification } from '@/api/appNotification';
import { speak } from '@/platform/reader';
import { lazyUntilLoaded } from '@/ui/lazyUntilLoaded';

const loadToast = async () => (await import('./Toast')).Toast;
const Toast = lazyUntilLoaded(loadToast);

/** In milliseconds. The first screen loads first, but a toast about a lost connection must not need one. */
const LOAD_AFTER = 300;

/** Shows the messages of `appNotification` above everything else. It doesn't need the store. */
export function Toasts() {
  const [notification, setNotification] = useState<Notification>();
  const [isNeeded, setIsNeeded] = useState(false);

  useEffect(() => {
    const hear = (next: Notification | undefined) => {
      setNotification(next);
      if (!next) return;
      setIsNeeded(true);
      // The toast hides before a phone's screen reader could reach it.
      speak(`${next.text1} ${next.text2}`.trim());
    };
    hear(shownNotification());
    return notifications.on(hear);
  }, []);

  useEffect(() => {
    const timer = setTimeout(() => loadToast().catch(() => undefined), LOAD_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return (
    isNeeded && (
      <Suspense fallback={null}>
        <Toast notification={notification} />
      </Suspense>
    )
  );
}
