import type { Locator, Route } from '@playwright/test';
import type { App } from './app';
import { expect, people, test } from './app';

const bbps = '/third-party/vantiro/bbps';
const accounts = `${bbps}/getBillerPaymentHistory`;
/** Three pages of payments, and accounts of one name. */
const thomas = '9000000007';

const openBill = (app: App, screen: string, params?: object) => app.open('BharatBillPayNavigator', { screen, params });

test('a paid premium becomes a policy of the chosen person', async ({ app, backend, page }) => {
  test.slow();
  await app.startAs(people.full);
  await openBill(app, 'AllInsurance', { categoryId: 889, categoryName: 'Insurance' });
  await app.press('Tungabhadra General');
  await page.getByLabel('Policy Number').fill('TG-CAR-40771');
  await page.getByLabel('Registered Email').fill('rohan@mail.example');
  await app.press('Fetch details');
  await page.getByRole('button', { name: /^Pay (premium|bill)$/ }).click();
  await page
    .frameLocator('iframe[title="Payment"]')
    .getByRole('button', { name: /^Pay ₹/ })
    .click();

  await expect(page.getByText('Payment Successful!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await page.getByRole('radio', { name: 'Rohan Iyer' }).click();
  await app.press('Next');
  await page.getByRole('radio', { name: 'Car', exact: true }).click();
  // The plans are there when the form asks for them, some steps later.
  await expect.poll(() => backend.requests('/catalog/vantiro/insurer/categoryPlans/*')).toHaveLength(1);
  await app.press('Next');
  await page.getByLabel('IDV').fill('Rs. 4,50,000.75');
  await expect(page.getByLabel('IDV')).toHaveValue('4,50,000');
  await app.press('Next');
  await page.getByRole('radio', { name: 'Yearly', exact: true }).click();
  await app.press('Next');
  await page.getByLabel('Policy Term').fill('ab1');
  await app.press('Next');
  await page.getByLabel('Vehicle number').fill('KA 05 NB 4821');
  await app.press('Next');
  await expect(page.getByRole('button', { name: /^plan name/i })).toBeVisible();
  // Once back and on again, the form is still there.
  await app.back();
  await app.press('Next');

  await page.getByRole('button', { name: /^plan name/i }).click();
  await page.getByRole('dialog').getByRole('radio').first().click();
  await page.getByRole('button', { name: /^Policy Start Date/ }).click();
  const thisYear = new Date().getFullYear();
  for (let at = 2024; at <= thisYear; at++) await page.getByRole('slider', { name: 'Year' }).press('ArrowDown');
  await app.press('Continue');
  await page.getByRole('button', { name: /^Payment Term/ }).click();
  await page.getByRole('radio', { name: '1 Year', exact: true }).click();

  // The paid cover has begun.
  await app.press('Confirm policy details');
  await expect(page.getByText(/^Kindly choose the date lower/)).toBeVisible();
  await page.getByRole('button', { name: /^Policy Start Date/ }).click();
  await page.getByRole('slider', { name: 'Year' }).press('ArrowUp');
  await app.press('Continue');
  // The policy is stored, but the answer is lost.
  const loseAnswer = async (route: Route) => {
    await page.waitForTimeout(1500);
    await route.fetch();
    await route.abort();
  };
  await page.route('**/family/addOrUpdate*', loseAnswer, { times: 1 });
  await app.press('Confirm policy details');
  // While the policy is being sent, it can't be changed and the page can't be left.
  await expect(page.getByRole('button', { name: 'Skip' })).toBeDisabled();
  await page.getByRole('button', { name: /^Payment Term/ }).click({ force: true });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await app.back();
  await app.press('Back');
  expect(await app.route()).toBe('BharatBillPayNavigator/PostPayment');
  await expect(page.getByText('Network Error')).toBeVisible();
  await app.press('Confirm policy details');
  await expect(page.getByText('Policy Added')).toBeVisible();
  await expect.poll(app.route).toContain('Portfolio');
  await page.getByText('Rohan Iyer').click();
  // With a second copy of the policy, each of these texts would be found twice.
  const figures = ['KA05NB4821', '₹ 4,50,000', '1 Year', `1st Jan ${thisYear} - 31st Dec ${thisYear}`];
  for (const figure of figures) await expect(page.getByText(figure)).toBeVisible();
  expect(app.errors).toEqual([]);
});

test('of two billers only the one that is open shows its accounts', async ({ app, backend, page }) => {
  const openAccounts = (id: number, insurerName: string) =>
    openBill(app, 'PaymentHistory', { billerId: { id, name: insurerName }, insurerName });
  await app.startAs(thomas);
  await openAccounts(826, 'Khadyot Vidyut');
  await app.press('View All');
  await page.getByRole('radio', { name: 'Home 1150061120455' }).click();
  await expect(page.getByText('₹ 853')).toBeVisible();

  // The home asks for a biller's accounts too. Its request must not take the answer prepared below.
  await expect.poll(async () => (await backend.requests(accounts)).length).toBeGreaterThan(1);

  // A deleted account can't be paid any more, even if the others fail to reload.
  await backend.answer({ path: accounts, status: 500 });
  await app.press('View All');
  await page.getByRole('button', { name: 'Delete Home' }).last().click();
  await expect(page.getByText('2 Accounts')).toBeVisible();
  await expect(page.getByText('₹ 853')).toBeHidden();

  await backend.answer({ path: accounts, status: 500, delay: 1500 });
  await openAccounts(833, 'Bharathapuzha Water');
  await expect(page.getByRole('heading', { name: 'Bharathapuzha Water' })).toBeVisible();
  const isFree = async () => {
    await expect(page.getByText('1150061120455')).toBeHidden();
    await expect(page.getByRole('button', { name: 'Pay now' })).toBeHidden();
  };
  await isFree();
  await expect(page.getByRole('alert').first()).toBeVisible();
  await isFree();
  await app.press('Retry');
  await expect(page.getByText('KCH/20418/D')).toBeVisible();

  // Without its last account the page closes, also when the user comes back to it from another screen.
  await app.press('View All');
  await backend.answer({ path: `${bbps}/deleteUserBillerAccount`, delay: 1000 });
  const deletion = page.waitForResponse(/deleteUserBillerAccount/);
  await app.press('Delete Home');
  await app.open('ProfileNavigator', { screen: 'FamilyMember' });
  await deletion;
  await app.back();
  await expect(page.getByRole('heading', { name: 'Bharathapuzha Water' })).toBeHidden();
});

test('a refused deletion is shown, also if the list names the account by a text since', async ({
  app,
  backend,
  page,
}) => {
  const nameBy = async (id: string) =>
    page.route(/getBillerPaymentHistory/, async (route) => {
      const reply = await route.fetch();
      await route.fulfill({ response: reply, body: (await reply.text()).replaceAll('"ACC-201"', id) });
    });
  await app.startAs(people.full);
  await nameBy('201');
  await openBill(app, 'PaymentHistory', { billerId: { id: 821 }, insurerName: 'Mula Power' });
  await app.press('View All');
  await nameBy('"201"');
  const message = 'A payment is under way';
  await backend.answer({ path: `${bbps}/deleteUserBillerAccount`, status: 400, body: { status: 0, message } });
  await app.press('Delete Home');
  await expect(page.getByText(message)).toBeVisible();
  await expect(page.getByText('Deleted Successfully')).toBeHidden();
});

test('a bill that the bank still works at can’t be paid again from its account', async ({ app, page }) => {
  await app.startAs(thomas);
  await openBill(app, 'AllInsurance', { categoryId: 881, categoryName: 'Electricity' });
  await app.press('Khadyot Vidyut');
  const due = page.getByText(/^Due in/).filter({ visible: true });
  await expect(due).toBeVisible();
  await page.getByRole('button', { name: 'Pay now' }).filter({ visible: true }).first().click();
  await app.press('Pay bill');
  await page.frameLocator('iframe[title="Payment"]').getByRole('button', { name: 'The bank takes a minute' }).click();
  await expect(page.getByText('Please don’t pay again.')).toBeVisible();
  await app.back();
  await expect(page.getByText('Pending')).toBeVisible();
  await expect(due).toBeHidden();

  // An account that is linked is there on the way back.
  await app.press('View All');
  await app.press('Link new account');
  await page.getByLabel('Consumer Number').fill('1150034471998');
  await page.getByLabel('Mobile Number').fill(thomas);
  await app.press('Fetch details');
  await expect(page.getByRole('button', { name: 'Pay bill' })).toBeVisible();
  await app.back();
  await app.press('Back');
  await expect(page.getByText('4 Accounts')).toBeVisible();
});

test('each payment is reached and opened, though every other page fails at first', async ({ app, backend, page }) => {
  const failNext = () => backend.answer({ path: `${bbps}/getClientPayments`, status: 500 });
  const end = page.getByText("You've reached the end");
  await app.startAs(thomas);
  await failNext();
  await app.open('ProfileNavigator', { screen: 'PaymentAndTransaction' });
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByText('No result found!')).toBeHidden();
  await app.press('Retry');
  await expect(page.getByText('Waiting with biller')).toBeVisible();

  await failNext();
  await page.mouse.move(180, 500);
  const scrollTo = async (text: Locator) => {
    await expect(async () => {
      await page.mouse.wheel(0, 2000);
      await expect(text).toBeInViewport({ timeout: 200 });
    }).toPass();
  };
  await scrollTo(page.getByRole('button', { name: 'Retry' }));
  await expect(end).toBeHidden();
  await app.press('Retry');
  await scrollTo(end);
  // Its payments came with two pages.
  await expect(page.getByRole('heading', { name: /^November/ })).toHaveCount(1);
  await page.getByText('₹18,470').last().click();
  await expect(page.getByText('Completed')).toBeVisible();
  await app.back();
  await expect(end).toBeInViewport();

  await expect(page.getByRole('button', { name: /Paid via UPI$/ }).first()).toBeAttached();
  await page.getByRole('searchbox').fill('zzz');
  await expect(page.getByRole('status')).toHaveText('No result found!');
});

test('a look-up whose form is gone opens nothing', async ({ app, backend, page }) => {
  await app.startAs(thomas);
  await openBill(app, 'RaiseDispute');
  await page.getByLabel('Enter transaction reference id').fill('PAY-6731');
  await backend.answer({ path: `${bbps}/queryTransactionByReferenceId`, delay: 1000 });
  await app.press('Submit');
  await page.getByRole('tab', { name: 'Check Complaint Status' }).click();
  await expect(page.getByText('Details fetched successfully')).toBeVisible();
  await expect(page.getByText('Query response')).toBeHidden();

  await page.getByLabel('Enter Complaint ID').fill('CMP-3301');
  await app.press('Type of Complaint');
  await page.getByRole('radio', { name: 'Something else' }).click();
  await app.press('Submit');
  await expect(page.getByText('With the biller')).toBeVisible();
});
