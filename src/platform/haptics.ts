import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

/** A phone that can't, or may not, stays silent. */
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
