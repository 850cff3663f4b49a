import { render, screen } from '@testing-library/react-native';
import { links } from './links';
import type { WebPageProps } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
const { WebPage } = jest.requireActual<typeof import('./WebPage')>('./WebPage');

/** The props that a phone's web view gets for the page. */
function drawn(page: WebPageProps) {
  render(<WebPage {...page} label="page" />);
  return screen.getByLabelText('page');
}

test('a text of the server leaves nothing behind, takes no cookies of others, and is drawn at its size', () => {
  expect(drawn({ source: { html: 'text' } })).toHaveProp('incognito', undefined);
  expect(screen.getByLabelText('page').props).toMatchObject({ cacheEnabled: false, scalesPageToFit: false });
});

test('only a page that asks for it is private', () => {
  const source = { uri: 'https://bank.example' };
  expect(drawn({ source }).props).toMatchObject({ cacheEnabled: true, scalesPageToFit: true });
  expect(drawn({ source, isPrivate: true }).props).toMatchObject({ incognito: true, cacheEnabled: false });
});

test('the page and its frames show pages alone: another app, such as one that pays, is opened by the phone', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(undefined);
  const ask = ({ opensInPage, ...asked }: { url: string; isTopFrame?: boolean } & Pick<WebPageProps, 'opensInPage'>) =>
    drawn({ source: { html: 'text' }, opensInPage }).props.onShouldStartLoadWithRequest(asked);
  const bank = 'https://bank.example';
  const inFrame = (url: string) => ask({ url, isTopFrame: false, opensInPage: () => false });
  expect([bank, 'about:srcdoc', 'upi://pay?am=1'].map(inFrame)).toEqual([true, true, false]);
  // Android asks about the page itself, and doesn't say so.
  expect([ask({ url: bank }), ask({ url: bank, opensInPage: () => false })]).toEqual([true, false]);
  expect(open.mock.calls).toEqual([['upi://pay?am=1'], [bank]]);
});
