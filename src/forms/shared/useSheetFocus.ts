import { useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** For the first control of a sheet. A phone has no focus to move there. */
export const useSheetFocus = () => useRef<ViewInstance>(null);
