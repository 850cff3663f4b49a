import type { App } from './app';
import { expect, people, test } from './app';

/** From now on the replies of this call lack some of their data. */
const leaveOut = ({ page }: App, call: string, fields: Record<string, null>) =>
  page.route(`**/${call}*`, async (route) => {
    const response = await route.fetch();
    const { data, ...envelope } = await response.json();
    await route.fulfill({ response, json: { ...envelope, data: { ...data, ...fields } } });
  });

test('what a reply lacks is neither saved as empty nor told as deleted', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await app.open('LandingPageAccessKey');
  await app.press('Change access of Rohan Iyer');
  await app.press('Remove NL-7745120');
  await leaveOut(app, 'clientAccessDetails', { familyDetailsList: null });
  await app.press('Save');
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  expect(await backend.requests('/user/vantiro/accesskey/saveDetails')).toEqual([]);
  await page.unrouteAll();
  // The user's change has stayed in the form.
  await app.press('Save');
  await app.press('Done');

  const daughter = page.getByRole('button', { name: 'More about Meera Iyer' });
  await app.open('ProfileNavigator', { screen: 'FamilyMember' });
  await daughter.click();
  await page.getByRole('menuitem', { name: 'Delete Member' }).click();
  await backend.answer({ path: '/user/vantiro/family/deleteFamilyMember/302', status: 400 });
  await leaveOut(app, 'family/all', { familyMemberList: null });
  await app.press('Yes, Disable');
  await expect(page.getByText('Status 400')).toBeVisible();
  await expect(daughter).toBeVisible();
});

test('an order whose payment nobody could ask for opens no page of the bank', async ({ app, page }) => {
  await app.startAs(people.full);
  await leaveOut(app, 'initiatePayment', { transactionId: null });
  await app.open('BharatBillPayNavigator', { screen: 'BillsPayments' });
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await app.press('Pay bill');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  expect(await app.route()).toBe('BharatBillPayNavigator/BillsPayments');
});
