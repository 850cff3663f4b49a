import { forgetSaved, restore, stopSaving, tokenOf } from './saving';

/**
 * The tabs of a browser share the saved data. If another tab logs out or signs in as another user, this tab reloads: it
 * must neither show nor save the earlier user's data any more.
 */
export function followOtherTabs(token: () => string) {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (!key?.endsWith('root.authState')) return;
    const found = tokenOf(restore(['authState']));
    // Tabs see each other's changes late. If this tab still finds its own session after a logout, it has saved that
    // itself.
    const saved = newValue === null && found === token() ? '' : found;
    if (saved === token()) return;
    stopSaving();
    // It may also have saved other data, which has to go. The data of a user who has signed in meanwhile stays.
    if (!saved) forgetSaved();
    window.location.reload();
  });
}
