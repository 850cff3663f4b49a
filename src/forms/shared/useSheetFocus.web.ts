import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** For the first control of a sheet: who opened it with the keyboard goes on inside it, and where they were afterwards. */
export function useSheetFocus() {
  const first = useRef<ViewInstance>(null);
  useEffect(() => {
    const opener = document.activeElement;
    first.current?.focus();
    return () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, []);
  return first;
}
