export const haptics = {
  light() {
    navigator.vibrate?.(10);
  },
  medium() {
    navigator.vibrate?.(20);
  },
  warning() {
    navigator.vibrate?.([20, 60, 20]);
  },
};
