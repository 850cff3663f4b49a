import type { ReactNode } from 'react';

/** The browser needs no root. Without one, the gesture system loads only with the first part that can be swiped. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
