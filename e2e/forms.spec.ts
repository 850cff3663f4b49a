import { expect, people, test } from './app';

test('a travel policy is entered with the keyboard alone', async ({ app }) => {
  await app.startAs(people.full);
  await app.open('UiKit');
  const { page } = app;
  const { keyboard } = page;
  await page.getByRole('button', { name: 'Forms' }).click();
  await page.getByRole('button', { name: 'Policy form' }).click();

  /** Goes on with the tab key until the control with this name has the focus. */
  const reach = async (role: 'button' | 'radio' | 'checkbox' | 'textbox' | 'slider', name: string | RegExp) => {
    const control = page.getByRole(role, { name }).first();
    await expect(control).toBeAttached();
    for (let tabs = 0; tabs < 60; tabs += 1) {
      await keyboard.press('Tab');
      if (await control.evaluate((element) => element === document.activeElement)) return;
    }
    throw new Error(`The tab key never reaches ${name}`);
  };

  await reach('button', 'Travel');
  await keyboard.press('Enter');

  await reach('textbox', 'Policy number');
  await keyboard.type('ab1234');
  for (let steps = 0; steps < 4; steps += 1) await keyboard.press('ArrowLeft');
  await keyboard.type('xyz');

  await reach('checkbox', 'Rohan Iyer');
  await keyboard.press('Space');

  await reach('button', /^Plan name/);
  await keyboard.press('Enter');
  await reach('radio', 'Deccan Travel Worldwide');
  await keyboard.press('Enter');

  await reach('button', /^Policy start date/);
  await keyboard.press('Enter');
  await reach('slider', 'Day');
  for (let days = 0; days < 30; days += 1) await keyboard.press('ArrowDown');
  await reach('slider', 'Month');
  await keyboard.press('ArrowDown');
  await expect(page.getByRole('slider', { name: 'Day' })).toHaveAttribute('aria-valuetext', '29');
  await reach('button', 'Continue');
  await keyboard.press('Enter');

  await reach('radio', 'Other');
  await keyboard.press('Space');
  await reach('textbox', 'Sum assured (₹)');
  await keyboard.type('500000');
  await reach('radio', 'Quarterly');
  await keyboard.press('Space');
  await reach('textbox', 'Premium (₹)');
  await keyboard.type('1200.5');
  await reach('button', 'Check');
  await keyboard.press('Enter');
  await expect(page.getByText('Policy Term is required')).toBeVisible();

  await reach('textbox', 'Policy term');
  await keyboard.type('2');
  await reach('button', 'Check');
  await keyboard.press('Enter');
  await expect(page.getByText('Every answer is fine')).toBeVisible();
  const { policyDetails } = (await app.state()).addPolicyState;
  expect(policyDetails).toMatchObject({
    policyNumber: 'ABXYZ1234',
    insuredDetails: [{ fkFamilyMemberId: null, isPrimaryInsured: true }, { name: 'Rohan Iyer' }],
    planName: 'Deccan Travel Worldwide',
    startDate: '29/02/2024',
    policyTerm: '2',
    sumInsured: '500000',
    paymentFrequency: 'Quaterly',
    premium: '1200.5',
  });
  expect(app.errors).toEqual([]);
});

test('a pasted amount is cleaned before it is cut, then typed over, and a cleared search is typed on', async ({
  app,
}) => {
  const { page } = app;
  await app.startAs(people.full);
  await app.open('UiKit');
  await app.press('Forms');
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.click();
  await amount.fill('Rs. 1,25,00,000.50');
  await expect(amount).toHaveValue('12500000');
  await page.keyboard.press('Shift+Tab');
  await expect(amount).toHaveValue('1,25,00,000');
  await page.keyboard.press('Tab');
  await page.keyboard.type('42');
  await expect(amount).toHaveValue('42');

  const search = page.getByPlaceholder('Search Insurer');
  await search.fill('Nilgiri');
  await app.press('Clear');
  await page.keyboard.type('Deccan');
  await expect(search).toHaveValue('Deccan');
});
