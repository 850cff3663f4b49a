import { links } from './links';

/**
 * Offers an address, to which a web page leads, to the phone's other apps. Some pages write a link in Android's own way:
 * "intent://pay?am=1#Intent;scheme=upi;S.browser_fallback_url=https%3A%2F%2Fbank.example;end". If no app takes that one,
 * this gives the page to go to instead.
 */
export async function openElsewhere(url: string) {
  const [, rest, terms = ''] = /^intent:(.*?)#Intent;(.*)$/i.exec(url) ?? [];
  if (rest === undefined) return void (await links.open(url));
  const termOf = (name: string) => new RegExp(`(?:^|;)${name}=([^;]*)`).exec(terms)?.[1] ?? '';
  const link = `${termOf('scheme')}:${rest}`;
  // Pages and files belong to no app, whichever the address asks for.
  if (!/^(https?|file|content|data|javascript):/i.test(link)) {
    const isTaken = await links.open(link).then(
      () => true,
      () => false,
    );
    if (isTaken) return;
  }
  return [link, decodeURIComponent(termOf('S.browser_fallback_url'))].find((page) => /^https?:/i.test(page));
}
