import type { RootState } from '@/store';

/** What the server says about the first section of this name. */
export const layoutEntry =
  (name: string) =>
  ({ homeState }: RootState) =>
    Array.isArray(homeState.layout) ? homeState.layout.find((section) => section?.sectionName === name) : undefined;
