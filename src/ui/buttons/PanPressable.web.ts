/** In the browser the ordinary one does, and the gesture system stays out of the page. */
export { Pressable as PanPressable } from 'react-native';
