import { App, expect, people, test } from './app';

const club = '/policy/vantiro/motorclub';

/** Has a car with fines and a low balance, and a car without a known FASTag. */
const farida = '9000000004';
const tarka = 2001;
const samrat = 2003;

const bank = ({ page }: App) => page.frameLocator('iframe[title="Payment"]');
/** Pages beneath the open one may have the same text. */
const balance = ({ page }: App, sum: string) => page.getByText(`₹ ${sum}`, { exact: true }).filter({ visible: true });
const pick = ({ page }: App, plate: string) => page.getByRole('button', { name: new RegExp(`${plate}$`) }).click();

test('of two cars the one on the screen is paid, with what the screen says', async ({ app, page, backend }) => {
  await app.startAs(farida);
  // No vehicle was selected yet, and the first one has a tag.
  await expect.poll(async () => (await app.state()).motorState.lastAllMotorLoaded).toBeGreaterThan(0);
  await page.evaluate((id) => window.vantiro.link(`vantiro://fastagRecharge/${id}`), samrat);
  await expect(page.getByText('MH 12 VF 6120').filter({ visible: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pay now' })).toBeHidden();
  await app.press('Add now');
  await app.press('Kaveri Bank');
  await expect(page.getByText('Not Added').filter({ visible: true })).toBeVisible();
  await app.press('Add now');
  await page.getByRole('searchbox').fill('sahyadri');
  await app.press('Sahyadri Valley Bank');
  await expect(balance(app, '640')).toBeVisible();

  // The terms of the first car come when the second one is shown.
  await pick(app, 'MH12TX3364');
  await expect(balance(app, '38')).toBeVisible();
  await backend.answer({ path: `${club}/fastag/initiateRecharge`, delay: 1500 });
  await app.press('Recharge now');
  await pick(app, 'MH12VF6120');
  await page.waitForTimeout(1800);
  expect(await app.route()).toBe('FastagDetails');

  await app.press('Recharge now');
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.fill('5,000');
  await expect(page.getByText('You can add between ₹100 to ₹3000')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pay now' })).toBeDisabled();
  await amount.fill('1,500');
  await expect(amount).toHaveValue('1500');
  await app.press('Back');
  await expect(page.getByText('Are you sure you want to cancel the recharge?')).toBeVisible();
  await page.getByRole('button', { name: 'Pay now' }).last().click();
  await expect(bank(app).getByText('MH12VF6120')).toBeVisible();
  await expect(bank(app).getByText('Sahyadri Valley Bank')).toBeVisible();
  await bank(app).getByRole('button', { name: 'Pay ₹1,500' }).click();
  await expect(page.getByText('FASTag recharge successful')).toBeVisible();
  await expect(page.getByText('₹1,500')).toBeVisible();
  await app.press('View payment receipt');
  await expect(page.getByText('Completed')).toBeVisible();
  await expect(page.getByText('Sahyadri Valley Bank').filter({ visible: true })).toBeVisible();

  await app.open('FastagDetails');
  await expect(balance(app, '2140')).toBeVisible();
  await pick(app, 'MH12TX3364');
  await expect(balance(app, '38')).toBeVisible();
  expect(await backend.requests('/third-party/vantiro/bbps/initiatePayment')).toHaveLength(1);
  expect(app.errors).toEqual([]);
});

test('a page keeps the vehicle of its link, whatever other links open meanwhile', async ({ app, page }) => {
  await app.startAs(farida);
  const follow = async (path: string) => {
    await page.evaluate((to) => window.vantiro.link(`vantiro://${to}`), path);
    await expect.poll(async () => (await app.route())?.toLowerCase()).toBe(path.split('/')[0]?.toLowerCase());
  };
  const plate = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true }).first();
  await follow(`fastagHome/${samrat}`);
  await app.press('Sahyadri Valley Bank');
  await expect(balance(app, '640')).toBeVisible();

  await follow(`fastagRecharge/${samrat}`);
  await follow(`fastagDetails/${tarka}`);
  await expect(balance(app, '38')).toBeVisible();
  await follow(`fastagRecharge/${samrat}`);
  await page.getByRole('textbox', { name: 'Amount' }).fill('500');
  await follow(`pucHome/${tarka}`);
  await app.press('Close');
  await app.press('Back');
  await expect(plate('MH 12 VF 6120')).toBeVisible();
  await app.press('Pay now');
  await expect(bank(app).getByText('MH12VF6120')).toBeVisible();
  await follow(`challanHome/${tarka}`);
  await app.press('Back');
  await bank(app).getByRole('button', { name: 'Pay ₹500' }).click();
  await expect(page.getByText('FASTag recharge successful')).toBeVisible();
  await expect(plate('MH 12 VF 6120')).toBeVisible();

  await follow('challanDetails/2002/1221');
  await follow(`pucHome/${samrat}`);
  await app.press('Close');
  await pick(app, 'MH12TX3364');
  await expect(plate('MH 12 TX 3364')).toBeVisible();
  await follow(`pucHome/${samrat}`);
  await expect(page.getByText('Reminder for PUC expiry')).toBeVisible();
  await expect(plate('MH 12 VF 6120')).toBeVisible();
  // A vehicle that was just added becomes the selected one, but not that of the page.
  await app.dispatch('motorReducer/stateChange', { selectVehicleId: tarka });
  await expect.poll(async () => (await app.state()).motorState.selectVehicleId).toBe(samrat);
  await app.press('Close');
  await app.press('Back');
  await expect(plate(/^MH12\d{6}001221$/)).toBeVisible();

  // The way back to a tag's page beneath doesn't close what is typed in between.
  await app.open('MotorAddVehical');
  const number = page.getByRole('textbox', { name: 'Registration Number' }).filter({ visible: true });
  await number.fill('KA 05 NB 4821');
  await follow(`fastagHome/${samrat}`);
  await app.press('Sahyadri Valley Bank');
  await expect.poll(app.route).toBe('FastagDetails');
  await app.back();
  await expect.poll(app.route).toBe('FastagHome');
  await app.back();
  await expect(number).toHaveValue('KA 05 NB 4821');

  // Nor does the way back from a payment.
  await follow(`fastagRecharge/${tarka}`);
  await page.getByRole('textbox', { name: 'Amount' }).last().fill('600');
  await app.press('Pay now');
  await bank(app).getByRole('button', { name: 'Pay ₹600' }).click();
  await expect.poll(app.route).toBe('FastagPaymentSuccess');
  await app.back();
  await expect.poll(app.route).toBe('MotorHome');
  await app.back();
  await expect(number).toHaveValue('KA 05 NB 4821');
});

test('a recharge that has no terms can’t be paid, and one that waits is no failure', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await backend.answer({ path: `${club}/fastag/initiateRecharge`, status: 500 });
  await app.open('FastagRecharge', { vehicleId: 501 });
  await page.getByRole('textbox', { name: 'Amount' }).fill('500');
  await expect(page.getByRole('button', { name: 'Pay now' })).toBeDisabled();
  await app.press('Retry');
  await app.press('Pay now');
  await bank(app).getByRole('button', { name: 'The biller has not answered yet' }).click();
  await expect(page.getByText('Waiting with biller')).toBeVisible();
  await expect(page.getByText(/unable to complete/)).toBeHidden();
  await app.open('FastagHistory');
  await expect(page.getByRole('button', { name: /waiting with biller$/ })).toBeVisible();
});

test('the history comes page by page, and a failure doesn’t end it', async ({ app, page, backend }) => {
  const history = { path: `${club}/fastag/getClientPayments`, status: 500 };
  await app.startAs(farida);
  await backend.answer(history);
  await app.open('FastagHistory', { vehicleId: tarka });
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByText('No FasTag history')).toBeHidden();
  await app.press('Retry');
  await expect(page.getByText('waiting with biller')).toBeVisible();

  const scrollDown = async () => {
    await page.getByTestId('touches held').waitFor({ state: 'detached' });
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 5000);
  };
  await backend.answer(history);
  await scrollDown();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(page.getByText("You've reached the end")).toBeHidden();
  await app.press('Retry');
  await expect(async () => {
    await scrollDown();
    await expect(page.getByText("You've reached the end")).toBeVisible({ timeout: 300 });
  }).toPass();
  const headings = await page.getByRole('heading').allTextContents();
  expect(new Set(headings).size).toBe(headings.length);

  await app.press('Filter');
  await app.press('Refunded');
  await app.press('Apply');
  await expect(page.getByText('failed')).toHaveCount(1);
});

test('of two payments the receipt of the one tapped last opens', async ({ app, page, backend }) => {
  await app.startAs(farida);
  await app.open('FastagHistory', { vehicleId: tarka });
  await backend.answer({ path: '/third-party/vantiro/bbps/getPaymentStatusSimple', delay: 1500, times: 2 });
  for (const amount of ['₹1,000', '₹300']) await page.getByRole('button', { name: amount }).first().click();
  await expect(page.getByRole('heading', { name: 'FASTag receipt' })).toBeVisible();
  await expect(page.getByText('₹300').last()).toBeVisible();
  await expect(page.getByText('Completed')).toBeVisible();
});

test('a fine is marked in all its places, and stays so for the next sign-in', async ({
  app,
  page,
  backend,
  browser,
}) => {
  await app.startAs(farida);
  await app.open('ChallanHome', { vehicleId: tarka });
  await expect(page.getByText('You have 2 unpaid challans pending')).toBeVisible();
  await backend.answer({ path: `${club}/markChallanAsPaid`, status: 500 });
  await page.getByRole('button', { name: 'Mark paid' }).first().click();
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(page.getByText('You have 2 unpaid challans pending')).toBeVisible();
  await page.getByRole('button', { name: 'Mark paid' }).first().click();
  await expect(page.getByText('You have 1 unpaid challan pending')).toBeVisible();

  await page.getByRole('button', { name: /^Pay ₹/ }).click();
  await app.press('Pay now');
  const copied = await page.evaluate(() => window.vantiro.device.copied);
  const police = page.frameLocator('iframe[title="Challan payment"]');
  await police.getByRole('textbox').fill(copied ?? '');
  await police.getByRole('button', { name: 'Pay challan' }).click();
  await expect(police.getByText(/^Thank you/)).toBeVisible();
  await app.back();
  await expect(police.getByText(/^Thank you/)).toBeVisible();
  await app.press('Back');
  await expect(page.getByText('Made the payment?')).toBeVisible();
  await page.getByRole('button', { name: 'Mark as paid' }).last().click();
  await expect(page.getByText('Status').locator('..')).toContainText('Paid');
  await expect(page.getByRole('button', { name: 'Pay now' })).toBeHidden();

  // Another fine of a link never shows the one before it.
  await app.open('ChallanDetails', { vehicleId: 2002, challanId: 1212 });
  await expect(page.getByText('No challan found').filter({ visible: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pay now' })).toBeHidden();

  const context = await browser.newContext();
  const other = new App(await context.newPage(), backend);
  await other.startAs(farida);
  await other.open('ChallanHome', { vehicleId: tarka });
  await expect(other.page.getByText('You have 0 challans pending')).toBeVisible();
  // A narrow window stands for large text.
  await other.page.setViewportSize({ width: 180, height: 400 });
  await other.page.getByRole('tab', { name: 'Paid' }).click();
  await expect(other.page.getByRole('button', { name: 'View details' }).first()).toBeVisible();
  await context.close();
  expect(app.errors).toEqual([]);
});

test('a failure never reads as “no fines” or “no tag”', async ({ app, page, backend }) => {
  await app.startAs(farida);
  await app.open('ChallanHome');
  await expect(page.getByText(/unpaid challans/)).toBeVisible();
  await app.dispatch('motorReducer/stateChange', { challansResponse: null });
  await expect(page.getByText(/unpaid challans/)).toBeVisible();
  await backend.answer({ path: `${club}/refreshVehicleChallans`, status: 500 });
  await app.dispatch('motorReducer/stateChange', { challansResponse: null });
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(page.getByText(/No challan/)).toBeHidden();
  await app.press('Retry');
  await expect(page.getByText(/unpaid challans/)).toBeVisible();

  await backend.answer({ path: `${club}/fastag/getVehicleFastagDetails`, status: 500 });
  await app.dispatch('motorReducer/stateChange', { fastagDetailsResponse: [] });
  await app.open('FastagDetails', { vehicleId: tarka });
  await app.press('Retry');
  await expect(balance(app, '38')).toBeVisible();
});

test('reminders are kept, and centres are those near the picked place', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('PucHome', { type: 'reminder' });
  await app.press('30 days before');
  await app.press('7 days before');
  await backend.answer({ path: `${club}/getAllMotorDetails`, status: 500 });
  await app.press('Done');
  await expect(page.getByRole('alert').first()).toBeVisible();
  // The sheet stays, with the choice.
  await app.press('Done');
  await expect(page.getByText('Reminder for PUC expiry')).toBeHidden();
  await page.reload();
  await page.waitForFunction(() => 'store' in window.vantiro);
  await app.open('PucHome');
  await app.press('Alerts');
  const isOn = (name: string) => page.getByRole('button', { name }).getAttribute('aria-pressed');
  await expect.poll(() => isOn('30 days before')).toBe('true');
  expect(await isOn('7 days before')).toBe('false');
  await app.press('Close');

  const centre = page.getByRole('button', { name: /in maps$/ }).first();
  const before = await centre.getAttribute('aria-label');
  await app.press('Edit');
  await page.getByRole('searchbox').fill('Pune');
  await page.getByRole('button', { name: /Pune/ }).first().click();
  await expect(page.getByText('PUC centers nearby')).toBeVisible();
  await expect(centre).not.toHaveAttribute('aria-label', before ?? '');
  await centre.click();
  expect((await page.evaluate(() => window.vantiro.device.opened)).at(-1)).toContain('/maps/search/');
  expect(app.errors).toEqual([]);
});

test('a recharge whose result the app missed isn’t paid again', async ({ app, page, backend }) => {
  await app.startAs(farida);
  const recharge = async () => {
    await page.evaluate((id) => window.vantiro.link(`vantiro://fastagRecharge/${id}`), tarka);
    await page.getByRole('textbox', { name: 'Amount' }).fill('500');
    await app.press('Pay now');
  };
  await recharge();
  await expect(bank(app).getByRole('button', { name: 'Pay ₹500' })).toBeVisible();
  // The bank may still take the money, as when another app approves it. So the next press opens the same order.
  await app.back();
  await recharge();
  const asking = '**/getPaymentStatus*';
  await page.route(asking, (route) => route.abort());
  await bank(app).getByRole('button', { name: 'The biller has not answered yet' }).click();
  await expect(page.getByText('Please don’t pay again.')).toBeVisible();
  await page.waitForTimeout(700);
  await page.reload();
  await page.waitForFunction(() => 'store' in window.vantiro);

  // A second payment that is cancelled doesn't make the app forget the first.
  await app.open('BharatBillPayNavigator', { screen: 'BillsPayments' });
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await page.getByRole('button', { name: /^Pay (bill|premium)$/ }).click();
  await bank(app).getByRole('button', { name: 'Cancel payment' }).click();
  await expect(page.getByText('You have left the payment')).toBeVisible();

  // Its result opens at once, also while the bank is slow.
  await page.unroute(asking);
  await backend.answer({ path: '/third-party/vantiro/bbps/getPaymentStatus', delay: 1500 });
  await recharge();
  await expect.poll(app.route).toMatch(/^(PaymentHandlerScreen|FastagPaymentSuccess)$/);
  expect(await app.route()).toBe('FastagPaymentSuccess');
  expect(await backend.requests('/third-party/vantiro/bbps/initiatePayment')).toHaveLength(2);

  // A paid recharge leads back to the club, a refused one to its form.
  const countPayments = async () =>
    (await app.events()).filter(({ name }) => /^Payment (Failed|Succ)/.test(name)).length;
  const before = await countPayments();
  await app.back();
  await expect.poll(app.route).toBe('MotorHome');
  await recharge();
  await bank(app).getByRole('button', { name: 'The bank refuses it' }).click();
  await expect(page.getByText('FASTag recharge unsuccessful')).toBeVisible();
  await app.back();
  await expect(page.getByRole('textbox', { name: 'Amount' })).toHaveValue('500');
  expect(await countPayments()).toBe(before + 1);
});

test('after a recharge that can still be taken, another sum is a question, and another bank gets its own order', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(farida);
  await page.evaluate((id) => window.vantiro.link(`vantiro://fastagRecharge/${id}`), tarka);
  const recharge = async (amount: string) => {
    await page.getByRole('textbox', { name: 'Amount' }).fill(amount);
    await app.press('Pay now');
  };
  await recharge('500');
  await bank(app).getByRole('button', { name: 'Cancel payment' }).click();
  await expect(page.getByText('You have left the payment')).toBeVisible();
  // Nobody has to learn how the cancelled one went.
  await backend.answer({ path: '/third-party/vantiro/bbps/getPaymentStatus', delay: 60_000 });
  await recharge('1000');
  await expect(bank(app).getByRole('button', { name: 'Pay ₹1,000' })).toBeVisible();
  await app.back();
  await recharge('200');
  await expect(page.getByRole('alertdialog')).toContainText('Your payment of ₹ 1,000 may still go through');
  await app.press('Cancel');

  const left = Object.values((await app.state()).paymentHandlerState.checkouts).at(-1);
  const body = JSON.stringify({ ...left?.checkout.order, outcome: 'Success' });
  expect((await fetch(`${backend.url}/jssdk/v1/order`, { method: 'POST', body })).status).toBe(200);
  await recharge('200');
  await expect(page.getByRole('alertdialog')).toContainText('Your payment of ₹ 1,000 was made');
  await app.press('Yes, pay');
  await expect(bank(app).getByRole('button', { name: 'Pay ₹200' })).toBeVisible();
  await app.back();

  await expect.poll(async () => (await app.state()).motorState.lastAllMotorLoaded).toBeGreaterThan(0);
  const { fastagDetailsResponse: tags } = (await app.state()).motorState;
  const moved = tags?.map((tag) => (tag.vehicleId === tarka ? { ...tag, billerId: 869 } : tag));
  await app.dispatch('motorReducer/stateChange', { fastagDetailsResponse: moved });
  await recharge('1000');
  await expect(bank(app).getByRole('button', { name: 'Pay ₹1,000' })).toBeVisible();
  expect(await backend.requests('/third-party/vantiro/bbps/initiatePayment')).toHaveLength(4);
  expect(app.errors).toEqual([]);
});
