import { restore, stopSaving, tokenOf } from './saving';

/**
 * The tabs of a browser share what is saved. Once another one has logged out or signed somebody else in, this one
 * starts anew: it must neither show nor save again what belongs to the person before.
 */
export function followOtherTabs(token: () => string) {
  window.addEventListener('storage', ({ key }) => {
    if (!key?.endsWith('root.authState')) return;
    if (tokenOf(restore(['authState'])) === token()) return;
    stopSaving();
    window.location.reload();
  });
}
