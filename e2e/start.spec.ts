import { gzipSync } from 'node:zlib';
import { expect, people, test } from './app';

/** What the browser may have to load before somebody who is signed in sees the home, in KB. */
const MOST = 500;

test('the home of somebody who is signed in needs little code', async ({ app }) => {
  test.skip(/^http/.test(process.env.WEB_ROOT ?? ''), 'While developing, the app comes in one file.');
  const home = app.page.getByText('View your portfolio');
  await app.startAs(people.full);
  await expect(home).toBeVisible();
  await expect.poll(() => app.page.evaluate(() => Object.keys(localStorage).join())).toContain('authState');

  // What the app loads ahead, two seconds after it has opened, doesn't count.
  await app.page.addInitScript(() => {
    const later = window.setTimeout;
    const slower = (step: () => void, wait?: number) => later(step, wait === 2000 ? 60_000 : wait);
    window.setTimeout = slower as typeof window.setTimeout;
  });
  const files = new Map<string, Promise<Buffer>>();
  app.page.on('response', (response) => {
    if (response.url().endsWith('.js')) files.set(response.url(), response.body());
  });
  await app.page.reload();
  await expect(home).toBeVisible();

  const sizes: Record<string, number> = {};
  for (const [url, body] of files) sizes[url.split('/').at(-1)!] = gzipSync(await body).length / 1024;
  const sum = Object.values(sizes).reduce((all, size) => all + size, 0);
  expect(files.size).toBeGreaterThan(2);
  expect(sum, JSON.stringify(sizes, undefined, 1)).toBeLessThan(MOST);
});
