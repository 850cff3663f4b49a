import type { Screen } from './feature';

/** The development page of the shared components. No phone has it. */
export const UiKit: Screen | undefined = undefined;
