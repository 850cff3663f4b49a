/*
 * Drags the sheets of the UiKit screen by mouse and by touch, and checks that a selected tab
 * scrolls into view. A hook signs in and opens the Moving part before each test. The drag tests
 * read a sheet's height from where its first line of text lies, and poll that place until the
 * movement has ended.
 */
import type { Page } from '@playwright/test';
import { expect, people, test } from './app';

test.beforeEach(async ({ app }) => {
  await app.startAs(people.full);
  await app.open('UiKit');
  await app.press('Moving');
});

/** Drags the middle of the last handle in so many steps, and lets go without a throw. */
async function dragBy(page: Page, way: number, withFinger: boolean) {
  const handle = page.getByRole('button', { name: 'Resize the sheet' }).last();
  const box = (await handle.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  // Eight equal steps, the last one right on the target: for way = -150 they run from y - 18.75 to
  // y - 150.
  const steps = Array.from({ length: 8 }, (_, at) => y + (way * (at + 1)) / 8);
  if (withFinger) {
    const phone = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: number[]) =>
      phone.send('Input.dispatchTouchEvent', { type, touchPoints: points.map((at) => ({ x, y: at })) });
    await touch('touchStart', [y]);
    for (const step of steps) await touch('touchMove', [step]);
    // Without this rest the speed of the last steps could still count at release and decide where
    // the sheet settles.
    await page.waitForTimeout(100);
    await touch('touchEnd', []);
  } else {
    await page.mouse.move(x, y);
    await page.mouse.down();
    for (const step of steps) await page.mouse.move(x, step);
    await page.waitForTimeout(100);
    await page.mouse.up();
  }
}

for (const withFinger of [false, true]) {
  test(`a ${withFinger ? 'finger' : 'mouse'} drags a sheet to its other height, back, and closed`, async ({ app }) => {
    const { page } = app;
    const top = async () => (await page.getByText('Line 1 of 20').last().boundingBox())?.y ?? 0;
    // The lines above grow a little once their own font is there.
    await page.waitForLoadState('networkidle');
    await page.getByText('Line 1 of 20').scrollIntoViewIfNeeded();
    // The one that is part of the page stays, however far it is dragged.
    const part = await top();
    await dragBy(page, -150, withFinger);
    await expect.poll(top).toBe(part - 180);
    await dragBy(page, 300, withFinger);
    await expect.poll(top).toBe(part);

    await app.press('Open the sheet');
    // 80 % of the window, and 25 %.
    const [high, low] = [176, 616];
    await expect.poll(top).toBe(high);
    await dragBy(page, 400, withFinger);
    await expect.poll(top).toBe(low);
    await dragBy(page, -300, withFinger);
    await expect.poll(top).toBe(high);
    await dragBy(page, 600, withFinger);
    // The sheet in the page keeps its own copy of the line, so one is left once the opened sheet
    // has gone.
    await expect(page.getByText('Line 1 of 20')).toHaveCount(1);
  });
}

test('a tab that is selected comes into view', async ({ app }) => {
  const tab = (name: string) => app.page.getByRole('tab', { name });
  await expect(tab('Ayurveda')).not.toBeInViewport();
  await tab('Maternity').press('Enter');
  await expect(tab('Maternity')).toHaveAttribute('aria-selected', 'true');
  await expect(tab('Ayurveda')).toBeInViewport();
});
