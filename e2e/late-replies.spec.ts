/*
 * Holds back the backend's answers to saves and deletions, moves on in the app meanwhile, and
 * checks what the late answer does to the screen that is open by then. Tables describe the cases
 * as functions on the app, and the tests run them in a fixed order: open, arrange the delay, send,
 * leave, then wait for the answer. The last test sends two saves of one record, the first one
 * slowed, and expects the second to win.
 */
import { type App, expect, people, test } from './app';

/**
 * Milliseconds. It has to outlast the steps taken between sending and the check of the next
 * screen, or the answer would no longer be late.
 */
const wait = 2500;

/**
 * One row of the table below. The runner calls open, save and next in this order, and goes back
 * once between save and next.
 */
interface Save {
  what: string;
  /** The path that is answered late. */
  path: string;
  open: (app: App) => Promise<unknown>;
  save: (app: App) => Promise<unknown>;
  /** Opens the next screen or sheet, whose content has to stay. */
  next: (app: App) => Promise<ReturnType<App['page']['getByText']>>;
}

/**
 * Returns a function of the app, so that a call with a name fits straight into the table as an
 * open step. The name becomes a regular expression unescaped, and so matches a button whose label
 * holds more than the name.
 */
const editMember = (name: string) => async (app: App) => {
  const { page } = app;
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await page
    .getByRole('button', { name: new RegExp(name) })
    .last()
    .click();
  await app.press('More');
  await page.getByText('Edit details').click();
};

const openContacts = (role: string) => async (app: App) => {
  await app.press(`All contacts: ${role}`);
  await app.press('Add');
};

const saves: Save[] = [
  {
    what: 'a contact',
    path: '/user/vantiro/sos/*',
    open: async (app) => {
      await app.open('SosNavigator', { screen: 'SosHomeScreen' });
      await openContacts('Emergency contact')(app);
    },
    save: (app) => app.press('Done'),
    next: async (app) => {
      await openContacts('Family Doctor')(app);
      return app.page.getByRole('button', { name: 'Done' });
    },
  },
  {
    what: 'a member',
    path: '/user/vantiro/family/addOrUpdate',
    open: editMember('Meera Iyer'),
    save: (app) => app.press('Done'),
    // The runner has gone back once already; this goes back a second time before the other
    // member's sheet is opened.
    next: async (app) => {
      await app.back();
      await editMember('Rohan Iyer')(app);
      return app.page.getByRole('dialog', { name: "Edit Rohan Iyer's details" });
    },
  },
  {
    what: 'a request for help',
    path: '/lead/vantiro/support/talkToUs/createLead',
    open: async (app) => {
      await app.open('Dashboard', { screen: 'DashboardHome' });
      await app.dispatch('homeReducer/stateChange', { touModalVisible: true });
      await app.press('Claim support');
      await app.page.getByPlaceholder('Write your query here...').fill('My claim was refused');
    },
    save: (app) => app.press('Call me'),
    next: async (app) => {
      await app.dispatch('homeReducer/stateChange', { touModalVisible: true });
      return app.page.getByText(/^We're here to help/);
    },
  },
  {
    what: 'an order',
    path: '/third-party/vantiro/bbps/*',
    open: async (app) => {
      await app.open('BharatBillPayNavigator', { screen: 'BillsPayments' });
      await app.page.getByRole('button', { name: 'Pay now' }).first().click();
    },
    save: (app) => app.press('Pay bill'),
    next: async (app) => {
      await app.page.getByRole('button', { name: 'Pay now' }).first().click();
      return app.page.getByRole('button', { name: 'Pay bill' });
    },
  },
];

test('a late answer acts only on the sheet that asked', async ({ app, backend }) => {
  await app.startAs(people.full);
  for (const { what, path, open, save, next } of saves) {
    await test.step(what, async () => {
      await open(app);
      // Arranged only after opening, so that a request made by the opening screen isn't the one
      // held back.
      await backend.answer({ path, delay: wait });
      const answered = app.page.waitForResponse((reply) =>
        new URL(reply.url()).pathname.startsWith(path.replace('*', '')),
      );
      await save(app);
      await app.back();
      const shown = await next(app);
      await expect(shown).toBeVisible();
      // Taken while the answer is still on its way, to be compared once it has arrived.
      const route = await app.route();
      await answered;
      // Time for what would follow.
      await app.page.waitForTimeout(500);
      await expect(shown).toBeVisible();
      // A late answer that navigates would show here, even if the awaited content were still
      // visible.
      expect(await app.route()).toBe(route);
      await app.back();
    });
  }
  expect(app.errors).toEqual([]);
});

/** Confirms the deletion. The answer takes 2.5 seconds. */
const deleteSlowly = async (app: App, path: string) => {
  await app.backend.answer({ path, delay: wait });
  const answered = app.page.waitForResponse((reply) => new URL(reply.url()).pathname.startsWith(path.replace('*', '')));
  await app.press('Yes, Delete');
  // The promise is wrapped in an object because an async function that returns a bare promise
  // waits for it. Callers would then get control back only after the answer, and could do nothing
  // in between.
  return { answered };
};
/**
 * With a member's id it opens that member's policy 407, without one policy 404. It ends at the
 * question that deleteSlowly confirms.
 */
const openPolicy = async (app: App, familyMemberId?: number) => {
  const policy = familyMemberId
    ? { familyMemberId, policyId: 407, categoryId: 2, subCategoryId: 9 }
    : { policyId: 404, categoryId: 3, subCategoryId: 12 };
  await app.open('AddPolicy', { screen: 'PolicyViewRouter', params: { ...policy, displayType: 'edit' } });
  await app.press('Delete');
};

test('the next person to sign in sees no message about a deletion of the last one', async ({ app, backend }) => {
  const { page } = app;
  // Each key is the path to hold back, and its function leads to the question whose confirmation
  // calls that path.
  const deletions = {
    '/user/vantiro/creditcard/deleteCreditCard/*': async () => {
      await app.open('CreditCardHome');
      await app.press('More');
      await page.getByRole('menuitem', { name: 'Delete Card' }).click();
    },
    '/policy/vantiro/family/delete/*': () => openPolicy(app, 303),
  };
  for (const [path, ask] of Object.entries(deletions)) {
    await app.startAs(people.full);
    await ask();
    const { answered } = await deleteSlowly(app, path);
    // The second person's token is fetched beforehand, so that after the log-out a single dispatch
    // signs them in while the deletion is still pending.
    const { authToken, userDetails } = await backend.signIn(people.empty);
    await app.open('ProfileNavigator', { screen: 'Profile' });
    await app.press('Log out');
    await app.press('Yes, log out');
    await expect.poll(app.route).toBe('InitialCarouselScreen');
    await app.dispatch('auth/stateChange', { authToken, userDetails, phoneLoginAccess: true, nextPage: 'HomePage' });
    await answered;
    // Time for what would follow.
    await page.waitForTimeout(500);
    // Read once, without retrying: a retrying check could wait until a wrong message had
    // disappeared and then pass.
    expect(await page.getByRole('alert').allTextContents()).toEqual([]);
  }
});

/**
 * Here news is the message expected after the deletion, and back is the route that one step back
 * from the profile must reach.
 */
const gone = [
  {
    what: 'policy',
    path: '/policy/vantiro/delete/*',
    ask: openPolicy,
    news: 'Policy Deleted Successfully',
    back: 'Dashboard/Portfolio',
  },
  {
    what: 'family member',
    path: '/user/vantiro/family/deleteFamilyMember/*',
    ask: async (app: App) => {
      await app.open('InsuranceNavigator', { screen: 'Policy', params: { categoryName: 'All', familyMemberId: 303 } });
      await app.press('More');
      await app.page.getByRole('menuitem', { name: /Delete/ }).click();
    },
    news: 'Family Member Deleted',
    back: 'Dashboard/DashboardHome',
  },
];

for (const { what, path, ask, news, back } of gone) {
  test(`a deleted ${what} has no page to come back to`, async ({ app }) => {
    const { page } = app;
    await app.startAs(people.full);
    await ask(app);
    const { answered } = await deleteSlowly(app, path);
    // Nobody has to wait in the question.
    await app.back();
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    // Puts the profile above the page of the deleted item. The answer then has to take away a page
    // that isn't on top, without moving the user.
    await page.evaluate(() => window.vantiro.link('vantiro://profile'));
    await answered;
    await expect(page.getByText(news)).toBeVisible();
    expect(await app.route()).toBe('ProfileNavigator/Profile');
    await app.back();
    // Had the deleted item's page stayed in the history, this step back would land on it.
    await expect.poll(app.route).toBe(back);
    expect(app.errors).toEqual([]);
  });
}

test('of two saves of one record the later one stands, however late the first arrives', async ({ app, backend }) => {
  const { page } = app;
  await app.startAs(people.full);

  await editMember('Meera Iyer')(app);
  const rename = async (name: string) => {
    await page.getByRole('textbox', { name: /name/i }).fill(name);
    await app.press('Done');
  };
  await backend.answer({ path: '/user/vantiro/family/addOrUpdate', delay: wait });
  await rename('Mira First');
  await app.back();
  // The list must still show the old name here, as the button is found by it; the first rename has
  // no answer yet.
  await editMember('Meera Iyer')(app);
  await rename('Mira Second');
  // A locator is looked up anew at each use, so this one also serves after the reload.
  const second = page.getByText('Mira Second').filter({ visible: true }).first();
  await expect(second).toBeVisible();
  await page.waitForTimeout(wait);
  // Starts the page afresh, so that the name seen next isn't just what the page had in memory.
  await page.reload();
  await page.waitForFunction(() => 'store' in window.vantiro);
  await app.open('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  await expect(second).toBeVisible();

  await app.open('MotorVehicleAlertHome');
  const flip = (name: string) => page.getByRole('switch', { name }).click();
  const isOn = (name: string) => page.getByRole('switch', { name }).getAttribute('aria-checked');
  // Both switches are saved through one path, so the late answer about the first could undo the
  // second.
  const [one, other] = ['PUC: Email notification', 'FASTag: Email notification'] as const;
  await expect(page.getByRole('switch', { name: one })).toBeVisible();
  const before = [await isOn(one), await isOn(other)];
  await backend.answer({ path: '/policy/vantiro/motorclub/setAlertConfigs', delay: wait });
  await flip(one);
  await app.back();
  await app.open('MotorVehicleAlertHome');
  await flip(other);
  // The expected end state is both values turned round: ['true', 'false'] becomes ['false',
  // 'true'].
  const changed = before.map((value) => (value === 'true' ? 'false' : 'true'));
  await expect.poll(async () => [await isOn(one), await isOn(other)]).toEqual(changed);
  await page.waitForTimeout(wait);
  // Checked again after the delay has run out, as the first answer may arrive after the poll has
  // already passed.
  expect([await isOn(one), await isOn(other)]).toEqual(changed);
});
