import { readFileSync } from 'node:fs';
import { unzipSync } from 'fflate';
import { expect, people, test } from './app';

const employed = '9000000006';

test('a policy leads to its document and to its insurer', async ({ app }) => {
  await app.startAs(people.full);
  const { page } = app;
  const phone = () => page.evaluate(() => window.vantiro.device);
  await app.open('InsuranceNavigator', { screen: 'Policy', params: { categoryName: 'Motor' } });
  await page
    .getByRole('button', { name: /^Deccan Shield General/ })
    .first()
    .click();
  await expect(page.getByText('KA03MW7712', { exact: true }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'SOS' })).toBeVisible();
  await expect(page.getByText('Renews on')).toBeVisible();

  // The back button closes the sheet; without one it would leave the policy.
  await app.press('Pay now');
  await app.back();
  await app.press('Policy Doc');
  await expect(page.getByText('DS-CAR-661204.pdf')).toBeVisible();
  await expect(page.getByTitle('Document')).toBeVisible();
  // The premium may have changed while the user was away from the page.
  await page.route(/enewalStatus/, async (route) => {
    const reply = await (await route.fetch()).json();
    await route.fulfill({ json: { ...reply, data: { ...reply.data, amount: 17_000 } } });
  });
  await app.back();
  await expect(page.getByText('₹ 17,000')).toBeVisible();

  await app.press('Contact Insurer');
  await app.press('Call');
  await app.press('Copy 1800 200 1040');
  await expect(page.getByText('Copied to clipboard!')).toBeVisible();
  await expect(page.getByText('Copied to clipboard!')).toBeHidden();
  expect(await phone()).toMatchObject({ opened: ['tel:18002001040'], copied: '1800 200 1040' });
  await page.evaluate(() => {
    window.vantiro.device.apps = ['tel'];
  });
  await app.press('Chat on WhatsApp');
  await app.press('OK');

  await app.back();
  await expect(page.getByText('Renews on')).toBeVisible();
  await app.back();
  await expect.poll(app.route).toBe('InsuranceNavigator/Policy');
  expect(app.errors).toEqual([]);
});

test('a policy shows what is held of it now, whatever its opener knew', async ({ app, backend }) => {
  await app.startAs(people.full);
  const { page } = app;
  const open = (params: object) => app.open('InsuranceNavigator', { screen: 'PolicyDetails', params });
  await expect.poll(async () => (await app.state()).dashboardData.data).not.toBeNull();

  // The copy is older than an edit and an upload.
  await open({ Policy: { policyId: 401, policyNumber: 'NL-7745120', premium: 1, policyUrl: '' } });
  await expect(page.getByText('₹ 18,400', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Policy Doc' })).toBeVisible();

  // A link has no category, and opens another policy above the first one.
  await open({ policyId: '403' });
  await expect(page.getByText('₹ 7,85,000').last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'SOS' })).toBeVisible();

  // For an unknown policy the summary is loaded once more.
  const summaries = async () => (await backend.requests('/policy/vantiro/pdmsFullSummary')).length;
  const before = await summaries();
  await backend.answer({ path: '/policy/vantiro/pdmsFullSummary', status: 500 });
  await open({ policyId: 'nonsense' });
  await app.press('Retry');
  await expect(page.getByRole('heading', { name: 'No policy found' })).toBeVisible();
  expect(await summaries()).toBe(before + 2);
  await app.press('Back');
  await expect(page.getByText('₹ 7,85,000').last()).toBeVisible();
  await app.press('Back');
  await expect(page.getByText('₹ 18,400', { exact: true }).last()).toBeVisible();
  await app.press('Back');
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
  expect(app.errors).toEqual([]);
});

test('a link to what is not there says so, and leads on', async ({ app, backend }) => {
  await app.startAs(employed);
  const { page } = app;
  const follow = (path: string) => page.evaluate((link) => window.vantiro.link(link), `vantiro://${path}`);
  // A policy that isn't held yet may be on its way.
  await backend.answer({ path: '/policy/vantiro/family/pdmsFullSummary', delay: 1500 });
  for (const path of ['policy-details/999/Health', 'group-policy-details/9999/Health/GROUP_HEALTH']) {
    await follow(path);
    await expect(page.getByRole('heading', { name: 'No policy found' })).toBeVisible();
    await expect(page.getByText(/^(N\/A|No logo)$/)).toHaveCount(0);
    await app.press('Go to portfolio');
    await expect.poll(app.route).toBe('Dashboard/Portfolio');
  }
  await follow('disabledMember/999');
  await expect(page.getByRole('heading', { name: 'Nothing is shared' })).toBeVisible();
  await expect(page.getByRole('switch')).toHaveCount(0);
  expect(app.errors).toEqual([]);
});

test('the cover of an employer opens, and takes a nominee', async ({ app }) => {
  await app.startAs(employed);
  const { page } = app;
  await app.open('InsuranceNavigator', { screen: 'GroupPolicy', params: { insuranceKey: 'GROUP_CAR' } });
  await expect(page.getByRole('heading', { name: 'No policy found' })).toBeVisible();
  await app.open('InsuranceNavigator', { screen: 'GroupPolicy', params: { insuranceKey: 'GROUP_TERM' } });
  await page.getByRole('button', { name: /^Aalamaram Software/ }).click();
  await expect(page.getByRole('button', { name: 'Health card' })).toBeHidden();
  await app.press('Add Nominee');
  await page.getByRole('radio', { name: 'Revathi Narayanan' }).click();
  await app.press('Save');
  await expect(page.getByRole('button', { name: 'Add Nominee' })).toBeHidden();
  await expect(page.getByText('Revathi Narayanan', { exact: true }).last()).toBeVisible();
  expect(app.errors).toEqual([]);
});

test('one archive holds every health card that has a document', async ({ app, backend }) => {
  await app.startAs(employed);
  const { page } = app;
  const download = async () => {
    const [file] = await Promise.all([page.waitForEvent('download'), app.press('Download all')]);
    expect(file.suggestedFilename()).toBe('Corporate_insurance_group_health.zip');
    return unzipSync(readFileSync(await file.path()));
  };

  // The second card of this policy is still being made.
  await app.open('InsuranceNavigator', { screen: 'HealthScreen', params: { policyId: '1651' } });
  await expect(page.getByText('Revathi Narayanan’s Health card')).toBeVisible();
  const [[name = '', content] = []] = Object.entries(await download());
  expect(name).toBe('HC204171_0.pdf');
  expect(Buffer.from(content ?? []).toString('latin1')).toMatch(/^%PDF/);

  const card = (number: string, file: string) => ({
    insuredName: number,
    cardNumber: number,
    cardLink: `${backend.url}/files/corporate/1651-${file}.pdf`,
  });
  const healthCardDetails = [card('A/1', 'card-1'), { insuredName: 'B' }, card('C', 'card-1'), card('D', 'lost')];
  await page.route(/lost/, (route) => route.abort());
  await app.open('InsuranceNavigator', {
    screen: 'HealthScreen',
    params: { policy: { Policy: { policyId: 1, healthCardDetails } } },
  });
  await expect(page.getByText('B’s Health card')).toBeVisible();
  expect(Object.keys(await download())).toEqual(['A_1_0.pdf', 'C_2.pdf']);
  const { notified } = await page.evaluate(() => window.vantiro.device);
  expect(notified).toEqual(['HC204171.pdf', 'A/1.pdf', 'C.pdf']);
  await expect(page.getByText(/try again/i)).toBeVisible();
  expect(app.errors).toEqual([]);
});
