import type { Route } from '@playwright/test';
import { type App, expect, people, test } from './app';

const push = '/user/vantiro/sos/pushSOS';
const sent = 'Message sent to emergency contacts';

async function openSosHome(app: App) {
  await app.startAs(people.full);
  await app.open('SosNavigator', { screen: 'SosHomeScreen' });
  await expect(app.page.getByRole('button', { name: 'Call Rohan Iyer' })).toBeVisible();
}

/** The home's header has one, and so may its list of services. */
const pressOnHome = (app: App) => app.page.getByRole('button', { name: 'SOS', exact: true }).first().click();

const counting = (app: App) => app.page.getByRole('timer');

test('an alert names where the phone is, and goes out once', async ({ app, backend, page }) => {
  await openSosHome(app);
  await page.evaluate(() =>
    Object.assign(window.vantiro.device, { position: { latitude: 28.6315, longitude: 77.2167 } }),
  );
  // A screen reader starts above the ways to help, and reads the message and how to cancel it.
  await expect(page.getByRole('heading', { name: 'Every second counts' })).toBeFocused();
  await app.press('SOS');
  await expect(page.getByRole('alertdialog', { name: /message goes out .* Cancel/ })).toBeFocused();
  await expect(page.getByText('Connaught Place')).toBeVisible();
  await expect(page.getByText(sent)).toBeVisible({ timeout: 12_000 });
  const alerts = await backend.sentAlerts(people.full);
  expect(alerts).toEqual([expect.objectContaining({ to: ['9845012376', '9845010303'] })]);
  expect(alerts[0]?.text).toContain('Connaught Place');
});

test('an alert never shows the place of an earlier one', async ({ app, backend, page }) => {
  await openSosHome(app);
  await app.press('SOS');
  await expect(page.getByText('I am here')).toBeVisible();
  await app.press('Cancel');
  await backend.answer({ path: '/user/vantiro/sos/getPushSOSMessageDetails', status: 500, times: 2 });
  await app.press('SOS');
  await expect(page.getByText('Your emergency contacts are told that you need help.')).toBeVisible();
  await expect(page.getByText('I am here')).toHaveCount(0);
  await app.press('Cancel');
});

test('nobody reads "sent" unless it was, and the contacts can be called then', async ({ app, page }) => {
  test.setTimeout(90_000);
  await openSosHome(app);
  const answers: ((route: Route) => Promise<unknown>)[] = [
    (route) => route.fulfill({ status: 500 }),
    (route) => route.fulfill({ body: '' }),
    (route) => route.fulfill({ body: '<html></html>' }),
    (route) => route.abort(),
    // The connection is cut after the server has done its work.
    (route) => route.fetch().then(() => route.abort()),
  ];
  const raise = async (answer: (route: Route) => Promise<unknown>) => {
    await page.route(`**${push}*`, answer, { times: 1 });
    await app.press('SOS');
    await expect(counting(app)).toBeVisible();
    // Leaving the app sends it at once.
    await page.evaluate(() => Object.assign(window.vantiro.device, { appState: 'background' }));
    await page.evaluate(() => Object.assign(window.vantiro.device, { appState: 'active' }));
  };
  const expectFailure = async () => {
    await expect(page.getByRole('alertdialog', { name: 'Message may not have been sent' })).toBeVisible();
    await expect(page.getByText(sent)).toBeHidden();
    await app.press('Okay');
  };
  for (const answer of answers) {
    await raise(answer);
    await expectFailure();
  }

  // The outcome is shown even if the user has closed the alert and gone on.
  let cut = () => {};
  const isCut = new Promise<void>((resolve) => {
    cut = resolve;
  });
  await raise((route) => isCut.then(() => route.abort()));
  await app.back();
  await app.press('Medical emergency');
  await expect(page.getByRole('heading', { name: 'Medical emergency' })).toBeVisible();
  cut();
  await expectFailure();
  await app.back();
  await page.getByRole('button', { name: 'Call Rohan Iyer' }).click();
  expect(await page.evaluate(() => window.vantiro.device.opened)).toContain('tel:9845012376');
});

test('a widget tap raises the alert above the app lock, where it can be cancelled', async ({ app, backend, page }) => {
  await openSosHome(app);
  await page.evaluate(() => Object.assign(window.vantiro.device.lock, { enrolled: true, answer: 'cancel' }));
  await app.dispatch('auth/setLocalAuth', false);
  await expect(page.getByText('Authentication failed, please try again')).toBeVisible();
  await page.evaluate(() => window.vantiro.widget('SOS_WIDGET_ACTION'));
  await expect(counting(app)).toBeVisible();
  // Neither another tap nor a link to the open page sends it before its time, nor one that can't be opened, nor the home's.
  await page.evaluate(() => window.vantiro.widget('SOS_WIDGET_ACTION'));
  await page.evaluate(() => window.vantiro.link('vantiro://SosHomeScreen/homescreen'));
  await page.evaluate(() => window.vantiro.link('vantiro://g/unknown'));
  await expect(page.getByText('This link can’t be opened.')).toBeVisible();
  await page.evaluate(() => window.vantiro.link('vantiro://dashboard'));
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
  await app.press('Cancel');
  await expect(counting(app)).toBeHidden();
  // The next tap counts again.
  await page.evaluate(() => window.vantiro.widget('SOS_WIDGET_ACTION'));
  await expect(counting(app)).toBeVisible();
  await app.press('Cancel');
  await page.waitForTimeout(9000);
  expect(await backend.requests(push)).toEqual([]);
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('an alert can be cancelled', async ({ app, page }) => {
    await openSosHome(app);
    await app.press('SOS');
    await expect(page.getByText('If I don’t answer', { exact: false })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Cancel' })).toBeInViewport({ ratio: 1 });
  });
});

test('a link to the service, and its activation, close nothing that is half typed', async ({ app, page }) => {
  await app.startAs(people.full);
  const follow = (path: string) => page.evaluate((to) => window.vantiro.link(`vantiro://${to}`), path);
  await follow('vehicle-emergency');
  await expect(page.getByRole('heading', { name: 'Vehicle emergency' })).toBeVisible();
  await app.open('MotorAddVehical');
  const plate = page.getByRole('textbox', { name: 'Registration Number' });
  await plate.pressSequentially('ka02mc');
  await follow('SosLanding');
  await app.press('Get your free access');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  await app.press('Back');
  await expect(plate).toHaveValue('KA 02 MC');
});

test('without a line the button and the widget lead to the contacts', async ({ app, backend, page }) => {
  await app.startAs(people.full);
  await expect.poll(async () => (await app.state()).sosHomePageState.sosHomePageDetails.sosContactsAdded).toBe(true);
  await backend.answer({ path: '/user/*', drop: true, times: 1000 });
  await pressOnHome(app);
  await expect(page.getByRole('button', { name: 'Call Basavaraj Patil' })).toBeVisible();
  await app.back();
  await page.evaluate(() => window.vantiro.widget('SOS_WIDGET_ACTION'));
  await expect(counting(app)).toBeVisible();
  await page.evaluate(() => Object.assign(window.vantiro.device, { appState: 'background' }));
  await expect(page.getByRole('alertdialog', { name: 'Message may not have been sent' })).toBeVisible();
});

test('contacts are set up once, and an edit leaves the others in place', async ({ app, page }) => {
  await app.startAs('9000000008');
  await pressOnHome(app);
  await page.getByRole('checkbox', { name: 'Asha Rao' }).click();
  await page.getByRole('checkbox', { name: 'Meera Nair' }).click();
  await app.press('Set primary: Meera Nair');
  await app.press('Proceed');
  // A screen reader moves to the next step, so that a second press doesn't skip a step.
  await expect(page.getByRole('tab', { name: '2 Family Doctor' })).toBeFocused();
  await app.press('Add a contact by hand');
  await expect(page.getByLabel('Name*')).toBeFocused();
  await app.press('Done');
  await expect(page.getByLabel('Name*')).toBeFocused();
  await expect(page.getByLabel('Name*')).toHaveAccessibleDescription('Please enter your full name.');
  await page.getByLabel('Name*').fill('Sunil Bose');
  // Typed at once, like pasted text.
  await page.getByLabel('Mobile number*').fill('+91 98450 99887');
  await app.press('Done');
  await app.press('Proceed');
  await app.press('Skip');
  await app.press('Skip');
  // Whoever goes back from the review finds what was chosen.
  await app.press('Edit: Family Doctor');
  await expect(page.getByRole('checkbox', { name: 'Sunil Bose' })).toBeChecked();
  await app.press('Proceed');
  await app.press('Skip');
  await app.press('Skip');
  await app.press('Continue');
  await expect(page.getByRole('button', { name: 'Call Meera Nair' })).toBeVisible();

  // After a new sign-in no contacts are loaded yet, and an edit is the first thing that opens.
  await page.reload();
  await app.startAs('9000000008');
  await app.open('SosNavigator', { screen: 'SetupSOS', params: { step: 4, isEdit: true } });
  await page.getByRole('checkbox', { name: 'Speedy Garage' }).click();
  await app.press('Proceed');
  await app.press('Continue');
  for (const name of ['Meera Nair', 'Sunil Bose', 'Speedy Garage']) {
    await expect(page.getByRole('button', { name: `Call ${name}` })).toBeVisible();
  }

  await app.press('All contacts: Emergency contact');
  await app.press('Add');
  // As high as the page above an iPhone's keyboard.
  await page.setViewportSize({ width: 360, height: 460 });
  await expect(page.getByRole('searchbox')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 360, height: 800 });
  await app.press('Remove Primary Meera Nair');
  await app.press('Done');
  await expect(page.getByRole('button', { name: 'Call Asha Rao' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Call Meera Nair' })).toBeHidden();
});

test('a link to the set-up begins with the contacts that are there, and waits until they are known', async ({
  app,
  backend,
  page,
}) => {
  await backend.answer({ path: '/user/vantiro/sos/getSOSDetails', delay: 1500, times: 2 });
  await app.startAs(people.full);
  await page.evaluate(() => window.vantiro.link('vantiro://SoSSetup'));
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Remove Primary Rohan Iyer' })).toBeVisible();
});
