import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** A phone that can't, or may not, stays silent. */
export const haptics = {
  light() {
    impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
  },
};
