/*
 * Checks the home as a whole: the feature tiles at its top, the buttons and tabs that lead away
 * from it, its loading and failing, its sheets, and the way back out of the app. Tests sign in
 * first and then change something on one of three levels: the page, the store through a dispatched
 * action, or the server through prepared replies and direct requests. A change on the server shows
 * only after the home loads again, which the shared reload brings about by setting its load times
 * to zero. Tests that count or delay requests therefore prepare them before that.
 */
import type { App } from './app';
import { expect, people, test } from './app';

/**
 * The path of the home's main request, which tests delay, let fail, count or look for among the
 * lost ones.
 */
const homeModel = '/policy/vantiro/homepage/main';
/**
 * The search stays within the top features, because the tab bar of the app has tabs of its own,
 * such as Portfolio. The name needs to match only in part.
 */
const tile = ({ page }: App, name: string) => page.getByLabel('Top features').getByRole('tab', { name });
/** Presses a button of the top. The sections below may have a button of the same name. */
const pressOnTop = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true }).first().click();
/** The server says that everything on the home has changed. */
const reload = (app: App) =>
  app.dispatch('homeReducer/stateChange', {
    lastDashboardLoaded: 0,
    lastLayoutLoaded: 0,
    lastOnboardingBannerDataLoaded: 0,
  });

test('the home of a full portfolio: all six features with their data, and the sections under them', async ({ app }) => {
  await app.startAs(people.full);
  await expect(app.page.getByText('Ananya Iyer', { exact: true })).toBeVisible();
  for (const [name, line, inPanel] of [
    ['Portfolio', 'yearly premium', 'View your portfolio'],
    ['Kinvara', '3 members', 'Family portfolio'],
    ['Risk', '%', 'See report'],
    ['Policy share', 'of 8 policies', 'Share now'],
    ['Know your policy', '5 policies', 'Explore More'],
    ['Cards', '3 cards', 'View all Cards'],
  ]) {
    await expect(tile(app, name!)).toContainText(line!);
    // Portfolio is selected from the start, so its panel has to show without a press.
    if (name !== 'Portfolio') await tile(app, name!).click();
    await expect(tile(app, name!)).toHaveAttribute('aria-selected', 'true');
    await expect(app.page.getByText(inPanel!).first()).toBeVisible();
  }
  const last = app.page.getByText('Testimonials');
  // Sections further down may be drawn only when the page gets near them, which makes the page
  // longer. The wheel is therefore turned again until the last heading is really in the window.
  await expect(async () => {
    await app.page.mouse.move(180, 400);
    await app.page.mouse.wheel(0, 2000);
    await expect(last).toBeInViewport({ timeout: 500 });
  }).toPass();
  expect(app.errors).toEqual([]);
});

test('a mouse drags the features along, which is no tap', async ({ app }) => {
  await app.startAs(people.full);
  await tile(app, 'Risk').hover();
  await app.page.mouse.down();
  // The moves in between make this a drag and not a jump. The button is released after the tile
  // has gone along with the pointer, and Portfolio must still be selected.
  await app.page.mouse.move(20, 130, { steps: 8 });
  await app.page.mouse.up();
  await expect(tile(app, 'Policy share')).toBeInViewport({ ratio: 1 });
  await expect(tile(app, 'Portfolio')).not.toBeInViewport();
  await expect(tile(app, 'Portfolio')).toHaveAttribute('aria-selected', 'true');
  // A plain press right after the drag has to count again, so whatever holds back the tap of a
  // drag must not outlast it.
  await tile(app, 'Risk').click();
  await expect(tile(app, 'Risk')).toHaveAttribute('aria-selected', 'true');
});

for (const who of ['fresh', 'empty'] as const) {
  test(`the home of a user without policies (${who}) leads to the first one`, async ({ app }) => {
    await app.startAs(people[who]);
    await expect(app.page.getByText('Build your insurance portfolio')).toBeVisible();
    await expect(tile(app, 'Portfolio')).toContainText('No policies');
    await tile(app, 'Policy share').click();
    await expect(app.page.getByText('Feature locked')).toBeVisible();
    await app.press('Add active policy');
    await expect.poll(app.route).toMatch(/^AddPolicy/);
  });
}

test('every button of the top leads where it says', async ({ app }) => {
  await app.startAs(people.empty);
  const places: [name: string, route: RegExp][] = [
    ['Profile of Kabir Sethi', /^ProfileNavigator/],
    ['SOS', /^SosNavigator/],
    ['Connect Gmail', /^AddPolicy/],
    ['Enter manually', /^AddPolicy/],
    ['Choose other options', /^AddPolicy/],
    ['Generate your portfolio', /^AddPolicy/],
  ];
  // Each button leaves the home, so it is opened again before the next one is looked for.
  for (const [name, route] of places) {
    await pressOnTop(app, name);
    await expect.poll(app.route, name).toMatch(route);
    await app.open('Dashboard');
  }
  for (const [name, route] of [
    ['Portfolio', 'Portfolio'],
    ['Insurance', 'HotLeadsHome'],
    ['Wellness', 'WelviaWebView'],
    ['Add policy', 'AddPolicyHomeScreen'],
    ['Home', 'DashboardHome'],
  ]) {
    // The entries of the bar may have the role of a link or of a tab, and either is accepted. Both
    // together must match one element only, or the click is refused.
    await app.page
      .getByRole('link', { name, exact: true })
      .or(app.page.getByRole('tab', { name, exact: true }))
      .click();
    await expect.poll(app.route, name).toBe(`Dashboard/${route}`);
  }
  // The events in the order of the tabs pressed above, each with the value of its first attribute.
  // The log also holds events of the same names from the buttons before, so only the last five
  // that fit are compared.
  const visits: [event: string, first?: unknown][] = [
    ['Portfolio_intent_HP', true],
    ['Buy_Insurance_Initiated', 'BuyInsBotMenu'],
    ['Button_Click', 'Wellness'],
    ['Add_policy_intent_HP', true],
    ['Homepage_viewed', undefined],
  ];
  // The screens behind the tabs report more.
  const logged = (await app.events()).filter(({ name }) => visits.some(([visit]) => visit === name)).slice(-5);
  // The first value depends on the order in which the app sets the attributes. An event without
  // attributes gives undefined, as the last entry expects.
  expect(logged.map(({ name, attributes }) => [name, Object.values(attributes ?? {})[0]])).toEqual(visits);
});

test('the Tab key stays out of a tab that is not shown', async ({ app }) => {
  await app.startAs(people.full);
  await tile(app, 'Kinvara').focus();
  await expect(tile(app, 'Kinvara')).toBeFocused();
  // The element is kept before the tab changes, because a search by role leaves out what is hidden
  // and would not find it afterwards.
  const kinvara = await tile(app, 'Kinvara').elementHandle();
  await app.page.getByRole('tab', { name: 'Add policy' }).click();
  await expect.poll(app.route).toBe('Dashboard/AddPolicyHomeScreen');
  // A browser doesn't give the focus to an element that isn't rendered or is inert, so trying it
  // by script shows whether Tab could get there.
  const isReached = await kinvara?.evaluate((hidden) => {
    (hidden as HTMLElement).focus();
    return document.activeElement === hidden;
  });
  expect(isReached).toBe(false);
});

test('after a sign-in without a reply, the home comes as soon as the line is back', async ({ app }) => {
  const { page } = app;
  let isConnected = false;
  const lost: string[] = [];
  // While the line is down, a request is neither passed on nor refused. It simply hangs, as with a
  // phone that has lost its connection, and only its path is noted.
  await page.route(/\/vantiro\//, (route) =>
    isConnected ? route.continue() : void lost.push(new URL(route.request().url()).pathname),
  );
  // The clock is replaced before the app starts, so that the app's timers can be moved on by hand.
  await page.clock.install();
  await app.startAs(people.full);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  // The spinner shows before the request is on its way.
  await expect.poll(() => lost).toContain(homeModel);
  // The line is back before the time is moved on, so the requests that follow get through, while
  // those already hanging stay without a reply.
  isConnected = true;
  await page.clock.fastForward(30_000);
  await app.press('Retry');
  await expect(page.getByRole('button', { name: 'SOS', exact: true }).first()).toBeVisible();
  // Whoever waited for the first requests was told long ago.
  await page.clock.fastForward(90_000);
  // Another 90 seconds have passed by now, so a timer left over from the lost requests would have
  // shown its message.
  await expect(page.getByText('Something went wrong')).toBeHidden();
});

test('the loader and the retry card come with the first load; later ones leave the home where it is', async ({
  app,
  backend,
}) => {
  const { page } = app;
  // The delay gives the loader time to be seen, and the status then brings the retry card. The
  // load after Retry gets the usual reply.
  await backend.answer({ path: homeModel, delay: 3000, status: 500 });
  await app.startAs(people.full);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await expect(page.getByText('Something went wrong while fetching the data!')).toBeVisible();
  await app.press('Retry');
  await expect(page.getByText('View your portfolio')).toBeVisible();

  const section = page.getByText('Explore Vantiro');
  await section.scrollIntoViewIfNeeded();
  // The position is compared again after a failed refresh. A loader or a retry card in place of
  // the home would have moved this section or taken it away.
  const place = (await section.boundingBox())?.y;
  await backend.answer({ path: homeModel, delay: 500, status: 500 });
  await page.evaluate(() => window.vantiro.refresh());
  await expect(page.getByText('Please try again')).toBeVisible();
  expect((await section.boundingBox())?.y).toBe(place);
  await expect(page.getByRole('button', { name: 'SOS' }).first()).toBeAttached();
});

test('a saved model that lacks its records is drawn without them', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.full);
  await expect(page.getByText('View your portfolio')).toBeVisible();

  // The portfolio and the calculator are empty records, the cards have a count but no list, and
  // all other parts are missing altogether.
  await app.dispatch('homeReducer/stateChange', {
    dashboardData: { selfPortfolio: {}, calculator: {}, cards: { count: 2 } },
    layout: null,
  });
  // Portfolio comes last on purpose of the check: it is selected at the start, so only after
  // another feature has been chosen does a press on it change anything.
  for (const name of ['Risk', 'Cards', 'Policy share', 'Kinvara', 'Know your policy', 'Portfolio']) {
    await tile(app, name).click();
    await expect(tile(app, name)).toHaveAttribute('aria-selected', 'true');
  }
  expect(app.errors).toEqual([]);
});

test('a sheet of the home stays open while everything under it loads anew', async ({ app, backend }) => {
  await app.startAs(people.empty);
  await app.press('Upload PDF');
  const sheet = app.page.getByText('Upload policy document');
  await expect(sheet).toBeVisible();

  const loads = async () => (await backend.requests(homeModel)).length;
  // The count is taken after the sheet has opened, so exactly one further request shows that the
  // home has loaded anew.
  const before = await loads();
  const hidden = { layout: [], onboardingBannerVisible: false, showBanner: false };
  for (const path of ['/policy/vantiro/homepage/layoutConfiguration', '/dezizeri/onBoardingBannerDetails']) {
    await backend.answer({ path, body: { status: 1, data: hidden } });
  }
  await reload(app);
  await expect.poll(loads).toBe(before + 1);
  // The reload has set this time to zero, so a value above zero means that the new layout has
  // arrived. Checking the sheet before that would prove nothing.
  await expect.poll(async () => (await app.state()).homeState.lastLayoutLoaded).toBeGreaterThan(0);
  await expect(sheet).toBeVisible();

  // Once the sheet is closed, the home shows the new data.
  await app.back();
  await expect(sheet).toBeHidden();
  // The new replies hide this section, but it may go only now. Had the home been redrawn at once,
  // the sheet could have gone with it.
  await expect(app.page.getByText('Build your insurance portfolio')).toBeHidden();
});

test('DigiLocker is allowed from the home, and what it brings shows there', async ({ app, backend }) => {
  const { page } = app;
  await app.startAs(people.empty);
  await app.press('Connect DigiLocker');
  await page.frameLocator('iframe').getByText('Allow').click();
  await expect.poll(app.route).toMatch(/^AddPolicy/);
  await app.open('Dashboard');
  // The home is loaded again after the permission and again after the import has moved on, since
  // these changes happen on the server.
  await reload(app);
  await expect(page.getByText('Fetching from DigiLocker')).toBeVisible();
  await backend.moveImport(people.empty);
  await backend.moveImport(people.empty);
  await reload(app);
  await expect(page.getByText(/Polic(y|ies) found/)).toBeVisible();
});

test('the first policy takes the place of the ways to add one, and opens the locked features', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.empty);
  await expect(page.getByText('Build your insurance portfolio')).toBeVisible();
  // The policy is sent straight to the server with the user's own token, past the screens of the
  // app. The app learns of it only through the reload below. The end date lies far ahead, so the
  // policy doesn't run out.
  const saved = await page.request.post(`${new URL(page.url()).origin}/policy/vantiro/addOrUpdate`, {
    headers: { Authorization: `Bearer ${(await app.state()).authState.authToken}`, 'policy-state': 'Verified' },
    data: {
      policyNumber: 'H-1',
      subCategoryId: 9,
      insurerId: 103,
      paymentFrequency: 'Yearly',
      premium: '12,500',
      endDate: '31/12/2099',
    },
  });
  // The text of the reply is the message of the check, so a refused policy shows its reason in the
  // report.
  expect(saved.ok(), await saved.text()).toBe(true);
  await reload(app);
  // The premium goes in as "12,500" for a year and comes out on the tile as ₹12500, so the comma
  // has to be read as grouping and not as a decimal point.
  await expect(tile(app, 'Portfolio')).toContainText('₹12500');
  await expect(tile(app, 'Know your policy')).toContainText('1 policies');
  await expect(page.getByText('View your portfolio')).toBeVisible();
  await expect(page.getByText('Build your insurance portfolio')).toBeHidden();
  await expect(page.getByRole('img', { name: 'Locked' })).toHaveCount(0);
});

test('a user who said at sign-up that they have no policy is offered the risk first', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.fresh);
  const { authToken, mobileNumber } = (await app.state()).authState;
  // The answer is stored on the server as if it had been given at sign-up, and the reload then
  // lets the home take it into account.
  await page.request.post(`${new URL(page.url()).origin}/user/vantiro/saveOnBoardingDetails`, {
    headers: { Authorization: `Bearer ${authToken}` },
    data: { mobileNumber, dropPage: 'HomePage', question: 'insuranceCategories', answers: ['NA'] },
  });
  await reload(app);
  await pressOnTop(app, 'Calculate your risk');
  await expect.poll(app.route).toMatch(/^NivoraScreen/);
});

test('links open the sheets of the home and select a feature', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.full);
  const link = (params: object) => app.open('Dashboard', { screen: 'DashboardHome', params });

  // The link carries "2nd", and the store has to hold the number 2.
  await link({ section: 'talk-to-us', selectedFeature: '2nd' });
  await expect(page.getByText('on your mind?')).toBeVisible();
  expect((await app.state()).homeState.touCatSelected).toBe(2);
  await app.back();
  await expect(page.getByText('on your mind?')).toBeHidden();

  await link({ section: 'add-family-member' });
  await expect(page.getByText('Add family member', { exact: true })).toBeVisible();
  await app.back();
  await link({ section: 'topFeature-select', selectedFeature: 'cards' });
  await expect(page.getByText('View all Cards')).toBeVisible();
  await expect(tile(app, 'Cards')).toBeInViewport({ ratio: 1 });
  expect((await app.state()).homeState.selectedFeature).toBe('');
});

test('a finger on the grid of the top features moves the page', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.full);
  await pressOnTop(app, 'View more');
  const { x, y } = (await tile(app, 'Cards').boundingBox()) ?? { x: 0, y: 0 };
  // Playwright's mouse sends no touches, so the finger is played through a session of the
  // browser's own debugging protocol, which only Chromium offers.
  const phone = await page.context().newCDPSession(page);
  // The finger starts 20 pixels inside the tile, and the way it has gone is taken from its height,
  // so it moves up and the page has to follow.
  const touch = (type: 'touchStart' | 'touchMove', way: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: x + 20, y: y + 20 - way }] });
  await touch('touchStart', 0);
  // Eight moves of 20 pixels, from 20 to 160, look like a drag to the browser. The touch ends with
  // an empty list, as no finger is left on the screen.
  for (let way = 20; way <= 160; way += 20) await touch('touchMove', way);
  await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(page.getByLabel('Profile of Ananya Iyer')).not.toBeInViewport();
});

test('back leaves the app at the second press', async ({ app }) => {
  await app.startAs(people.full);
  await expect(app.page.getByText('View your portfolio')).toBeVisible();
  // The second press counts for a short time only.
  expect([await app.back(), await app.back()]).toEqual([true, false]);
  // Both presses were made one right after the other, within the short time that counts. True
  // means that the app dealt with the press itself, and false that it lets the user leave.
  await expect(app.page.getByText('Press back again to exit!')).toBeVisible();
  expect(await app.route()).toBe('Dashboard/DashboardHome');

  // The second home has the screens of its own stack beneath it.
  await app.open('SosNavigator', { screen: 'SosLanding' });
  await app.open('SosNavigator', { screen: 'Dashboard' });
  await expect.poll(app.route).toBe('SosNavigator/Dashboard/DashboardHome');
  await app.back();
  // The first press only warns, here too. The second has to leave the app instead of going back to
  // the SOS screen below, which is still on the stack.
  expect(await app.back()).toBe(false);
});

test('what nobody sees on the home stands still', async ({ app }) => {
  const { page } = app;
  /** How often something is drawn anew within a second. */
  const moves = () =>
    page.evaluate(async () => {
      let count = 0;
      const watch = new MutationObserver((changes) => {
        count += changes.length;
      });
      // Only changes of the style attribute are counted, anywhere in the page, as animations run
      // by script write their steps there.
      watch.observe(document.body, { attributeFilter: ['style'], subtree: true });
      await new Promise((resolve) => setTimeout(resolve, 1000));
      watch.disconnect();
      return count;
    });
  // Fewer than five changes in a second count as still, which leaves room for a stray update. Each
  // measurement takes a second, and they are repeated for up to 20 seconds while things settle.
  const isStill = (isIt: boolean) => expect.poll(async () => (await moves()) < 5, { timeout: 20_000 }).toBe(isIt);

  await app.startAs(people.full);
  const story = page.getByRole('button', { name: /^Story 1/ });
  // Being attached is enough here. Waiting for it in the window would mean scrolling there, and
  // the first check is that the story doesn't run while it is out of sight.
  await story.waitFor({ state: 'attached' });
  await isStill(true);
  await story.scrollIntoViewIfNeeded();
  await isStill(false);
  await app.open('ProfileNavigator', { screen: 'Profile' });
  // The home lies beneath the profile now, and the story that was running a moment ago has to
  // stop.
  await isStill(true);
});
