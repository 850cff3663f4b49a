import type { Page } from '@playwright/test';
import { App, expect, people, test } from './app';

const server = '/policy/vantiro/motorclub';

/** Has five vehicles, of which two were just found and one waits for the user. */
const five = '9000000004';

const inTheMiddle = (page: Page, name: string) => page.getByRole('button', { name, pressed: true });

/** Swipes with the mouse, as a finger does. */
async function swipe(page: Page, name: string, by: number) {
  // A screen that has just come back takes no touch for a moment.
  await inTheMiddle(page, name).hover();
  const box = (await inTheMiddle(page, name).boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + by, y + 4, { steps: 6 });
  await page.mouse.up();
}

async function askToDelete(app: App) {
  await app.press('Vehicle menu');
  await app.page.getByRole('menuitem', { name: 'Delete Vehicle' }).click();
  await app.press('Yes, Delete');
}

test('each vehicle shows its own fines and tag, also on a slow line', async ({ app, page, backend }) => {
  await app.startAs(five);
  await backend.answer({ path: `${server}/getAllMotorDetails`, delay: 5000 });
  await backend.answer({ path: '*', delay: 1500, times: 100 });
  // The home may have loaded them already.
  await app.dispatch('motorReducer/reset', undefined);
  await app.open('MotorHome');
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Found vehicles are shown first, and only once.
  await expect.poll(app.route).toBe('VehicalFoundScreen');
  await app.back();

  const balance = page.getByText('₹ 38').filter({ visible: true });
  await expect(page.getByText('2 Challan found')).toBeVisible();
  await expect(balance).toBeVisible();
  await swipe(page, 'Tarka Oro', -120);
  await expect(inTheMiddle(page, 'Chetna City')).toBeVisible();
  await expect(page.getByText('3 Challan found')).toBeVisible();
  await expect(balance).toBeHidden();
  // Before the first one comes the last one; the one that waits for the user is not among them.
  await swipe(page, 'Chetna City', 120);
  await expect(page.getByText('2 Challan found')).toBeVisible();
  await swipe(page, 'Tarka Oro', 120);
  await expect(page.getByText('1 Challan found')).toBeVisible();
  await inTheMiddle(page, 'Vayu Gust 200').click();
  await expect.poll(app.route).toBe('VehicleHome');
  await expect(page.getByText('MH 14 KL 7741', { exact: true }).filter({ visible: true })).toBeVisible();
});

test('fines that could not be loaded are not shown as none', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('MotorHome');
  await expect(page.getByText('0 Challan found')).toBeVisible();
  await backend.answer({ path: `${server}/getVehicleChallans`, status: 500 });
  const failure = page.waitForResponse(/getVehicleChallans/);
  await app.dispatch('motorReducer/stateChange', { challansResponse: null });
  await failure;
  await expect(page.getByRole('button', { name: 'Check now', exact: true })).toBeVisible();
  await expect(page.getByText('0 Challan found')).toBeHidden();
});

test('vehicles are deleted one by one, each that is seen, down to the last', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('MotorHome');
  await swipe(page, 'Tarka Nila Z', -120);
  await expect(inTheMiddle(page, 'Vayu Breeze 125')).toBeVisible();
  // It is selected once it has come to rest.
  await expect.poll(async () => (await app.state()).motorState.selectVehicleId).toBe(502);
  await backend.answer({ path: `${server}/deleteVehicle`, status: 500 });
  await askToDelete(app);
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(inTheMiddle(page, 'Vayu Breeze 125')).toBeAttached();
  await app.press('Yes, Delete');
  await expect(inTheMiddle(page, 'Tarka Nila Z')).toBeVisible();
  const sent = (await backend.requests(`${server}/deleteVehicle`)).map(({ query }) => query.vehicleId);
  expect(sent).toEqual(['502', '502']);
  // Deleted too where the answer is lost.
  await backend.answer({ path: `${server}/deleteVehicle`, dropAfter: true });
  await askToDelete(app);
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
  // The home soon knows that the club is empty.
  await expect(async () => {
    await app.press('Motor club');
    expect(await app.route()).toBe('MotorAddVehical');
  }).toPass({ timeout: 5000 });
});

test('vehicles found meanwhile lead nobody away from another screen or a sheet', async ({ app, page }) => {
  await app.startAs(people.full);
  await app.open('MotorHome');
  await inTheMiddle(page, 'Tarka Nila Z').click();
  await expect.poll(app.route).toBe('VehicleHome');
  const found = { id: 599, make: 'Mainak', model: 'Pika', isNewVehicle: true };
  await app.dispatch('motorReducer/addVehicle', found);
  await app.dispatch('motorReducer/stateChange', { selectVehicleId: 501 });
  await page.waitForTimeout(500);
  expect(await app.route()).toBe('VehicleHome');

  await app.back();
  await expect.poll(app.route).toBe('VehicalFoundScreen');
  await app.back();
  await expect.poll(app.route).toBe('MotorHome');
  await app.press('Vehicle menu');
  await app.dispatch('motorReducer/addVehicle', { ...found, id: 600 });
  await page.waitForTimeout(500);
  expect(await app.route()).toBe('MotorHome');
  await page.keyboard.press('Escape');
  await expect.poll(app.route).toBe('VehicalFoundScreen');
});

test('an alert is on where its switch says so, and stays as set on another phone', async ({
  app,
  page,
  backend,
  browser,
}) => {
  await app.startAs(people.full);
  await backend.answer({ path: `${server}/getAllMotorDetails`, delay: 1000 });
  await app.open('MotorVehicleAlertHome');
  const toggle = (name: string, on = page) => on.getByRole('switch', { name });
  // It was on before the settings came.
  await expect(toggle('PUC: Whatsapp')).toBeChecked();
  await backend.answer({ path: `${server}/setAlertConfigs`, status: 500 });
  await toggle('PUC: Whatsapp').click();
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(toggle('PUC: Whatsapp')).toBeChecked();
  await toggle('PUC: Whatsapp').click();
  await expect(toggle('PUC: Whatsapp')).not.toBeChecked();
  await toggle('PUC: App notification').click();
  await expect(toggle('PUC: App notification')).not.toBeChecked();
  // Now the phone's permission is asked for first.
  await toggle('PUC: App notification').click();
  await expect(toggle('PUC: App notification')).toBeChecked();
  // With a slow connection each tap counts.
  const others = ['Challan: Whatsapp', 'Challan: Email notification', 'Policy expiry: Whatsapp'];
  await backend.answer({ path: `${server}/setAlertConfigs`, delay: 700, times: others.length });
  for (const name of others) await toggle(name).click();
  for (const name of others) await expect(toggle(name)).not.toBeChecked();
  await expect
    .poll(async () => (await app.state()).motorState.alertConfigs)
    .toMatchObject({
      challanAlertConfig: { isWhatsappAlertEnabled: false, isEmailAlertEnabled: false },
      policyAlertConfig: { isWhatsappAlertEnabled: false },
    });

  const context = await browser.newContext();
  const other = new App(await context.newPage(), backend);
  await other.startAs(people.full);
  await other.open('MotorVehicleAlertHome');
  await expect(toggle('PUC: App notification', other.page)).toBeChecked();
  await expect(toggle('PUC: Whatsapp', other.page)).not.toBeChecked();
  // The other phone's settings stay when this phone, which doesn't know them yet, changes another setting.
  await toggle('PUC: Whatsapp', other.page).click();
  await expect(toggle('PUC: Whatsapp', other.page)).toBeChecked();
  await toggle('PUC: App notification').click();
  await expect(toggle('PUC: App notification')).not.toBeChecked();
  await expect(toggle('PUC: Whatsapp')).toBeChecked();
  await context.close();
});

test('an alert whose change gets no answer shows what is stored, and moves when the answer comes', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.startAs(people.full);
  await app.open('MotorVehicleAlertHome');
  let connect = () => {};
  const line = new Promise<void>((resolve) => (connect = resolve));
  await page.route(/setAlertConfigs/, (route) => line.then(() => route.continue()));
  const alert = page.getByRole('switch', { name: 'PUC: Whatsapp' });
  await alert.click();
  await expect(alert).not.toBeChecked();
  await page.clock.fastForward(30_000);
  await expect(alert).toBeChecked();
  connect();
  await expect(alert).not.toBeChecked();
});

test('a link leads to its vehicle, or to the first one', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  // Followed again before the first answer.
  await backend.answer({ path: `${server}/getAllMotorDetails`, delay: 1000, times: 2 });
  for (const _ of ['once', 'twice']) {
    await page.evaluate(() => window.vantiro.link('vantiro://g/mc?screen=idh&vid=502'));
    await page.waitForTimeout(300);
  }
  await expect.poll(app.route).toBe('MotorPolicyDetailScreen');
  // Followed again later, the link finds the page open.
  await page.evaluate(() => window.vantiro.link('vantiro://g/mc?screen=idh&vid=502'));
  await expect.poll(app.route).toBe('MotorPolicyDetailScreen');
  await app.back();
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
  for (const [link, route, vehicle] of [
    ['/motorhome/502', 'MotorHome', 502],
    ['/motorhome/999/addPolicy', 'MotorHome', 501],
    ['/motorhome/word/misMatch', 'MotorHome', 501],
    ['/g/mc?screen=vh&vid=502', 'MotorHome', 502],
    ['/g/mc?screen=fth&vid=999', 'MotorHome', 501],
    ['/g/unknown', 'MotorHome', 501],
    ['/vehicleHome/502', 'VehicleHome', 502],
  ] as const) {
    await page.evaluate((url) => window.vantiro.link(url), `vantiro:/${link}`);
    await expect
      .poll(async () => [await app.route(), (await app.state()).motorState.selectVehicleId], link)
      .toEqual([route, vehicle]);
    expect((await app.state()).motorState.policyAddFlow.open, link).toBe(false);
    if (link.includes('999')) {
      const notice = page.getByRole('alert').filter({ hasText: 'This vehicle is not in your motor club.' });
      await notice.click();
      await expect(notice, link).toBeHidden();
    }
  }
});

test('a question or a sheet about one vehicle ends when a link opens another one', async ({ app, page }) => {
  await app.startAs(people.full);
  const follow = (path: string) => page.evaluate((to) => window.vantiro.link(`vantiro://${to}`), path);
  const seen = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const deletion = page.getByRole('menuitem', { name: 'Delete Vehicle' });
  await follow('motorhome/502');
  await app.press('Vehicle menu');
  await expect(deletion).toBeVisible();
  await follow('motorhome/501');
  await expect(deletion).toBeHidden();
  await app.press('Vehicle menu');
  await deletion.click();
  await expect(seen('Yes, Delete')).toBeVisible();
  for (const id of [502, 501]) {
    await follow(`motorhome/${id}`);
    await expect.poll(async () => (await app.state()).motorState.selectVehicleId).toBe(id);
    await expect(seen('Yes, Delete')).toBeHidden();
  }
  await follow('motorhome/501/addPolicy');
  await expect(seen('Manual entry')).toBeVisible();
  await follow('motorPolicyDetails/502');
  await expect(seen('Vehicle menu')).toBeVisible();
  await expect(seen('Manual entry')).toBeHidden();
});

test('a page says that its vehicle isn’t there, and leads to the others', async ({ app, page }) => {
  await app.startAs(five);
  for (const [link, text] of [
    ['challanHome/9999', 'This vehicle is not in your motor club.'],
    ['pucHome/9999', 'This vehicle is not in your motor club.'],
    ['vehicleHome/9999', 'This vehicle is not in your motor club.'],
    // A motorbike.
    ['fastagHome/2002', 'There is no FASTag for this vehicle.'],
  ] as const) {
    await page.evaluate((url) => window.vantiro.link(url), `vantiro://${link}`);
    const message = page.getByText(text).filter({ visible: true });
    await expect(message, link).toBeVisible();
    await app.press('See your vehicles');
    await expect(message, link).toBeHidden();
    await expect(page.getByText('MH 12 TX 3364').filter({ visible: true }).first(), link).toBeVisible();
    // The link asked for the reminder of its own vehicle.
    await expect(page.getByText('Reminder for PUC expiry'), link).toBeHidden();
  }
});

test('a link finds what has come since the last load', async ({ app, page }) => {
  await app.startAs(people.full);
  await expect.poll(async () => (await app.state()).motorState.lastAllMotorLoaded).toBeGreaterThan(0);
  const [first] = (await app.state()).motorState.vehicleDetailsResponse?.vehicleDetailsList ?? [];
  const vehicleDetailsResponse = { vehicleDetailsList: [first] };
  for (const link of ['vehicleHome/502', 'motorPolicyDetails/502', 'motorhome/502/addPolicy']) {
    // The state that was saved on another day.
    const saved = { vehicleDetailsResponse, selectVehicleId: 501, lastAllMotorLoaded: 1 };
    await app.dispatch('motorReducer/stateChange', saved);
    await page.evaluate((url) => window.vantiro.link(url), `vantiro://${link}`);
    await expect(page.getByText('KA 03 JE 2046').filter({ visible: true }).first(), link).toBeVisible();
    expect((await app.state()).motorState.selectVehicleId, link).toBe(502);
  }
  await expect(page.getByRole('heading', { name: 'Udpate policy details' })).toBeVisible();
});

test('a link that waits for newer data takes nobody away, and says nothing that isn’t known', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full);
  const club = async () => (await app.state()).motorState;
  await expect.poll(async () => (await club()).lastAllMotorLoaded).toBeGreaterThan(0);
  const vehicles = (await club()).vehicleDetailsResponse?.vehicleDetailsList ?? [];
  const sheet = page.getByRole('heading', { name: 'Udpate policy details' });
  /** So many vehicles were saved on another day, and the answer with all of them is slow. */
  const follow = async (held: number, status?: number) => {
    await backend.answer({ path: `${server}/getAllMotorDetails`, delay: 1500, status, times: 2 });
    const vehicleDetailsResponse = { vehicleDetailsList: vehicles.slice(0, held) };
    const saved = { vehicleDetailsResponse, selectVehicleId: 501, lastAllMotorLoaded: 1 };
    await app.dispatch('motorReducer/stateChange', saved);
    await page.evaluate(() => window.vantiro.link('vantiro://motorhome/502/addPolicy'));
  };
  const loaded = () => expect.poll(async () => (await club()).lastAllMotorLoaded).toBeGreaterThan(1);

  await follow(1, 500);
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(page.getByText('This vehicle is not in your motor club.')).toBeHidden();

  await follow(1);
  await app.open('ProfileNavigator', { screen: 'Profile' });
  await loaded();
  expect((await club()).selectVehicleId).toBe(501);
  await app.back();
  await expect(sheet).toBeVisible();
  expect((await club()).selectVehicleId).toBe(502);
  await app.press('Close');

  await follow(2);
  await expect(inTheMiddle(page, 'KA 03 JE 2046')).toBeVisible();
  await swipe(page, 'KA 03 JE 2046', 200);
  await loaded();
  await page.waitForTimeout(500);
  expect((await club()).selectVehicleId).toBe(501);
  await expect(sheet).toBeHidden();
});

test('the home asks for no fine that was marked as paid, and leads to the centres of a certificate', async ({
  app,
  page,
}) => {
  await app.startAs('9000000004');
  const fines = page.getByRole('button', { name: /^Challan.*Pay now/ }).first();
  await expect(fines).toContainText('2 fines');
  await fines.click();
  await page.getByRole('button', { name: 'Mark paid' }).first().click();
  await expect(page.getByRole('button', { name: 'Mark paid' })).toHaveCount(1);
  await app.back();
  await expect(fines).toContainText('1 fine');

  await page
    .getByRole('button', { name: /Find a centre/ })
    .first()
    .click();
  await expect(page.getByText('PUC centers nearby')).toBeVisible();
  await expect(page.getByText('Reminder for PUC expiry')).toBeHidden();
});
