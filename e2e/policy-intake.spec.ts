import { type App, expect, people, test } from './app';

const number = people.empty;

const choose = (app: App, name: string) => app.page.getByRole('radio', { name, exact: true }).click();
const fill = (app: App, name: string, value: string) =>
  app.page.getByRole('textbox', { name, exact: true }).fill(value);
const heading = (app: App, name: string) => app.page.getByRole('heading', { name, exact: true });
/** The server does what the request asks for, but its answer is lost. */
const loseAnswer = ({ page }: App, path: string) =>
  page.route(
    ({ pathname }) => pathname === path,
    async (route) => {
      // A browser repeats a request without an answer by itself.
      await route.fetch();
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
const requestsTo = async ({ backend }: App, path: string) =>
  (await backend.requests(path)).map(({ body }) => JSON.parse(body || '{}'));

/** The numbers of the policies that wait for the user, once all imports are over. */
async function findingsOf(app: App) {
  for (const _ of ['fetched', 'analysed']) await app.backend.moveImport(number);
  await app.dispatch('Dashboard/reloadDashboardData', undefined);
  await expect.poll(async () => (await app.state()).dashboardData.lastLoaded).toBeGreaterThan(0);
  const { policyPending } = (await app.state()).dashboardData.data ?? {};
  const subCategories = policyPending?.categoryWiseData?.flatMap((each) => each.subCategoryWiseData ?? []) ?? [];
  return subCategories.flatMap(({ policyWiseData }) => (policyWiseData ?? []).map((each) => each.policyNumber));
}

const upload = '/policy/vantiro/uploadPolicyDoc';
const discard = '/policy/vantiro/deleteUpload';
const confirm = '/policy/vantiro/confirmUpload';
const openHub = (app: App) => app.open('AddPolicy', { screen: 'Home', params: {} });

const forms = [
  {
    kind: 'Term Life',
    insurer: 'Nilgiri Life',
    plan: 'Jeevan Kavach',
    answers: async (app: App) => {
      await fill(app, 'Policy term (years)', '20');
      await fill(app, 'Premium paying term (years)', '10');
      await choose(app, 'Yearly');
      await choose(app, '50 L');
    },
    saved: { policyTerm: '20 years', paymentTerm: '10 years', sumInsured: 5_000_000, status: 'inforce' },
  },
  {
    kind: 'Health',
    insurer: 'Purvi Health',
    plan: 'Nirog Ghar',
    answers: async (app: App) => {
      await choose(app, '2 Years');
      await choose(app, '7.5 L');
      await choose(app, 'Monthly');
    },
    saved: { policyTerm: '2 Years', sumInsured: 750_000 },
  },
  {
    kind: 'Car',
    insurer: 'Konkan General',
    answers: async (app: App) => {
      await fill(app, 'Vehicle number', 'KA05NB4821');
      await choose(app, 'Comprehensive');
      await choose(app, '3 years');
      await fill(app, 'IDV - Insured declared value  (₹)', '650000');
    },
    saved: { policyTerm: '3 years', coverType: 'Comprehensive', motor: { registrationNumber: 'KA05NB4821' } },
  },
  {
    kind: 'Travel',
    insurer: 'Deccan Shield General',
    plan: 'Deccan Travel Student',
    answers: async (app: App) => {
      await choose(app, '1 year');
      await fill(app, 'Sum assured (₹)', '300000');
      await choose(app, 'Yearly');
    },
    saved: { policyTerm: '1 year', sumInsured: 300_000 },
  },
];

for (const { kind, insurer, plan, answers, saved } of forms) {
  test(`a ${kind} policy is typed in, edited and deleted on a slow line`, async ({ app, backend }) => {
    test.slow();
    const { page, press } = app;
    const sent = async () => {
      const requests = await backend.requests('/policy/vantiro/addOrUpdate');
      return JSON.parse(requests.at(-1)?.body ?? '{}');
    };
    await app.startAs(number);
    for (const path of ['/policy/*', '/catalog/*']) await backend.answer({ path, delay: 3000, times: 999 });

    await openHub(app);
    await press('Add manually');
    await press(kind);
    await press(insurer);
    // The answer to its look-up comes while the next questions are answered.
    await fill(app, 'Policy number', 'TYPED-1');
    await page.getByRole('button', { name: /^Policy start date/ }).click();
    await press('Continue');
    await answers(app);
    await fill(app, 'Premium (₹)', '12000');
    if (plan) {
      await page.getByRole('button', { name: /plan name/i }).click();
      await choose(app, plan);
    }
    await press('Add policy');
    await press('Confirm policy details');
    await expect.poll(app.route).toBe('InsuranceNavigator/PolicyDetails');
    expect(await sent()).toMatchObject({
      ...saved,
      policyNumber: 'TYPED-1',
      premium: '12000',
      ...(plan && { planName: plan }),
    });
    await expect(page.getByText('TYPED-1').last()).toBeVisible();

    const { policyId, categoryId, subCategoryId } = (await app.state()).addPolicyState.policyDetails;
    const params = { policyId, categoryId, subCategoryId, landingType: 'normal', displayType: 'edit' };
    await app.open('AddPolicy', { screen: 'PolicyViewRouter', params });
    await press('Coverage Details');
    await fill(app, 'Add ons Cover', '2500');
    await press('Save');
    await expect(page.getByText('Changes saved')).toBeVisible();
    expect(await sent()).toMatchObject({ policyId, addonOpted: '2500', premium: 12_000 });

    await press('Edit policy');
    await press('Delete');
    await press('Yes, Delete');
    await expect.poll(app.route).toBe('Dashboard/Portfolio');
    await expect.poll(async () => (await app.state()).dashboardData.data?.categoryWiseData ?? []).toEqual([]);
    expect(app.errors).toEqual([]);
  });
}

test('a page lets go half a minute after a silent save, and the next save changes the same policy', async ({
  app,
  backend,
}) => {
  const { page, press } = app;
  const write = (data: object) => app.dispatch('addPolicy/savePolicyDetailsChange', { data });
  const confirm = async (data: object) => {
    await write(data);
    await app.open('AddPolicy', { screen: 'PolicyView', params: {} });
    await press('Confirm policy details');
  };
  await page.clock.install();
  await app.startAs(number);
  await app.dispatch('addPolicy/initiatePolicyDetail', { category: 'Health', subCategoryId: 9, insurerId: 103 });
  let connect = () => {};
  const line = new Promise<void>((resolve) => (connect = resolve));
  await page.route(/addOrUpdate/, (route) => line.then(() => route.continue()));
  await confirm({ policyNumber: 'SILENT-1', premium: '12000', policyTerm: '2 Years', startDate: '01/03/2026' });
  await press('Back');
  expect(await app.route()).toBe('AddPolicy/PolicyView');
  await page.clock.fastForward(30_000);
  await press('Back');
  await expect(page.getByText('Please check later whether it was saved')).toBeVisible();

  await confirm({ policyNumber: 'SILENT-2', premium: '14000' });
  connect();
  const summary = async () => (await app.state()).dashboardData.data?.aggregationSummary;
  await expect.poll(summary).toMatchObject({ policyCount: 1, premiumTotal: 14_000 });
  expect(await backend.requests('/policy/vantiro/addOrUpdate')).toHaveLength(2);
});

test('a policy whose answer was lost is stored once, as it was corrected last', async ({ app, backend }) => {
  const { page, press } = app;
  const save = '/policy/vantiro/addOrUpdate';
  const open = () => app.open('AddPolicy', { screen: 'PolicyView', params: {} });
  const write = (data: object) => app.dispatch('addPolicy/savePolicyDetailsChange', { data });
  await app.startAs(number);
  await app.dispatch('addPolicy/initiatePolicyDetail', { category: 'Health', subCategoryId: 9, insurerId: 103 });
  await write({ policyNumber: 'LOST-1', premium: '12000', policyTerm: '2 Years', startDate: '01/03/2026' });
  await open();

  await loseAnswer(app, save);
  await backend.answer({ path: save, delay: 1500 });
  await press('Confirm policy details');
  // Meanwhile the screen can't be left.
  await app.back();
  await press('Back');
  expect(await app.route()).toBe('AddPolicy/PolicyView');
  await expect(page.getByText('Network Error').first()).toBeVisible();

  await press('Back');
  const summary = async () => (await app.state()).dashboardData.data?.aggregationSummary;
  await app.open('Dashboard', { screen: 'Portfolio' });
  await expect.poll(summary).toMatchObject({ policyCount: 1, premiumTotal: 12_000 });
  await write({ policyNumber: 'LOST-2', premium: '14000' });
  await open();
  // A user who looks at another screen meanwhile sees the saved policy after coming back.
  await backend.answer({ path: save, delay: 1500 });
  const answer = page.waitForResponse(/addOrUpdate/);
  await press('Confirm policy details');
  await app.open('ProfileNavigator', { screen: 'Profile' });
  await answer;
  await app.back();
  await expect.poll(app.route).toBe('InsuranceNavigator/PolicyDetails');
  await expect.poll(summary).toMatchObject({ policyCount: 1, premiumTotal: 14_000 });
  expect(app.errors).toEqual([]);
});

test("after a member's new policy was deleted, nothing leads back to it", async ({ app }) => {
  const { press } = app;
  await app.startAs(people.full);
  await app.dispatch('addPolicy/initiatePolicyDetail', { category: 'Health', subCategoryId: 9, insurerId: 103 });
  const data = { policyNumber: 'GONE-1', premium: '12000', policyTerm: '2 Years', startDate: '01/03/2026' };
  await app.dispatch('addPolicy/savePolicyDetailsChange', { data });
  await app.open('AddPolicy', { screen: 'PolicyView', params: { familyMemberId: 301 } });
  await press('Confirm policy details');
  await press('Edit policy');
  await press('Delete');
  await press('Yes, Delete');
  await expect.poll(app.route).toBe('InsuranceNavigator/Policy');
  await app.back();
  await expect.poll(app.route).toBe('Dashboard/Portfolio');
});

test('what is changed back after a save without an answer is stored as it was', async ({ app }) => {
  const { page, press } = app;
  const save = '/policy/vantiro/addOrUpdate';
  await app.startAs(people.full);
  const params = { policyId: 401, categoryId: 1, subCategoryId: 1, landingType: 'normal', displayType: 'edit' };
  await app.open('AddPolicy', { screen: 'PolicyViewRouter', params });
  await press('Payment Details');
  const saveAs = async (frequency: string) => {
    await page.getByRole('button', { name: /^Payment Frequency/ }).click();
    await choose(app, frequency);
    await press('Save');
  };
  await loseAnswer(app, save);
  await saveAs('Monthly');
  await expect(page.getByText('Network Error').first()).toBeVisible();
  await saveAs('Yearly');
  await expect(page.getByText('Changes saved')).toBeVisible();
  expect((await requestsTo(app, save)).at(-1)).toMatchObject({ policyId: 401, paymentFrequency: 'Yearly' });
});

test('only the documents that are confirmed become policies', async ({ app, backend }) => {
  const { page, press } = app;
  await app.startAs(number, { pickedFile: { name: 'term.pdf', type: 'application/pdf', content: '%PDF-1.4' } });
  await openHub(app);

  await test.step('one that is closed on its way is taken back', async () => {
    await press('Upload PDF File');
    await press('Choose file');
    await expect(page.getByText('Done')).toBeVisible();
    await backend.answer({ path: upload, delay: 1500 });
    await press('Upload more');
    await expect(page.getByText('Uploading…')).toBeVisible();
    await press('Close');
    await expect(heading(app, 'Upload policy document')).toBeHidden();
    await expect.poll(async () => (await requestsTo(app, discard)).length).toBe(2);
  });

  await test.step('one that could not be deleted is there again', async () => {
    await press('Upload PDF File');
    await press('Choose file');
    await expect(page.getByText('Done')).toBeVisible();
    await backend.answer({ path: discard, status: 500 });
    await press('Close');
    await expect(heading(app, 'Upload policy document')).toBeHidden();
    await press('Upload PDF File');
    await expect(page.getByText('Done')).toBeVisible();
    await press('Close');
  });

  await test.step('one fails and is sent again, one is removed', async () => {
    await press('Upload PDF File');
    await backend.answer({ path: upload, status: 400, body: { status: 0, message: 'This file is damaged.' } });
    await press('Choose file');
    await expect(page.getByText('Upload failed: This file is damaged.')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await press('Upload term.pdf again');
    await expect(page.getByText('Done')).toBeVisible();
    await press('Upload more');
    await expect(page.getByText('Done')).toHaveCount(2);
    await page.getByRole('button', { name: 'Remove term.pdf' }).first().click();
    await expect(page.getByText('Done')).toHaveCount(1);
  });

  await test.step('the server refuses at first, and nothing can be closed meanwhile', async () => {
    await backend.answer({ path: confirm, status: 400, body: { status: 0, message: 'Try later' } });
    await press('Continue');
    await expect(page.getByText('Try later')).toBeVisible();
    await backend.answer({ path: confirm, delay: 1000 });
    await press('Continue');
    await app.back();
    await expect(page.getByRole('button', { name: 'Close' })).toBeDisabled();
    await expect.poll(app.route).toBe('AddPolicy/PolicyFetchStatus');
  });

  const [refused, taken] = await requestsTo(app, confirm);
  expect(taken).toEqual(refused);
  expect(await findingsOf(app)).toEqual([`UPL-${taken.documentIds[0]}`]);

  await test.step('the user verifies it', async () => {
    const ids = { categoryId: '1', subCategoryId: '1' };
    const { policyPending } = (await app.state()).dashboardData.data ?? {};
    const policy = policyPending?.categoryWiseData?.[0]?.subCategoryWiseData?.[0]?.policyWiseData?.[0];
    await app.open('AddPolicy', {
      screen: 'PolicyViewRouter',
      params: { ...ids, policyId: String(policy?.policyId), landingType: 'verify', displayType: 'view' },
    });
    await press('Verify policy');
    await expect.poll(async () => (await app.state()).dashboardData.data?.categoryWiseData?.length).toBe(1);
  });
  expect(app.errors).toEqual([]);
});

test('a document whose confirmation got no answer lies in one import, whatever is added', async ({ app }) => {
  const { page, press } = app;
  await app.startAs(number, { pickedFile: { name: 'term.pdf', type: 'application/pdf', content: '%PDF-1.4' } });
  await openHub(app);
  await press('Upload PDF File');
  await press('Choose file');
  await loseAnswer(app, confirm);
  await press('Continue');
  await expect(page.getByText('Network Error').first()).toBeVisible();
  await press('Upload more');
  await expect(page.getByText('Done')).toHaveCount(2);
  await press('Continue');
  await expect.poll(app.route).toBe('AddPolicy/PolicyFetchStatus');
  expect(await findingsOf(app)).toHaveLength(2);
});

test('the upload sheet lets go half a minute after a silent confirmation, and no document is imported twice', async ({
  app,
}) => {
  const { page, press } = app;
  await page.clock.install();
  await app.startAs(number, { pickedFile: { name: 'term.pdf', type: 'application/pdf', content: '%PDF-1.4' } });
  await openHub(app);
  await press('Upload PDF File');
  await press('Choose file');
  let connect = () => {};
  const line = new Promise<void>((resolve) => (connect = resolve));
  await page.route(/confirmUpload/, (route) => line.then(() => route.continue()));
  await press('Continue');
  await app.back();
  await expect(page.getByRole('button', { name: 'Close' })).toBeDisabled();
  await page.clock.fastForward(30_000);
  await press('Close');
  await expect(page.getByText('Please check later whether it was saved')).toBeVisible();
  await expect(heading(app, 'Upload policy document')).toBeHidden();

  await press('Upload PDF File');
  await press('Upload more');
  await expect(page.getByText('Done')).toHaveCount(2);
  await press('Continue');
  connect();
  await expect.poll(app.route).toBe('AddPolicy/PolicyFetchStatus');
  expect(await findingsOf(app)).toHaveLength(2);
});

test("a member's document stays theirs when a link opens the hub for the user", async ({ app, backend }) => {
  const { page, press } = app;
  await app.startAs(people.full, { pickedFile: { name: 'term.pdf', type: 'application/pdf', content: '%PDF-1.4' } });
  await app.open('AddPolicy', { screen: 'Home', params: { familyMemberId: 301 } });
  await press('Upload PDF File');
  await press('Choose file');
  await expect(page.getByText('Done')).toBeVisible();
  await page.evaluate(() => window.vantiro.link('vantiro://add-policy'));
  await expect(page.getByText('Done')).toBeHidden();
  await app.back();
  await press('Continue');
  await expect.poll(app.route).toBe('AddPolicy/PolicyFetchStatus');
  const [sent] = await backend.requests('/policy/vantiro/family/confirmUpload');
  expect(sent?.headers.familymemberid).toBe('301');
});

test("a document that is sent from a policy's page lands in that policy", async ({ app, backend }) => {
  const { page, press } = app;
  await app.startAs(people.full, { pickedFile: { name: 'home.pdf', type: 'application/pdf', content: '%PDF-1.4' } });
  const document = async () => {
    const categories = (await app.state()).dashboardData.data?.categoryWiseData ?? [];
    const policies = categories.flatMap((each) => each.subCategoryWiseData?.flatMap((sub) => sub.policyWiseData ?? []));
    return policies.find((policy) => policy?.policyId === 405)?.policyUrl;
  };
  await app.open('InsuranceNavigator', { screen: 'PolicyDetails', params: { policyId: 405 } });
  await page.getByRole('button', { name: /^Upload\s+document$/ }).click();
  const before = await document();
  await press('Choose file');
  await expect(page.getByRole('button', { name: 'Upload more' })).toBeDisabled();
  await press('Continue');
  await expect(heading(app, 'Upload policy document')).toBeHidden();
  expect(await app.route()).toBe('InsuranceNavigator/PolicyDetails');
  const [sent] = await backend.requests(upload);
  expect([sent?.query.policyId, sent?.headers.familymemberid]).toEqual(['405', '0']);
  await expect.poll(document).not.toBe(before);
  expect(app.errors).toEqual([]);
});

test('photographs: five at once, which may be one policy', async ({ app }) => {
  const { page, press } = app;
  await app.startAs(number, {
    permissions: { camera: 'denied' },
    pickedFile: { name: 'car.png', type: 'image/png', content: '\u0089PNG' },
  });
  await openHub(app);
  await press('Scan document');
  await press('Open Camera');
  await expect(page.getByRole('button', { name: 'Open Camera' })).toBeEnabled();
  await page.evaluate(() => {
    window.vantiro.device.permissions.camera = 'granted';
  });
  await press('Open Camera');
  for (const count of [2, 3, 4, 5]) {
    await press('Upload more');
    await expect(page.getByText('Done')).toHaveCount(count);
  }
  await expect(page.getByRole('button', { name: 'Upload more' })).toBeDisabled();
  await page.getByRole('switch').click();
  await press('Continue');
  await expect.poll(app.route).toBe('OnboardSuccess');
  const [sent] = await requestsTo(app, confirm);
  expect(sent).toMatchObject({ uploadedJpgsBelongToSamePolicy: true });
  expect(sent.documentIds).toHaveLength(5);
  expect(app.errors).toEqual([]);
});

test('DigiLocker is left, refused and allowed', async ({ app, backend }) => {
  test.slow();
  const { page, press } = app;
  const consent = page.frameLocator('iframe');
  await app.startAs(number);
  await openHub(app);
  await backend.answer({ path: '/third-party/vantiro/digiLocker', status: 500 });
  await press('Fetch from Digilocker');
  await expect(page.getByText('DigiLocker did not open. Please try again')).toBeVisible();
  await press('Fetch from Digilocker');
  await expect(consent.getByRole('button', { name: 'Deny' })).toBeVisible();
  await press('Back');
  await press('Fetch from Digilocker');
  await consent.getByRole('button', { name: 'Deny' }).click();
  await press('Fetch from Digilocker');
  await consent.getByRole('button', { name: 'Allow' }).click();
  await expect.poll(app.route).toBe('AddPolicy/PolicyFetchStatus');
  expect(await findingsOf(app)).toEqual([expect.stringMatching(/^DL-/)]);
  expect(app.errors).toEqual([]);
});

test('a mailbox is connected after the chooser was left and a save failed', async ({ app, backend }) => {
  const { page, press } = app;
  await app.startAs(number, { googleAccount: { failure: 'cancelled' } });
  await openHub(app);
  await page.getByRole('button', { name: /^Sync from Gmail/ }).click();
  await press('Sign in with Gmail');
  await expect(page.getByRole('button', { name: 'Sign in with Gmail' })).toBeEnabled();
  await expect(heading(app, 'Upload policy')).toBeHidden();

  await page.evaluate(() => {
    window.vantiro.device.googleAccount = { email: 'kabir@mail.example', serverAuthCode: 'code' };
  });
  await backend.answer({ path: '/third-party/vantiro/saveOauthCredentials', status: 500 });
  await press('Sign in with Gmail');
  await press('Skip for now');
  await press('Sign in with Gmail');
  await expect.poll(app.route).toBe('AddPolicy/PolicyFetchStatus');
  const numbers = await findingsOf(app);
  expect(numbers).toEqual(expect.arrayContaining([expect.stringMatching(/^AH-/), expect.stringMatching(/^NL-/)]));
  expect(app.errors).toEqual([]);
});

test('an address is verified, and its first mail becomes a policy', async ({ app, backend }) => {
  test.slow();
  const { page, press } = app;
  const email = 'kabir@work.example';
  const code = page.getByLabel('6 digit code');
  await app.startAs(number);
  await app.open('AddPolicy', { screen: 'Home', params: { autoClickType: 'policy_forward' } });

  await fill(app, 'Email Address*', 'test@work.example');
  await press('Submit');
  await expect(page.getByText('Enter the correct email address')).toBeVisible();
  await fill(app, 'Email Address*', 'harleen.gill@mail.example');
  await press('Submit');
  await expect(page.getByText(/^Oops! This email is already linked/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Vantiro Support' })).toBeVisible();
  await fill(app, 'Email Address*', email);
  await press('Submit');

  await expect(code).toBeVisible();
  const right = await backend.lastCode(email);
  await code.fill(right === '111111' ? '222222' : '111111');
  await press('Continue');
  await expect(page.getByText('Invalid OTP')).toBeVisible();
  // The dialog names the right address, although the list of addresses comes later.
  await backend.answer({ path: '/third-party/vantiro/policy-forward/getAllRegisteredEmailIds', delay: 2500 });
  await code.fill(right);
  await press('Continue');
  await expect(page.getByRole('dialog', { name: 'Verified Successful' })).toContainText(email);
  await press('Close');
  await expect(page.getByText(email)).toBeVisible();

  await press('How it works?');
  // A double tap skips no step.
  await page.getByRole('button', { name: 'Next step' }).dblclick();
  await expect(page.getByRole('button', { name: 'Step 2' })).toHaveAttribute('aria-current', 'step');
  await press('Close');
  await press('Copy policies@vantiro.example');
  await expect(page.getByText('Copied to clipboard!')).toBeVisible();

  await expect.poll(() => findingsOf(app), { timeout: 30_000 }).toEqual([expect.stringMatching(/^DS-TRV-/)]);

  const second = 'kabir@club.example';
  await press('Verify another email');
  await fill(app, 'Email Address*', second);
  await press('Submit');
  await code.fill(await backend.lastCode(second));
  await loseAnswer(app, '/third-party/vantiro/policy-forward/authenticateOtp');
  await press('Continue');
  await expect(page.getByRole('dialog', { name: 'Verified Successful' })).toContainText(second);
  expect(app.errors).toEqual([]);
});

test('the number of a policy that is there already adds none, and a corrected one a new one', async ({
  app,
  backend,
}) => {
  const { page, press } = app;
  const form = async () => (await app.state()).addPolicyState.policyDetails;
  await app.startAs(people.full);
  const ids = { subCategoryId: 9, subCategory: 'Health', insurerId: 103 };
  await app.open('AddPolicy', {
    screen: 'ManualEntry',
    params: { step: '2', category: 'Health', categoryId: 2, ...ids },
  });
  await fill(app, 'Policy number', 'AH-2209813');
  await expect.poll(async () => (await form()).policyId).toBe(402);
  await fill(app, 'Policy number', 'AH-1');
  await press('Add policy');
  await expect(page.getByText('Policy Number must have minimum 5 characters')).toBeInViewport();
  await expect(page.getByRole('textbox', { name: 'Policy number' })).toBeFocused();
  await fill(app, 'Policy number', 'AH-2209814');
  // The look-up starts with this press, and fails.
  await backend.answer({ path: '/policy/vantiro/insuredMembersDetails', status: 500 });
  await press('Add policy');
  await press('Confirm policy details');
  await expect.poll(app.route).toBe('InsuranceNavigator/PolicyDetails');
  const [sent] = await requestsTo(app, '/policy/vantiro/addOrUpdate');
  expect(sent).toMatchObject({ policyNumber: 'AH-2209814', planName: 'Arogya Family Floater' });
  expect(sent.policyId).toBeUndefined();

  await app.open('AddPolicy', {
    screen: 'ManualEntry',
    params: { step: '2', category: 'Life', categoryId: 1, subCategoryId: 1, subCategory: 'Term Life', insurerId: 101 },
  });
  const taken = (await app.state()).dashboardData.data?.categoryWiseData?.[0]?.subCategoryWiseData?.[0];
  await fill(app, 'Policy number', taken?.policyWiseData?.[0]?.policyNumber ?? '');
  await expect(page.getByText('Entered policy already in your portfolio')).toBeVisible();
  // The answers stay until another insurer is chosen.
  await press('Edit insurer');
  await press('Back');
  await expect(heading(app, 'Enter policy details')).toBeVisible();
  await press('Edit insurer');
  await press('Nilgiri Life');
  await expect(page.getByRole('textbox', { name: 'Policy number' })).not.toHaveValue('');
  await press('Edit insurer');
  await press('Saptarishi Life');
  await expect(page.getByRole('textbox', { name: 'Policy number' })).toHaveValue('');
  await expect(page.getByText('Entered policy already in your portfolio')).toHaveCount(0);
  expect(app.errors).toEqual([]);
});

test("a member's policy stays with the member, known by its number or left in the middle", async ({ app }) => {
  const { page, press } = app;
  const owner = async () => (await app.state()).addPolicyState.familyMemberId;
  await app.startAs('9000000008');
  const [father, mother] = [351, 352];
  const ids = { category: 'Health', categoryId: 2, subCategory: 'Health', subCategoryId: 9, insurerId: 108 };
  await app.open('AddPolicy', { screen: 'ManualEntry', params: { step: '2', familyMemberId: mother, ...ids } });
  await expect(page.getByRole('checkbox', { name: /Policyholder Nirupama / })).toBeVisible();
  // Opening an entry for somebody else changes nothing yet.
  await app.open('Dashboard');
  await app.open('AddPolicy', { screen: 'ManualEntry', params: { step: '0', familyMemberId: father } });
  await expect.poll(owner).toBe(father);
  await app.open('Dashboard');
  await app.open('AddPolicy', { screen: 'ManualEntry', params: { step: '2' } });
  await expect.poll(owner).toBe(mother);

  await app.open('Dashboard');
  await app.open('AddPolicy', { screen: 'ManualEntry', params: { step: '2', ...ids } });
  await expect.poll(owner).toBe(null);
  await fill(app, 'Policy number', 'PH-8150062');
  await press('Add policy');
  await press('Confirm policy details');
  await expect.poll(app.route).toBe('InsuranceNavigator/PolicyDetails');
  await expect(page.getByText('PH-8150062').last()).toBeVisible();
  const [sent] = await app.backend.requests('/policy/vantiro/family/addOrUpdate');
  expect(sent?.headers.familymemberid).toBe(String(father));
  expect(app.errors).toEqual([]);
});

test('a link in the middle of a form opens above it', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.full);
  const follow = (path: string) => page.evaluate((to) => window.vantiro.link(`vantiro://add-policy/manual${to}`), path);
  await follow('/2/Health/2/Health/9/103');
  await fill(app, 'Policy number', 'TYPED-1');
  const number = page.getByRole('textbox', { name: 'Policy number' }).filter({ visible: true });
  await follow('');
  await expect(page.getByText('Choose category')).toBeVisible();
  await app.back();
  await expect(number).toHaveValue('TYPED-1');
  await follow('/2/General/4/Travel/15/104');
  await expect(number).toHaveValue('');
  await app.back();
  await expect(number).toHaveValue('TYPED-1');
});

test('a policy screen shows, saves and deletes no other policy than its own', async ({ app, backend }) => {
  const { page, press } = app;
  const insurer = (name: string) => page.getByText(name, { exact: true }).filter({ visible: true });
  const open = (params: object) =>
    app.open('AddPolicy', {
      screen: 'PolicyViewRouter',
      params: { landingType: 'normal', displayType: 'edit', ...params },
    });
  await app.startAs(people.full);
  // Without a typed policy there is nothing to confirm.
  await app.open('AddPolicy', { screen: 'PolicyView', params: { policyId: '402' } });
  await expect(page.getByRole('heading', { name: 'No policy to confirm' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Confirm policy details' })).toHaveCount(0);
  // A link to a later step first asks for the category.
  await app.open('AddPolicy', { screen: 'ManualEntry', params: { step: '2' } });
  await expect(page.getByText('Choose category')).toBeVisible();

  await open({ policyId: '402', categoryId: '2', subCategoryId: '9' });
  await expect(insurer('Ashvattha Health')).toBeVisible();
  await press('Coverage Details');
  await fill(app, 'Add ons Cover', '2500');

  await open({ policyId: 99_999, categoryId: 2, subCategoryId: 9 });
  await expect(page.getByText('Policy Data not found')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Delete' })).toBeHidden();
  await expect(insurer('Ashvattha Health')).toHaveCount(0);
  await open({ policyId: 401, categoryId: 1, subCategoryId: 1 });
  await expect(insurer('Nilgiri Life')).toBeVisible();

  await press('Back');
  await press('Back');
  await expect(insurer('Ashvattha Health')).toBeVisible();
  // A save keeps what was typed before, and the changes of another phone.
  const save = '/policy/vantiro/addOrUpdate';
  const { authState, editCumViewPolicyState } = await app.state();
  const corrected = { policyNumber: 'AH-2209831', premium: 77_000 };
  const elsewhere = await page.request.post(backend.url + save, {
    headers: { authorization: `Bearer ${authState.authToken}`, 'policy-state': 'Verified' },
    data: { ...editCumViewPolicyState.policyDetails, ...corrected },
  });
  expect(elsewhere.status()).toBe(200);
  await press('Save');
  await expect(page.getByText('Changes saved')).toBeVisible();
  const [, sent] = await requestsTo(app, save);
  expect(sent).toMatchObject({ policyId: 402, addonOpted: '2500', ...corrected });

  // After a change of the insured members, "Back" leads to the portfolio.
  await press('Edit policy');
  await press('Edit');
  await press('Add another member');
  await choose(app, 'Son');
  await press('Proceed');
  await fill(app, "Son's name", 'Arjun Iyer');
  await page.getByRole('button', { name: /^Date of birth/ }).click();
  await press('Continue');
  await press('Done');
  await expect(page.getByRole('checkbox', { name: 'Arjun Iyer' })).not.toBeChecked();
  await page.getByRole('checkbox', { name: 'Rohan Iyer' }).click();
  await press('Ok, got it');
  await press('Continue');
  await press('Back');
  await expect.poll(app.route).toBe('Dashboard/Portfolio');

  // A lapsed policy can be saved unchanged.
  await open({ policyId: 404, categoryId: 3, subCategoryId: 12 });
  await press('Save');
  await expect(page.getByText('Changes saved')).toBeVisible();

  // The answer to the deletion is lost. The browser repeats the request, which the server refuses.
  await press('Edit policy');
  await backend.answer({ path: '/policy/vantiro/delete/404', dropAfter: true });
  await press('Delete');
  await press('Yes, Delete');
  await expect.poll(app.route).toBe('Dashboard/Portfolio');
  expect(app.errors).toEqual([]);
});

test('without a connection every screen has a way out, and nothing looks done', async ({ app }) => {
  const { page, press } = app;
  await app.startAs(people.full);
  await openHub(app);
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  const screens = [
    { screen: 'Email' },
    { screen: 'GmailSync' },
    { screen: 'ManualEntry', params: { step: '0' } },
    { screen: 'ManualEntry', params: { step: '1' } },
    { screen: 'ManualEntry', params: { step: '2' } },
    { screen: 'ManualEntry', params: { step: '7' } },
    { screen: 'PolicyView' },
    { screen: 'PolicyViewRouter', params: { policyId: 5, categoryId: 2, subCategoryId: 9, familyMemberId: 302 } },
  ];
  for (const each of screens) {
    await app.open('AddPolicy', each);
    await expect.poll(app.route).toBe(`AddPolicy/${each.screen}`);
    await press('Back');
    await expect.poll(app.route).toBe('AddPolicy/Home');
  }
  expect(app.errors).toEqual([]);
});
