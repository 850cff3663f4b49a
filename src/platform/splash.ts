import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export interface Splash {
  hide(): void;
}

// Loading this module keeps the picture up until the app takes it away.
preventAutoHideAsync().catch(() => undefined);

export const splash: Splash = { hide };
