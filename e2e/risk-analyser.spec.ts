import type { CalculationRequest } from '../src/api/types/riskCalculator';
import { expect, people, test } from './app';

const calculator = '/policy/vantiro/calculator/calculate';
const tryAgain = 'Something went wrong';

test('a new user without policies gets from the questions to a booked request and home, whatever fails once', async ({
  app,
  backend,
}) => {
  const { page, press } = app;
  const radio = (name: string) => page.getByRole('radio', { name, exact: true });
  const { authToken, userDetails } = await backend.signIn(people.fresh);
  await app.start();
  await app.dispatch('auth/stateChange', {
    authToken,
    userDetails,
    mobileNumber: people.fresh,
    phoneLoginAccess: true,
    nextPage: 'BuildPortfolio_Page',
  });

  await test.step('the sign-up leads here', async () => {
    await app.open('BuildPersonalizePortfolio');
    await page.getByRole('checkbox', { name: 'I don’t have a policy' }).click();
    await press('Continue');
    await page.getByLabel('Full legal name').fill('Asha Rao');
    await page.getByRole('button', { name: 'Date of birth' }).click();
    await page.getByRole('button', { name: 'Continue' }).last().click();
    await page.getByLabel('Email address').fill('asha.rao@mail.example');
    await press('Continue');
    // Twice, as a hurried thumb does: the second tap must not skip a question.
    await page.getByRole('button', { name: 'Calculate my ideal coverage' }).dblclick();
  });

  const answerAll = async () => {
    await page.getByRole('checkbox', { name: 'Spouse' }).click();
    await press('Next');
    await radio('Healthy').click();
    await press('Next');
    await radio('₹70,000–₹1,00,000').click();
    await press('Next');
    await radio('₹5–10 Lacs').click();
    await press('Next');
    await page.getByLabel('Enter your annual income').fill('Rs. 15,00,000');
  };

  await test.step('a calculation that fails loses no answer', async () => {
    await answerAll();
    await backend.answer({ path: calculator, status: 500 });
    await press('Get my Nivora report');
    await expect(page.getByText('Some error has occured, please try again!')).toBeVisible();
    await expect(page.getByLabel('Enter your annual income')).toHaveValue('15,00,000');
    await press('Get my Nivora report');
    await expect(page.getByText('Recommended coverage for Asha Rao')).toBeVisible();
    const sent = JSON.parse((await backend.requests(calculator)).at(-1)!.body);
    expect(sent).toMatchObject({
      personalDetails: { annualIncome: 1_500_000, monthlyExpenditure: 100_000 },
      houseDetails: { assetValue: 1_000_000 },
    });
  });

  await test.step('after a restart no report comes from the last answer alone', async () => {
    await page.reload();
    await page.getByLabel('Enter your annual income').fill('1500000');
    await press('Get my Nivora report');
    await expect(page.getByText('Dependent family members')).toBeVisible();
    expect(await backend.requests(calculator)).toHaveLength(2);
    await answerAll();
    await press('Get my Nivora report');
    await expect(page.getByText('Recommended coverage for Asha Rao')).toBeVisible();
  });

  await test.step('a save and a request that fail show a message, and work the second time', async () => {
    await backend.answer({ path: '/user/vantiro/saveOnBoardingDetails', status: 500 });
    await press('Continue');
    await expect(page.getByText(tryAgain)).toBeVisible();
    await press('Continue');
    await page.getByRole('checkbox', { name: 'Health Insurance' }).click();
    await backend.answer({ path: '/lead/vantiro/onboardingRALeadsSave', status: 500 });
    await press('Request a call');
    await expect(page.getByText(tryAgain).last()).toBeVisible();
    await press('Request a call');
    await expect(page.getByText('Request Confirmed!')).toBeVisible();
    expect(JSON.parse((await backend.requests('/lead/vantiro/onboardingRALeadsSave')).at(-1)!.body)).toEqual({
      name: 'Asha Rao',
      number: people.fresh,
      leadSource: 'Onboarding RA Lead',
      productList: ['Term Insurance', 'Critical Illness Cover', 'Home Content Cover'],
    });
  });

  await test.step('the home stays, also beneath the report', async () => {
    await press('Continue to homepage');
    await expect.poll(app.route).toBe('Dashboard/DashboardHome');
    await app.open('NivoraReportOnboard', { fromOB: true });
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await expect.poll(app.route).toBe('Dashboard/DashboardHome');
    await page.reload();
    await expect.poll(app.route).toBe('Dashboard/DashboardHome');
  });
  expect(app.errors).toEqual([]);
});

test('a new calculation shows its figures at once, and the user can ask for a call about one of them', async ({
  app,
  backend,
}) => {
  const { page, press } = app;
  const radio = (name: string) => page.getByRole('radio', { name, exact: true });
  const type = async (name: string, value: string) => {
    await page.getByLabel(name).fill(value);
    await press('Next');
  };
  await app.startAs(people.full);
  const percent = async () => (await app.state()).homeState.dashboardData?.calculator?.overallCoveragePercent;
  await expect.poll(percent).toBeGreaterThan(0);
  const before = await percent();

  await test.step('twelve questions', async () => {
    await app.open('NivoraScreen', { fromOB: true });
    await type('Enter your age', '17');
    await expect(page.getByText('Minimum age allowed is 18')).toBeVisible();
    await type('Enter your age', '38');
    await backend.answer({ path: '/catalog/vantiro/getCalculatorOccupations', status: 500 });
    await radio('Salaried')
      .or(page.getByRole('button', { name: 'Retry' }))
      .click();
    await radio('Salaried').click();
    await press('Next');
    await type('Enter your annual income', '40,00,000');
    await type('Enter your monthly emi', '0');
    // A double tap leads a single question back or on, also where the next answer stands already.
    const back = page.getByRole('button', { name: 'Back', exact: true });
    await back.dblclick();
    await expect(page.getByLabel('Enter your monthly emi')).toBeVisible();
    await back.click();
    await expect(page.getByLabel('Enter your annual income')).toBeVisible();
    await page.getByRole('button', { name: 'Next', exact: true }).dblclick();
    await expect(page.getByLabel('Enter your monthly emi')).toBeVisible();
    await press('Next');
    await type('Enter your monthly expense', '150000.50');
    await page.getByRole('checkbox', { name: 'Father', exact: true }).click();
    await press('Next');
    await radio('Healthy').click();
    await press('Next');
    await radio('Needs Care').click();
    await press('Next');
    await page.getByLabel('Enter your pincode').fill('560034');
    await expect(page.getByText('Bengaluru')).toBeVisible();
    await page.getByLabel('Enter your pincode').fill('999999');
    await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
    await expect(page.getByText('No city found')).toBeVisible();
    await type('Enter your pincode', '560034');
    await radio('Owner').click();
    await press('Next');
    await type('Enter the value of your house', '90,00,000');
    await page.getByLabel('Enter the value of your home assets').fill('9,00,000');
  });

  await test.step('the report, which never shows the old figures', async () => {
    await page.route(/homepage\/main/, (request) => request.abort());
    await press('Next');
    await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible({ timeout: 20_000 });
    await expect(page.getByText('covered', { exact: true })).toHaveCount(0);
    await page.unroute(/homepage\/main/);
    await press('Retry');
    await expect(page.getByText('click on insurance type to view details')).toBeVisible();
    expect(await percent()).not.toBe(before);
    const sent: CalculationRequest = JSON.parse((await backend.requests(calculator)).at(-1)!.body);
    expect(sent.personalDetails).toEqual({
      age: 38,
      occupationId: 1,
      annualIncome: 4_000_000,
      monthlyEmi: 0,
      monthlyExpenditure: 150_000,
    });
    expect(sent.houseDetails).toEqual({
      pincode: '560034',
      houseType: 'OWNED',
      houseValue: 9_000_000,
      assetValue: 900_000,
    });
  });

  await test.step('a hurried thumb asks for no call yet', async () => {
    await page.getByRole('button', { name: 'Get Help from Advisor' }).dblclick();
    await expect(page.getByText('Available Coverage Options')).toBeVisible();
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    expect(await backend.requests('/lead/vantiro/onboardingRALeadsSave')).toHaveLength(0);
  });

  await test.step('one kind of insurance, and a call about it', async () => {
    await page.getByRole('button', { name: /^Health insurance/ }).click();
    await expect(page.getByRole('tab', { name: 'Health' })).toHaveAttribute('aria-selected', 'true');
    await press('Get Help from Advisor');
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
    await backend.answer({ path: '/lead/vantiro/onboardingRALeadsSave', status: 500 });
    await press('Request a call');
    await expect(page.getByText(tryAgain)).toBeVisible();
    await expect(page.getByText('Book a slot')).toBeHidden();
    await press('Request a call');
    await expect(page.getByText('Book a slot')).toBeVisible();
  });

  await test.step('the call is confirmed, though the sheet is closed', async () => {
    await page
      .getByRole('button', { name: /[ap]m$/, disabled: false })
      .first()
      .click();
    await backend.answer({ path: '/lead/vantiro/insuranceBuyLeads/bookSlot', delay: 1000 });
    await press('Book Slot');
    await app.back();
    await expect(page.getByText('Call scheduled')).toBeVisible();
  });
  expect(app.errors).toEqual([]);
});
