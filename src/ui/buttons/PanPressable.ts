/** A pressable whose taps arrive inside a view that is swiped. */
export { Pressable as PanPressable } from 'react-native-gesture-handler';
