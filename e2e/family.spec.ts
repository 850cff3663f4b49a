import type { Page, Route } from '@playwright/test';
import type { Family } from '../src/api/types/familyMembers';
import { App, expect, people, test } from './app';

const photo = { name: 'photo.png', type: 'image/png', content: 'a photo' };
const server = '/user/vantiro/family';

/** His documents name three people who aren't in the family. */
const found = '9000000005';
/** Her employer's cover has no nominee. */
const employed = '9000000006';

const choose = (page: Page, relation: string) => page.getByRole('radio', { name: relation, exact: true }).click();

async function openFromHome(app: App) {
  const { page } = app;
  const tile = page.getByRole('tab', { name: /^Kinvara/ });
  if (!(await page.getByText('Family insurance portfolio').isVisible())) await tile.click();
  await page.getByRole('button', { name: 'Add family members' }).first().click();
}

/** Fills the form of the first free place of that relation, up to "Done". */
async function fill(app: App, relation: string, name: string) {
  await choose(app.page, relation);
  await app.press('Proceed');
  await app.page.getByLabel(`${relation}'s name`).fill(name);
  await app.page.getByRole('button', { name: /^Date of birth/ }).click();
  await app.press('Continue');
}

const sheet = (page: Page, name = 'Add family member') => page.getByRole('dialog', { name });
const members = async (app: App) => (await app.state()).familyData.data?.familyMemberList ?? [];

test('a member added with a photo on a slow line is there on another phone too', async ({
  app,
  page,
  backend,
  browser,
}) => {
  await app.startAs(people.full, { pickedFile: photo });
  await openFromHome(app);
  await fill(app, 'Mother', 'Kamala Raman');
  await backend.answer({ path: `${server}/uploadProfilePic`, delay: 1500 });
  await app.press('Upload photo');
  await app.press('Gallery');
  // Nothing can be saved before the photo has arrived.
  await expect(sheet(page).locator('[aria-busy=true]')).toBeVisible();
  await app.press('Done');
  await expect(sheet(page)).toBeHidden();
  await expect(page.getByText('Kamala Raman').first()).toBeVisible();

  const context = await browser.newContext();
  const other = new App(await context.newPage(), backend);
  await other.startAs(people.full);
  await other.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await expect(other.page.getByText('Kamala Raman').last()).toBeVisible();
  const saved = (await members(other)).find(({ name }) => name === 'Kamala Raman');
  expect(saved?.photoLink).toMatch(/^http.*\/files\//);
  await context.close();
});

test('nothing of one member is left in the form of the next', async ({ app, page, backend }) => {
  await app.startAs(people.empty, { pickedFile: photo });
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await app.press('Add family members');
  await fill(app, 'Father', 'Harbans Sethi');
  await app.press('Done');
  await expect(sheet(page)).toBeHidden();

  // A photo that is still on its way when its form is closed.
  await app.open('Dashboard', { screen: 'DashboardHome' });
  await openFromHome(app);
  await fill(app, 'Mother', 'Sunita Sethi');
  await backend.answer({ path: `${server}/uploadProfilePic`, delay: 1000 });
  await app.press('Upload photo');
  await app.press('Gallery');
  await sheet(page).getByRole('button', { name: 'Close' }).click();

  await openFromHome(app);
  await expect(sheet(page).getByRole('radio', { checked: true })).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Proceed' })).toBeDisabled();
  await choose(page, 'Son');
  await app.press('Proceed');
  await expect(page.getByLabel("Son's name")).toHaveValue('');
  await expect(page.getByRole('button', { name: 'Date of birth', exact: true })).toBeVisible();
  await expect(page.getByText('Profile picture uploaded').first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Choose avatar' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Reupload' })).toHaveCount(0);
});

test('a sheet that was left for one person asks the relation of the next', async ({ app, page }) => {
  await app.startAs(found);
  const params = { familyReviewDataitem: { name: 'Simran Gill' }, policyId: [1], count: 1 };
  await app.open('DashboardNavigator', { screen: 'ConfirmFamilyMember', params });
  await app.press('Add and assign');
  await app.press('Proceed');
  await expect(page.getByLabel("Daughter's name")).toHaveValue('Simran Gill');
  await app.back();
  await app.press('Move to new profile');
  await expect(sheet(page).getByRole('radio', { name: 'Daughter', checked: false })).toBeVisible();
});

test('each step says what is wrong and keeps what was typed', async ({ app, page, backend, context }) => {
  await app.startAs(people.empty);
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  // As after a first load that has failed.
  await expect.poll(async () => (await app.state()).familyRelation.data).toBeTruthy();
  // Opened once with a connection, so that the sheet's code has loaded.
  await app.press('Add family members');
  await expect(sheet(page)).toBeVisible();
  await app.back();
  await expect(sheet(page)).toBeHidden();
  // The sheet loads the family anew, and every such reply loads the relations.
  const isLoading = async () => {
    const { familyData, familyRelation } = await app.state();
    return familyData.isLoading || familyRelation.isLoading;
  };
  await expect.poll(isLoading).toBe(false);
  await app.dispatch('gerFamilyRelation/reset', undefined);
  await context.setOffline(true);
  await app.press('Add family members');
  await expect(sheet(page).getByRole('alert')).toBeVisible();
  await context.setOffline(false);
  await app.press('Retry');

  await fill(app, 'Spouse', 'Naina');
  await expect(sheet(page).getByText(/first and last name/)).toBeVisible();
  await page.getByLabel("Spouse's name").fill('Naina Sethi');

  await page.evaluate(() => {
    window.vantiro.device.permissions.camera = 'blocked';
  });
  await app.press('Upload photo');
  await app.press('Camera');
  await expect(page.getByText('The camera is not allowed')).toBeVisible();
  await app.back();

  await context.setOffline(true);
  await app.press('Done');
  await expect(page.getByText('Network Error')).toBeVisible();
  await context.setOffline(false);
  const refusal = 'Spouse cannot be added: your family is complete there.';
  await backend.answer({ path: `${server}/addOrUpdate`, status: 400, body: { status: 0, message: refusal } });
  await app.press('Done');
  await expect(page.getByText(refusal)).toBeVisible();
  await expect(page.getByLabel("Spouse's name")).toHaveValue('Naina Sethi');
  await app.back();
  await expect(sheet(page)).toBeHidden();
  expect(await members(app)).toEqual([]);
});

test('the first policy of an insured member is filed under them, whichever way it comes', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full, { pickedFile: { ...photo, name: 'term.png' } });
  const addInsured = async (relation: string, name: string) => {
    await openFromHome(app);
    await fill(app, relation, name);
    await page.getByRole('switch').click();
    await app.press('Done');
    await expect(sheet(page, `Add ${name}'s policy`)).toBeVisible();
    return String((await members(app)).find((member) => member.name === name)?.familyMemberId);
  };

  const mother = await addInsured('Mother', 'Kamala Raman');
  await page.getByRole('button', { name: /^Upload insurances manually/ }).click();
  await app.press('Add manually');
  await expect.poll(app.route).toBe('AddPolicy/ManualEntry');
  expect(String((await app.state()).addPolicyState.familyMemberId)).toBe(mother);

  await app.open('Dashboard', { screen: 'DashboardHome' });
  const son = await addInsured('Son', 'Arjun Iyer');
  await page.getByRole('button', { name: /^Upload insurances manually/ }).click();
  await app.press('Upload document');
  await app.press('Choose file');
  await app.press('Continue');
  await expect.poll(app.route).toContain('PolicyFetchStatus');
  const sentFor = async (id: string) =>
    (await backend.requests())
      .filter(({ headers, query }) => [headers.familymemberid, query.familyMemberId].includes(id))
      .map((request) => request.path);
  expect((await sentFor(son)).length).toBeGreaterThan(0);

  // The step is still open after the upload, and asks before it closes.
  await app.open('Dashboard', { screen: 'DashboardHome' });
  await sheet(page, "Add Arjun Iyer's policy").getByRole('button', { name: 'Close', exact: true }).click();
  await app.press('Yes, cancel');

  const daughter = await addInsured('Daughter', 'Tara Iyer');
  await page.getByRole('button', { name: /^Sync from DigiLocker/ }).click();
  await expect.poll(app.route).toBe('AddPolicy/Home');
  await expect.poll(async () => (await sentFor(daughter)).join()).toMatch(/digilocker/i);
});

test('exactly the people ticked among those found go on, and an empty list shuts nobody out', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(found);
  await openFromHome(app);
  await app.press('Suggested family member 3');
  const [, second, third] = await page.getByRole('checkbox').all();
  const removals = await page.getByRole('button', { name: /^Remove / }).all();
  const labels = await Promise.all(removals.map((button) => button.getAttribute('aria-label')));
  const names = labels.map((label) => label?.replace('Remove ', '') ?? '');
  await third?.click();
  await second?.click();
  await app.press(`Remove ${names[0]}`);
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await page.getByRole('checkbox', { name: names[1] }).click();
  await app.press('Add to Kinvara');
  await expect.poll(app.route).toBe('ConfirmMember');
  expect((await app.state()).staticData.filteredPolicyData?.map(({ name }) => name)).toEqual([names[2]]);

  await app.open('Dashboard', { screen: 'DashboardHome' });
  await openFromHome(app);
  await app.press('Suggested family member 2');
  for (const name of names.slice(1)) {
    await app.press(`Remove ${name}`);
    await expect(page.getByRole('checkbox', { name })).toHaveCount(0);
  }
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await openFromHome(app);
  await choose(page, 'Son');
  await expect(page.getByRole('button', { name: 'Proceed' })).toBeEnabled();
  expect((await backend.requests('/user/vantiro/suggested/family/deleteMember')).length).toBe(3);
});

test('an edited member is saved, even when the family can not be loaded afterwards', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await page
    .getByRole('button', { name: /Meera Iyer/ })
    .last()
    .click();
  await app.press('More');
  await page.getByText('Edit details').click();
  const edit = sheet(page, "Edit Meera Iyer's details");
  await edit.getByLabel("Daughter's name").fill('Meera Devi Iyer');
  await app.press('Change');
  await app.press('Avatar');
  await page.getByRole('radio', { name: 'Avatar 4' }).click();
  await backend.answer({ path: `${server}/addOrUpdate`, delay: 1000 });
  await app.press('Done');
  const saves = () => backend.requests(`${server}/addOrUpdate`);
  await expect.poll(async () => (await saves()).length).toBe(1);
  await backend.answer({ path: `${server}/all`, status: 500 });
  await expect(edit).toBeHidden();
  const [sent] = await saves();
  expect(JSON.parse(sent?.body ?? '')).toMatchObject({
    familyMemberId: 302,
    name: 'Meera Devi Iyer',
    relation: 'Daughter',
    photoLink: expect.stringContaining('avatars/4.svg'),
  });
});

test('a new member whose save had no answer is in the family once, as corrected since', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full);
  await openFromHome(app);
  await fill(app, 'Son', 'Arjun Iyr');
  const save = ({ pathname }: URL) => pathname === `${server}/addOrUpdate`;
  const lose = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route(save, lose, { times: 1 });
  await app.press('Done');
  await expect(page.getByText('Network Error')).toBeVisible();
  const names = async () =>
    (await app.state()).homeState.dashboardData?.familyPortfolio?.policyData?.map(({ name }) => name);
  await expect.poll(names).toContain('Arjun Iyr');
  await page.getByLabel("Son's name").fill('Arjun Iyer');
  await app.press('Done');
  await expect(sheet(page)).toBeHidden();

  const { authToken } = (await app.state()).authState;
  const reply = await page.request.get(`${backend.url}${server}/all`, {
    headers: { Authorization: `Bearer ${authToken}` },
  });
  const sons = ((await reply.json()).data as Family).familyMemberList?.filter(({ relation }) => relation === 'Son');
  expect(sons).toHaveLength(1);
  const [, second] = await backend.requests(`${server}/addOrUpdate`);
  expect(JSON.parse(second!.body)).toMatchObject({ familyMemberId: sons?.[0]?.familyMemberId });
});

test('a nominee can be added on the spot, and is picked then', async ({ app, page, backend }) => {
  await app.startAs(employed);
  await app.open('InsuranceNavigator', { screen: 'GroupPolicy', params: { insuranceKey: 'GROUP_TERM' } });
  await page.getByRole('button', { name: /^Aalamaram Software/ }).click();
  await app.press('Add Nominee');
  await app.press('Add another member');
  await fill(app, 'Father', 'Narayanan Iyer');
  await page.getByRole('switch').click();
  await app.press('Done');
  await page.getByRole('radio', { name: 'Narayanan Iyer' }).click();
  await app.press('Save');
  await expect(page.getByText('Changes saved')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const added = (await members(app)).find(({ name }) => name === 'Narayanan Iyer');
  const [sent] = await backend.requests('/policy/vantiro/groupPolicy/addNominee');
  expect(sent?.query.familyMemberId).toBe(String(added?.familyMemberId));
});
