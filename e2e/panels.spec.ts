import { expect, people, test } from './app';

const home = 'Dashboard/DashboardHome';

/** The tile of each feature, its title, and where the buttons of its panel lead. */
const panels: [tile: string, title: string, ways: [button: string | RegExp, route: RegExp][]][] = [
  [
    'Kinvara',
    'Family insurance portfolio',
    [
      ['Family portfolio', /^Dashboard\/Portfolio/],
      [/^Rohan Iyer/, /^InsuranceNavigator/],
      [/^Meera Iyer/, /^AddPolicy/],
    ],
  ],
  [
    'Risk',
    'Nivora - Risk Calculator',
    [
      ['Recalculate', /^NivoraScreen/],
      ['See report', /^NivoraReportOnboard/],
    ],
  ],
  [
    'Policy share',
    'Sharing policies with family',
    [
      ['Family portfolio', /^Dashboard\/Portfolio/],
      [/^Rohan Iyer/, /^AccessKey/],
      [/^Meera Iyer/, /^AccessKey/],
    ],
  ],
  ['Know your policy', 'Know your policy', [['Explore More', /^InsuranceNavigator/]]],
  [
    'Cards',
    'Insurance on your cards',
    [
      ['View all Cards', /^CreditCard/],
      ['Add card', /^CreditCard/],
      [/^Credit ?Voyager Select/, /^CreditCard/],
    ],
  ],
  // The home starts with it, and the tile in use takes no tap.
  [
    'Portfolio',
    'Your insurance coverage',
    [
      ['View your portfolio', /^Dashboard\/Portfolio/],
      [/^Nilgiri Life/, /^InsuranceNavigator/],
      [/^Health/, /^InsuranceNavigator/],
    ],
  ],
];

test('the panel of each top feature opens, and its buttons lead on', async ({ app }) => {
  await app.startAs(people.full);
  const { page } = app;
  const tiles = page.getByRole('tablist', { name: 'Top features' });
  for (const [tile, title, ways] of panels) {
    await test.step(tile, async () => {
      await tiles.getByRole('tab', { name: new RegExp(`^${tile}`) }).click();
      await expect(page.getByRole('heading', { name: title }).first()).toBeVisible();
      for (const [name, route] of ways) {
        // The sections below the panel may have a button of the same name.
        await page.getByRole('button', { name }).first().click();
        await expect.poll(app.route, `${tile}: ${name}`).toMatch(route);
        await app.back();
        await expect.poll(app.route).toBe(home);
      }
    });
  }
  expect(app.errors).toEqual([]);
});

test('a policy opens its explanation over the home, and a member sheet closes again', async ({ app }) => {
  await app.startAs(people.full);
  const { page } = app;
  const close = page.getByRole('button', { name: 'Close', exact: true });

  await page.getByRole('tab', { name: /^Know your policy/ }).click();
  // The panel before it has a policy of the same insurer.
  await expect(page.getByRole('heading', { name: 'Know your policy' })).toBeVisible();
  await page.getByRole('button', { name: /^Ashvattha Health/ }).click();
  await expect(close).toBeVisible();
  // Another screen has loaded the home data, and the policy has gone.
  const { dashboardData } = (await app.state()).homeState;
  await app.dispatch('homeReducer/stateChange', {
    dashboardData: { ...dashboardData, knowYourPolicy: { policyCount: 1, categoryWiseData: [] } },
  });
  await expect(page.getByRole('tab', { name: /^Know your policy/ })).toContainText('1 policies');
  await close.click();
  await expect(close).toBeHidden();
  await expect(page.getByRole('button', { name: /^Ashvattha Health/ })).toBeHidden();

  await page.getByRole('tab', { name: /^Kinvara/ }).click();
  await page.getByRole('button', { name: 'Add family members' }).click();
  await close.click();
  await expect(close).toBeHidden();
  expect(await app.route()).toBe(home);
});
