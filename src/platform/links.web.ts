import { linkArrival, phone } from './browserPhone';
import type { Links } from './links';

/**
 * The path in the page's address is the link that starts the app. It is read once and removed from the address, so that
 * a reload is an ordinary start, and no personal data stays there.
 */
const { pathname, search } = window.location;
const path = pathname.replace(/^\/(deeplink\/?)?/, '');
const launchLink = path ? `vantiro://${path}${search}` : null;
window.history.replaceState(window.history.state, '', '/');

const schemeOf = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

/** A server's text must not run as a script of this page. */
const isHarmless = (url: string) => !['', 'javascript', 'data', 'blob', 'file', 'vbscript'].includes(schemeOf(url));

async function open(url: string) {
  if (!isHarmless(url) || !phone.apps.includes(schemeOf(url))) throw new Error(`Nothing opens ${url}`);
  phone.opened.push(url);
  if (/^https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener,noreferrer');
    return;
  }
  const link = document.createElement('a');
  link.href = url;
  link.click();
}

export const links: Links = {
  launchLink: async () => launchLink,
  onLink: linkArrival.on,
  canOpen: async (url) => phone.apps.includes(schemeOf(url)),
  open,
  dial: (number) => open(`tel:${String(number).replace(/\s/g, '')}`),
  async share(text) {
    phone.shared.push(text);
    const content = { title: text.title, text: text.message };
    if (!navigator.canShare?.(content)) return true;
    return navigator.share(content).then(
      () => true,
      () => false,
    );
  },
};
