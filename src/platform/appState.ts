import { AppState } from 'react-native';

export type AppStatus = 'active' | 'inactive' | 'background';

export interface AppStateModule {
  current(): AppStatus;
  /** Gives the function that ends it. */
  onChange(listener: (status: AppStatus) => void): () => void;
}

// Right after the start the state may be missing, and Android has more states than these three.
const known = (status?: string | null): AppStatus =>
  status === 'background' || status === 'inactive' ? status : 'active';

export const appState: AppStateModule = {
  current: () => known(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(known(status)));
    return () => subscription.remove();
  },
};
