import { forgetSaved, restore, stopSaving, tokenOf } from './saving';

/**
 * The tabs of a browser share what is saved. Once another one has logged out or signed somebody else in, this one
 * starts anew: it must neither show nor save again what belongs to the person before.
 */
export function followOtherTabs(token: () => string) {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (!key?.endsWith('root.authState')) return;
    const found = tokenOf(restore(['authState']));
    // Tabs see each other's changes late. If this one still finds its own session after a logout, it wrote that itself.
    const saved = newValue === null && found === token() ? '' : found;
    if (saved === token()) return;
    stopSaving();
    // The same goes for all else that it has just saved. What somebody who has signed in meanwhile saves, stays.
    if (!saved) forgetSaved();
    window.location.reload();
  });
}
