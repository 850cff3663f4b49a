import { expect, people, test } from './app';

const number = people.fresh;

test('a new user gets from the first slide to the home, wrong turns included', async ({ app, backend }) => {
  const { page, press } = app;
  const code = page.getByLabel('6 digit code');
  const home = page.getByText('Home', { exact: true }).first();
  /** Closes the app and opens it again. */
  const reopen = () => page.reload();

  const passSlides = async () => {
    await expect(page.getByText('We know your insurance policies are scattered')).toBeVisible();
    // A double tap skips no slide.
    await page.getByRole('button', { name: 'Next' }).dblclick();
    await press('Next');
    await press('Continue');
  };

  await test.step('three slides', async () => {
    await app.start();
    await passSlides();
  });

  await test.step('the number, at first a wrong one without a reply, then without a connection', async () => {
    // A person is slower than the code that follows the first screen.
    await page.waitForLoadState('networkidle');
    await page.route(/sendOTP\/9000000009/, () => {});
    await page.getByLabel('Mobile number').fill('9000000009');
    await press('Generate OTP');
    await page.getByLabel('Mobile number').fill(number);
    await page.context().setOffline(true);
    await press('Generate OTP');
    await expect(page.getByText('Network Error')).toBeVisible();
    await page.context().setOffline(false);
    await press('Generate OTP');
    await expect(page.getByText(`Enter the 6 digit code sent to you at ${number}`)).toBeVisible();
  });

  await test.step('three wrong codes lead back to the number', async () => {
    const right = await backend.lastCode(number);
    const wrong = right === '111111' ? '222222' : '111111';
    for (const _ of [1, 2]) {
      // Typed over the refused one.
      await code.pressSequentially(wrong);
      await expect(page.getByText('Invalid code')).toBeVisible();
    }
    await code.pressSequentially(wrong);
    await expect(page.getByText('You have entered the wrong password 3 times.')).toBeVisible();
    await expect(page.getByLabel('Mobile number')).toHaveValue(number);
    await press('Generate OTP');
  });

  await test.step('the code is read from the text message', async () => {
    await expect(code).toBeVisible();
    const sms = `${await backend.lastCode(number)} is your Vantiro code.`;
    await page.evaluate((text) => {
      window.vantiro.device.smsCode = text;
    }, sms);
    await press('Build my portfolio');
  });

  /** Presses "Continue" too late, and signs in again. */
  const signInAgain = async (call: string) => {
    await backend.answer({ path: `/user/vantiro/${call}`, status: 401 });
    await press('Continue');
    await expect(page.getByText('Please sign in again')).toBeVisible();
    await passSlides();
    await page.getByLabel('Mobile number').fill(number);
    await press('Generate OTP');
    await expect(code).toBeVisible();
    await code.fill(await backend.lastCode(number));
  };

  await test.step('a sign-in that has run out is asked for again, and no answer is lost', async () => {
    await page.getByRole('checkbox', { name: 'Health' }).click();
    await signInAgain('saveOnBoardingDetails');
    await press('Build my portfolio');
  });

  await test.step('three questions, with the app closed in between', async () => {
    await expect(page.getByRole('checkbox', { name: 'Health' })).toBeChecked();
    await press('Continue');
    await expect(page.getByRole('radio')).toHaveCount(4);
    await reopen();
    await expect(page.getByRole('checkbox', { name: 'Health' })).toBeChecked();
    await press('Continue');
    // A later page of the sign-up would lead to a home without an account.
    await page.evaluate(() => window.vantiro.link('vantiro://calculator'));
    await page.getByRole('radio', { name: '2 - 3' }).click();
    await press('Continue');
    await page.getByRole('checkbox', { name: 'Gmail' }).click();
    await press('Continue');
  });

  await test.step('the details, which a failed save does not lose', async () => {
    await page.getByLabel('Full legal name').fill('Asha Rao');
    await page.getByRole('button', { name: 'Date of birth' }).click();
    await page.getByRole('button', { name: 'Continue' }).last().click();
    await page.getByLabel('Email address').fill('asha.rao@mail.example');
    await signInAgain('createUser');
    await expect(page.getByRole('checkbox', { name: 'Gmail' })).toBeChecked();
    await press('Continue');
    await expect(page.getByLabel('Full legal name')).toHaveValue('Asha Rao');
    await backend.answer({ path: '/user/vantiro/saveOnBoardingDetails', status: 500 });
    await press('Continue');
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await press('Continue');
    await expect(page.getByRole('button', { name: 'Connect Gmail' })).toBeVisible();
    const accounts = await backend.requests('/user/vantiro/createUser');
    expect(accounts.map(({ status }) => status)).toEqual([401, 200]);
  });

  await test.step('the first source, and the home by itself', async () => {
    await reopen();
    await press('Connect Gmail');
    await expect(page.getByText('We are fetching all your policies')).toBeVisible();
    await expect(home).toBeVisible();
    await reopen();
    await expect(home).toBeVisible();
  });

  expect(app.errors).toEqual([]);
});

for (const after of ['a save that failed', 'closing the app']) {
  test(`a user without a policy is not asked where the policies are, after ${after}`, async ({ app, backend }) => {
    const { page, press } = app;
    const { authToken, userDetails } = await backend.signIn(number);
    await app.start();
    await app.dispatch('auth/stateChange', { authToken, userDetails, mobileNumber: number, phoneLoginAccess: true });
    await app.open('BuildPersonalizePortfolio');
    await page.getByRole('checkbox', { name: 'I don’t have a policy' }).click();
    if (after === 'a save that failed') {
      await backend.answer({ path: '/user/vantiro/saveOnBoardingDetails', status: 500 });
    }
    await press('Continue');
    await expect(page.getByLabel('Full legal name')).toBeVisible();
    if (after === 'closing the app') await page.reload();

    await page.getByLabel('Full legal name').fill('Asha Rao');
    await page.getByRole('button', { name: 'Date of birth' }).click();
    await page.getByRole('button', { name: 'Continue' }).last().click();
    await page.getByLabel('Email address').fill('asha.rao@mail.example');
    await press('Continue');
    await expect.poll(app.route).toBe('NivoraScreen');
  });
}
