import { lazy } from 'react';

/** `window.vantiro.open('UiKit')` shows every shared component and input, unless the build leaves the page out. */
export const UiKit =
  process.env.EXPO_PUBLIC_UI_KIT === 'off'
    ? undefined
    : lazy(async () => ({ default: (await import('@/features/ui-kit/UiKitPages')).UiKitPages }));
