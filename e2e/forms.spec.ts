/*
 * Fills in forms of the app in a browser and checks what the fields, the focus and the store hold
 * afterwards. The opening tests cover entry by key presses, text that a field rewrites, and the
 * way from a refused press to the wrong answer. The last test walks through a table in which each
 * entry opens its own form and hands back one control. It holds up the reply to that form's
 * request and tries to alter the control in the meantime, so the delay has to be set before the
 * sending button is pressed.
 */
import type { Locator } from '@playwright/test';
import { type App, expect, people, test } from './app';

test('a travel policy is entered with the keyboard alone', async ({ app }) => {
  await app.startAs(people.full);
  await app.open('UiKit');
  const { page } = app;
  const { keyboard } = page;
  await page.getByRole('button', { name: 'Forms' }).click();
  await page.getByRole('button', { name: 'Policy form' }).click();

  /** Goes on with the tab key until the control with this name has the focus. */
  const reach = async (role: 'button' | 'radio' | 'checkbox' | 'textbox' | 'slider', name: string | RegExp) => {
    const control = page.getByRole(role, { name }).first();
    await expect(control).toBeAttached();
    // The press comes before the check, so a control that already has the focus is left first and
    // is found only if the focus comes round again. Sixty presses are the limit, which turns a
    // control that Tab skips into an error instead of an endless loop.
    for (let tabs = 0; tabs < 60; tabs += 1) {
      await keyboard.press('Tab');
      if (await control.evaluate((element) => element === document.activeElement)) return;
    }
    throw new Error(`The tab key never reaches ${name}`);
  };

  await reach('button', 'Travel');
  await keyboard.press('Enter');

  await reach('textbox', 'Policy number');
  await keyboard.type('ab1234');
  // Four steps to the left put the caret between "ab" and "1234", so "xyz" lands in the middle and
  // the store must end up with ABXYZ1234. A field that moved the caret to its end while rewriting
  // the text in capitals would break the order of the letters.
  for (let steps = 0; steps < 4; steps += 1) await keyboard.press('ArrowLeft');
  await keyboard.type('xyz');

  await reach('checkbox', 'Rohan Iyer');
  await keyboard.press('Space');

  await reach('button', /^Plan name/);
  await keyboard.press('Enter');
  await reach('radio', 'Deccan Travel Worldwide');
  await keyboard.press('Enter');

  await reach('button', /^Policy start date/);
  await keyboard.press('Enter');
  await reach('slider', 'Day');
  // Thirty steps are enough to get from day 1 to day 31. The step of the month then leads to
  // February 2024, which has no such day, so the day has to fall back to 29, and the stored date
  // has to be 29/02/2024.
  for (let days = 0; days < 30; days += 1) await keyboard.press('ArrowDown');
  await reach('slider', 'Month');
  await keyboard.press('ArrowDown');
  await expect(page.getByRole('slider', { name: 'Day' })).toHaveAttribute('aria-valuetext', '29');
  await reach('button', 'Continue');
  await keyboard.press('Enter');

  await reach('radio', 'Other');
  await keyboard.press('Space');
  await reach('textbox', 'Sum assured (₹)');
  await keyboard.type('500000');
  await reach('radio', 'Quarterly');
  await keyboard.press('Space');
  await reach('textbox', 'Premium (₹)');
  await keyboard.type('1200.5');
  // The policy term is still empty here, so this first check has to be refused with the message
  // for that one answer. The second check, with the term typed in, has to pass.
  await reach('button', 'Check');
  await keyboard.press('Enter');
  await expect(page.getByText('Policy Term is required')).toBeVisible();

  await reach('textbox', 'Policy term');
  await keyboard.type('2');
  await reach('button', 'Check');
  await keyboard.press('Enter');
  await expect(page.getByText('Every answer is fine')).toBeVisible();
  // The store is read only after the message of success, when the last typed answer has arrived.
  // Amounts and term are compared as texts, and toMatchObject lets the store hold further fields,
  // though the list of insured people must have exactly these two.
  const { policyDetails } = (await app.state()).addPolicyState;
  expect(policyDetails).toMatchObject({
    policyNumber: 'ABXYZ1234',
    insuredDetails: [{ fkFamilyMemberId: null, isPrimaryInsured: true }, { name: 'Rohan Iyer' }],
    planName: 'Deccan Travel Worldwide',
    startDate: '29/02/2024',
    policyTerm: '2',
    sumInsured: '500000',
    paymentFrequency: 'Quaterly',
    premium: '1200.5',
  });
  expect(app.errors).toEqual([]);
});

test('a pasted amount is cleaned before it is cut, then typed over, and a cleared search is typed on', async ({
  app,
}) => {
  const { page } = app;
  await app.startAs(people.full);
  await app.open('UiKit');
  await app.press('Forms');
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.click();
  // All the text arrives at once, as with a paste. Of its 18 characters, 8 digits have to remain:
  // letters, commas and the decimals go, and the point after "Rs" must not count as the decimal
  // point. Cutting the raw text to a maximum length first could lose digits.
  await amount.fill('Rs. 1,25,00,000.50');
  await expect(amount).toHaveValue('12500000');
  // Leaving the field groups the digits, and coming back with Tab selects the whole text, as
  // browsers do, so 42 replaces the amount. Without the selection the new digits would be added to
  // the old ones.
  await page.keyboard.press('Shift+Tab');
  await expect(amount).toHaveValue('1,25,00,000');
  await page.keyboard.press('Tab');
  await page.keyboard.type('42');
  await expect(amount).toHaveValue('42');

  const search = page.getByPlaceholder('Search Insurer');
  await search.fill('Nilgiri');
  await app.press('Clear');
  // The keys go to whatever has the focus, so this text reaches the search only if the press on
  // Clear gave the focus back to it.
  await page.keyboard.type('Deccan');
  await expect(search).toHaveValue('Deccan');
});

test('each press leads to the first wrong answer, where one hears what is wrong with it', async ({ app }) => {
  const { page } = app;
  await app.startAs(people.full);
  const params = { categoryId: 881, categoryName: 'Electricity' };
  await app.open('BharatBillPayNavigator', { screen: 'AllInsurance', params });
  await app.press('Mula Power');
  const expectAt = async (answer: Locator) => {
    // The second round catches a form that moves the focus only when the error first appears: the
    // answer is still wrong, so the same press has to lead there again.
    for (const _ of [1, 2]) {
      await app.press('Fetch details');
      await expect(answer).toBeFocused();
      await expect(answer).toHaveAccessibleDescription('This field is required');
    }
  };
  await expectAt(page.getByRole('textbox', { name: 'Consumer Number' }));
  // No click is needed, because the refused press has left the focus in this field. With it filled
  // in, the billing unit is the first wrong answer.
  await page.keyboard.type('170000000001');
  await expectAt(page.getByRole('button', { name: 'Billing Unit' }));
});

interface SentForm {
  /** The path that is answered late. */
  path: string;
  /** Fills it in, and gives something that a press or a key changes. */
  open: (app: App) => Promise<Locator>;
  /**
   * The exact accessible name of the button that sends the form. The same button has to be
   * disabled while the request runs.
   */
  send: string;
}

const sentForms: Record<string, SentForm> = {
  'who sees the policies': {
    path: '/user/vantiro/accesskey/saveDetails',
    open: async (app) => {
      await app.open('LandingPageAccessKey');
      await app.press('Change access of Rohan Iyer');
      return app.page.getByRole('checkbox', { name: /^Share all future policies/ });
    },
    send: 'Save',
  },
  'the emergency contacts': {
    path: '/user/vantiro/sos/*',
    // A press on a Remove button that still worked would take its contact off the page, which the
    // test notices because the element is no longer connected.
    open: async (app) => {
      await app.open('SosNavigator', { screen: 'SetupSOS', params: { step: 4, isEdit: true } });
      await app.press('Skip');
      return app.page.getByRole('button', { name: /^Remove/ }).first();
    },
    send: 'Continue',
  },
  'personal details': {
    path: '/user/vantiro/updateUser',
    open: async (app) => {
      await app.open('ProfileNavigator', { screen: 'PersonalDetails' });
      await app.press('Annual income: 10-15 lakhs');
      await app.page.getByRole('radio', { name: '20-25 lakhs' }).click();
      return app.page.getByRole('textbox', { name: 'Pincode' });
    },
    send: 'Save',
  },
  'a member': {
    path: '/user/vantiro/family/addOrUpdate',
    open: async (app) => {
      await app.open('ProfileNavigator', { screen: 'FamilyMember' });
      await app.press('More about Rohan Iyer');
      await app.page.getByText('Edit details').click();
      return app.page.getByRole('textbox', { name: /name$/ });
    },
    send: 'Done',
  },
  'a request for help': {
    path: '/lead/vantiro/support/talkToUs/createLead',
    open: async (app) => {
      await app.open('Dashboard', { screen: 'DashboardHome' });
      await app.dispatch('homeReducer/stateChange', { touModalVisible: true });
      await app.press('Claim support');
      const text = app.page.getByPlaceholder('Write your query here...');
      await text.fill('My claim was refused');
      return text;
    },
    send: 'Call me',
  },
  'a reminder': {
    path: '/policy/vantiro/motorclub/setPucReminder',
    // One choice is made and another is handed back, so a press that got through would show in the
    // pressed or checked state of the second.
    open: async (app) => {
      await app.open('PucHome', { type: 'reminder' });
      await app.press('30 days before');
      return app.page.getByRole('button', { name: '7 days before' });
    },
    send: 'Done',
  },
  'a stored policy': {
    path: '/policy/vantiro/addOrUpdate',
    open: async (app) => {
      const params = { landingType: 'normal', displayType: 'edit', policyId: 402, categoryId: 2, subCategoryId: 9 };
      await app.open('AddPolicy', { screen: 'PolicyViewRouter', params });
      await app.press('Coverage Details');
      const addOns = app.page.getByRole('textbox', { name: 'Add ons Cover' });
      await addOns.fill('250');
      return addOns;
    },
    send: 'Save',
  },
};

test('what is being saved can’t be changed meanwhile', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  for (const [what, { path, open, send }] of Object.entries(sentForms)) {
    await test.step(what, async () => {
      const found = await open(app);
      await found.scrollIntoViewIfNeeded();
      // The handle stays with this one element. A locator would search again and, after a removal,
      // might find the next element of the same kind and hide the change.
      const control = await found.elementHandle();
      const state = () =>
        control?.evaluate((element) => [
          element.isConnected,
          element.getAttribute('aria-checked') ?? element.getAttribute('aria-pressed'),
          (element as HTMLInputElement).value,
        ]);
      const before = await state();
      await backend.answer({ path, delay: 2000 });
      await app.press(send);
      // Waiting for the disabled button makes sure that the attempts below fall into the two
      // seconds before the reply.
      await expect(page.getByRole('button', { name: send, exact: true })).toBeDisabled();
      // With force, the click doesn't wait for the control to become enabled, which would outlast
      // the request. The first Backspace goes wherever the click left the focus. The second
      // follows a focus set by script, so a box that merely ignores the mouse is caught too: "My
      // claim was refused" would lose its last letter.
      await control?.click({ force: true });
      await page.keyboard.press('Backspace');
      await control?.focus();
      await page.keyboard.press('Backspace');
      expect(await state()).toEqual(before);
    });
  }
});
