import { type App, expect, people, test } from './app';

/** His imports are over: seven policies, three people and three rejected documents wait for him. */
const gurpreet = '9000000005';
const bulkVerify = '/policy/vantiro/family/bulkVerify';

const person = (app: App, name: string) => app.page.getByRole('button', { name: new RegExp(`confirmation ${name}`) });
const openFindings = (app: App) =>
  app.open('DashboardNavigator', {
    screen: 'ConfirmFetched',
    params: { syncType: 'Email', syncId: 'gurpreet.gill@mail.example', eventId: 'SYNC-1581' },
  });
const bodies = async ({ backend }: App, path: string) =>
  (await backend.requests(path)).map(({ body }) => JSON.parse(body || '{}'));

test('an uploaded policy goes by itself from the first stage on, and into the portfolio of a member', async ({
  app,
  backend,
}) => {
  test.slow();
  const { page, press } = app;
  await app.startAs(people.full, { pickedFile: { name: 'home.pdf', type: 'application/pdf', content: '%PDF-1.4' } });
  await app.open('AddPolicy', { screen: 'Home', params: {} });
  await press('Upload PDF File');
  await press('Choose file');
  await press('Continue');
  await expect(page.getByText('This may take a minute')).toBeVisible();
  await expect(page.getByText('Reading the details')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByText('1 Action Required')).toBeVisible({ timeout: 20_000 });

  await press('Take Action');
  await person(app, 'Ananya Iyer').click();
  await press('Assign to a profile');
  await page.getByRole('radio', { name: 'Rohan Iyer' }).click();
  await backend.answer({ path: bulkVerify, status: 400, body: { status: 0, message: 'Rohan has moved out' } });
  await press('Confirm');
  await expect(page.getByText('Rohan has moved out')).toBeVisible();
  await press('Confirm');
  await expect.poll(app.route).toBe('DashboardNavigator/PolicyFetched');
  await expect(page.getByRole('button', { name: 'Completed' }).first()).toBeVisible({ timeout: 20_000 });
  await expect(page.getByRole('button', { name: /Action Required/ })).toBeHidden();

  await app.startAs(people.full);
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await page.getByRole('button', { name: /^Rohan Iyer/ }).click();
  const listed = async () => JSON.stringify((await app.state()).familyDashboardData.data?.categoryWiseData);
  await expect.poll(listed).toContain('UPL-');
  expect(app.errors).toEqual([]);
});

test('somebody found a minute ago is added with their policies, and nothing is left to be done', async ({
  app,
  backend,
}) => {
  test.slow();
  const { page, press } = app;
  await app.startAs(people.empty, { googleAccount: { email: 'kabir@mail.example', serverAuthCode: 'code' } });
  await app.open('AddPolicy', { screen: 'Home', params: {} });
  await page.getByRole('button', { name: /^Sync from Gmail/ }).click();
  await press('Sign in with Gmail');
  await expect(page.getByText('This may take a minute')).toBeVisible();
  for (const _ of ['fetched', 'analysed']) await backend.moveImport(people.empty);
  await page.getByRole('button', { name: 'Take Action' }).click({ timeout: 20_000 });

  await person(app, 'Savitri Sethi').click();
  await press('Assign to a profile');
  await press('Add and assign');
  await press('Proceed');
  await page.getByRole('textbox', { name: "Mother's name" }).fill('Savitri Devi Sethi');
  // She has joined the family while the form is still there. Before that, the family is asked for her.
  await backend.answer({ path: '/user/vantiro/family/all', delay: 1 });
  await backend.answer({ path: '/user/vantiro/family/all', delay: 2000 });
  await press('Done');
  await expect(page.getByText('not added')).toBeHidden();
  await expect(page.getByRole('textbox', { name: "Mother's name" })).toHaveValue('Savitri Devi Sethi');
  const dialog = page.getByRole('alertdialog', { name: 'Policies added to profile' });
  await expect(dialog).toContainText("1 insurance policy added to Savitri Devi Sethi's profile");
  await dialog.getByRole('button', { name: 'Done' }).click();

  await backend.answer({ path: '/policy/vantiro/family/syncStatus/familyReview', delay: 2000 });
  await press('Add Family');
  await expect(page.getByRole('button', { name: 'Add to family Savitri Sethi' })).toBeDisabled();
  await expect(page.getByText('Nobody new')).toBeVisible();
  await press('Check status');

  await press('Take Action');
  await person(app, 'Kabir Sethi').click();
  await press('Assign to a profile');
  await page.getByRole('radio', { name: 'Kabir Sethi' }).click();
  await press('Confirm');
  await expect(page.getByRole('button', { name: 'Completed' }).first()).toBeVisible({ timeout: 20_000 });
  await expect(page.getByRole('button', { name: /Action Required/ })).toBeHidden();
  expect(app.errors).toEqual([]);
});

test('what was deleted is not assigned', async ({ app, backend }) => {
  test.slow();
  const { page, press } = app;
  await app.startAs(gurpreet);
  await openFindings(app);
  await person(app, 'Gurpreet Gill').click();

  await test.step('in the form of one policy', async () => {
    await press('Edit PH-8121440');
    await press('Delete');
    await press('Yes, Delete');
    await expect(page.getByText('Total 2 policies')).toBeVisible();
  });
  await test.step('in the review, which stays when what is left can not be loaded', async () => {
    await page.getByRole('checkbox', { name: /DS-PA-330418/ }).click();
    const review = '/policy/vantiro/family/familyReview';
    await backend.answer({ path: review, status: 500, times: 9 });
    await press('Delete');
    await expect(page.getByText('Deleted Successfully')).toBeVisible();
    await expect(page.getByText('Total 1 policy')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Assign to a profile' })).toBeHidden();
  });
  await press('Select all');
  await press('Assign to a profile');
  await page.getByRole('radio', { name: 'Gurpreet Gill' }).click();
  await backend.answer({ path: bulkVerify, delay: 1500 });
  await press('Confirm');
  // During the request the user can't go back and choose another person.
  await app.back();
  await press('Back');
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeDisabled();
  await expect.poll(() => bodies(app, bulkVerify)).toEqual([{ policyIds: [1513] }]);
  await expect(page.getByText("1 insurance policy added to Gurpreet Gill's profile")).toBeVisible();
  expect(app.errors).toEqual([]);
});

test('people found are added one after the other, and none of them twice', async ({ app, backend }) => {
  const { page, press } = app;
  const added = '/user/vantiro/family/addOrUpdate';
  await app.startAs(gurpreet);
  await openFindings(app);
  await page.getByRole('tab', { name: 'Family members' }).click();
  await expect(page.getByText('Simran Gill')).toBeVisible();
  const { familyReviewResponseList } = (await app.state()).getFamilyReviewSyncData.data ?? {};
  await app.open('Dashboard');
  await app.dispatch(
    'StaticData/filteredPolicy',
    familyReviewResponseList?.filter(({ skipMember }) => !skipMember),
  );
  await app.open('ConfirmMember', { memberIndex: 0 });

  await page.getByRole('radio', { name: 'Avatar 3' }).click();
  await backend.answer({ path: added, delay: 1500 });
  await press('Next member (1 of 3)');
  await page.getByRole('radio', { name: 'Avatar 4' }).click({ force: true });
  await expect(page.getByRole('radio', { name: 'Avatar 3' })).toBeChecked();
  // Going back now would let the user add the same person again.
  await app.back();
  await press('Back');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await press('Next member (1 of 3)');
  await press('Done');
  const [first, second] = await bodies(app, added);
  expect(first).toMatchObject({ name: 'Balwant Singh Gill', suggestedFMId: 322, relation: 'Father' });
  expect([first.familyMemberId, second.familyMemberId]).toEqual([undefined, expect.any(Number)]);

  await expect(page.getByRole('heading', { name: 'Simran Gill’s details' })).toBeVisible();
  await app.back();
  await press('Next member (1 of 3)');
  await press('Done');
  await expect(page.getByRole('heading', { name: 'Simran Gill’s details' })).toBeVisible();
  expect((await bodies(app, added)).at(-1).familyMemberId).toBe(second.familyMemberId);
  expect(app.errors).toEqual([]);
});

test('a person is skipped for good at the second time', async ({ app }) => {
  const { page, press } = app;
  await app.startAs(gurpreet);
  for (const time of ['first', 'second']) {
    await openFindings(app);
    await page.getByRole('tab', { name: 'Family members' }).click();
    // Two taps, before the next screen is there.
    await page.getByRole('button', { name: 'Add to family Simran Gill' }).evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
    await app.back();
    await press('Add to family Simran Gill');
    await press('Skip');
    if (time === 'first') await expect.poll(app.route).toBe('Dashboard/Portfolio');
  }
  await press('Yes, skip');
  await expect.poll(app.route).toBe('Dashboard/Portfolio');
  await openFindings(app);
  await page.getByRole('tab', { name: 'Family members' }).click();
  await expect(page.getByText('Manjit Kaur Sandhu')).toBeVisible();
  await expect(page.getByText('Simran Gill')).toBeHidden();
  expect(app.errors).toEqual([]);
});

test('offline the imports stay as they were, and can be left', async ({ app }) => {
  const { page, press } = app;
  const failure = page.getByText('Something went wrong while fetching the data!');
  await app.startAs(gurpreet);
  await app.open('DashboardNavigator', { screen: 'PolicyFetched' });
  await expect(page.getByText('10 Action Required')).toBeVisible();
  await press('Back');
  await page.context().setOffline(true);
  await app.open('DashboardNavigator', { screen: 'PolicyFetched' });
  await expect(failure).toBeVisible();
  await expect(page.getByText('10 Action Required')).toBeVisible();
  await press('Back');
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');

  // Nothing is stored of these, and a failure must not read "nothing found".
  await openFindings(app);
  await expect(failure).toBeVisible();
  await page.context().setOffline(false);
  await press('Retry');
  await expect(person(app, 'Harleen Gill')).toBeVisible();
  expect(app.errors).toEqual([]);
});

test('the link to rejected documents lists those of all imports, after a fresh start too', async ({ app }) => {
  const { page } = app;
  await app.startAs(gurpreet);
  await page.waitForTimeout(1000);
  await page.goto(`${app.backend.url}/rejected`);
  const remove = page.getByRole('button', { name: 'Delete' });
  await expect(remove).toHaveCount(3);
  // It is deleted all the same.
  await app.backend.answer({ path: '/policy/vantiro/family/delete/*', dropAfter: true, times: 9 });
  await remove.first().click();
  await expect(page.getByText('Policy Deleted Successfully')).toBeVisible();
  await expect(remove).toHaveCount(2);
  const [sent] = await app.backend.requests('/policy/vantiro/family/delete/*');
  expect(sent?.headers.familymemberid).toBe('321');
  expect(app.errors).toEqual([]);
});

test('where only rejected documents wait, the list of found policies leads to them, once', async ({ app }) => {
  const { page } = app;
  let isRejected = false;
  await page.route('**/pdmsFullSummary*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.data.policyPending.categoryWiseData = [];
    if (!isRejected) json.data.policyPending.rejectedData = null;
    await route.fulfill({ response, json });
  });
  await app.startAs(gurpreet);
  await expect.poll(async () => (await app.state()).dashboardData.lastLoaded).toBeGreaterThan(0);
  // Since then the documents were turned down.
  isRejected = true;
  await app.open('UiKit');
  await app.press('Fetched policies');
  await expect.poll(app.route).toBe('DashboardNavigator/RejectedScreen');
  await app.back();
  await expect(page.getByRole('button', { name: '3 rejected policies' })).toBeVisible();
  await expect.poll(app.route).toMatch(/^UiKit/);
});
