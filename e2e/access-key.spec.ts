import type { Page } from '@playwright/test';
import type { AccessKeyMember } from '../src/api/types/accessKey';
import { App, expect, people, test } from './app';

const server = '/user/vantiro';
const lists = [`${server}/accesskey/*`, `${server}/family/all`];

/** From now on the server does its work, but its answers are lost. */
const loseAnswers = (page: Page, call: string) =>
  page.route(`**${server}/accesskey/${call}*`, async (route) => {
    await route.fetch();
    await route.abort();
  });

/** Waits until the home shows this for a member: whether anything is shared, and how many policies. */
async function expectOnHome(app: App, name: string, ...shared: [boolean, number]) {
  await app.open('Dashboard', { screen: 'DashboardHome' });
  const find = async () => {
    const { dashboardData } = (await app.state()).homeState;
    const member = dashboardData?.accessKey?.familyDetailsList?.find((each) => each.name === name);
    return member && [member.accessKeyShared, member.policySharedCount];
  };
  await expect.poll(find, { timeout: 20_000 }).toEqual(shared);
}

test('what is shared is the same on every page and phone', async ({ app, page, backend, browser }) => {
  await app.startAs(people.full);
  await app.open('LandingPageAccessKey');
  await app.press('Share Policy');
  await page.getByRole('button', { name: 'Meera Iyer' }).click();
  await expect(page.getByRole('heading', { name: 'Share policies with Meera Iyer' })).toBeFocused();
  await page.getByRole('checkbox', { name: 'Share NL-7745120' }).click();
  await page.getByRole('checkbox', { name: 'Share AH-2209813' }).click();
  await app.press('Continue');

  await page.getByRole('button', { name: 'Change Email' }).click();
  await page.getByLabel('Enter Email address').fill('meera@mailinator.com');
  await app.press('Add Email');
  await expect(page.getByText('Invalid mail id / Enter valid mail id')).toBeVisible();
  await page.getByLabel('Enter Email address').fill('meera@mail.example');
  await app.press('Add Email');
  await page.getByRole('checkbox', { name: 'Notify by Email' }).click();

  // A number that was typed without "Add" isn't lost.
  await page.getByRole('button', { name: 'Change WhatsApp' }).click();
  const number = page.getByLabel('Enter your WhatsApp number');
  await number.fill('984501777');
  await app.press('Confirm');
  await expect(page.getByText('Invalid whatsapp number')).toBeVisible();
  expect(await backend.requests(`${server}/accesskey/saveDetails`)).toHaveLength(0);
  await number.fill('');
  await backend.answer({ path: `${server}/accesskey/saveDetails`, status: 500 });
  await backend.answer({ path: `${server}/accesskey/v2/getPolicyDetails/*`, status: 500, times: 2 });
  await app.press('Confirm');
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  // The chosen policies stay, although their list couldn't be loaded again.
  await backend.answer({ path: `${server}/accesskey/v2/clientAccessDetails`, delay: 1500, times: 2 });
  await app.press('Confirm');
  await app.press('Done');
  // The list isn't shown without her, as if nothing had been shared.
  const members = page.getByRole('group', { name: /Iyer|Raman/ });
  await expect(members.first()).toBeVisible();
  expect(await members.count()).toBe(3);
  await app.press('Share Policy');
  // She was the last one without a key.
  await expect(page.getByText('No family member added')).toBeVisible();
  await expectOnHome(app, 'Meera Iyer', true, 2);

  const context = await browser.newContext();
  const other = new App(await context.newPage(), backend);
  await other.startAs(people.full);
  await other.open('LandingPageAccessKey');
  await other.press('Change access of Meera Iyer');
  await expect(other.page.getByText('meera@mail.example')).toBeVisible();
  await expect(other.page.getByRole('button', { name: /^Remove/ })).toHaveCount(2);
  await context.close();
});

test('a member sees what the form showed last, whatever became of the answers', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  const { authToken } = (await app.state()).authState;
  /** The server's records, read and changed as by a second phone. */
  const secondPhone = { headers: { Authorization: `Bearer ${authToken}` } };
  const seenBy = async (name: string) => {
    const reply = await page.request.get(`${backend.url}${server}/accesskey/v2/clientAccessDetails`, secondPhone);
    const members: AccessKeyMember[] = (await reply.json()).data.familyDetailsList;
    const { familyPolicyDetailsList = [], ...member } = members.find((each) => each.name === name) ?? {};
    const shared = familyPolicyDetailsList?.filter(({ status }) => status === 'Assigned');
    return { ...member, policies: shared?.map(({ policyNumber }) => policyNumber) };
  };
  const save = `${server}/accesskey/saveDetails`;
  const share = (policy: string) => page.getByRole('checkbox', { name: `Share ${policy}` }).click();

  const nameAddress = async () => {
    await page.getByRole('button', { name: 'Change Email' }).click();
    await page.getByLabel('Enter Email address').fill('meera@mail.example');
    await app.press('Add Email');
    await page.getByRole('checkbox', { name: 'Notify by Email' }).click();
  };

  await app.open('AccessKey', { screen: 'AddMembers' });
  await page.getByRole('button', { name: 'Meera Iyer' }).click();
  await share('NL-7745120');
  await share('AH-2209813');
  await app.press('Continue');
  await nameAddress();
  // What is ticked for somebody else meanwhile is theirs alone.
  await page.evaluate(() => window.vantiro.link('vantiro://grantAccessKey/303'));
  await share('DS-CAR-661204');
  await app.back();
  // Stored, but the app can't know it.
  await loseAnswers(page, 'saveDetails');
  await app.press('Confirm');
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  expect((await seenBy('Meera Iyer')).policies).toHaveLength(2);

  // Dropped on the page before, where the form is no longer open.
  await app.press('Back');
  await share('AH-2209813');
  await app.press('Continue');
  await nameAddress();
  await page.unrouteAll();
  await backend.answer({ path: save, delay: 1500 });
  await app.press('Confirm');
  // Going back would let the user change the selection during the save.
  await app.back();
  expect(await app.route()).toBe('AccessKey/SelectedMembers');
  await app.press('Done');
  expect((await seenBy('Meera Iyer')).policies).toEqual(['NL-7745120']);

  // Another phone withdraws a policy and changes the address while the form is open here.
  await app.press('Change access of Rohan Iyer');
  await app.press('Add more policy');
  await share('DS-HLT-118820');
  await app.press('Close');
  const { familyId } = await seenBy('Rohan Iyer');
  const change = {
    familyId,
    status: 'Enabled',
    email: 'rohan@home.example',
    notifyEmail: true,
    policyDetailsList: [{ policyId: 401, status: 'Revoked' }],
  };
  await page.request.post(`${backend.url}${save}`, { ...secondPhone, data: change });
  await app.press('Save');
  await app.press('Done');
  expect(await seenBy('Rohan Iyer')).toMatchObject({
    email: 'rohan@home.example',
    policies: ['AH-2209813', 'DS-HLT-118820'],
  });
});

test('what somebody sees is changed and switched off as the server says', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('LandingPageAccessKey');
  await app.press('Change access of Rohan Iyer');
  await app.press('Remove NL-7745120');
  await app.press('Save');
  await app.press('Done');
  await expectOnHome(app, 'Rohan Iyer', true, 1);

  await app.open('LandingPageAccessKey');
  await app.press('Change access of Rohan Iyer');
  const access = page.getByRole('switch', { name: 'Access' });
  // After a refusal the access stays on. After a success it goes off, even if the list can't be loaded any more.
  await backend.answer({ path: `${server}/accesskey/enableOrDisableFamilyMember`, status: 500, delay: 1500 });
  await access.click();
  await app.press('Yes, disable');
  // The user can't leave before the answer and believe that the change was made.
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeDisabled();
  await app.back();
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  await expect(access).toBeChecked();
  await backend.answer({ path: `${server}/accesskey/v2/clientAccessDetails`, status: 500, times: 3 });
  await access.click();
  await app.press('Yes, disable');
  await expect(access).not.toBeChecked();
  await expect(page.getByRole('button', { name: 'Save' })).toHaveCount(0);
  await expectOnHome(app, 'Rohan Iyer', false, 0);

  // The access is on again although the answer gets lost. The switch must not show "off".
  await app.open('LandingPageAccessKey');
  await app.press('Change access of Rohan Iyer');
  await loseAnswers(page, 'enableOrDisableFamilyMember');
  await access.click();
  await expect(access).toBeChecked();
});

test('late and failed replies show nothing of another member, and nothing as withdrawn', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full);
  await app.open('LandingPageAccessKey');
  await page.getByRole('tab', { name: 'History' }).click();
  for (const path of lists) await backend.answer({ path, delay: 3000, times: 20 });

  await app.press('Rohan Iyer Spouse');
  await app.press('Close');
  await app.press('Suresh Raman Father');
  // Rohan's history comes first, and has four entries.
  await expect(page.getByText(/^Started on/)).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText(/^Edited on/)).toHaveCount(1);
  await app.press('Close');

  await page.getByRole('tab', { name: 'Policies shared' }).click();
  await app.press('Change access of Rohan Iyer');
  // The member is removed before the reload has ended, which only confirms it.
  await app.press('Remove NL-7745120');
  await page.waitForTimeout(4000);
  await expect(page.getByRole('button', { name: 'Remove NL-7745120' })).toHaveCount(0);
  await app.press('Back');
  await app.press('Change access of Suresh Raman');
  await expect(page.getByText('suresh.raman@mail.example')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Remove/ })).toHaveCount(0);

  await backend.reset();
  for (const path of lists) await backend.answer({ path, status: 500, times: 50 });
  for (const screen of ['LandingPageAccessKey', 'AddMembers']) {
    await app.open(screen);
    await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
    expect(await app.route()).toBe(`AccessKey/${screen}`);
  }
  await expect(page.getByText('No family member added')).toHaveCount(0);
  await backend.reset();
  await app.press('Retry');
  await expect(page.getByRole('button', { name: 'Meera Iyer' })).toBeVisible();
});

test('the first page explains itself once, and never after a failure or over another page', async ({
  app,
  page,
  backend,
}) => {
  const list = `${server}/accesskey/v2/clientAccessDetails`;
  const loaded = async () => (await app.state()).clientAccessDetails;
  await app.startAs(people.empty);
  // The home asks for it too.
  await expect.poll(async () => (await loaded()).data, { timeout: 10_000 }).toBeTruthy();
  await backend.answer({ path: list, status: 500 });
  await app.open('AccessKey');
  await expect.poll(async () => (await loaded()).error).toBeTruthy();
  expect(await app.route()).toBe('AccessKey/ShareAccesskey');
  await backend.answer({ path: list, delay: 1500, times: 2 });
  await app.open('Dashboard');
  await app.open('ShareAccesskey');
  await app.press('Share policy');
  await expect.poll(async () => (await loaded()).data, { timeout: 10_000 }).toBeTruthy();
  expect(await app.route()).toBe('AccessKey/AddMembers');
  expect((await app.state()).authState.accessKeyHelpSeen).toBe(false);

  await app.back();
  await expect(page.getByText('What is policy share?')).toBeVisible();
  // A double tap skips no slide.
  await page.getByRole('button', { name: 'Next', exact: true }).dblclick();
  await expect(page.getByText('Why it is important?')).toBeVisible();
  await app.press('Next');
  await app.press('Finish');
  await expect(page.getByText('Policy share with family')).toBeVisible();
  await app.open('Dashboard');
  await app.open('ShareAccesskey');
  await page.waitForTimeout(1000);
  expect(await app.route()).toBe('AccessKey/ShareAccesskey');
});
