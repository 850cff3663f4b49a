export const haptics = {
  light() {
    navigator.vibrate?.(10);
  },
};
