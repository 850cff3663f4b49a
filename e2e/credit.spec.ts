import { type App, expect, people, test } from './app';

const score = '/third-party/vantiro/creditScore';
const cards = '/user/vantiro/creditcard';

/** Has a report that may be refreshed. */
const thomas = '9000000007';

const visible = ({ page }: App, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

async function sendPan(app: App, pan: string) {
  await app.page.getByRole('textbox', { name: /PAN/ }).fill(`${pan.slice(0, 5)} ${pan.slice(5)}`);
  await app.press('Submit');
  await expect(visible(app, 'Verify OTP')).toBeVisible();
}

async function enterCode({ page, press }: App, code: string) {
  await page.getByRole('textbox', { name: '6 digit code' }).fill(code);
  await press('Submit');
}

test('each refusal of the bureau leads to what helps, and in the end there is a score', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.empty);
  await page.evaluate(() => window.vantiro.link('vantiro://credit-score'));
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await page.getByRole('checkbox').click();

  await sendPan(app, 'NOHIS1234A');
  await enterCode(app, await backend.lastCode(people.empty));
  await expect(visible(app, 'Credit score not found')).toBeVisible();
  await app.press('Try Again');
  await expect(page.getByRole('textbox', { name: /PAN/ })).toHaveValue('NOHIS1234A');

  await sendPan(app, 'NOMOB1234A');
  await enterCode(app, await backend.lastCode(people.empty));
  await expect(visible(app, /^Enter your mobile number/)).toBeVisible();
  await page.getByRole('textbox', { name: 'Mobile number' }).fill('9845010009');
  await app.press('Get OTP');
  await expect(visible(app, /XXX XXX 0009/)).toBeVisible();

  // A minute later the code can be sent again, also after that has failed.
  await page.evaluate(() => {
    const { device } = window.vantiro;
    device.appState = 'background';
    device.clock += 61_000;
    device.appState = 'active';
  });
  await backend.answer({ path: `${score}/triggerOtp`, status: 500 });
  await app.press('Resend');
  await expect.poll(async () => (await backend.requests(`${score}/triggerOtp`)).length).toBe(4);
  await app.press('Resend');
  await expect(visible(app, /^Resend \(\d+ s\)$/)).toBeVisible();
  const sent = await backend.requests(`${score}/triggerOtp`);
  expect(sent.at(-1)?.body).toContain('9845010009');

  await enterCode(app, '000000');
  await expect(visible(app, /^Invalid OTP/)).toBeVisible();
  await enterCode(app, await backend.lastCode('9845010009'));
  await expect(visible(app, 'Active by accounts')).toBeVisible();

  const { creditData } = (await app.state()).creditScoreState;
  await page.waitForTimeout(1500);
  await page.reload();
  await page.waitForFunction(() => 'store' in window.vantiro);
  await app.open('CreditScore');
  await expect(visible(app, String(creditData?.creditScore))).toBeVisible();
  expect(app.errors).toEqual([]);
});

test('a refresh brings a new score, and a failed one keeps the old', async ({ app, backend }) => {
  await app.startAs(thomas);
  // The home asks for it, below what it shows first.
  const held = async () => (await app.state()).creditScoreState.creditData?.creditScore;
  await expect.poll(held, { timeout: 30_000 }).toBe(812);
  await app.open('CreditScore');
  await backend.answer({ path: score, status: 503 });
  await app.press('Refresh');
  await expect(visible(app, '812')).toBeVisible();
  await app.press('Refresh');
  await expect(visible(app, '818')).toBeVisible();
  await expect(app.page.getByRole('button', { name: 'Refresh' })).toBeHidden();
});

test('cards of two banks are kept once each, and go one by one', async ({ app, page, backend }) => {
  const pick = (name: string) => page.getByRole('button', { name: `${name} can be added` }).click();
  const remove = async () => {
    await app.press('More');
    await page.getByRole('menuitem', { name: 'Delete Card' }).click();
    await app.press('Yes, Delete');
  };
  const held = async () => (await app.state()).creditCardState.addedCards.map(({ cardName }) => cardName);

  await app.startAs(people.empty);
  await app.open('AddCreditCard');
  await pick('Voyager');

  // The debit cards come when the credit cards are wanted again.
  await backend.answer({ path: '/catalog/vantiro/creditCard/V1/cardList', delay: 1500 });
  await page.getByRole('tab', { name: 'Debit Cards' }).click();
  await page.getByRole('tab', { name: 'Credit Cards' }).click();
  await page.waitForTimeout(2000);
  await expect(page.getByText('Sangam Cashback')).toBeVisible();

  await page.getByRole('tab', { name: 'Debit Cards' }).click();
  await expect(page.getByText('Young Saver Debit')).toBeVisible();
  await page.getByRole('searchbox').fill('hooghly women');
  await pick('Hooghly Debit for Women');
  await backend.answer({ path: `${cards}/addCardDetails`, status: 500 });
  await app.press('Add to portfolio');
  await expect(page.getByText('2 cards added')).toBeVisible();
  await app.press('Add to portfolio');
  await expect(visible(app, '~₹ 5,50,000')).toBeVisible();

  // The back-end has them too, and the home.
  await app.startAs(people.empty);
  await expect.poll(async () => (await app.state()).homeState.dashboardData?.cards?.count).toBe(2);
  await app.open('CardListHome');
  await page
    .getByRole('button', { name: /Hooghly Debit for Women/ })
    .filter({ visible: true })
    .last()
    .click();
  await expect(visible(app, '₹ 5,00,000')).toBeVisible();
  await app.press('Need Help Claiming? Start Here');
  await expect(page.getByText(/^Call Hooghly Savings Bank/)).toBeVisible();
  await app.back();

  await backend.answer({ path: `${cards}/deleteCreditCard/*`, status: 500 });
  await remove();
  await expect(page.getByText('Yes, Delete')).toBeVisible();
  expect(await held()).toHaveLength(2);
  await app.press('Yes, Delete');
  await expect.poll(held).toEqual(['Voyager']);
  await expect(visible(app, '₹ 10,00,000')).toBeVisible();
  // Asked again about a card that is being deleted, the question waits for the same answer.
  await backend.answer({ path: `${cards}/deleteCreditCard/*`, delay: 2000 });
  await remove();
  await app.back();
  await remove();
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
  expect(await backend.requests(`${cards}/deleteCreditCard/*`)).toHaveLength(3);
  expect(app.errors).toEqual([]);
});

test('a user who comes from the home is not offered their own cards again', async ({ app, page }) => {
  await app.startAs(people.full);
  await app.open('AddCreditCard');
  await expect(page.getByRole('button', { name: 'Voyager Select is in your portfolio' })).toBeVisible();
});

test('the strip selects the card that it comes to rest on', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await backend.answer({ path: `${cards}/v1/clientCardDetails`, status: 500 });
  await app.open('CreditCardHome', { cardId: '703' });
  await app.press('Retry');
  await expect(page.getByText('No insurance attached in the card')).toBeVisible();
  await page.waitForTimeout(800);
  await page.mouse.move(60, 130);
  await page.mouse.down();
  await page.mouse.move(330, 130, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('Trouble on a journey').first()).toBeVisible();

  // The next one takes the place of a card that is deleted.
  await app.press('More');
  await page.getByRole('menuitem', { name: 'Delete Card' }).click();
  await app.press('Yes, Delete');
  await expect(page.getByText('No insurance attached in the card')).toBeVisible();
  await page.waitForTimeout(800);
  await expect(page.getByText('No insurance attached in the card')).toBeVisible();
});

test('a question about one card ends with it, and a link to a card that is gone says so', async ({ app, page }) => {
  await app.startAs(people.full);
  const follow = (id: number) => page.evaluate((link) => window.vantiro.link(link), `vantiro://credit-card/${id}`);
  await follow(701);
  await app.press('More');
  await page.getByRole('menuitem', { name: 'Delete Card' }).click();
  const question = page.getByText('Are you sure your want to delete?');
  const help = page.getByText('Need Help Claiming? Start Here').filter({ visible: true });
  await expect(question).toBeVisible();
  await follow(703);
  await expect(page.getByText('No insurance attached in the card')).toBeVisible();
  await follow(701);
  await expect(help).toBeVisible();
  await expect(question).toBeHidden();
  await follow(9999);
  await expect(page.getByText('This card isn’t there')).toBeVisible();
  await app.press('See your cards');
  await expect(help).toBeVisible();
});
