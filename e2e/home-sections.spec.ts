/*
 * Checks the lower sections of the home: the explore tiles and their sheet, the banner for Gmail
 * accounts, the testimonials, the quizzes and the list of premiums. The tests sign in as a user
 * whose data suits the case, scroll to a section with a shared helper and then act on it. Slow or
 * failing replies, results of the device and data that the server would send are set up through
 * the app and backend fixtures or through the page's own test object, and must be in place before
 * the step that uses them.
 */
import type { App } from './app';
import { expect, people, test } from './app';

/**
 * This user has three Gmail accounts to renew: the first from the button of the sheet, and two
 * that are left after it.
 */
const withMailboxes = '9000000005';

/** Scrolls the home until this is there. A sheet lies above it, so its buttons come last. */
async function find(app: App, role: 'button' | 'heading', name: string | RegExp) {
  const target = app.page.getByRole(role, { name, exact: true }).last();
  // The wheel turns only until the target is drawn, since sections further down may not exist at
  // first. The pointer is put over the page each time, because wheel events go to what lies under
  // it.
  await expect(async () => {
    await app.page.mouse.move(180, 400);
    if (!(await target.isVisible())) await app.page.mouse.wheel(0, 500);
    await expect(target).toBeVisible({ timeout: 300 });
  }).toPass();
  // Visible means drawn with a size, not within the window, so the target may still lie below the
  // edge at this point.
  await target.scrollIntoViewIfNeeded();
  return target;
}

test('every tile of the explore area and of its sheet opens its feature', async ({ app, backend }) => {
  // The test visits 20 screens one after the other, eight from the tiles and twelve from the
  // sheet, and goes back to the home after each.
  test.setTimeout(120_000);
  // The tap on its tile loads it again.
  await backend.answer({ path: '/catalog/vantiro/bbps/getLicBillerDetails', status: 500 });
  await app.startAs(people.full);
  const { page } = app;
  const tiles: [name: string | RegExp, route: string][] = [
    ['Know your policy', 'InsuranceNavigator/KnowYourPolicy'],
    ['Wellness', 'Dashboard/WelviaWebView'],
    ['Insurance on cards', 'CreditCard/CardListHome'],
    ['PolicyShare', 'AccessKey/LandingPageAccessKey'],
    ['Nivora', 'NivoraReportOnboard'],
    [/Renew insurance$/, 'BharatBillPayNavigator/InsurancePayments'],
    ['Motor club', 'MotorHome'],
    ['SOS', 'SosNavigator/SosHomeScreen'],
  ];
  for (const [name, route] of tiles) {
    await (await find(app, 'button', name)).click();
    await expect.poll(app.route, String(name)).toBe(route);
    await app.open('Dashboard', { screen: 'DashboardHome' });
  }

  const ofSheet: [name: string, route: string][] = [
    ['Cards x insurance', 'CreditCard/CardListHome'],
    ['Get insurance', 'Dashboard/HotLeadsHome'],
    ['Kinvara', 'Dashboard/Portfolio'],
    ['Vehicle info', 'VehicleHome'],
    ['FASTag', 'FastagDetails'],
    ['Challan payment', 'ChallanHome'],
    ['Pollution check', 'PucHome'],
    ['LIC renewals', 'BharatBillPayNavigator/P'],
    ['Utility and bill payments', 'BharatBillPayNavigator/BillsPayments'],
    ['Expert assistance', 'ProfileNavigator/Support'],
    ['Payment history', 'ProfileNavigator/PaymentAndTransaction'],
    ['Settings', 'ProfileNavigator/Settings'],
  ];
  for (const [name, route] of ofSheet) {
    await (await find(app, 'button', 'View more')).click();
    await app.press(name);
    // A part of the route is enough here, whereas the tiles above have to match the whole of it.
    await expect.poll(app.route, name).toContain(route);
    await app.open('Dashboard', { screen: 'DashboardHome' });
  }

  await (await find(app, 'button', 'View more')).click();
  await app.press('Refer a friend');
  // Sharing leads to no other screen, so the proof is the one entry in the list of things the
  // device was asked to share.
  await expect.poll(() => page.evaluate(() => window.vantiro.device.shared.length)).toBe(1);
  await (await find(app, 'button', 'View more')).click();
  await (await find(app, 'button', 'Talk to us')).click();
  await expect(page.getByRole('button', { name: 'Call me' })).toBeVisible();
  expect(app.errors).toEqual([]);
});

test('a locked feature is explained, from the area and from the sheet', async ({ app }) => {
  await app.startAs(people.empty);
  await (await find(app, 'button', 'PolicyShare, locked')).click();
  await expect(app.page.getByText('Feature locked')).toBeVisible();
  await app.press('Close sheet');
  await (await find(app, 'button', 'View more')).click();
  await (await find(app, 'button', 'Know your policy, locked')).click();
  await expect(app.page.getByText('Discover key insights about your insurance')).toBeVisible();
  await app.press('Add active policy');
  await expect.poll(app.route).toMatch(/^AddPolicy/);
});

test('one Gmail account after the other is renewed, and the banner goes', async ({ app, backend }) => {
  await app.startAs(withMailboxes);
  const { page } = app;
  await app.open('Dashboard', { screen: 'DashboardHome', params: { section: 'google-auth' } });
  // A sign-in that is cancelled changes nothing, and the card opens the sheet again.
  await page.evaluate(() => {
    window.vantiro.device.googleAccount = { failure: 'cancelled' };
  });
  await app.press('Re-verify Gmail account');
  await page.evaluate(() => {
    window.vantiro.device.googleAccount = { email: 'any@mail.example', serverAuthCode: 'code' };
  });
  await (await find(app, 'button', 'Re-verify email id')).click();
  await app.press('Re-verify Gmail account');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  const rest = page.getByRole('button', { name: 'Re-verify now' });
  // Waiting for the count before each press makes sure that the previous account is gone from the
  // list. Otherwise the press could hit the row that is just being renewed.
  for (const left of [2, 1]) {
    await expect(rest).toHaveCount(left);
    await rest.first().click();
  }
  await expect(rest).toHaveCount(0);
  await app.press('Close sheet');
  await expect(page.getByRole('button', { name: 'Re-verify email id' })).toHaveCount(0, { timeout: 20_000 });
  // Three requests for three accounts: the cancelled sign-in must not have sent one.
  expect((await backend.requests('/third-party/vantiro/saveOauthCredentials')).map(({ status }) => status)).toEqual([
    200, 200, 200,
  ]);
  expect(app.errors).toEqual([]);
});

test('the testimonials take turns, and the first follows the last', async ({ app }) => {
  await app.startAs(people.full);
  await find(app, 'heading', 'Testimonials');
  // A copy of the first stands behind the last.
  const person = (name: string) => app.page.getByText(name).first();
  for (const name of ['Arjun Pillai, Thiruvananthapuram', 'Nazneen Ansari, Lucknow']) {
    await expect(person(name)).toBeInViewport({ timeout: 15_000 });
  }
  // Climbs from the name to the first ancestor whose content is more than twice as wide as itself,
  // which is the strip. It is then set two widths before its end, on the last real testimonial.
  // With five places of 300 pixels, the copy included, that is 1500 - 600 = 900, the start of the
  // fourth.
  await person('Arjun Pillai').evaluate((text) => {
    let strip: Element | null = text;
    while (strip && strip.scrollWidth <= strip.clientWidth * 2) strip = strip.parentElement;
    if (strip) strip.scrollLeft = strip.scrollWidth - 2 * strip.clientWidth;
  });
  await expect(person('Arjun Pillai')).not.toBeInViewport();
  // The name is looked up in the first element that has it, not in the copy, so the strip has to
  // get back to its real beginning for this to pass.
  await expect(person('Arjun Pillai')).toBeInViewport({ timeout: 15_000 });
});

test('three quizzes in a row on a slow line, on which one answer and one list get lost', async ({ app, backend }) => {
  test.setTimeout(90_000);
  await app.startAs(people.full);
  const { page } = app;
  const knob = await find(app, 'button', 'Swipe to know');
  // The failures are for the loads after the first.
  await expect(page.getByRole('button', { name: /^Quiz 1 of 10/ })).toBeVisible();
  const [list, answers] = ['quiz', 'markAsAnswered'].map((name) => `/policy/vantiro/homepage/gamification/${name}`);
  // Each path gets one late failure first and then three late replies without a forced status.
  // They are set up only after the first quiz shows, so that they don't hit the load that brings
  // the list.
  await backend.answer({ path: answers!, delay: 3000, status: 500 });
  await backend.answer({ path: list!, delay: 3000, status: 500 });
  await backend.answer({ path: answers!, delay: 3000, times: 3 });
  await backend.answer({ path: list!, delay: 3000, times: 3 });

  for (const number of [1, 2, 3]) {
    await expect(page.getByRole('button', { name: new RegExp(`^Quiz ${number} of 10`) })).toBeVisible();
    await knob.scrollIntoViewIfNeeded();
    // The knob is used only after this element has gone from the page. A drag that starts earlier
    // might not reach it.
    await page.getByTestId('touches held').waitFor({ state: 'detached' });
    if (number === 2) await knob.press('Enter');
    else {
      // The box is measured after the scrolling, since mouse positions count from the edge of the
      // window. The drag covers 170 pixels in five moves. The second quiz is answered with Enter
      // instead, so both ways are covered.
      const box = (await knob.boundingBox())!;
      await page.mouse.move(box.x + 30, box.y + 20);
      await page.mouse.down();
      await page.mouse.move(box.x + 200, box.y + 20, { steps: 5 });
      await page.mouse.up();
    }
    await app.press('Next');
  }
  await expect(page.getByRole('button', { name: /^Quiz 4 of 10/ })).toBeVisible();
  await expect(knob).toBeVisible();

  // The refused answer was sent again, so the server has it at the next sign-in.
  await expect(async () => {
    // Replies are up to three seconds late and one answer has to be sent twice, so the list is
    // read again until it fits. While there is no data, it counts as empty.
    const quizzes = (await app.state()).getQuizData.data?.quizDetails ?? [];
    expect(quizzes.filter(({ isAnswered }) => isAnswered).map(({ quizId }) => quizId)).toEqual([1, 2, 3]);
  }).toPass({ timeout: 15_000 });
  expect(app.errors).toEqual([]);
});

test('what the server leaves out is left out, and a premium that is closed is not paid', async ({ app }) => {
  await app.startAs(people.full);
  const { page } = app;
  await find(app, 'heading', 'Policy Actions');
  const bill = { upcomingPaymentsId: 1, heading: 'Closed premium', amount: 900, dueInDays: 3 };
  // The records go straight into the store in the shape of a reply, with details missing on
  // purpose: a category without bills, a bill outside insurance, a closed bill and one with
  // nothing but a heading.
  await app.dispatch('getUpcomingPayments/fetchUpcomingPaymentsSuccess', {
    data: {
      payments: [
        { category: 'Empty', insuranceCategory: true },
        { category: 'Other', insuranceCategory: false, bills: [{ heading: 'No premium' }] },
        {
          category: 'Health',
          insuranceCategory: true,
          bills: [{ ...bill, isPaymentDisabled: true, familyMemberId: 987654 }, { heading: 'Bare premium' }],
        },
      ],
    },
  });
  // Only the two bills under Health count. The category without bills adds nothing, and the bill
  // of the other category isn't an insurance premium.
  await expect(page.getByRole('button', { name: 'Renew insurance' })).toContainText('2');
  // An unknown type of card, a banner without contents and a section without any have to be passed
  // over without an error.
  await app.dispatch('homeReducer/stateChange', {
    carouselPolicyPending: { carouselData: [{ type: 'Verify' }, { type: 'Unheard of', sourceList: ['Elsewhere'] }] },
    layout: [
      { sectionName: 'banner', feature: 'email_oauth_expiry', contents: null },
      { sectionName: 'horizontal_carousel' },
    ],
  });
  await expect(page.getByText('Bare premium')).toBeAttached();
  await expect(page.getByText('No premium')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Pay ₹ 900' })).toBeDisabled();
  // The closed premium belongs to an unknown person, and the one without details to the user.
  await expect(page.getByText("'s policy")).toHaveCount(1);
  await expect(page.getByText('Update your insurance portfolio')).toBeAttached();
  expect(app.errors).toEqual([]);
});
