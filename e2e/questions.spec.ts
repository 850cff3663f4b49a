import { type App, expect, people, test } from './app';

const saves = '/user/vantiro/saveOnBoardingDetails';
const next = (app: App) => app.page.getByRole('button', { name: 'Continue' }).click();
const choose = (app: App, name: string) =>
  app.page
    .getByRole('checkbox', { name })
    .or(app.page.getByRole('radio', { name, exact: true }))
    .click();

test('the questions go on where the app was closed', async ({ app, backend }) => {
  await app.startAs(people.fresh);
  await app.open('Achor');
  const reopen = async (question: string) => {
    await app.page.reload();
    await expect(app.page.getByRole('heading', { name: question })).toBeVisible();
  };

  await app.page.getByRole('button', { name: 'Build my portfolio' }).click();
  await choose(app, 'Motor');
  await choose(app, 'Health');
  await next(app);
  await expect(app.page.getByRole('heading', { name: 'How many' })).toBeVisible();

  await reopen('Which active insurance');
  await expect(app.page.getByRole('checkbox', { name: 'Motor' })).toBeChecked();
  await next(app);
  await choose(app, '1');
  await expect(app.page.getByRole('alert')).toHaveText('Policy count does not match with policy type');
  await choose(app, '2 - 3');
  await next(app);
  await expect(app.page.getByRole('heading', { name: 'Where are' })).toBeVisible();

  await reopen('How many');
  await next(app);
  await choose(app, 'Gmail');
  await next(app);
  await expect.poll(app.route).toBe('UserDetailsSignUp');

  await reopen('Where are');
  const sent = (await backend.requests(saves)).map(({ body }) => JSON.parse(body));
  expect(sent.at(-1)).toMatchObject({ dropPage: 'Q3_Document_Source', answers: ['Gmail'] });
  expect(app.errors).toEqual([]);
});

test('a first source is connected after a refusal, left for later, or allowed in DigiLocker', async ({
  app,
  backend,
}) => {
  await app.startAs(people.fresh);
  const { press } = app;

  await test.step('Gmail', async () => {
    await app.open('NewPolicyUpload');
    await backend.answer({ path: '/third-party/vantiro/saveOauthCredentials', body: { status: 1, data: 'No scope' } });
    await press('Connect Gmail');
    await expect(app.page.getByRole('heading', { name: 'How to resolve' })).toBeVisible();
    await press('Retry again');
    await expect.poll(app.route).toBe('OnboardSuccess');
    await expect.poll(app.route).toMatch(/^Dashboard/);
  });

  await test.step('later', async () => {
    await app.open('NewPolicyUpload');
    await press('Choose other options');
    await press('Skip for now');
    await expect.poll(app.route).toMatch(/^Dashboard/);
    expect(JSON.parse((await backend.requests(saves)).at(-1)?.body ?? '')).toMatchObject({ dropPage: 'HotLeads_Page' });
  });

  await test.step('DigiLocker', async () => {
    await app.open('NewPolicyUpload');
    await press('Connect DigiLocker');
    const consent = app.page.frameLocator('iframe');
    await press('Back');
    await press('Connect DigiLocker');
    await consent.getByRole('button', { name: 'Allow' }).click();
    await expect.poll(app.route).toBe('OnboardSuccess');
  });
  expect(app.errors).toEqual([]);
});
