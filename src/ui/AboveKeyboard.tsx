import { createContext, useContext, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, useWindowDimensions, View, type ViewProps } from 'react-native';
import { stretch } from '@/platform/frame';
import { platformName } from '@/platform/platformName';

const isIos = platformName() === 'ios';

const IsAbove = createContext(false);

/**
 * A page or sheet that ends above the keyboard of an iPhone, with the buttons below its form. On Android the whole app does,
 * and this adds nothing. React Native's own view for it leaves too little room where the app is stretched.
 */
export function AboveKeyboard({ style, ...props }: ViewProps) {
  const window = useWindowDimensions();
  /** Where the keyboard begins in the window. An iPhone whose keyboard fades says 0 if there is none. */
  const [top, setTop] = useState(0);
  const paddingBottom = top && (window.height - top) / stretch(window);

  useEffect(() => {
    if (!isIos) return;
    const follow = (event: KeyboardEvent, next: number) => {
      Keyboard.scheduleLayoutAnimation(event);
      setTop(next);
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
