/*
 * Holds the legal texts as small HTML pages, looked up by the name of the text. Each page is put
 * together once, when the module loads, from a title and plain paragraphs.
 */
import type { LegalText } from '../../src/api/types/profile';

/**
 * Title and paragraphs enter the markup unescaped, so a `<` or `&` in a text has to be written as
 * an entity.
 */
const page = (title: string, paragraphs: string[]) =>
  `<h2>${title}</h2>${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('')}`;

/**
 * Kept apart because two keys below share it.
 */
const privacy = page('Privacy policy', [
  'We keep what you enter and what your policy documents say, to show you your insurance and to remind you of renewals.',
  'We read only the mails that hold policies, and only while you allow it. You can withdraw each permission in the settings.',
  'We pass nothing on unless you ask us to, for example to an insurer from whom you want an offer.',
]);

/**
 * The `Record` type demands an entry for each `LegalText`, so a new name without a text fails to
 * compile.
 */
export const legalTexts: Record<LegalText, string> = {
  '': privacy,
  privacy_policy: privacy,
  't&c_policy': page('Terms of use', [
    'The app shows the policies that you add. The policy document decides what is insured.',
    'Advice in the app is general. Our advisers answer your own questions on the phone.',
  ]),
  experian_policy: page('Credit report consent', [
    'You allow us to fetch your credit report once, and again whenever you refresh it.',
    'Looking at your own report does not lower your score.',
  ]),
  disclaimer_policy: page('Disclaimer', ['All sums are estimates from what you told us. They are no offer.']),
  'sos_t&c_policy': page('Terms of the emergency service', [
    'In an emergency the service sends your position to your contacts. It replaces no call to 112.',
  ]),
};
