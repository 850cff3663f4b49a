import type { Page } from '@playwright/test';
import { expect, people, test } from './app';

const lockedPhone = { lock: { enrolled: true, answer: 'cancel' as const } };

/** Whether this is a request to the back-end, not for a file of the app. */
const isCall = (url: string) => (asked: URL) => asked.href.startsWith(`${url}/`) && /\/vantiro\//.test(asked.pathname);

/** The entries of the saved tree. */
const saved = () => Object.keys(localStorage).filter((key) => key.startsWith('vault.root.'));

test('a session outlives a reload, and a logout leaves nothing of it', async ({ app }) => {
  await app.startAs(people.full);
  await expect.poll(() => app.page.evaluate(saved)).toContain('vault.root.authState');
  await app.page.reload();
  await expect.poll(app.route).toMatch(/^Dashboard/);

  await app.open('ProfileNavigator');
  await app.press('Log out');
  await app.press('Yes, log out');
  await expect.poll(app.route).toBe('InitialCarouselScreen');
  expect((await app.state()).authState.userDetails).toBeNull();
  expect(await app.page.evaluate(saved)).toEqual([]);
  await app.page.reload();
  await expect.poll(app.route).toBe('InitialCarouselScreen');
});

test('without a sign-in that can be read, nothing that was saved is shown', async ({ app }) => {
  await app.startAs(people.full);
  await expect.poll(() => app.page.evaluate(saved)).toContain('vault.root.homeState.dashboardData');
  await app.page.evaluate(() => {
    const place = 'vault.root.authState';
    localStorage.setItem(place, localStorage.getItem(place)!.slice(0, 50));
  });
  await app.page.reload();
  await expect.poll(app.route).toBe('InitialCarouselScreen');
  expect((await app.state()).homeState.dashboardData?.clientId).toBeNull();
});

test('a sign-in during another person’s session shows none of that person’s data', async ({ app, backend }) => {
  const { page } = app;
  await app.startAs(people.full);
  await expect(page.getByText('Ananya Iyer', { exact: true })).toBeVisible();
  await expect.poll(async () => (await app.state()).dashboardData.data).not.toBeNull();
  await app.open('UserSignUp');
  await page.getByLabel('Mobile number').fill(people.empty);
  await app.press('Generate OTP');
  await expect(page.getByLabel('6 digit code')).toBeVisible();
  await page.getByLabel('6 digit code').pressSequentially(await backend.lastCode(people.empty));
  await expect(page.getByText('Kabir Sethi')).toBeVisible();
  expect(JSON.stringify(await app.state())).not.toMatch(/Ananya|Rohan/);
  await page.reload();
  await expect(page.getByText('Kabir Sethi')).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Ananya|Rohan/);
  const check = (await backend.requests('/user/vantiro/authenticateOTP')).at(-1);
  expect(check?.headers.authorization).toBe('Bearer');
});

for (const [line, reach] of [
  ['is cut', (page: Page, url: string) => page.route(isCall(url), (route) => route.abort())],
  ['hangs', (page: Page, url: string) => page.route(isCall(url), () => undefined)],
] as const) {
  test(`a signed-in user gets to the home and its SOS button if the connection ${line}`, async ({ app, backend }) => {
    const { page } = app;
    await app.startAs(people.full);
    await expect(page.getByText('Ananya Iyer', { exact: true })).toBeVisible();
    await expect.poll(() => page.evaluate(saved)).toContain('vault.root.homeState.layout');
    await reach(page, backend.url);
    await page.reload({ waitUntil: 'commit' });
    await expect(page.getByRole('button', { name: 'SOS' }).first()).toBeVisible();
    await expect(page.getByText('Ananya Iyer', { exact: true })).toBeVisible();
  });
}

test('a link opens its screen, leaves the address at once, and the Back buttons lead on', async ({ app, backend }) => {
  await app.startAs(people.full);
  await expect.poll(() => app.page.evaluate(saved)).toContain('vault.root.authState');
  await app.page.goto(`${backend.url}/fastagHistory/12?from=mail`);
  await expect.poll(app.route).toBe('FastagHistory');
  expect(new URL(app.page.url()).pathname).toBe('/');

  await app.page.evaluate(() => window.vantiro.link('vantiro://challanDetails/3/4'));
  await expect.poll(app.route).toBe('ChallanDetails');
  await app.page.mouse.click(5, 5);
  await app.page.goBack();
  await expect.poll(app.route).toBe('FastagHistory');
});

test('the prompts take turns: the lock, the update, then the permission', async ({ app, backend }) => {
  await app.startAs(people.full);
  await expect.poll(() => app.page.evaluate(saved)).toContain('vault.root.authState');
  await backend.answer({ path: '/catalog/vantiro/appversion', body: { status: 1, data: { status: 'Normal' } } });
  await app.start({ device: { ...lockedPhone, permissions: { notification: 'blocked' } } });
  const { page } = app;
  const update = page.getByRole('button', { name: 'Update App' });
  const permission = page.getByText('Stay on top of your insurance game!');

  await app.dispatch('permissionState/initiateTimeSensitivePermissionTrigger', 'notification');
  await expect(page.getByText('Vantiro is locked')).toBeVisible();
  await expect.poll(async () => (await app.state()).authState.permissionPopupVisible).toBe(true);
  await app.back();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Vantiro is locked')).toBeVisible();
  await expect(update.or(permission)).toHaveCount(0);
  // The Tab key doesn't reach the screens under the lock either.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Unlock now' })).toBeFocused();

  await page.evaluate(() => {
    window.vantiro.device.lock.answer = 'success';
  });
  await page.getByRole('button', { name: 'Unlock now' }).click();
  await expect(update).toBeVisible();
  await expect(permission).toHaveCount(0);
  await page.getByRole('button', { name: 'Not now' }).click();
  await expect(permission).toBeVisible();
  await page.getByRole('button', { name: 'Deny' }).click();
  await expect(permission).toHaveCount(0);
});

test('Escape closes a sheet and a question, and the focus returns to what opened it', async ({ app }) => {
  await app.startAs(people.full);
  await app.open('UiKit');
  const { page } = app;
  for (const name of ['Forms', 'Policy form', 'Travel']) await page.getByRole('button', { name }).first().click();
  const opener = page.getByRole('button', { name: /^Plan name/ });
  await opener.press('Enter');
  const search = page.getByRole('searchbox');
  await search.fill('Travel');
  await search.press('Escape');
  await expect(search).toHaveCount(0);
  await expect(opener).toBeFocused();

  // A question closes too, as by "Cancel".
  await app.open('ProfileNavigator');
  const logOut = page.getByRole('button', { name: 'Log out' });
  await logOut.press('Enter');
  await expect(page.getByRole('alertdialog')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(logOut).toBeFocused();

  await app.open('ProfileNavigator', { screen: 'FamilyMember' });
  await page.getByRole('button', { name: 'More about Meera Iyer' }).press('Enter');
  await expect(page.getByRole('menu')).toBeFocused();
  await page.getByRole('menuitem', { name: 'Delete Member' }).press('Space');
  await expect(page.getByRole('alertdialog')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'More about Meera Iyer' })).toBeFocused();
});

test('after a press on a control that goes away, the focus is beside its place; after going back, it is on the pressed one', async ({
  app,
}) => {
  const { page } = app;
  await app.startAs('9000000004');
  const renew = page.getByRole('button', { name: /Renew insurance$/ });
  await renew.press('Enter');
  await expect(page.getByRole('heading', { name: 'Insurance payments' })).toBeFocused();
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await expect(renew).toBeFocused();

  // The button is disabled until the answer comes, and then goes.
  await app.open('ChallanHome', { vehicleId: 2002 });
  const paid = page.getByRole('button', { name: 'Mark paid' });
  await expect(paid).toHaveCount(3);
  await paid.first().press('Enter');
  await expect(paid).toHaveCount(2);
  await expect(page.getByRole('button', { name: /^View challan/ }).first()).toBeFocused();

  // The last of a list goes with the whole list.
  await app.open('SosNavigator', { screen: 'SetupSOS', params: { step: 1 } });
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', { name: /^Remove / }).press('Enter');
  await expect(page.getByRole('checkbox').first()).toBeFocused();
});

test('a second tap presses nothing that the first has brought into sight, and whoever taps on gets through', async ({
  app,
}) => {
  await app.startAs(people.full);
  await app.open('UiKit');
  const { page } = app;
  await page.getByRole('button', { name: 'Sheets' }).click();
  const beneath = page.getByRole('button', { name: 'AlertModal' });
  const { x, y } = (await beneath.boundingBox()) ?? { x: 0, y: 0 };
  /** The finger stays where it is. */
  const tapAgain = async () => {
    await page.mouse.down();
    await page.mouse.up();
  };

  await app.press('BottomSheet');
  // It has slid in by now.
  await page.waitForTimeout(170);
  await tapAgain();
  const sheet = page.getByText('A tap above the sheet closes it');
  await expect(sheet).toBeInViewport();
  await page.getByTestId('touches held').waitFor({ state: 'detached' });
  await expect(sheet).toBeInViewport();

  await page.mouse.dblclick(x + 5, y + 5);
  await expect(sheet).toHaveCount(0);
  const question = page.getByRole('alertdialog');
  await expect(question).toHaveCount(0);
  for (let taps = 0; taps < 8 && !(await question.isVisible()); taps++) {
    await page.waitForTimeout(170);
    await tapAgain();
  }
  await expect(question).toBeVisible();
});

test('a mouse drags a wheel and a page as far as it moves, and no further', async ({ app }) => {
  await app.startAs(people.full);
  await app.open('UiKit');
  const { page } = app;
  for (const name of ['Forms', 'Policy form', 'Travel']) await page.getByRole('button', { name }).first().click();
  await page.getByRole('button', { name: /^Policy start date/ }).click();
  await page.getByTestId('touches held').waitFor({ state: 'detached' });
  const year = page.getByRole('slider', { name: 'Year' });
  const before = Number(await year.getAttribute('aria-valuetext'));
  const { x, y } = (await year.boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 40, y + 60);
  await page.mouse.down();
  await page.mouse.move(x + 40, y + 60 + 3 * 48, { steps: 12 });
  await page.mouse.up();
  await expect(year).toHaveAttribute('aria-valuetext', String(before - 3));
});

test('a document opens and is kept; one that is gone says so', async ({ app, backend }) => {
  await app.startAs(people.full);
  const show = (name: string) =>
    app.open('PdfViewer', { source: { uri: `${backend.url}/files/${name}` }, fileName: 'P/12' });
  // A download that hangs ends with its screen.
  await app.page.route(/silent/, () => {});
  await show('silent.pdf');
  await expect(app.page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await app.back();
  await show('brochures/101.pdf');
  await expect(app.page.getByTitle('Document')).toBeVisible();
  const download = app.page.waitForEvent('download');
  await app.page.getByRole('button', { name: 'Download' }).click();
  expect((await download).suggestedFilename()).toMatch(/^P_12/);

  await show('brochures/0.pdf');
  await expect(app.page.getByRole('button', { name: 'Retry' })).toBeVisible();
});

test('a logout in one tab ends the session of the others, and they save nothing of it', async ({ app, backend }) => {
  await app.startAs(people.full);
  await expect.poll(() => app.page.evaluate(saved)).toContain('vault.root.authState');
  const other = await app.page.context().newPage();
  await other.goto(backend.url);
  await expect(other.getByText('Ananya Iyer', { exact: true })).toBeVisible();

  await app.open('ProfileNavigator');
  await app.press('Log out');
  await app.press('Yes, log out');
  await expect(other.getByRole('button', { name: 'Next' })).toBeVisible();
  expect(await app.page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Ananya|authToken":"[^"]/);
});

test('a wide window that is zoomed in afterwards can still be scrolled to its last button', async ({ app }) => {
  const { page } = app;
  await page.setViewportSize({ width: 1280, height: 720 });
  await app.start();
  await page.setViewportSize({ width: 640, height: 360 });
  const next = page.getByRole('button', { name: 'Next' });
  await expect(next).not.toBeInViewport();
  await page.mouse.move(320, 180);
  await page.mouse.wheel(0, 500);
  await expect(next).toBeInViewport({ ratio: 1 });
});

test('with the keyboard alone, each new screen is read from its heading, a link opens, and what failed is tried again', async ({
  app,
  backend,
}) => {
  const { page } = app;
  await app.start();
  await page.getByRole('button', { name: 'Next' }).press('Enter');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Continue' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Let’s get started' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByLabel('Mobile number')).toBeFocused();
  await page.keyboard.type(people.fresh);

  await backend.answer({ path: '/user/vantiro/sendOTP/*', status: 500, delay: 300 });
  const generate = page.getByRole('button', { name: 'Generate OTP' });
  await generate.press('Enter');
  await expect(generate).toBeDisabled();
  await expect(generate).toBeFocused();

  const terms = page.getByRole('link', { name: 'Terms of Use' });
  await terms.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Terms and conditions' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(terms).toBeFocused();
  await generate.press('Enter');
  await expect(page.getByRole('textbox', { name: '6 digit code' })).toBeVisible();
});

test('a start with a sign-in that has run out shows a message', async ({ app, page }) => {
  await app.startAs(people.full);
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage).includes('authToken'))).toBe(true);
  await app.start({ device: { clock: 60 * 86_400_000 } });
  await expect(page.getByText('Please sign in again')).toBeVisible();
});

test('a forced update that is known late waits for the end of a payment', async ({ app, backend, page }) => {
  const path = '/catalog/vantiro/appversion';
  await backend.answer({ path, body: { status: 1, data: 'Force' } });
  let answer = () => {};
  const isDue = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(`**${path}*`, (route) => isDue.then(() => route.continue()));
  await app.startAs(people.full);
  // Nothing opens before the start has waited for it long enough.
  const bills = async () => {
    await app.open('BharatBillPayNavigator', { screen: 'BillsPayments' });
    return app.route();
  };
  await expect.poll(bills).toBe('BharatBillPayNavigator/BillsPayments');
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await app.press('Pay bill');
  await expect.poll(app.route).toBe('PaymentHandlerScreen');
  const isKnown = page.waitForResponse((reply) => reply.url().includes(path));
  answer();
  await isKnown;
  await page.waitForTimeout(300);
  expect(await app.route()).toBe('PaymentHandlerScreen');
  const update = page.getByRole('button', { name: 'Update App' });
  await expect(update).toHaveCount(0);
  await app.back();
  await expect(update).toBeVisible();
});

test.describe('on a phone that lies on its side', () => {
  test.use({ viewport: { width: 800, height: 360 }, isMobile: true });

  test('the app fills the screen once the phone is turned', async ({ app }) => {
    await app.start();
    await app.page.setViewportSize({ width: 360, height: 800 });
    await expect(app.page.locator('body')).toHaveJSProperty('clientHeight', 800);
  });
});
