import { expect, people, test } from './app';

const calculator = '/policy/vantiro/calculator/calculate';
const occupations = '/catalog/vantiro/getCalculatorOccupations';

test('the calculator reports on the answers of this run alone, and loses none when it fails', async ({
  app,
  backend,
}) => {
  const { page } = app;
  const next = page.getByRole('button', { name: 'Next', exact: true });
  const amountBox = page.getByRole('textbox', { name: 'Amount' });
  const pinBox = page.getByRole('textbox', { name: 'Pincode' });
  const isAt = (title: string) => expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
  const choose = (role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name, exact: true }).click();
  const type = async (title: string, amount: string) => {
    await isAt(title);
    // The commas go with the focus, and what is selected with them.
    await amountBox.focus();
    await amountBox.fill(amount);
    await next.click();
  };
  /** To a place on the screen, as a part of its width. */
  const drag = async (name: string, place: number) => {
    const slider = page.getByRole('slider', { name, exact: true });
    // A screen that has just opened takes no touches yet.
    await slider.hover();
    const { x, y, width } = (await slider.boundingBox())!;
    const side = 28;
    await page.mouse.move(x + 80, y + 26);
    await page.mouse.down();
    await page.mouse.move(x - side + place * (width + 2 * side), y + 26, { steps: 4 });
    await page.mouse.up();
  };
  const sent = async () => (await backend.requests(calculator)).map(({ body }) => JSON.parse(body));

  await app.startAs(people.full);
  await app.open('CalculatorNavigator', { screen: 'AgeSlider' });

  await test.step('about the user', async () => {
    await drag('Age', 0.25);
    await expect(page.getByText('34', { exact: true })).toBeVisible();
    await backend.answer({ path: occupations, status: 500 });
    await next.click();
    await page.getByRole('button', { name: 'Retry' }).click();
    await next.click();
    await expect(page.getByText('Please select at least one option to continue')).toBeVisible();
    await choose('radio', 'Salaried');
    await next.click();
    await type('Annual income', '99999');
    await expect(page.getByText('Minimum annual income allowed is 100000')).toBeVisible();
    await type('Annual income', '1500000');
    await type('Monthly EMI', '0');
    await isAt('Monthly Expenses');
    await amountBox.focus();
    await amountBox.fill('50000');
    // The second tap must not skip the next step, which asks for nothing.
    await next.dblclick();
  });

  await test.step('about the family', async () => {
    await isAt('Family members');
    await choose('checkbox', 'Spouse');
    await choose('checkbox', 'Son');
    await page.getByRole('button', { name: 'More: Son' }).click();
    await next.click();
    await isAt('Health condition');
    await next.click();
    await drag("Son's 2 health", 0.95);
    await expect(page.getByRole('slider', { name: "Son's 2 health" })).toHaveAttribute('aria-valuetext', 'Poor');
    await next.click();
  });

  await test.step('about the house, at an address that exists', async () => {
    await isAt('Pincode');
    await pinBox.fill('400001');
    await expect(page.getByText('Mumbai')).toBeVisible();
    await pinBox.fill('999999');
    await next.click();
    await expect(page.getByText('No city found!')).toBeVisible();
    await pinBox.fill('400001');
    await expect(page.getByText('Mumbai')).toBeVisible();
    await next.click();
    await choose('radio', 'Owned');
    await next.click();
    await type('Value of your house', '9000000');
  });

  await test.step('a calculation that fails leaves the amount, and the next one leads to the report', async () => {
    await backend.answer({ path: calculator, status: 500 });
    await type('Value of your home assets', '1200000');
    await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(amountBox).toHaveValue('12,00,000');
    await app.back();
    await isAt('Value of your house');
    await next.click();
    await expect(amountBox).toHaveValue('12,00,000');
    await next.dblclick();
    await expect(page.getByRole('button', { name: 'Check detailed report' })).toBeVisible();
    const requests = await sent();
    expect(requests).toHaveLength(2);
    expect(requests[1]).toMatchObject({
      personalDetails: { age: 34, annualIncome: 1_500_000, monthlyEmi: 0, monthlyExpenditure: 50_000 },
      familyDetails: {
        self: { healthStatus: 'GOOD' },
        spouse: { healthStatus: 'GOOD' },
        daughter: [],
        son: [{ healthStatus: 'GOOD' }, { healthStatus: 'POOR' }],
      },
      houseDetails: { pincode: '400001', houseType: 'OWNED', houseValue: 9_000_000, assetValue: 1_200_000 },
    });
    await page.getByRole('button', { name: 'Health insurance' }).click();
    await page.getByText('Check why are you undercovered?').click();
    await isAt('Nivora detailed report');
  });

  await test.step('back among the questions, a user without family and house is not asked about them', async () => {
    await app.back();
    await app.back();
    await isAt('Value of your home assets');
    for (const title of ['Value of your house', 'Current residence type', 'Pincode', 'Family health condition']) {
      await app.back();
      await isAt(title);
    }
    await app.back();
    await app.back();
    await isAt('Family members');
    await choose('checkbox', 'Spouse');
    await choose('checkbox', 'Son');
    await next.click();
    await isAt('Health condition');
    await next.click();
    await pinBox.fill('400001');
    await expect(page.getByText('Mumbai')).toBeVisible();
    await next.click();
    await choose('radio', 'Rented');
    await next.click();
    await type('Value of your home assets', '500000');
    await expect(page.getByRole('button', { name: 'Home content insurance' })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Home insurance' })).toBeHidden();
    const last = (await sent()).at(-1);
    expect(last.familyDetails).toEqual({ self: { healthStatus: 'GOOD' } });
    expect(last.houseDetails).toMatchObject({ houseType: 'RENTED', houseValue: 0, assetValue: 500_000 });
  });
  expect(app.errors).toEqual([]);
});
