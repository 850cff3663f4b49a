import type { Page } from '@playwright/test';
import { App, expect, people, test } from './app';

const photo = { name: 'photo.png', type: 'image/png', content: 'a photo' };
const server = '/user/vantiro/family';

/** Whose documents name three people who are not in the family. */
const found = '9000000005';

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

test('each step says what is wrong and keeps what was typed', async ({ app, page, backend }) => {
  await app.startAs(people.empty, { permissions: { camera: 'denied' } as never });
  const relations = { path: `${server}/availableRelations`, drop: true, times: 9 };
  await backend.answer(relations);
  await app.dispatch('gerFamilyRelation/reset', undefined);
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await app.press('Add family members');
  await expect(sheet(page).getByRole('alert')).toBeVisible();
  await backend.reset();
  await app.startAs(people.empty);
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await app.press('Add family members');
  await fill(app, 'Spouse', 'Naina');
  await expect(sheet(page).getByText(/first and last name/)).toBeVisible();
  await page.getByLabel("Spouse's name").fill('Naina Sethi');

  for (const [answer, words] of [
    [{ drop: true }, /Network Error|Something went wrong/],
    [{ status: 400, body: { status: 0, message: 'Your family is complete.' } }, 'Your family is complete.'],
  ] as const) {
    await backend.answer({ path: `${server}/addOrUpdate`, ...answer });
    await app.press('Done');
    await expect(page.getByText(words).first()).toBeVisible();
    await expect(page.getByLabel("Spouse's name")).toHaveValue('Naina Sethi');
  }
  await app.back();
  await expect(sheet(page)).toBeHidden();
});
