import type { ReactNode } from 'react';
import { Inert } from './Inert';
import { useScreenFocus } from './useScreenFocus';

/** Around the screen of a tab. While another tab is shown, the screen keeps its state and can't be reached. */
export const TabLayer = ({ children }: { children: ReactNode }) => <Inert when={!useScreenFocus()}>{children}</Inert>;
