import { signal } from '@/platform/signal';

const SHOWN_FOR = 3000;

export interface Notification {
  type: 'success' | 'error';
  text1: string;
  text2: string;
}

/** Sent when the toast changes; without a notification the toast hides. */
export const notifications = signal<Notification | undefined>();

let shown: Notification | undefined;

/** The notification that stands now. It may have been sent before the toast was drawn for the first time. */
export const shownNotification = () => shown;

function show(next: Notification | undefined) {
  shown = next;
  notifications.send(next);
}

let hiding: ReturnType<typeof setTimeout> | undefined;

export function hideNotification() {
  clearTimeout(hiding);
  show(undefined);
}

let isCovered = false;

function hideLater() {
  clearTimeout(hiding);
  if (!isCovered) hiding = setTimeout(hideNotification, SHOWN_FOR);
}

/** While the splash covers the app, a toast doesn't hide: its three seconds begin when it can be seen. */
export function coverNotifications(isSplashUp: boolean) {
  isCovered = isSplashUp;
  hideLater();
}

/** Shows the app's one toast. It hides three seconds after the latest call, or when tapped. */
export function appNotification(type: Notification['type'], text1: string, text2 = '') {
  hideLater();
  show({ type, text1, text2 });
}
