import { type App, expect, people, test } from './app';

const server = '/policy/vantiro/motorclub';
const farida = '9000000004';

const choose = async ({ page }: App, question: RegExp, answer: string) => {
  await page.getByRole('button', { name: question }).click();
  await page.getByRole('radio', { name: answer, exact: true }).click();
};
async function fill({ page }: App, name: string, value: string) {
  const field = page.getByRole('textbox', { name }).last();
  // An amount loses its commas when it is touched.
  await field.focus();
  await field.fill(value);
}
const figures = async (app: App) => {
  await fill(app, 'Premium Amount', '18500');
  await fill(app, 'Insured Declared Value', '640000');
};

/** The numbers and premiums of the user's motor policies, as the portfolio has them. */
async function portfolio(app: App) {
  await app.dispatch('Dashboard/reloadDashboardData', undefined);
  await app.open('Dashboard', { screen: 'Portfolio' });
  await expect.poll(async () => (await app.state()).dashboardData.lastLoaded).toBeGreaterThan(0);
  const categories = (await app.state()).dashboardData.data?.categoryWiseData ?? [];
  return categories
    .filter(({ categoryName }) => categoryName === 'Motor')
    .flatMap(({ subCategoryWiseData }) => subCategoryWiseData ?? [])
    .flatMap(({ policyWiseData }) => policyWiseData ?? [])
    .map(({ policyNumber, premium }) => `${policyNumber} ${premium}`);
}

const insurance = ({ page }: App, insurer: string) =>
  page.getByRole('button', { name: new RegExp(insurer) }).filter({ visible: true });

test('a policy typed in for a vehicle becomes its insurance, once, though the first tries failed', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full);
  const before = await portfolio(app);
  await app.open('MotorHome', { vehicleId: 502 });
  await app.press('Update');
  await app.press('Manual entry');
  await page.getByPlaceholder('Search Insurer').fill('(');
  await expect(page.getByText('No insurer found')).toBeVisible();
  await page.getByPlaceholder('Search Insurer').fill('mg');
  await app.press('Malwa General');
  await page.getByRole('radio', { name: 'Ananya Iyer' }).click();
  await page.getByRole('button', { name: 'Proceed' }).last().click();

  await fill(app, 'Enter policy number', 'MG-BIKE-2027');
  await choose(app, /^plan name/, 'Malwa Two-Wheeler Package');
  await choose(app, /^Payment Frequency/, 'Single');
  await choose(app, /^Policy Term/, '1 Year');
  await figures(app);
  await page.getByRole('button', { name: /^Policy Start Date/ }).click();
  await app.press('Continue');
  // Stored, though the answer is lost; the browser may ask once more by itself.
  await backend.answer({ path: '/policy/vantiro/addOrUpdate', delay: 1500, dropAfter: true });
  await backend.answer({ path: `${server}/addUpdateManualPolicyMapping`, status: 500 });
  await app.press('Proceed');
  // The user can't go back and change the answers while they are being sent.
  await app.back();
  await app.press('Back');
  expect(await app.route()).toBe('MotorPolicyAddEditScreen');
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(async () => {
    if ((await app.route()) !== 'MotorHome') await app.press('Proceed');
    await expect.poll(app.route, { timeout: 3000 }).toBe('MotorHome');
  }).toPass();
  await insurance(app, 'Malwa General').click();
  await expect(page.getByText('₹ 6,40,000')).toBeVisible();
  expect((await portfolio(app)).sort()).toEqual([...before, 'MG-BIKE-2027 18500'].sort());
});

test('what was found for a vehicle is corrected, completed and taken in once each', async ({ app, page, backend }) => {
  test.slow();
  await app.startAs(farida);
  const before = await portfolio(app);
  await app.open('Dashboard', { screen: 'DashboardHome' });
  // The sheet that was asked for comes before the vehicles that were found meanwhile.
  await page.getByRole('button', { name: /^Insurance.*Update$/ }).click();
  await app.press('Close');
  await expect.poll(app.route).toBe('VehicalFoundScreen');
  await app.back();

  await test.step('another cover than the portfolio says', async () => {
    const sheet = page.getByRole('heading', { name: 'Update policy details' });
    // This vehicle has no policy, and the next one opens only the sheet that was asked for.
    await app.open('MotorHome', { vehicleId: 2002, type: 'misMatch' });
    await expect(insurance(app, 'Konkan General')).toBeVisible();
    await app.dispatch('motorReducer/stateChange', { selectVehicleId: 2001 });
    await expect(page.getByText('Policy mismatch')).toBeVisible();
    await expect(sheet).toBeHidden();
    await app.open('MotorHome', { vehicleId: 2001, type: 'misMatch' });
    await expect(sheet).toBeVisible();
    await app.press('Update as Comprehensive');
    await figures(app);
    await backend.answer({ path: '/policy/vantiro/addOrUpdate', status: 500 });
    await app.press('Proceed');
    await expect(page.getByRole('alert').first()).toBeVisible();
    await app.press('Proceed');
    await expect.poll(app.route).toBe('MotorHome');
    await expect(page.getByText('Policy mismatch')).toBeHidden();
    await expect(insurance(app, 'Aravalli Motor')).toBeVisible();
  });

  await test.step('figures that were missing', async () => {
    await app.open('MotorHome', { vehicleId: 2004 });
    await app.press('Update');
    await app.press('Choose other options');
    await app.press('Manual entry');
    await app.press('Continue');
    await expect(page.getByRole('textbox', { name: 'Premium Amount' })).toBeFocused();
    await choose(app, /^Policy Term/, '1 Year');
    await figures(app);
    await backend.answer({ path: `${server}/addUpdateManualPolicyMapping`, status: 500, delay: 1000 });
    await app.press('Continue');
    await app.back();
    await expect(page.getByRole('alert').first()).toBeVisible();
    await app.press('Continue');
    await expect(page.getByRole('heading', { name: 'Manual enter policy' })).toBeHidden();
    await expect(page.getByText('Actions on your policy?')).toBeHidden();
    const [save, again] = (await backend.requests('/policy/vantiro/family/addOrUpdate')).map(({ body }) =>
      JSON.parse(body || '{}'),
    );
    expect(save).toMatchObject({ policyNumber: 'KG-BIKE-64870' });
    expect(again.policyId).toBeTruthy();
  });

  const corrected = before.map((policy) => (policy.startsWith('DS-CAR-704418') ? 'AM-CAR-71264 18500' : policy));
  expect((await portfolio(app)).sort()).toEqual(corrected.sort());
});

test('a policy stays in sight while its figures are completed', async ({ app, page }) => {
  await app.startAs(farida);
  await app.open('MotorPolicyDetailScreen', { vehicleId: 2001 });
  await page.getByRole('radio', { name: /^Aravalli Motor/ }).click();
  await app.press('Update');
  await choose(app, /^Policy Term/, '1 Year');
  await figures(app);
  await app.press('Continue');
  // It has moved to the front of the vehicle's policies.
  await expect(page.getByText('₹ 18,500')).toBeVisible();
  await expect(page.getByText('AM-CAR-71264')).toBeVisible();
});

test('a policy that arrives is taken in from its sheet, which no news closes', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  const { authToken } = await backend.signIn(people.full);
  const headers = { Authorization: `Bearer ${authToken}` };
  const policyDoc = { name: 'bike.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
  const at = (path: string) => `${backend.url}/policy/vantiro/${path}`;
  const upload = await page.request.post(at('uploadPolicyDoc?motorVehicleId=502'), {
    headers,
    multipart: { policyDoc },
  });
  const { documentId } = (await upload.json()).data;
  await page.request.post(at('confirmUpload'), { headers, data: { documentIds: [documentId] } });

  await app.open('MotorHome', { vehicleId: 502 });
  await expect(page.getByText('Sync in-progress')).toBeVisible();
  for (const _ of ['fetched', 'analysed']) await backend.moveImport(people.full);
  await page.getByRole('button', { name: /Confirm now/ }).click({ timeout: 20_000 });
  const sheet = page.getByRole('heading', { name: 'Policy found' });
  await expect(sheet).toBeVisible();
  await app.dispatch('motorReducer/stateChange', { lastAllMotorLoaded: 0 });
  await backend.answer({ path: `${server}/assignPolicyToVehicle`, status: 500 });
  await app.press('Add to Motor Club');
  await expect(page.getByRole('alert').first()).toBeVisible();
  await app.press('Add to Motor Club');
  await expect(sheet).toBeHidden();
  await expect(page.getByText('Confirm now')).toBeHidden();
  await expect(page.getByText('Expired', { exact: true })).toBeHidden();
});

test('each way to add a policy knows its vehicle', async ({ app, page }) => {
  await app.startAs(people.full);
  for (const [method, autoClickType] of [
    ['Gmail', undefined],
    ['Digilocker', 'digilocker'],
    ['Manual Upload', 'upload'],
    ['Policy forward', 'policy_forward'],
  ]) {
    await app.open('MotorHome', { vehicleId: 502 });
    await app.press('Update');
    await page.getByRole('button', { name: method, exact: true }).last().click();
    await expect.poll(app.route, method).toBe(autoClickType ? 'AddPolicy/Home' : 'AddPolicy/GmailSync');
    expect((await app.state()).motorState.policyAddFlow.open).toBe(false);
  }
});

test('the covers that the user names stay, and each vehicle keeps its own', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('MotorPolicyDetailScreen', { vehicleId: 501 });
  const cover = (name: string) => page.getByRole('checkbox', { name });
  await app.press('Edit covers');
  await cover('Consumables').click();
  await backend.answer({ path: `${server}/updatePolicyCoverageDetails`, status: 500 });
  await app.press('Apply');
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(cover('Consumables')).toBeChecked();
  await app.press('Apply');
  await expect(cover('Consumables')).toBeHidden();
  await app.dispatch('motorReducer/stateChange', { lastAllMotorLoaded: 0 });
  await app.open('MotorPolicyDetailScreen', { vehicleId: 502 });
  await expect(page.getByText('You have third party liability cover')).toBeVisible();
  await app.open('MotorPolicyDetailScreen', { vehicleId: 501 });
  await app.press('Edit covers');
  await expect(cover('Consumables')).toBeChecked();
});

test('a form goes on with its own answers when a link has begun another one above it', async ({ app, page }) => {
  await app.startAs(people.full);
  await app.open('MotorPolicyAddHome', { vehicleId: 501 });
  await app.press('Add manually');
  await page.getByRole('button', { name: /Deccan Shield/ }).click();
  await app.press('Close');
  const number = page.getByRole('textbox', { name: /policy number/i }).filter({ visible: true });
  await number.fill('DS-NEW-1');

  // The policy of another vehicle, in the same pages.
  await page.evaluate(() => window.vantiro.link('vantiro://motorPolicyDetails/502'));
  await app.press('Update');
  await app.press('Manual entry');
  await page
    .getByRole('button', { name: /Malwa General/ })
    .filter({ visible: true })
    .click();
  await app.press('Close');
  await expect(page.getByText('KA 03 JE 2046').filter({ visible: true })).toBeVisible();
  await expect(number).toHaveValue('');
  await number.fill('MG-BIKE-3');

  await page.evaluate(() => window.vantiro.link('vantiro://add-policy/manual/2/Motor/3/Car/11/105'));
  await expect(number).toHaveValue('');
  await number.fill('KG-OTHER-2');
  await app.back();
  await expect(number).toHaveValue('MG-BIKE-3');
  for (const _ of ['the insurers', 'the policies', 'the first form']) await app.back();
  await expect(number).toHaveValue('DS-NEW-1');
  await expect(page.getByText('Deccan Shield General').filter({ visible: true })).toBeVisible();
});

test('insurers that arrive behind another form stand there on the way back', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('AddPolicy', { screen: 'ManualEntry', params: { step: '0' } });
  const insurers = '/catalog/vantiro/insurer/9';
  await backend.answer({ path: insurers, delay: 2500 });
  const answer = page.waitForResponse((response) => response.url().includes(`${insurers}?`));
  await app.press('Health');
  await expect(page.getByPlaceholder('Search Insurer')).toBeVisible();
  await page.evaluate(() => window.vantiro.link('vantiro://motorPolicyAddHome/501'));
  await app.press('Add manually');
  await expect(insurance(app, 'Konkan General')).toBeVisible();
  await answer;
  for (const _ of ['the start', 'the first form']) await app.back();
  await expect(insurance(app, 'Purvi Health')).toBeVisible();
});
