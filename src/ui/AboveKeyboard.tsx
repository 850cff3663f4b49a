import { createContext, useContext } from 'react';
import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { platformName } from '@/platform/platformName';

const isIos = platformName() === 'ios';

const IsAbove = createContext(false);

/**
 * A page or sheet that ends above the keyboard of an iPhone, with the buttons below its form. On Android the whole app does,
 * and this adds nothing.
 */
export const AboveKeyboard = (props: ViewProps) => (
  <IsAbove value={isIos}>
    <KeyboardAvoidingView {...props} behavior="padding" enabled={isIos} />
  </IsAbove>
);

export const useIsAboveKeyboard = () => useContext(IsAbove);
