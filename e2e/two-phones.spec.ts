import { type App, expect, people, test } from './app';

const [farida, gurpreet] = ['9000000004', '9000000005'];

interface Policy {
  policyId: number;
  policyNumber?: string;
  motor?: object;
}
type Tree = { categoryWiseData: { subCategoryWiseData: { policyWiseData: Policy[] }[] }[] };

/** Another phone of the same person: sends requests, and shows nothing. */
async function otherPhone({ backend }: App, mobileNumber: string) {
  const { authToken } = await backend.signIn(mobileNumber);
  const ask = async <Data>(path: string, body?: object, headers?: Record<string, string>): Promise<Data> => {
    const reply = await fetch(backend.url + path, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json', authorization: `Bearer ${authToken}`, ...headers },
      body: body && JSON.stringify(body),
    });
    expect(reply.status, path).toBe(200);
    return (await reply.json()).data;
  };
  /** The portfolio of a member, or the user's own. */
  const policies = async (familymemberid = '') => {
    const path = `/policy/vantiro/${familymemberid && 'family/'}pdmsFullSummary`;
    const { categoryWiseData } = await ask<Tree>(path, undefined, { familymemberid });
    return categoryWiseData.flatMap((each) => each.subCategoryWiseData.flatMap(({ policyWiseData }) => policyWiseData));
  };
  const policy = async (id: number) => (await policies()).find(({ policyId }) => policyId === id);
  const correct = async (id: number, changes: object) => {
    const verified = { 'policy-state': 'Verified' };
    return ask(save, { ...(await policy(id)), ...changes }, verified);
  };
  return { ask, policies, policy, correct };
}

const save = '/policy/vantiro/addOrUpdate';
const fill = ({ page }: App, name: string, value: string) => page.getByRole('textbox', { name }).last().fill(value);
const openFindings = (app: App) =>
  app.open('DashboardNavigator', {
    screen: 'ConfirmFetched',
    params: { syncType: 'Email', syncId: 'gurpreet.gill@mail.example', eventId: 'SYNC-1581' },
  });

/** Farida types what her third-party cover lacks to be a comprehensive one. */
async function fillNewCover(app: App) {
  await app.open('MotorHome', { vehicleId: 2001, type: 'misMatch' });
  await app.press('Update as Comprehensive');
  await fill(app, 'Premium Amount', '18500');
  await fill(app, 'Insured Declared Value', '640000');
}

test("the figures for a vehicle's new cover leave the rest as the other phone has it", async ({ app, backend }) => {
  await app.startAs(farida);
  const other = await otherPhone(app, farida);
  await fillNewCover(app);
  const nomineeDetails = [{ name: 'Zaid Shaikh', relation: 'Son', share: 100 }];
  const motor = { ...(await other.policy(1404))?.motor, engineNumber: 'ENGINE2' };
  await other.correct(1404, { nomineeDetails, motor });
  await backend.answer({ path: save, status: 500 });
  await app.press('Proceed');
  await expect(app.page.getByRole('alert').first()).toBeVisible();
  await app.press('Proceed');
  await expect.poll(app.route).toBe('MotorHome');
  expect(await other.policy(1404)).toMatchObject({
    premium: 18_500,
    nomineeDetails,
    motor: { engineNumber: 'ENGINE2', insuredDeclaredValue: 640_000 },
  });
});

test('a policy that both phones change keeps the facts of both, also after a save without an answer', async ({
  app,
  page,
}) => {
  await app.startAs(people.full);
  const other = await otherPhone(app, people.full);
  const communicationAddress = { addressLine1: '12 Lake Road', pinCode: '560001', city: 'Bengaluru' };
  const rohan = { name: 'Rohan Iyer', share: 60, fkFamilyMemberId: 301 };
  const meera = { name: 'Meera Iyer', share: 40, fkFamilyMemberId: 302 };
  await other.correct(403, { communicationAddress, nomineeDetails: [rohan, meera] });
  const params = { policyId: 403, categoryId: 3, subCategoryId: 11, displayType: 'edit' };
  await app.open('AddPolicy', { screen: 'PolicyViewRouter', params });
  const type = async (section: string, name: string, value: string) => {
    await app.press(section);
    await page.getByRole('textbox', { name }).first().fill(value);
  };
  await type('Vehicle Details', 'Chasis Number', 'CHASSIS2');
  await type('Communication Details', 'City', 'Mysuru');
  await type('Nominee Details', 'Nominee Name', 'Rohan R Iyer');
  const isSave = ({ pathname }: URL) => pathname === save;
  await page.route(isSave, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await app.press('Save');
  await expect(page.getByText('Network Error').first()).toBeVisible();
  await page.unroute(isSave);
  const address = { addressLine1: '7 Temple Street', pinCode: '570001' };
  await other.correct(403, {
    motor: { ...(await other.policy(403))?.motor, engineNumber: 'ENGINE2' },
    communicationAddress: { ...communicationAddress, ...address },
    nomineeDetails: [{ ...rohan, share: 100 }],
  });
  await app.press('Save');
  await expect(page.getByText('Changes saved')).toBeVisible();
  expect(await other.policy(403)).toMatchObject({
    motor: { engineNumber: 'ENGINE2', chassisNumber: 'CHASSIS2' },
    communicationAddress: { ...address, city: 'Mysuru' },
    nomineeDetails: [{ name: 'Rohan R Iyer', share: 100 }],
  });
});

test('a found policy is saved in the portfolio to which the other phone has added it', async ({ app, page }) => {
  await app.startAs(gurpreet);
  const other = await otherPhone(app, gurpreet);
  const harleen = { familymemberid: '321' };
  const params = { familyReviewDataitem: { name: 'Harleen Gill' } };
  await app.open('DashboardNavigator', { screen: 'FamilyReview', params });
  await app.press('Edit AH-2250917');
  await app.press('Communication Details');
  await fill(app, 'City', 'Ludhiana');
  await other.ask('/policy/vantiro/family/bulkVerify', { policyIds: [1515] }, harleen);
  await app.press('Save');
  await expect(page.getByText('Changes saved')).toBeVisible();
  expect(await other.policies(harleen.familymemberid)).toContainEqual(
    expect.objectContaining({ policyId: 1515, communicationAddress: { city: 'Ludhiana' } }),
  );
});

test('a policy known by its number is stored anew once, if the other phone has deleted it', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full);
  const other = await otherPhone(app, people.full);
  const ids = { category: 'Health', categoryId: 2, subCategory: 'Health', subCategoryId: 9, insurerId: 103 };
  await app.open('AddPolicy', { screen: 'ManualEntry', params: { step: '2', ...ids } });
  await fill(app, 'Policy number', 'AH-2209813');
  await app.press('Add policy');
  await expect(page.getByRole('button', { name: 'Confirm policy details' })).toBeVisible();
  await other.ask('/policy/vantiro/delete/402');
  await app.press('Confirm policy details');
  await expect(page.getByText('This policy does not exist.')).toBeVisible();
  await backend.answer({ path: save, dropAfter: true, times: 2 });
  await app.press('Confirm policy details');
  await expect(async () => {
    if ((await app.route()) === 'AddPolicy/PolicyView') await app.press('Confirm policy details');
    await expect.poll(app.route, { timeout: 3000 }).toBe('InsuranceNavigator/PolicyDetails');
  }).toPass();
  const same = (await other.policies()).filter(({ policyNumber }) => policyNumber === 'AH-2209813');
  expect(same).toMatchObject([{ planName: 'Arogya Family Floater', premium: 27_650, sumInsured: 1_000_000 }]);
});

test('found policies that the other phone has given to a member are neither deleted nor taken back', async ({
  app,
  page,
}) => {
  await app.startAs(gurpreet);
  const other = await otherPhone(app, gurpreet);
  await openFindings(app);
  await page.getByRole('button', { name: /confirmation Gurpreet Gill/ }).click();
  const harleen = { familymemberid: '321' };
  const give = (...policyIds: number[]) => other.ask('/policy/vantiro/family/bulkVerify', { policyIds }, harleen);
  await app.press('Edit PH-8121440');
  await expect(page.getByRole('button', { name: 'Save' })).toBeVisible();
  await give(1511);
  await app.press('Save');
  await expect(page.getByText('Policy Data not found')).toBeVisible();
  await app.press('Back');
  await expect(page.getByText('Total 2 policies')).toBeVisible();
  await give(1512, 1513);
  await app.press('Delete');
  await expect(page.getByText('Nothing to delete')).toBeVisible();
  const hers = (await other.policies(harleen.familymemberid)).map(({ policyId }) => policyId);
  expect(hers).toEqual(expect.arrayContaining([1511, 1512, 1513]));
});

test('a vehicle that the other phone has deleted goes here too', async ({ app, page }) => {
  await app.startAs(people.full);
  const other = await otherPhone(app, people.full);
  await app.open('MotorHome', { vehicleId: 502 });
  await app.press('Vehicle menu');
  await page.getByRole('menuitem', { name: 'Delete Vehicle' }).click();
  await other.ask('/policy/vantiro/motorclub/deleteVehicle?vehicleId=502', {});
  await app.press('Yes, Delete');
  await expect(page.getByText('Vehicle deleted')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a person whom the other phone has added, and renamed, is in the family once', async ({ app, page }) => {
  await app.startAs(gurpreet);
  const other = await otherPhone(app, gurpreet);
  await openFindings(app);
  await page.getByRole('tab', { name: 'Family members' }).click();
  await app.press('Add to family Simran Gill');
  await page.getByRole('radio', { name: 'Avatar 4' }).click();
  const simran = { name: 'Simran Kaur Gill', dob: '19/06/2002', relation: 'Daughter' };
  await other.ask('/user/vantiro/family/addOrUpdate', { ...simran, suggestedFMId: 323, insuredStatus: true });
  await app.press('Go to Kinvara');
  await expect.poll(app.route).toBe('Dashboard/Portfolio');
  const { familyMemberList } = await other.ask<{ familyMemberList: object[] }>('/user/vantiro/family/all');
  expect(familyMemberList).toMatchObject([
    { name: 'Harleen Gill' },
    { ...simran, insuredStatus: true, photoLink: expect.stringContaining('4.svg') },
  ]);
});

test('a link to a card that the other phone has deleted opens no other card', async ({ app, page }) => {
  await app.startAs(people.full);
  const other = await otherPhone(app, people.full);
  await app.open('CardListHome');
  await expect.poll(async () => (await app.state()).creditCardState.addedCards.length).toBe(3);
  await app.back();
  await other.ask('/user/vantiro/creditcard/deleteCreditCard/701');
  await page.evaluate(() => window.vantiro.link('vantiro://credit-card/701'));
  await expect(page.getByText('This card isn’t there')).toBeVisible();
  await expect(page.getByRole('button', { name: 'More' })).toBeHidden();
});

test('what the other phone has given to a member stays there when the rest is assigned', async ({ app, page }) => {
  await app.startAs(gurpreet);
  const other = await otherPhone(app, gurpreet);
  await openFindings(app);
  await page.getByRole('button', { name: /confirmation Gurpreet Gill/ }).click();
  await app.press('Assign to a profile');
  await page.getByRole('radio', { name: 'Gurpreet Gill' }).click();
  const harleen = { familymemberid: '321' };
  await other.ask('/policy/vantiro/family/bulkVerify', { policyIds: [1511] }, harleen);
  await other.ask('/policy/vantiro/family/bulkDelete', { policyIds: [1512] });
  await app.press('Confirm');
  await expect(page.getByText("1 insurance policy added to Gurpreet Gill's profile")).toBeVisible();
  const idsOf = async (member?: string) => (await other.policies(member)).map(({ policyId }) => policyId);
  expect(await idsOf(harleen.familymemberid)).toContain(1511);
  expect(await idsOf()).toContain(1513);
});

test('edits of what a member sees outlast the report, and a change on the other phone', async ({ app, page }) => {
  await app.startAs(people.full);
  const other = await otherPhone(app, people.full);
  await app.open('LandingPageAccessKey');
  await app.press('Change access of Rohan Iyer');
  await app.press('Remove NL-7745120');
  await page.getByRole('button', { name: /^Change WhatsApp/ }).click();
  const number = page.getByLabel('Enter your WhatsApp number');
  await number.fill('98450');
  const policyDetailsList = [{ policyId: 405, status: 'Assigned' }];
  const change = { familyId: 301, status: 'Enabled', email: 'rohan@home.example', notifyEmail: true };
  await other.ask('/user/vantiro/accesskey/saveDetails', { ...change, policyDetailsList });
  await app.press('Report');
  await expect.poll(app.route).toBe('PdfViewer');
  await app.back();
  await expect(page.getByText('rohan@home.example')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove DS-HOME-4410' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove NL-7745120' })).toBeHidden();
  await expect(number).toHaveValue('98450');
});

test('an access that is switched off while an earlier change of it is saved stays off', async ({
  app,
  page,
  backend,
}) => {
  await app.startAs(people.full);
  const other = await otherPhone(app, people.full);
  await app.open('LandingPageAccessKey');
  await app.press('Change access of Rohan Iyer');
  await app.press('Remove NL-7745120');
  const sharing = '/user/vantiro/accesskey/saveDetails';
  await backend.answer({ path: sharing, delay: 3000 });
  await app.press('Save');
  await page.evaluate(() => window.vantiro.link('vantiro://disabledMember/301'));
  const access = page.getByRole('switch', { name: 'Access' }).last();
  await access.click();
  await app.press('Yes, disable');
  await expect(access).not.toBeChecked();
  await expect.poll(async () => (await backend.requests(sharing))[0]?.status).toBe(200);
  type Access = { familyDetailsList: { familyId: number; status: string }[] };
  const { familyDetailsList } = await other.ask<Access>('/user/vantiro/accesskey/v2/clientAccessDetails');
  expect(familyDetailsList).toContainEqual(expect.objectContaining({ familyId: 301, status: 'Disabled' }));
});

test('a policy that the other phone has deleted can’t be shared, and holds up no other', async ({ app, page }) => {
  await app.startAs(people.full);
  const other = await otherPhone(app, people.full);
  await app.open('AccessKey', { screen: 'AddMembers' });
  await page.getByRole('button', { name: 'Meera Iyer' }).click();
  for (const policy of ['NL-7745120', 'AH-2209813']) {
    await page.getByRole('checkbox', { name: `Share ${policy}` }).click();
  }
  await app.press('Continue');
  await page.getByRole('button', { name: 'Change Email' }).click();
  await page.getByLabel('Enter Email address').fill('meera@mail.example');
  await app.press('Add Email');
  await page.getByRole('checkbox', { name: 'Notify by Email' }).click();
  await other.ask('/policy/vantiro/delete/402');
  await app.press('Confirm');
  await expect(page.getByText('This policy does not exist.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove AH-2209813' })).toBeHidden();
  await app.press('Confirm');
  await expect(page.getByText('Policies shared successfully')).toBeVisible();
});

test('a policy of a vehicle that the other phone has deleted is stored once, and opens', async ({ app, page }) => {
  await app.startAs(farida);
  const other = await otherPhone(app, farida);
  await fillNewCover(app);
  const before = (await other.policies()).length;
  await other.ask('/policy/vantiro/motorclub/deleteVehicle?vehicleId=2001', {});
  await app.press('Proceed');
  await expect(page.getByText('This vehicle is not there any more.')).toBeVisible();
  await expect.poll(app.route).toBe('InsuranceNavigator/PolicyDetails');
  await expect(page.getByText('DS-CAR-704418').filter({ visible: true }).first()).toBeVisible();
  expect(await other.policies()).toHaveLength(before);
  await app.back();
  await expect.poll(app.route).toMatch(/^Dashboard/);
});

test('a sign-up that the other phone has gone on with ends here too', async ({ app, page }) => {
  const mobileNumber = people.fresh;
  const signIn = async (nextPage: string) => {
    const { authToken, userDetails } = await app.backend.signIn(mobileNumber);
    await app.dispatch('auth/stateChange', { authToken, userDetails, mobileNumber, phoneLoginAccess: true, nextPage });
  };
  const comeBack = async () => {
    for (const appState of ['background', 'active'] as const) {
      await page.evaluate((next) => void Object.assign(window.vantiro.device, { appState: next }), appState);
    }
  };
  await app.start();
  await signIn('Profile_Question');
  await app.open('UserDetailsSignUp');
  await page.getByLabel('Full legal name').fill('Asha R');

  // The record of the account comes only with a sign-in. Without it there would be no emergency alert, and no app lock.
  const other = await otherPhone(app, mobileNumber);
  const reach = (dropPage: string) => other.ask('/user/vantiro/saveOnBoardingDetails', { mobileNumber, dropPage });
  await other.ask('/user/vantiro/createUser', { mobileNumber, fullName: 'Asha Rao' });
  await reach('RiskAnalyser_Landing_Page');
  await comeBack();
  await expect(page.getByText('Please sign in again')).toBeVisible();
  await expect.poll(app.route).toBe('InitialCarouselScreen');

  await signIn('RiskAnalyser_Landing_Page');
  await app.open('NivoraScreen');
  await reach('HomePage');
  await comeBack();
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');
});
