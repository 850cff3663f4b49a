import { links } from './links';
import { openElsewhere } from './openElsewhere';

test.each([
  ['intent://pay?am=2#Intent;package=in.example;scheme=upi;S.note=fee;end', 'upi://pay?am=2', undefined],
  [
    'intent://pay#Intent;scheme=gone;S.browser_fallback_url=https%3A%2F%2Fbank.example%2F%3Fa%3D1;end',
    'gone://pay',
    'https://bank.example/?a=1',
  ],
  ['intent://pay#Intent;scheme=gone;S.browser_fallback_url=file%3A%2F%2F%2Fdata;end', 'gone://pay', undefined],
  ['intent://pay.example/1#Intent;scheme=https;package=in.example;end', undefined, 'https://pay.example/1'],
  ['intent:///data/secret#Intent;scheme=file;end', undefined, undefined],
])('%s opens an app by its link, and else a page', async (url, link, page) => {
  const open = jest.spyOn(links, 'open').mockReset();
  open.mockImplementation(async (asked) => {
    if (asked.startsWith('gone')) throw new Error('No app');
  });
  await expect(openElsewhere(url)).resolves.toBe(page);
  expect(open.mock.calls).toEqual(link ? [[link]] : []);
});
