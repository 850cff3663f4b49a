import { type App, expect, people, test } from './app';

const kabir = people.empty;

/** Opens the dashboard again, which loads all its data anew. */
async function openDashboard(app: App) {
  await app.open('Dashboard');
  await app.open('DashboardNavigator', { screen: 'DashboardHome' });
}

/** Everybody here has seen the tour already. */
async function forgetTour(app: App) {
  await expect.poll(async () => (await app.state()).authState.coachGuideFlowSync).toBe(true);
  await app.dispatch('auth/stateChange', { coachGuideFlowSync: false });
}

test('one account goes from nothing to a portfolio, and what opens by itself takes turns', async ({ app, backend }) => {
  test.slow();
  const { page, press } = app;
  const { authToken } = await backend.signIn(kabir);
  const headers = { Authorization: `Bearer ${authToken}` };
  const at = (path: string) => `${backend.url}/policy/vantiro/${path}`;
  await app.startAs(kabir);
  await forgetTour(app);

  await test.step('nothing: the tour comes first, and not again', async () => {
    await openDashboard(app);
    await expect(page.getByRole('dialog', { name: 'Add policy' })).toBeVisible();
    for (const title of ['Kinvara', 'Nivora - Risk Analyzer', 'Renew insurance', 'Insurance on credit card']) {
      await press('Next');
      await expect(page.getByRole('dialog', { name: title })).toBeVisible();
    }
    await press('Skip');
    await expect.poll(async () => (await app.state()).authState.coachGuideFlowSync).toBe(true);
    await expect(page.getByRole('button', { name: 'Add your first policy' })).toBeVisible();
  });

  await test.step('a document is being read', async () => {
    const policyDoc = { name: 'term.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
    const upload = await page.request.post(at('uploadPolicyDoc'), { headers, multipart: { policyDoc } });
    const { documentId } = (await upload.json()).data;
    await page.request.post(at('confirmUpload'), { headers, data: { documentIds: [documentId] } });
    await openDashboard(app);
    await expect(page.getByText('We’re building your portfolio...')).toBeVisible();
    await press('View status');
    await expect.poll(app.route).toMatch(/PolicyFetchStatus/);
  });

  await test.step('its policy waits for the user, and is confirmed', async () => {
    for (const _ of ['fetched', 'analysed']) await backend.moveImport(kabir);
    await openDashboard(app);
    await expect(page.getByText('We have fetched your policies')).toBeVisible();
    await press('Close');
    await expect(page.getByText('1 policy added')).toBeVisible();

    const { policyPending } = (await app.state()).dashboardData.data ?? {};
    const found = policyPending?.categoryWiseData?.[0]?.subCategoryWiseData?.[0]?.policyWiseData?.[0];
    await page.request.post(at('family/bulkVerify'), { headers, data: { policyIds: [found?.policyId] } });
    await openDashboard(app);
    await expect(page.getByText(/^Life - ₹/)).toBeVisible();
    await press('Portfolio');
    await expect.poll(app.route).toMatch(/Portfolio/);
  });
  expect(app.errors).toEqual([]);
});

test('the tour waits for the bills, which decide about its steps', async ({ app, backend }) => {
  await app.startAs(people.full);
  await forgetTour(app);
  await backend.answer({ path: '/bbps/v2/upcomingPayments', delay: 4000, times: 2 });
  await openDashboard(app);
  await expect(app.page.getByRole('dialog', { name: 'Add more policy' })).toBeVisible({ timeout: 15_000 });
  const { couchState, upcomingPayments } = await app.state();
  expect(upcomingPayments.isLoading).toBe(false);
  expect(couchState.stepElementArray).not.toContain('renew_insurance');
});

test('an outage is shown with the name of its service, and a refused DigiLocker leads back', async ({
  app,
  backend,
}) => {
  const { page, press } = app;
  const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString();
  const outage = { service: 'bbps', startTime: day(-2), endTime: day(2), content: '' };
  await backend.answer({
    path: '/user/vantiro/authCheck',
    body: { status: 1, data: { downtime: [outage] } },
    times: 9,
  });
  await app.startAs(people.full);
  await openDashboard(app);
  await press('Electricity');
  await expect(page.getByRole('heading', { name: 'Bill Payments Temporarily Unavailable' })).toBeVisible();
  await app.back();

  // A press doesn't count while the page still scrolls or the last sheet closes.
  const mother = page.getByRole('radio', { name: 'Mother', exact: true });
  await expect(async () => {
    await press('Add family member');
    await expect(mother).toBeVisible({ timeout: 3000 });
  }).toPass();
  await mother.click();
  await press('Proceed');
  await page.getByLabel("Mother's name").fill('Kamala Raman');
  await page.getByRole('button', { name: /^Date of birth/ }).click();
  await press('Continue');
  await page.getByRole('switch').click();
  await press('Done');
  await page.getByRole('button', { name: 'Sync from DigiLocker' }).click();
  await page.frameLocator('iframe').getByText('Deny').click();
  await expect(page.getByRole('heading', { name: 'Know your insurance', exact: true })).toBeVisible({
    timeout: 15_000,
  });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const answer = (await app.events()).find(({ name }) => name === 'DigiLocker_access_status');
  expect(answer).toMatchObject({ attributes: { Status: 'Deny' } });
});
