import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

/** Without effect on a phone that can't vibrate, or may not. */
export const haptics = {
  light() {
    impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
  },
  medium() {
    impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined);
  },
  /** Something is missing or wrong. */
  warning() {
    notificationAsync(NotificationFeedbackType.Warning).catch(() => undefined);
  },
};
