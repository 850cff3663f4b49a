import { createContext, useContext } from 'react';
import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { platformName } from '@/platform/platformName';

const IsAbove = createContext(false);

/** A page or sheet that ends above the keyboard of an iPhone. On Android the whole app does, and this adds nothing. */
export const AboveKeyboard = (props: ViewProps) => (
  <IsAbove value>
    <KeyboardAvoidingView {...props} behavior="padding" enabled={platformName() === 'ios'} />
  </IsAbove>
);

export const useIsAboveKeyboard = () => useContext(IsAbove);
