import type { Page } from '@playwright/test';
import { App, expect, people, test } from './app';

const server = '/policy/vantiro/motorclub';

/** Has five vehicles, of which two were just found and one waits for the user. */
const five = '9000000004';

const plate = (page: Page) => page.getByRole('textbox', { name: 'Registration Number' });
const selected = (page: Page, name: string) => page.getByRole('button', { name, pressed: true });

async function giveOwner(app: App, name: string, year: string) {
  await app.page.getByRole('textbox', { name: 'Owners name' }).fill(name);
  await app.page.getByRole('textbox', { name: 'Registration year' }).fill(year);
  await app.press('Proceed');
}

const vehicles = async (app: App) => (await app.state()).motorState.vehicleDetailsResponse?.vehicleDetailsList ?? [];

test('a number typed on the home ends in a vehicle of the club, also for the next sign-in', async ({
  app,
  page,
  backend,
  browser,
}) => {
  await app.startAs(people.empty);
  await plate(page).pressSequentially('ka02mc1958');
  await backend.answer({ path: `${server}/addVehicle`, status: 500 });
  await app.press('Explore Motor Club');
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(plate(page)).toHaveValue('KA 02 MC 1958');
  await app.press('Explore Motor Club');
  await app.press('Confirm');
  const clicks = (await app.events()).filter(({ name }) => name === 'Button_Click');
  expect(clicks.map(({ attributes }) => attributes)).toContainEqual({
    Button_Name: 'Explore Motor Club',
    Button_navigation: 'MCcard',
    subselections: 'KA 02 MC 1958',
  });

  await giveOwner(app, 'Suresh Raman', '1949');
  await expect(page.getByText('Minimum Registration year allowed is 1950')).toBeVisible();
  await giveOwner(app, 'Suresh Raman', '2014');
  // In the sheet too, where it stays.
  await expect(page.getByText('Vehicle details mismatch, re-enter correct details')).toHaveCount(2);
  await backend.answer({ path: `${server}/confirmAddVehicle`, status: 500 });
  await giveOwner(app, 'Suresh Raman ', '2013');
  await expect(page.getByText('Something went wrong!')).toHaveCount(2);
  await app.press('Proceed');
  await expect(page.getByText('Vehicle successfully added to')).toBeVisible();
  await app.press('Continue');
  await expect(selected(page, 'Tarka Bela')).toBeVisible();
  // The known facts about its insurance are added by themselves.
  await expect(page.getByText('Deccan Shield General').filter({ visible: true }).first()).toBeVisible();

  const context = await browser.newContext();
  const other = new App(await context.newPage(), backend);
  await other.startAs(people.empty);
  await expect(other.page.getByRole('button', { name: 'Open Tarka Bela' })).toBeVisible();
  await context.close();
});

test('the vehicle of the last number is added, though the one before is found later', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.empty);
  await plate(page).pressSequentially('ka02mc1958');
  await backend.answer({ path: `${server}/addVehicle`, delay: 8000 });
  const late = page.waitForResponse((reply) => reply.url().includes('/addVehicle'));
  await app.press('Explore Motor Club');
  await page.evaluate(() => window.vantiro.link('vantiro://addVehicle'));
  const field = plate(page).filter({ visible: true });
  await field.pressSequentially('gj01rm2818');
  await app.press('Get vehicle details');
  await late;
  await app.press('Confirm');
  await app.press('Continue');
  expect((await vehicles(app)).map(({ rcNumber }) => rcNumber)).toEqual(['GJ01RM2818']);
});

test('each number gets its answer', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('MotorAddVehical');
  await plate(page).pressSequentially('ka03mw');
  await app.press('Get vehicle details');
  expect(await backend.requests(`${server}/addVehicle`)).toEqual([]);
  await plate(page).press('End');
  await plate(page).pressSequentially('7712');
  // A user who leaves after typing a whole number is asked once more.
  await app.back();
  await app.press('Continue');
  await expect(page.getByText('Vehicle already added to')).toBeVisible();
  await app.press('Add another vehicle');

  await plate(page).pressSequentially('ka09zz0000');
  await app.press('Get vehicle details');
  await expect(page.getByText('Wrong vehicle information provided')).toBeVisible();
  await app.press('Try again');
  await expect(plate(page)).toHaveValue('');

  // Removed before: it comes back without a question.
  await plate(page).pressSequentially('ka01hf5527');
  await app.press('Get vehicle details');
  await app.press('Confirm');
  await app.press('Continue');
  await expect(selected(page, 'Dugdugi Sakhi 110')).toBeVisible();

  // A vehicle that is in the club already is shown, whichever vehicle was seen last.
  await app.press('Add vehicle');
  await plate(page).pressSequentially('ka03mw7712');
  await app.press('Get vehicle details');
  await app.press('Check now');
  await expect(selected(page, 'Tarka Nila Z')).toBeVisible();
});

test('what was looked up is still there after a link to the vehicles that were found', async ({ app, page }) => {
  await app.startAs(five);
  const lookAway = async () => {
    await page.evaluate(() => window.vantiro.link('vantiro://vehicleFound'));
    await expect(page.getByText('2 vehicles found')).toBeVisible();
    await app.back();
  };
  await app.open('MotorAddVehical');
  await plate(page).pressSequentially('mh12qr9085');
  await app.press('Get vehicle details');
  await expect(page.getByText('Vehicle already added to')).toBeVisible();
  await lookAway();
  await expect(page.getByText('Vehicle already added to')).toBeVisible();
  await app.press('Add another vehicle');

  await plate(page).pressSequentially('ka05nb4821');
  await app.press('Get vehicle details');
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeVisible();
  await lookAway();
  await app.press('Confirm');
  await expect(page.getByText('Vehicle successfully added to')).toBeVisible();
});

test('what is known of the owner outlives a link, and whoever closes the sheet still hears of the vehicle', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.empty);
  await app.open('MotorAddVehical');
  await plate(page).filter({ visible: true }).fill('ka02mc1958');
  await app.press('Get vehicle details');
  await app.press('Confirm');
  const name = page.getByRole('textbox', { name: 'Owners name' });
  const year = page.getByRole('textbox', { name: 'Registration year' });
  await name.fill('Suresh Raman');
  await year.fill('2013');
  await page.evaluate(() => window.vantiro.link('vantiro://motorAlert'));
  await expect.poll(app.route).toBe('MotorVehicleAlertHome');
  await app.back();
  await expect(name).toHaveValue('Suresh Raman');
  await expect(year).toHaveValue('2013');

  await backend.answer({ path: `${server}/confirmAddVehicle`, delay: 1500 });
  await app.press('Proceed');
  await app.back();
  await expect(name).toBeHidden();
  await expect(page.getByText('Vehicle successfully added to')).toBeVisible();
});

test('found vehicles are looked at together and confirmed one by one, in the order of the user', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(five);
  await expect.poll(async () => (await vehicles(app)).length).toBe(5);
  await app.open('MotorHome');
  await expect(page.getByText('2 vehicles found')).toBeVisible();
  await backend.answer({ path: `${server}/markVehiclesAsSeen`, status: 500 });
  await app.press('Continue');
  await expect(page.getByRole('alert').first()).toBeVisible();
  // After the failure all are loaded anew.
  await expect.poll(async () => (await app.state()).motorState.lastAllMotorLoaded).toBeGreaterThan(0);
  await app.dispatch('motorReducer/addVehicle', {
    id: 599,
    rcNumber: 'TN01BK7750',
    make: 'Tarka',
    model: 'Oro',
    confirmVehicleDetailsRequired: true,
  });
  await app.press('Continue');
  const thumbnail = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await thumbnail('Tarka Oro TN01BK7750').click();
  await thumbnail('Mainak Pika MH12EG2518').click();
  await app.press('Add to motor club');
  // The user goes on looking before the answer comes.
  await backend.answer({ path: `${server}/confirmAddVehicle`, delay: 1500 });
  await giveOwner(app, 'Rehana Shaikh', '2014');
  await app.back();
  await thumbnail('Tarka Oro TN01BK7750').click();
  await app.press('Continue');
  // The other one is left.
  await expect(thumbnail('Tarka Oro TN01BK7750')).toBeVisible();
  await expect(thumbnail('Mainak Pika MH12EG2518')).toHaveCount(0);
  await app.press('Close');
  await expect.poll(app.route).toBe('MotorHome');
  const found = (await vehicles(app)).filter(({ isNewVehicle }) => isNewVehicle);
  expect(found).toEqual([]);
});

test('a vehicle is confirmed on the home, and its success outlives the card', async ({ app, page }) => {
  await app.startAs(five);
  await page.getByRole('button', { name: 'Open Tarka Oro' }).hover();
  // Only the cards near the window are drawn.
  const last = page.getByRole('button', { name: 'Add Mainak Pika' });
  await expect(async () => {
    await page.mouse.wheel(300, 0);
    await expect(last).toBeInViewport({ timeout: 300 });
  }).toPass();
  await last.click();
  await giveOwner(app, 'Rehana Shaikh', '2014');
  await expect(page.getByText('Vehicle successfully added to')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open Mainak Pika', includeHidden: true })).toBeAttached();
  await app.press('Continue');
  await expect.poll(app.route).toMatch(/MotorHome|VehicalFoundScreen/);
});

test('the owner of a vehicle joins the family once, though the vehicle follows at the second try', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full);
  await app.open('MotorAddVehical');
  await plate(page).pressSequentially('gj01rm2818');
  await app.press('Get vehicle details');
  await app.press('Confirm');
  await app.press('Continue');
  await page.getByRole('button', { name: 'Add as family' }).first().click();
  await app.press('Confirm');
  await page.getByRole('radio', { name: 'Mother', exact: true }).click();
  await app.press('Proceed');
  await expect(page.getByLabel("Mother's name")).toHaveValue('Hetal Trivedi');
  await page.getByRole('button', { name: /^Date of birth/ }).click();
  await app.press('Continue');
  await backend.answer({ path: `${server}/assignVehicleOwner`, status: 500 });
  await app.press('Done');
  await expect(page.getByRole('alert').first()).toBeVisible();
  // Another day the sheet knows nothing of it.
  await app.press('Close');
  await page.getByRole('button', { name: 'Add as family' }).first().click();
  await app.press('Confirm');
  const owned = async () => (await vehicles(app)).find(({ rcNumber }) => rcNumber === 'GJ01RM2818');
  await expect.poll(async () => (await owned())?.isOwnerAssigned).toBe(true);
  const members = (await app.state()).familyData.data?.familyMemberList ?? [];
  expect(members.filter(({ name }) => name === 'Hetal Trivedi')).toEqual([
    expect.objectContaining({ familyMemberId: (await owned())?.familyMemberId }),
  ]);
});

test('a user who has left during a wait stays on the new screen when the wait ends', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('MotorAddVehical');
  await plate(page).pressSequentially('ka05nb4821');
  await backend.answer({ path: `${server}/addVehicle`, delay: 1500 });
  await app.press('Get vehicle details');
  await app.back();
  await app.press('Skip');
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
  await app.open('McSyncInProgress');
  await expect(page.getByText('Notify once done (7 s)')).toBeVisible();
  expect(await app.route()).toBe('McSyncInProgress');
  await app.open('VehicleHome');
  await page.waitForTimeout(8000);
  expect(await app.route()).toBe('VehicleHome');
});
