import { AppState } from 'react-native';

export type AppStatus = 'active' | 'inactive' | 'background';

export interface AppStateModule {
  current(): AppStatus;
  /** Gives the function that ends it. */
  onChange(listener: (status: AppStatus) => void): () => void;
}

// Right after the start the phone may not have said yet where the app is, and Android knows more states than the app.
const known = (status?: string | null): AppStatus =>
  status === 'background' || status === 'inactive' ? status : 'active';

export const appState: AppStateModule = {
  current: () => known(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(known(status)));
    return () => subscription.remove();
  },
};
