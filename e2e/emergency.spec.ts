import { type App, expect, people, test } from './app';

const opened = (app: App) => app.page.evaluate(() => window.vantiro.device.opened);

async function openHelp(app: App, card: 'Medical emergency' | 'Vehicle emergency') {
  await app.open('SosNavigator', { screen: 'SosHomeScreen' });
  await app.press(card);
}

test('help is near the new position, and near a place that is picked', async ({ app, page }) => {
  await app.startAs(people.full);
  await openHelp(app, 'Medical emergency');
  const first = page.getByRole('button', { name: 'Call Kempambudhi General Hospital' });
  await expect(first).toBeVisible();

  // The phone has moved to Delhi while the page was open, and has no connection there. No place of the first town may be
  // shown as near.
  await page.route('**/searchNearbyPlaces*', (route) => route.abort());
  const change = (changes: object) =>
    page.evaluate((given) => void Object.assign(window.vantiro.device, given), changes);
  await change({ appState: 'background' });
  await change({ position: { latitude: 28.6315, longitude: 77.2167 }, clock: 3_600_000, appState: 'active' });
  await expect(page.getByText('Connaught Place', { exact: false })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Retry' })).toHaveCount(2);
  await expect(first).toBeHidden();
  await page.unroute('**/searchNearbyPlaces*');
  await page.getByRole('button', { name: 'Retry' }).first().click();
  await expect(page.getByRole('button', { name: 'Retry' })).toHaveCount(1);
  await page.getByRole('button', { name: /^Hospitals nearby/ }).click();
  const calls = page.getByRole('button', { name: /^Call / });
  await expect(calls.first()).toBeVisible();
  const near = await calls.first().getAttribute('aria-label');

  await app.press('Change');
  await page.getByRole('searchbox').fill('Pune');
  await page.getByRole('button', { name: /Pune/ }).first().click();
  await expect(page.getByRole('heading', { name: 'Hospitals nearby' })).toBeVisible();
  await expect(page.getByRole('button', { name: near!, exact: true })).toBeHidden();
  await expect(calls.first()).toBeVisible();

  await page.evaluate(() => Object.assign(window.vantiro.device, { position: null }));
  await app.back();
  await app.back();
  await app.press('Medical emergency');
  await expect(page.getByText(/^Last known place: Pune/)).toBeVisible();
});

test('back from the places of one emergency leads to that one, also above another', async ({ app, page }) => {
  await app.startAs(people.full);
  await openHelp(app, 'Medical emergency');
  await page.getByRole('button', { name: /^Hospitals nearby/ }).click();
  await expect(page.getByRole('heading', { name: 'Hospitals nearby' })).toBeVisible();
  await page.evaluate(() => window.vantiro.link('vantiro://vehicle-emergency'));
  await page.getByRole('button', { name: /^Nearby petrol pumps/ }).click();
  await expect(page.getByRole('heading', { name: 'Nearby petrol pumps' })).toBeVisible();
  for (const screen of ['vehicleEmergency', 'DetailPage', 'MedicalEmergency']) {
    await app.back();
    await expect.poll(app.route).toBe(`SosNavigator/${screen}`);
  }
});

test('without a line every number that the phone holds can be called', async ({ app, page }) => {
  await app.startAs(people.full);
  await openHelp(app, 'Vehicle emergency');
  await page.getByRole('radio', { name: /Breeze/ }).click();
  await app.back();
  await page.route('**', (route) =>
    ['xhr', 'fetch'].includes(route.request().resourceType()) ? route.abort() : route.continue(),
  );

  await app.press('Vehicle emergency');
  await expect(page.getByRole('radio', { name: /Breeze/ })).toBeChecked();
  await page
    .getByRole('button', { name: /^Call / })
    .first()
    .click();
  await app.press('Call mechanic Basavaraj Patil');
  await app.back();
  await app.press('Medical emergency');
  await app.press('Call 112');
  await app.press('Call family doctor Dr Kavitha Shenoy');
  await app.press('Resize the sheet');
  await app.press('Call');
  await app.press('Call insurance agent Prakash Hegde');
  await expect.poll(async () => (await opened(app)).filter((link) => /^tel:\d+$/.test(link))).toHaveLength(6);
});

test('beside a car no makers of motorbikes are offered, even if the list of cars fails', async ({
  app,
  backend,
  page,
}) => {
  await app.startAs(people.full);
  await openHelp(app, 'Vehicle emergency');
  await page.getByRole('radio', { name: /Breeze/ }).click();
  const others = page.getByRole('button', { name: /^Not driving your car/ });
  await others.click();
  await expect(page.getByRole('button', { name: 'Call Vayu' }).last()).toBeVisible();
  await app.back();
  await backend.answer({ path: '/catalog/vantiro/vehicle/makeDetails', status: 500 });
  await page.getByRole('radio', { name: /Nila/ }).click();
  await others.click();
  await app.press('Retry');
  await expect(page.getByRole('button', { name: 'Call Samrat' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Call Vayu' })).toHaveCount(0);
});

test('whoever has refused the position and picked a place is asked no more', async ({ app, page }) => {
  await app.startAs(people.full, { permissions: { location: 'blocked' } });
  const question = page.getByText('Location Permission');
  await app.open('SosNavigator', { screen: 'vehicleEmergency' });
  await app.press('Cancel');
  await app.press('Change');
  await page.getByRole('searchbox').fill('Pune');
  await page.getByRole('button', { name: /Pune/ }).first().click();
  await expect(question).toHaveCount(0);
  await app.back();
  await app.open('SosNavigator', { screen: 'vehicleEmergency' });
  await expect(page.getByRole('button', { name: /^Nearby petrol pumps/ })).toBeVisible();
  await expect(question).toHaveCount(0);
});

test('the chat takes one answer for hurried taps, keeps what is typed until it is filed, and starts anew offline', async ({
  app,
  backend,
  page,
}) => {
  await app.startAs(people.full);
  await app.open('SosNavigator', { screen: 'VantiroSupport' });
  // The finger stays where it is.
  await page.getByRole('button', { name: 'Health emergency' }).click({ clickCount: 3 });
  await app.press('Others');
  await page.getByLabel('Describe the emergency').fill('My father fell on the stairs');
  await backend.answer({ path: '/lead/vantiro/support/sos/createLead', status: 500 });
  await app.press('Send');
  await expect(page.getByText('Please try again', { exact: false })).toBeVisible();
  await expect(page.getByLabel('Describe the emergency')).toHaveValue('My father fell on the stairs');
  await app.press('Send');
  await expect(page.getByText('Thank you, we have noted it', { exact: false })).toBeVisible();
  await backend.answer({ path: '/*', drop: true, times: 1000 });
  await app.press('Restart chat');
  await expect(page.getByRole('button', { name: 'Health emergency' })).toBeVisible();
});

test('the offer of an update waits until an emergency is over', async ({ app, backend, page }) => {
  await app.startAs(people.full);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('vault.root.authState'))).toMatch(/"authToken":"./);
  const isKnown = page.waitForResponse((reply) => reply.url().includes('appversion'));
  await backend.answer({ path: '/catalog/vantiro/appversion', body: { status: 1, data: { status: 'Normal' } } });
  await app.start({ at: '/medical-emergency' });
  await isKnown;
  await expect(page.getByRole('button', { name: 'Call 112' })).toBeVisible();
  await page.waitForTimeout(500);
  const update = page.getByRole('button', { name: 'Update App' });
  await expect(update).toHaveCount(0);
  await app.press('Back');
  await expect(update).toBeVisible();
  // It also steps aside for the next one.
  await page.evaluate(() => window.vantiro.link('vantiro://medical-emergency'));
  await app.press('Call 112');
  await app.back();
  await app.press('Not now');
  await expect(update).toHaveCount(0);
});
