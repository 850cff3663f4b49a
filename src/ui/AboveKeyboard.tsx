import { createContext, useContext, useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardEvent, View, type ViewProps } from 'react-native';
import { stretch } from '@/platform/frame';
import { platformName } from '@/platform/platformName';

const isIos = platformName() === 'ios';

const IsAbove = createContext(false);

/**
 * A page or sheet that ends above the keyboard of an iPhone, with the buttons below its form. On Android the whole app does,
 * and this adds nothing. React Native's own view for it leaves too little room where the app is stretched.
 */
export function AboveKeyboard({ style, ...props }: ViewProps) {
  const [paddingBottom, setPadding] = useState(0);
  useEffect(() => {
    if (!isIos) return;
    /** `top` is in the window. An iPhone whose keyboard fades says 0 if there is none. */
    const follow = (event: KeyboardEvent, top: number) => {
      Keyboard.scheduleLayoutAnimation(event);
      setPadding(top && (Dimensions.get('window').height - top) / stretch());
    };
    const shown = Keyboard.addListener('keyboardWillShow', (event) => follow(event, event.endCoordinates.screenY));
    const hidden = Keyboard.addListener('keyboardWillHide', (event) => follow(event, 0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return (
    <IsAbove value={isIos}>
      <View {...props} style={[style, { paddingBottom }]} />
    </IsAbove>
  );
}

export const useIsAboveKeyboard = () => useContext(IsAbove);
