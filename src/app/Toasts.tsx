import { Suspense, useEffect, useState } from 'react';
import { firstNotification, type Notification, notifications } from '@/api/appNotification';
import { speak } from '@/platform/reader';
import { lazyUntilLoaded } from '@/ui/lazyUntilLoaded';

const loadToast = async () => (await import('./Toast')).Toast;
const Toast = lazyUntilLoaded(loadToast);

/** The first screen comes first; but a toast that tells of a lost connection must not need one. */
const LOAD_AFTER = 300;

/** Shows what `appNotification` is told, above everything else. It needs nothing of the store. */
export function Toasts() {
  const [notification, setNotification] = useState<Notification>();
  const [isNeeded, setIsNeeded] = useState(false);

  useEffect(() => {
    const hear = (next: Notification | undefined) => {
      setNotification(next);
      if (!next) return;
      setIsNeeded(true);
      // It is gone before a phone's screen reader could be led to it.
      speak(`${next.text1} ${next.text2}`.trim());
    };
    hear(firstNotification());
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
