import { expect, people, test } from './app';

/** In KB: the code that the browser may load before a signed-in user sees the home. */
const MOST = 500;

test('the home of a signed-in user needs little code', async ({ app }) => {
  test.skip(/^http/.test(process.env.WEB_ROOT ?? ''), 'While developing, the app comes in one file.');
  const text = 'View your portfolio';
  await app.startAs(people.full);
  await expect(app.page.getByText(text)).toBeVisible();
  await expect.poll(() => app.page.evaluate(() => Object.keys(localStorage).join())).toContain('authState');

  // Measured in the page itself: files that load after the home is drawn don't count, however slow this machine is.
  await app.page.addInitScript((wanted) => {
    const look = () => {
      if (!document.querySelector('#root')?.textContent?.includes(wanted)) return requestAnimationFrame(look);
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const sizes = files.map(({ name, encodedBodySize }) => [name.split('/').at(-1), encodedBodySize / 1024] as const);
      return Object.assign(window, { loaded: sizes.filter(([name]) => name?.endsWith('.js')) });
    };
    requestAnimationFrame(look);
  }, text);
  await app.page.reload();
  const loaded = await app.page.waitForFunction(() => (window as { loaded?: [string, number][] }).loaded);
  const files = (await loaded.jsonValue()) ?? [];
  const sum = files.reduce((all, [, size]) => all + size, 0);
  expect(sum, JSON.stringify(files, undefined, 1)).toBeLessThan(MOST);
  expect(sum).toBeGreaterThan(MOST / 2);
});
