import Toast from 'react-native-toast-message';

const SHOWN_FOR = 3000;

let hiding: ReturnType<typeof setTimeout> | undefined;

function hide() {
  clearTimeout(hiding);
  Toast.hide();
}

/** Shows the app's one toast. It hides three seconds after the latest call, or when tapped. */
export function appNotification(type: 'success' | 'error', text1: string, text2 = '') {
  clearTimeout(hiding);
  hiding = setTimeout(hide, SHOWN_FOR);
  Toast.show({ type, text1, text2, autoHide: false, swipeable: false, onPress: hide });
}
