/** In a browser the ordinary pressable works there too, so the page needn't load the gesture system. */
export { Pressable as PanPressable } from 'react-native';
