import { useLayoutEffect, useRef } from 'react';
import type { InertProps } from './Inert';

/** In the browser the Tab key stays out of it as well. The focus comes back to where it was when it became inert. */
export function Inert({ children, when }: InertProps) {
  const layer = useRef<HTMLDivElement>(null);
  const focused = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (when) {
      const element = document.activeElement as HTMLElement | null;
      focused.current = layer.current?.contains(element) ? element : null;
    } else focused.current?.focus({ preventScroll: true });
  }, [when]);

  return (
    <div ref={layer} inert={when} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
