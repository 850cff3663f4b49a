import type { App } from './app';
import { expect, people, test } from './app';

const heading = ({ page }: App, name: string) => page.getByRole('heading', { name, exact: true });
const openTab = (app: App, selected: 'MyPortfolio' | 'Family') =>
  app.open('Dashboard', { screen: 'Portfolio', params: { selected } });

test("from the portfolio to one of the user's policies and back", async ({ app }) => {
  await app.startAs(people.full);
  const { page } = app;
  await page
    .getByRole('link', { name: 'Portfolio', exact: true })
    .or(page.getByRole('tab', { name: 'Portfolio', exact: true }))
    .last()
    .click();
  await page.getByRole('button', { name: /^Motor/ }).click();
  await page.getByRole('button', { name: /^Car/ }).click();
  await expect(page.getByRole('tab', { name: 'Motor' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: /KA03MW7712.*IDV/ })).toBeVisible();

  await page.getByRole('tab', { name: 'Inactive' }).click();
  await expect(page.getByText('Status: in_active')).toBeVisible();
  await page.getByRole('tab', { name: 'Renewals' }).click();
  await expect(page.getByRole('button', { name: '₹ 15,900' })).toBeVisible();

  await page.getByRole('tab', { name: 'Active', exact: true }).click();
  await app.press('View policy');
  await expect.poll(app.route).toBe('InsuranceNavigator/PolicyDetails');
  await app.back();
  await app.back();
  await expect.poll(app.route).toBe('Dashboard/Portfolio');

  const category = (name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
  for (const _ of ['first', 'again']) {
    await page.evaluate(() => window.vantiro.link('vantiro://user-policy/0/Health'));
    await expect(category('Health')).toHaveAttribute('aria-selected', 'true');
    await category('Motor').click();
    await expect(category('Motor')).toHaveAttribute('aria-selected', 'true');
  }
  expect(app.errors).toEqual([]);
});

test("one member's policies never stand under another's name", async ({ app, backend }) => {
  await app.startAs(people.full);
  const { page } = app;
  // By its role, since the home beneath names the insurer too.
  const ofRohan = page.getByRole('button', { name: /^Saptarishi Life/ });
  await openTab(app, 'Family');
  await page.getByRole('button', { name: /^Rohan Iyer/ }).click();
  await expect(ofRohan).toBeVisible();
  await app.press('Back');

  for (const path of [
    '/policy/vantiro/family/pdmsFullSummary',
    '/third-party/vantiro/bbps/upcomingInsurancePayments',
  ]) {
    await backend.answer({ path, status: 500, times: 2 });
  }
  await page.getByRole('button', { name: /^Suresh Raman/ }).click();
  await expect(heading(app, 'Suresh Raman')).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  await expect(ofRohan).toBeHidden();
  await expect(page.getByText(/^No polic/)).toBeHidden();

  await expect(async () => {
    await app.press('Retry');
    await expect(page.getByText('Status: inforce').first()).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(ofRohan).toBeHidden();

  const loads = async () => (await backend.requests('/policy/vantiro/family/pdmsFullSummary')).length;
  const before = await loads();
  await page.evaluate(() => {
    const { device } = window.vantiro;
    device.appState = 'background';
    device.clock += 2 * 86_400_000;
    device.appState = 'active';
  });
  await expect.poll(loads).toBe(before + 1);
  await expect(page.getByText('Status: inforce').first()).toBeVisible();
});

test('a member is there until the server has deleted them', async ({ app, backend }) => {
  await app.startAs(people.full);
  const { page } = app;
  await openTab(app, 'Family');
  await page.getByRole('button', { name: /^Meera Iyer/ }).click();
  await app.press('More');
  await page.getByRole('menuitem', { name: 'Delete Member' }).click();

  const path = '/user/vantiro/family/deleteFamilyMember/*';
  await backend.answer({ path, status: 400, body: { status: 0, message: 'Meera is a nominee.', data: null } });
  await app.press('Yes, Delete');
  await expect(page.getByText('Meera is a nominee.')).toBeVisible();
  await expect(heading(app, 'Meera Iyer')).toBeVisible();

  await app.press('Yes, Delete');
  await expect(page.getByText('Family Member Deleted')).toBeVisible();
  await expect.poll(app.route).toBe('Dashboard/Portfolio');
  await expect(page.getByRole('button', { name: /^Rohan Iyer/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Meera Iyer/ })).toBeHidden();
});

test('a call is booked only once the server says so, and the chosen variant of a plan stays', async ({
  app,
  backend,
}) => {
  await app.startAs(people.full);
  const { page } = app;
  await openTab(app, 'MyPortfolio');
  await expect(page.getByRole('button', { name: 'Schedule a call' })).toBeVisible();
  // The times show without the review's details.
  await backend.answer({ path: '/lead/vantiro/support/portfolioReview/getPortfolioReviewDetails', status: 500 });
  await app.press('Schedule a call');
  const slot = page.getByRole('button', { name: /-\d+:\d\d [ap]m$/, disabled: false }).first();
  await slot.click();
  await backend.answer({
    path: '/lead/vantiro/support/portfolioReview/bookSlot',
    status: 400,
    body: { status: 0, message: 'Somebody was faster.', data: null },
  });
  await app.press('Confirm schedule a call');
  await expect(page.getByText('Somebody was faster.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Confirm schedule a call' })).toBeDisabled();
  await slot.click();
  // It is booked, though the answer gets lost.
  const booking = /portfolioReview\/bookSlot/;
  await page.route(booking, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await app.press('Confirm schedule a call');
  await expect(heading(app, 'Confirmed!')).toBeVisible();
  expect(await backend.requests('/lead/vantiro/support/portfolioReview/bookSlot')).toHaveLength(2);
  await app.back();
  await expect.poll(app.route).toBe('Dashboard/Portfolio');
  await openTab(app, 'MyPortfolio');
  await expect(page.getByText('Slot booked').first()).toBeVisible();
  // A second booking would take the place of the first.
  await page.evaluate(() => window.vantiro.link('vantiro://scheduleCall'));
  await expect(page.getByText('Your call with Vantiro Expert has been scheduled.')).toBeVisible();
  await expect(slot).toHaveCount(0);

  await app.open('InsuranceNavigator', { screen: 'KnowYourPolicy' });
  await page.getByRole('button', { name: /Ashvattha Health/ }).click();
  await page.getByRole('radio', { name: 'Gold' }).click();
  await app.press('Know your policy');
  await expect(page.getByText('Gold', { exact: true })).toBeVisible();
  await page.reload();
  await app.open('InsuranceNavigator', { screen: 'KnowYourPolicy' });
  await page.getByRole('button', { name: /Ashvattha Health/ }).click();
  await expect(page.getByText('Gold', { exact: true })).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);

  // Another policy's explanation takes the place of the open one, over the list that names both.
  await page.evaluate(() => window.vantiro.link('vantiro://know-your-policy/403'));
  await expect(page.getByText('Policy no. - DS-CAR-661204')).toHaveCount(2);
});

test('no empty portfolio is shown before the home’s data has loaded', async ({ app }) => {
  const { page } = app;
  const home = /homepage\/main/;
  await page.route(home, (request) => request.abort());
  await app.startAs(people.empty);
  await openTab(app, 'MyPortfolio');
  const retry = page.getByRole('button', { name: 'Retry', exact: true }).filter({ visible: true });
  await expect(retry).toBeVisible();
  await expect(heading(app, 'No policy added').filter({ visible: true })).toHaveCount(0);
  await page.unroute(home);
  await retry.click();
  await expect(heading(app, 'No policy added').filter({ visible: true })).toBeVisible();
});
