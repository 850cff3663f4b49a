import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** For the first control of a sheet: it takes the keyboard's focus, which goes back when the sheet closes. */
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
