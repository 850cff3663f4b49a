import type { App } from './app';
import { expect, people, test } from './app';

const bbps = '/third-party/vantiro/bbps';
const bank = ({ page }: App) => page.frameLocator('iframe[title="Payment"]');
const open = (app: App, screen: string, params?: object) => app.open('BharatBillPayNavigator', { screen, params });
const receipt = 'BharatBillPayNavigator/PaymentReceipt';
const electricity = { categoryId: 881, categoryName: 'Electricity' };

test('a due bill is paid as the screen says, and is gone, after a reload too', async ({ app, backend }) => {
  await app.startAs(people.full);
  const { page } = app;
  // The home beneath shows the same bills.
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  await open(app, 'BillsPayments');
  await expect(shown('KG-BIKE-90351')).toBeVisible();
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await expect(page.getByText('₹1,089', { exact: true })).toBeVisible();
  await app.press('Pay bill');
  await expect(bank(app).getByText('KG-BIKE-90351')).toBeVisible();

  // For a while after the payment its status can't be loaded.
  await backend.answer({ path: `${bbps}/getPaymentStatus`, status: 404, times: 5 });
  await bank(app).getByRole('button', { name: 'Pay ₹1,089' }).click();
  await expect(page.getByText('Please don’t pay again.')).toBeVisible();
  // The app asks again and again, but shows the failure only once.
  const failure = page.getByRole('alert').filter({ hasText: 'Status 404' });
  await failure.click();
  await page.waitForTimeout(1000);
  await expect(failure).toBeHidden();
  expect(await app.route()).toBe('PaymentHandlerScreen');
  await expect.poll(app.route).toBe(receipt);
  await app.press('View payment receipt');
  await expect(page.getByRole('heading', { name: '₹1,089 Completed' })).toBeFocused();
  await expect(shown('KG-BIKE-90351')).toBeVisible();

  await open(app, 'BillsPayments');
  await expect(shown(/^DS-CAR-/).first()).toBeVisible();
  await expect(shown('KG-BIKE-90351')).toBeHidden();
  await page.reload();
  await page.waitForFunction(() => 'store' in window.vantiro);
  await open(app, 'InsurancePayments');
  await page.getByRole('radio', { name: 'You' }).click();
  await expect(shown(/^DS-CAR-/)).toBeVisible();
  await expect(shown('KG-BIKE-90351')).toBeHidden();
  expect(app.errors).toEqual([]);
});

test('of two billers the one tapped last opens, and only its bill is paid', async ({ app, backend }) => {
  await app.startAs(people.full);
  const { page } = app;
  await open(app, 'AllInsurance', electricity);
  await backend.answer({ path: `${bbps}/getBillerPaymentHistory`, delay: 3000, times: 3 });
  await app.press('Mula Power');
  await app.press('Raisina Power');
  // A second tap on the same biller doesn't begin the wait anew.
  await app.press('Raisina Power');
  await expect(page.getByRole('heading', { name: 'Raisina Power' })).toBeVisible();
  const asked = (await backend.requests(`${bbps}/getBillerPaymentHistory`)).map(({ query }) => query.billerId);
  expect(asked.filter((id) => id === asked.at(-1))).toHaveLength(1);
  await page.waitForTimeout(1000);
  await expect(page.getByRole('heading', { name: 'Raisina Power' })).toBeVisible();

  // The answer to a form that was left arrives while another form is open.
  await backend.answer({ path: `${bbps}/fetchBill`, delay: 2500 });
  await page.getByLabel('Customer Account Number').fill('100200311');
  await app.press('Fetch details');
  await expect(page.getByText('Bill is taking too much...')).toBeVisible();
  await app.press('Back');
  await app.press('Adyar Power');
  await expect(page.getByRole('heading', { name: 'Adyar Power' })).toBeVisible();
  await page.waitForTimeout(2000);
  await expect(page.getByText('Bill fetched successfully')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Pay bill' })).toBeHidden();

  await page.getByRole('textbox').first().fill('04-118-006-513');
  await app.press('Fetch details');
  await app.press('Pay bill');
  await expect(bank(app).getByText('Adyar Power')).toBeVisible();
  await bank(app)
    .getByRole('button', { name: /^Pay ₹/ })
    .click();
  await expect.poll(app.route).toBe(receipt);
  await app.press('View payment receipt');
  await expect(page.getByText('04-118-006-513')).toBeVisible();

  // Two policies of one insurer are two forms.
  for (const fieldValue of ['SL-3381907', 'SL-5500362']) {
    const customerParameters = [{ fieldName: 'Policy Number', fieldValue }];
    await open(app, 'PolicyDetailUser', { billerId: { id: 102 }, customerParameters });
    await expect(page.getByLabel('Policy Number')).toHaveValue(fieldValue);
  }
  expect(app.errors).toEqual([]);
});

test('a bill that was left at the bank opens there again when it is fetched anew, and is gone once it is paid', async ({
  app,
  backend,
}) => {
  await app.startAs('9000000005');
  const { page } = app;
  const shown = (text: string) => page.getByText(text).filter({ visible: true });
  const order = async () => {
    await app.press('Pay bill');
    await expect(bank(app).getByText('3004471153')).toBeVisible();
  };
  await open(app, 'AllInsurance', electricity);
  await app.press('Sutlej Power');
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await order();
  await app.back();
  await page.getByRole('button', { name: 'Pay now' }).last().click();
  await page.getByLabel('Contract Account Number').fill('3004471153');
  await page.getByLabel('Mobile Number').fill('9000000005');
  await app.press('Fetch details');
  await order();
  expect(await backend.requests(`${bbps}/initiatePayment`)).toHaveLength(1);

  // Even if no newer list comes.
  await backend.answer({ path: `${bbps}/v2/upcomingPayments`, status: 500, times: 9 });
  // The app doesn't wait for a question that gets no answer.
  await backend.answer({ path: `${bbps}/getPaymentStatus`, delay: 60_000 });
  await bank(app)
    .getByRole('button', { name: /^Pay ₹/ })
    .click();
  await expect.poll(app.route, { timeout: 20_000 }).toBe(receipt);
  await open(app, 'upcomingPayment');
  await expect(shown('MG-CAR-10377').first()).toBeVisible();
  await expect(shown('3004471153')).toBeHidden();
});

test('each result of a payment is shown as the back-end has it', async ({ app }) => {
  await app.startAs('9000000007');
  const { page } = app;
  const endings = [
    ['The bank refuses it', 'Failed', /^₹.* Failed$/],
    ['The money comes back', 'Refunded', /^₹.* Refunded$/],
    ['The biller has not answered yet', 'WaitingWithBiller', /^₹.* Waiting with biller$/],
  ] as const;
  for (const [button, status, heard] of endings) {
    await open(app, 'BillsPayments');
    await page.getByRole('button', { name: 'Pay now' }).first().click();
    await app.press('Pay bill');
    await expect(page.getByRole('main', { name: 'Payment' })).toBeFocused();
    await bank(app).getByRole('button', { name: button }).click();
    await expect.poll(app.route).toBe(receipt);
    await expect(page.getByRole('heading', { name: heard })).toBeFocused();
    const logged = (await app.events()).filter(({ name }) => /^Payment (Failed|Succesful)$/.test(name)).at(-1);
    expect(logged?.attributes).toMatchObject({ 'Bill payment status': status });
  }

  // A cancelled payment leads back to the bill, which is still due.
  await open(app, 'BillsPayments');
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await app.press('Pay bill');
  await bank(app).getByRole('button', { name: 'Cancel payment' }).click();
  await expect(page.getByText('You have left the payment')).toBeVisible();

  // After leaving a payment that the bank still works at, the bill can't be paid again.
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await app.press('Pay bill');
  const number = await bank(app).locator('.payee + p').innerText();
  await bank(app).getByRole('button', { name: 'The bank takes a minute' }).click();
  await expect(page.getByText('Please don’t pay again.')).toBeVisible();
  await app.back();
  await expect(page.getByRole('button', { name: 'Electricity' })).toBeVisible();
  await expect(page.getByText(number).filter({ visible: true })).toHaveCount(0);
});

test('a gateway that can’t be reached and an order that is refused lead back to the bill', async ({ app, backend }) => {
  await app.startAs(people.full);
  const { page } = app;
  const body = { status: 0, message: 'This bill is paid already.', data: null };
  await backend.answer({ path: `${bbps}/initiatePayment`, status: 400, body });
  await open(app, 'BillsPayments');
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await app.press('Pay bill');
  await expect(page.getByText('This bill is paid already.')).toBeVisible();

  await backend.answer({ path: '/jssdk/*', status: 500, times: 3 });
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await app.press('Pay bill');
  await expect(page.getByText('Please try again')).toBeVisible();
  await expect.poll(app.route).toBe('BharatBillPayNavigator/BillsPayments');
});

test('a failure to load bills never reads as “nothing due”', async ({ app, backend }) => {
  await app.startAs(people.full);
  const { page } = app;
  await backend.answer({ path: '/catalog/vantiro/bbps/getBBPSCategories', status: 500, times: 2 });
  await backend.answer({ path: `${bbps}/v2/upcomingPayments`, status: 500, times: 2 });
  await app.dispatch('getUpcomingPayments/reset', undefined);
  await open(app, 'InsurancePayments');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByText(/No policy is due/)).toBeHidden();
  await open(app, 'BillsPayments');
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(page.getByText(/did not match/)).toBeHidden();
  await app.press('Retry');
  await expect(page.getByRole('button', { name: 'Electricity' })).toBeVisible();
});

async function openPrepaid(app: App) {
  await open(app, 'AllInsurance', { categoryId: 885, categoryName: 'Mobile Recharge' });
  await app.press('Gauraiya Mobile Prepaid');
}

async function orderPlan(app: App) {
  const { page } = app;
  await page.getByLabel('Mobile Number').fill('98450 12345');
  await app.press('Circle');
  await page.getByRole('radio', { name: 'Karnataka' }).click();
  await app.press('Fetch details');
  await expect(page.getByRole('button', { name: 'Pay now' }).last()).toBeDisabled();
  await page.getByRole('radio', { name: /^₹289/ }).click();
  await app.press('Pay now');
}

test('a plan is bought once, whatever becomes of the answers, and the app says where it is', async ({
  app,
  backend,
}) => {
  await app.startAs(people.full);
  const { page } = app;
  await openPrepaid(app);
  await orderPlan(app);
  await bank(app).getByRole('button', { name: 'The bank takes a minute' }).click();
  await app.press('Leave this page');

  // The sheet has gone with its order, and no second one goes out.
  await expect(page.getByRole('button', { name: 'Pay now' }).filter({ visible: true })).toHaveCount(0);
  await app.press('Fetch details');
  await app.press('Pay now');
  await expect(page.getByText('Please don’t pay again.')).toBeVisible();
  await app.open('ProfileNavigator', { screen: 'PaymentAndTransaction' });
  await expect(page.getByText('Gauraiya Mobile Prepaid').filter({ visible: true })).toHaveCount(1);
  await expect(page.getByText('Pending').filter({ visible: true })).toHaveCount(1);
  expect(await backend.requests(`${bbps}/initiatePayment`)).toHaveLength(1);
});

test('a plan whose payment the app lost sight of isn’t charged again, after a restart either', async ({
  app,
  backend,
}) => {
  await app.startAs(people.full);
  const { page } = app;
  await openPrepaid(app);
  await orderPlan(app);
  const asking = `**${bbps}/getPaymentStatus*`;
  await page.route(asking, (route) => route.abort());
  await bank(app).getByRole('button', { name: 'Pay ₹289' }).click();
  await expect(page.getByText('Please don’t pay again.')).toBeVisible();
  await page.waitForTimeout(700);
  await page.reload();
  await page.waitForFunction(() => 'store' in window.vantiro);

  // While the result of the first order is unknown, no second order goes out: the first one's page opens again.
  await openPrepaid(app);
  await app.press('Pay now');
  await orderPlan(app);
  await expect(page.getByText('Please don’t pay again.')).toBeVisible();
  await page.unroute(asking);
  await expect.poll(app.route).toBe(receipt);
  expect(await backend.requests(`${bbps}/initiatePayment`)).toHaveLength(1);
});

test('a link opens above a payment, and a paid policy is in force everywhere', async ({ app, page }) => {
  await app.startAs(people.full);
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
  const follow = () => page.evaluate(() => window.vantiro.link('vantiro://renewInsurance'));
  await app.open('MotorHome', { vehicleId: 502 });
  await expect(shown('Renew now')).toBeVisible();

  await follow();
  await app.press('₹ 1,089');
  await app.press('Pay bill');
  await expect.poll(app.route).toBe('PaymentHandlerScreen');
  await follow();
  await expect(shown('Insurance payments')).toBeVisible();
  await app.back();
  await bank(app).getByRole('button', { name: 'Pay ₹1,089' }).click();
  await expect.poll(app.route).toMatch(/^BharatBillPay/);

  await app.open('MotorHome', { vehicleId: 502 });
  await expect(shown('valid till')).toBeVisible();
  await expect(shown('Renew now')).toBeHidden();
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
  await expect(shown('5 active')).toBeVisible();
});

test('a bill that is paid anew above its old bank’s page isn’t offered there again', async ({ app, page }) => {
  await app.startAs(people.full);
  const order = async () => {
    await page.evaluate(() => window.vantiro.link('vantiro://renewInsurance'));
    await app.press('₹ 1,089');
    await app.press('Pay bill');
    await expect(bank(app).getByText('KG-BIKE-90351')).toBeVisible();
  };
  await order();
  // The bank takes no money for the first order any more.
  await page.evaluate(() => {
    window.vantiro.device.clock += 31 * 60_000;
  });
  await order();
  await bank(app).getByRole('button', { name: 'Pay ₹1,089' }).click();
  await expect.poll(app.route).toBe(receipt);
  await app.back();
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
});

test('a member’s premium whose payment ends after the user has left the bank renews the policy', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs('9000000006');
  await app.open('InsuranceNavigator', { screen: 'PolicyDetails', params: { policyId: 1606, familyMemberId: 331 } });
  const term = page.getByText(/^\d+\w\w \w+ \d{4} - /).filter({ visible: true });
  const paidBefore = await term.innerText();
  await app.press('Pay now');
  await app.press('Pay bill');
  await expect(bank(app).getByText('AH-2247718')).toBeVisible();
  await app.back();
  const [left] = Object.values((await app.state()).paymentHandlerState.checkouts);
  const body = JSON.stringify({ ...left?.checkout.order, outcome: 'Success' });
  expect((await fetch(`${backend.url}/jssdk/v1/order`, { method: 'POST', body })).status).toBe(200);
  for (const appState of ['background', 'active']) {
    await page.evaluate((given) => Object.assign(window.vantiro.device, { appState: given }), appState);
  }
  await expect(page.getByText('Your payment was made')).toBeVisible();
  await expect(term).not.toHaveText(paidBefore);
});
