import type { ReactNode } from 'react';

/** The browser needs none, and the gesture system stays out of the page until something is swiped. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
