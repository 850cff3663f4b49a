import { restore, stopSaving } from './saving';

type Saved = { authState?: { authToken?: string } };

/**
 * The tabs of a browser share what is saved. Once another one has logged out or signed somebody else in, this one
 * starts anew: it must neither show nor save again what belongs to the person before.
 */
export function followOtherTabs(token: () => string) {
  window.addEventListener('storage', ({ key }) => {
    if (!key?.endsWith('root.authState')) return;
    const { authState }: Saved = restore(['authState']);
    if ((authState?.authToken ?? '') === token()) return;
    stopSaving();
    window.location.reload();
  });
}
