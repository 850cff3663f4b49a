import type { UserProfile } from '../src/api/types/profile';
import { type App, expect, people, test } from './app';

const pdf = { name: 'letter of the hospital.pdf', type: 'application/pdf', content: '%PDF-1.4' };
const field = ({ page }: App, name: string) => page.getByRole('textbox', { name, exact: true });
const choose = (app: App, name: string) => app.page.getByRole('radio', { name, exact: true }).click();
const openProfile = (app: App, screen: 'Profile' | 'PersonalDetails' | 'ContactDetails' | 'Settings' | 'Support') =>
  app.open('ProfileNavigator', { screen });
const updateUser = '/user/vantiro/updateUser';
const getUserDetails = '/user/vantiro/getUserDetails';

test('four changes within seconds on a slow line are all there after a new sign-in', async ({ app, backend }) => {
  const { page } = app;
  test.slow();
  await app.startAs(people.full);
  await openProfile(app, 'Profile');
  await expect(page.getByText('profile completed')).toBeVisible();
  const before = (await app.state()).userProfileData.data;
  await backend.answer({ path: '/user/*', delay: 1000, times: 100 });

  await app.press('Change profile picture');
  await page.getByRole('radio', { name: 'Avatar 3' }).click();
  await app.press('Close');
  await app.press('Personal details');
  await app.press('Annual income: 10-15 lakhs');
  await choose(app, '20-25 lakhs');
  await app.press('Save');
  await app.back();
  await app.press('Contact details');
  await app.press('Add new number');
  await field(app, 'Phone number').fill('9845012345');
  await app.press('Submit');
  await app.press('Close');
  await app.press('Add new email');
  await field(app, 'Email address').fill('ananya@work.example');
  await app.press('Submit');
  await expect.poll(async () => (await backend.requests(updateUser)).length, { timeout: 40_000 }).toBe(4);
  await expect(page.getByRole('button', { name: 'Submit' })).toBeHidden({ timeout: 20_000 });
  await expect(field(app, 'Secondary email address')).toHaveValue('ananya@work.example');
  const avatar = (await app.state()).authState.userDetails?.profileImageUrl;

  await app.startAs(people.full);
  // With such a connection the app opens late, and then on the home.
  await expect.poll(app.route, { timeout: 20_000 }).toContain('Dashboard');
  await openProfile(app, 'Profile');
  await expect(page.getByText('profile completed')).toBeVisible({ timeout: 20_000 });
  const after = (await app.state()).userProfileData.data;
  expect(after).toEqual({
    ...before,
    annualIncome: '20-25 lakhs',
    alternateMobileNumber: '9845012345',
    alternateEmailAddress: 'ananya@work.example',
    secondaryEmailVerified: false,
    profileImageUrl: avatar,
    profileStatus: '100%',
  });
  expect(avatar).not.toBe(before?.profileImageUrl);
});

test('a change made on another phone meanwhile outlives one made here', async ({ app, backend }) => {
  const { page } = app;
  await app.startAs(people.full);
  await openProfile(app, 'Profile');
  await expect(page.getByText('profile completed')).toBeVisible();
  const { authToken } = (await app.state()).authState;
  const headers = { Authorization: `Bearer ${authToken}` };
  const stored = async (): Promise<UserProfile> =>
    (await (await page.request.get(backend.url + getUserDetails, { headers })).json()).data;
  const { fullName: name, ...before } = await stored();
  const elsewhere = { maritalStatus: 'Divorced', alternateMobileNumber: '9845012345' };
  await page.request.post(backend.url + updateUser, { headers, data: { name, ...before, ...elsewhere } });

  await app.press('Change profile picture');
  await page.getByRole('radio', { name: 'Avatar 3' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await stored()).toMatchObject({ ...elsewhere, profileImageUrl: expect.stringContaining('avatars/3.svg') });
  await app.press('Personal details');
  await expect(page.getByRole('button', { name: 'Marital status: Divorced' })).toBeVisible();
});

test('without a profile and with the server down, nothing is sent and a way to retry shows', async ({
  app,
  backend,
}) => {
  const { page } = app;
  await app.startAs(people.full);
  await backend.answer({ path: getUserDetails, status: 500, times: 100 });
  await openProfile(app, 'Profile');
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await app.press('Change profile picture');
  await page.getByRole('radio', { name: 'Avatar 3' }).click();
  await expect(page.getByText('Failed to update user')).toBeVisible();
  await app.press('Close');
  for (const name of ['Personal details', 'Contact details']) {
    await app.press(name);
    await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
    await expect(page.getByRole('textbox')).toHaveCount(0);
    await app.back();
  }
  expect(await backend.requests(updateUser)).toEqual([]);
});

test('a PIN code is saved with its place, and not before that is known', async ({ app, backend }) => {
  const { page } = app;
  await app.startAs(people.full);
  await openProfile(app, 'PersonalDetails');
  const save = page.getByRole('button', { name: 'Save' });
  await app.press('Marital status: Married');
  await choose(app, 'Divorced');
  await expect(save).toBeVisible();
  await field(app, 'Pincode').fill('4110');
  await expect(save).toBeHidden();
  await backend.answer({ path: '/catalog/pincode/*', status: 500 });
  await field(app, 'Pincode').fill('411 001');
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(save).toBeHidden();
  await backend.answer({ path: '/catalog/pincode/*', delay: 1000 });
  await app.press('Retry');
  await expect(save).toBeDisabled();
  await expect(field(app, 'City')).toHaveValue('Pune');
  await save.click();
  await expect(save).toBeHidden();
  const [request] = await backend.requests(updateUser);
  expect(JSON.parse(request!.body)).toMatchObject({
    name: 'Ananya Iyer',
    maritalStatus: 'Divorced',
    pincode: '411001',
    city: 'Pune',
    state: 'Maharashtra',
  });
});

test('a linked source is unlinked and linked again', async ({ app, backend }) => {
  const { page } = app;
  await app.startAs('9000000005');
  await openProfile(app, 'Settings');
  const statesOf = async () => {
    const { gmailDetails, digiLockerDetails } = (await app.state()).dataSource.data?.payload ?? {};
    return [gmailDetails?.find(({ gmailId }) => gmailId === 'gurpreet.gill@mail.example'), digiLockerDetails].map(
      (source) => source?.status,
    );
  };

  /** The button's name also says what follows. */
  const change = (what: string) => page.getByRole('button', { name: new RegExp(`^${what}`) }).click();

  await test.step('Gmail, closed and opened again before the answer', async () => {
    await app.press('More about gurpreet.gill@mail.example');
    await backend.answer({ path: '/third-party/vantiro/unlinkEmail', status: 500 });
    await change('Unlink Gmail');
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await backend.answer({ path: '/third-party/vantiro/unlinkEmail', delay: 1000 });
    await change('Unlink Gmail');
    await app.press('Close');
    await app.press('More about gurpreet.gill@mail.example');
    await expect(page.getByText('Gmail Unlinked')).toBeVisible();
    await expect.poll(statesOf).toEqual([false, true]);
    await expect(page.getByRole('button', { name: /^Unlink Gmail/ })).toBeHidden();
    await page.evaluate(() => {
      window.vantiro.device.googleAccount = { email: 'gurpreet.gill@mail.example', serverAuthCode: 'code' };
    });
    await change('Sync Gmail');
    await app.press('Sign in with Gmail');
    await expect.poll(app.route).toBe('AddPolicy/PolicyFetchStatus');
  });

  await test.step('DigiLocker', async () => {
    await openProfile(app, 'Settings');
    await expect.poll(statesOf).toEqual([true, true]);
    await app.press('More about DL10005');
    await change('Unlink DigiLocker');
    await expect.poll(statesOf).toEqual([true, false]);
    await app.press('More about DL10005');
    await change('Sync DigiLocker');
    await page.frameLocator('iframe').getByRole('button', { name: 'Allow' }).click();
    await expect.poll(app.route, { timeout: 10_000 }).toBe('AddPolicy/PolicyFetchStatus');
    await openProfile(app, 'Settings');
    await expect.poll(statesOf).toEqual([true, true]);
  });

  await test.step('a forwarding address, although the answer is lost', async () => {
    await app.press('More about balwant.gill@mail.example');
    await backend.answer({ path: '/third-party/vantiro/policy-forward/unlinkEmail', dropAfter: true, times: 3 });
    await change('Unlink email');
    const address = page.getByRole('button', { name: 'More about balwant.gill@mail.example' });
    await expect(page.getByText('Email Unlinked successfully')).toBeVisible();
    await expect(address).toBeHidden();
    await app.press('Verify another email');
    await field(app, 'Email Address*').fill('balwant.gill@mail.example ');
    await app.press('Submit');
    await page.getByLabel('6 digit code').fill(await backend.lastCode('balwant.gill@mail.example'));
    await app.press('Continue');
    await expect(page.getByRole('dialog', { name: 'Verified Successful' })).toContainText('balwant.gill@mail.example');
    await app.press('Close');
    await expect(address).toBeVisible();
  });
});

test('a request goes out with the attachments that have arrived, and its number shows', async ({ app, backend }) => {
  const { page } = app;
  await app.startAs(people.full, { pickedFile: pdf });
  await openProfile(app, 'Support');
  await app.press('Submit');
  for (const message of ['Select the subject', 'Select the category', 'Enter your query']) {
    await expect(page.getByText(message)).toBeVisible();
  }
  await app.press('Subject');
  await choose(app, 'A claim');
  await app.press('Category');
  await choose(app, 'My claim was refused');

  await backend.answer({ path: '/user/vantiro/support/uploadAttachment', status: 500 });
  await app.press('Attach file');
  await expect(page.getByText('Upload failed')).toBeVisible();
  await app.press('Attach more');
  await expect(page.getByText('8 Bytes')).toHaveCount(1);
  await backend.answer({ path: '/user/vantiro/support/uploadAttachment', delay: 1500 });
  await app.press('Attach more');
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await field(app, 'Query').fill('x'.repeat(1001));
  await expect(page.getByText('Too long, shorten by 1 characters')).toBeVisible();
  await app.press('Submit');
  await field(app, 'Query').fill('Why?');
  await app.press('Submit');
  const number = page.getByText(/Your service request number is \d+\./);
  await expect(number).toBeVisible();

  const requests = await backend.requests('/user/vantiro/support');
  const sent = requests.filter(({ path }) => path.endsWith('/support')).map(({ body }) => JSON.parse(body));
  expect(sent).toEqual([
    {
      subject: 'A claim',
      category: 'My claim was refused',
      query: 'Why?',
      link: [null, expect.any(String), expect.any(String)],
    },
  ]);

  await app.press('Close');
  await app.press('Subject');
  await choose(app, 'A claim');
  await app.press('Category');
  await choose(app, 'My claim was refused');
  await field(app, 'Query').fill('And when?');
  await backend.answer({ path: '/user/vantiro/support', delay: 1500 });
  await app.press('Submit');
  await app.press('Back');
  await expect(number).toBeVisible();
  expect(await app.route()).not.toContain('Support');
});

test('in a low window, the menu of a member opens above its lower edge', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.full);
  await app.open('ProfileNavigator', { screen: 'FamilyMember' });
  await page.setViewportSize({ width: 360, height: 380 });
  await app.press('More about Suresh Raman');
  await expect(page.getByRole('menuitem', { name: 'Delete Member' })).toBeInViewport({ ratio: 1 });
});

test('a search without result leads to the support form, and a logout leaves nothing behind', async ({
  app,
  backend,
}) => {
  const { page } = app;
  await app.startAs(people.full);
  await openProfile(app, 'Profile');
  // A second try doesn't wait for the first answer.
  await backend.answer({ path: '/catalog/vantiro/frequentlyAskedQuestion', delay: 20_000 });
  await app.press('FAQs');
  await app.press('Close');
  await app.press('FAQs');
  // As high as the page above an open keyboard.
  await page.setViewportSize({ width: 360, height: 430 });
  await expect(page.getByRole('button', { name: 'Close', exact: true })).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 360, height: 800 });
  await page.getByRole('searchbox').fill('GMAIL IS');
  await expect(page.getByRole('button', { name: 'How do I add the policies of my parents or children?' })).toBeHidden();
  await expect(page.getByText('Gmail is connected, but a policy is missing. What can I do?')).toBeVisible();
  await page.getByRole('searchbox').fill('zebra');
  await app.press('Vantiro Support');
  await expect.poll(app.route).toBe('ProfileNavigator/Support');
  await app.back();

  await app.press('Log out');
  await app.press('Yes, log out');
  await expect.poll(app.route).toBe('InitialCarouselScreen');
  const { userProfileData, dataSource, getRegisteredMail, support, familyData, homeState } = await app.state();
  expect(
    [userProfileData, dataSource, getRegisteredMail, support, familyData].map(({ data }) => data).filter(Boolean),
  ).toEqual([]);
  expect(homeState.dashboardData.familyPortfolio?.policyData).toBeNull();

  await app.startAs(people.empty);
  for (const screen of ['Profile', 'ContactDetails', 'Settings'] as const) {
    await openProfile(app, screen);
    await expect(
      page.getByRole('heading', { name: screen === 'Profile' ? 'Kabir Sethi' : /details|Settings/ }),
    ).toBeVisible();
    await expect(page.getByText(/ananya/i)).toHaveCount(0);
  }
});

test('a family that did not load is no empty one, and a deleted member goes at once', async ({ app, backend }) => {
  const { page } = app;
  const daughter = page.getByRole('button', { name: 'More about Meera Iyer' });
  await app.startAs(people.full);
  await app.open('ProfileNavigator', { screen: 'FamilyMember' });
  await expect(daughter).toBeVisible();
  await backend.answer({ path: '/policy/vantiro/homepage/main', status: 500 });
  await app.dispatch('homeReducer/reset', undefined);
  await app.press('Retry');
  await daughter.click();
  await page.getByRole('menuitem', { name: 'Delete Member' }).click();
  await backend.answer({ path: '/policy/vantiro/homepage/main', delay: 15_000 });
  await app.press('Yes, Disable');
  await expect(page.getByText('Family Member Deleted')).toBeVisible();
  await expect(daughter).toBeHidden();
});
