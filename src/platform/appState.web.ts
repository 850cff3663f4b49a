import type { AppStateModule } from './appState';
import { appStateChange, phone } from './browserPhone';

// A tab out of sight is an app in the background.
document.addEventListener('visibilitychange', () => {
  phone.appState = document.hidden ? 'background' : 'active';
});

export const appState: AppStateModule = {
  current: () => phone.appState,
  onChange: appStateChange.on,
};
