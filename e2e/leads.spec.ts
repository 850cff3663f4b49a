/*
 * Follows insurance leads and requests for help from the form to the booked call, with failures,
 * lost answers and late answers arranged on the backend. Small helpers press a tile, book the
 * first free time and turn the logged request back into the text of the chip. The tests then
 * compare what the screen shows with what the backend received. Order matters throughout: an
 * answer is arranged before the press that triggers its request, and the logged requests are read
 * after the screen has confirmed.
 */
import type { Logged } from '../backend/testControls';
import { type App, expect, people, test } from './app';

const leads = '/lead/vantiro/insuranceBuyLeads';
const support = '/lead/vantiro/support/talkToUs';
/** One call booked, one missed, one request without a time. */
const lakshmi = '9000000006';

/**
 * Every request passed in needs a JSON body, as parsing fails on anything else.
 */
const bodies = (requests: Logged[]) => requests.map(({ body }) => JSON.parse(body));
const openTab = (app: App) => app.open('Dashboard', { screen: 'HotLeadsHome' });

/** The tile's name also holds the price. */
const pressTile = ({ page }: App, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).click();

/** Books the first free time, and gives it as the chip names it. */
async function bookFirst({ page }: App, button: string) {
  // Chips are recognised by a name that ends in am or pm; times that can't be chosen are disabled
  // and left out.
  const slot = page.getByRole('button', { name: /[ap]m$/, disabled: false }).first();
  await slot.click();
  // Read before the booking is sent, because the chip may be gone once the screen moves on.
  const text = await slot.innerText();
  await page.getByRole('button', { name: button }).click();
  return text;
}

/** The booking that went out, with the chip that it came from. */
async function booking(requests: Logged[]) {
  // Takes the first request of the list, so a caller with several has to cut the list down first.
  // An empty list makes the destructuring throw.
  const [{ slotStartTime, slotDate, leadId }] = bodies(requests);
  // The 24-hour start becomes the chip's 12-hour form: '14:30' gives 14 % 12 = 2 and so '2:30'.
  // Midnight and noon both leave 0, which is replaced by 12. The remainder also turns '09' into
  // the number 9, without its zero.
  const [hour, minute] = slotStartTime.split(':');
  return { leadId, slotDate, chip: `${hour % 12 || 12}:${minute}` };
}

test('a health lead goes out as it was filled in, with the call that was chosen', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await openTab(app);
  await pressTile(app, 'Health');
  await expect(page.getByText('Bengaluru, Karnataka')).toBeVisible();
  const next = page.getByRole('button', { name: 'Continue' });

  await app.press('Me');
  await app.press('Daughter');
  await app.press('One Daughter more');
  // Too low on purpose: the limit is 18 to 99. The message appears on Continue and has to be
  // scrolled into view, as the field lies further up the form.
  await page.getByLabel('Age of the eldest').fill('8');
  await app.press('Select Sum insured');
  await page.getByRole('radio', { name: '₹ 10 lakh' }).click();
  await page.getByRole('switch', { name: /medicines/ }).click();
  // Once the switch is on, the form can't go on until at least one illness is chosen.
  await expect(next).toBeDisabled();
  await app.press('Thyroid');
  await app.press('Asthma');
  await next.click();
  await expect(page.getByText('Enter an age from 18 to 99')).toBeInViewport();
  await page.getByLabel('Age of the eldest').fill('38');

  // A save that fails leaves the form as it was.
  await backend.answer({ path: '/lead/vantiro/saveInsuranceLeads', status: 500 });
  await next.click();
  await expect(page.getByText('Network Error')).toBeVisible();
  // Nothing is filled in again, so this second attempt proves that the answers outlived the
  // failure.
  await next.click();
  await expect(page.getByRole('slider', { name: 'Day' })).toBeVisible();
  // The last request is the one that counts, since the failed attempt came before it. The count of
  // 3 is one Self and two Daughters, and the age goes out as text.
  expect(bodies(await backend.requests('/lead/vantiro/saveInsuranceLeads')).at(-1)).toMatchObject({
    category: 'Health',
    membersCount: 3,
    relationCount: { Self: 1, Daughter: 2 },
    eldestAge: '38',
    pincode: '560038',
    coverAmount: '₹ 10 lakh',
    hasIllness: true,
    illnesses: 'Thyroid,Asthma',
    hasHealthInsurance: false,
    name: 'Ananya Iyer',
  });

  // Without a call the request is still open: the tile goes on with it, and its answers can be changed.
  await app.back();
  await openTab(app);
  await pressTile(app, 'Health');
  await app.press('Change your request');
  await expect(page.getByRole('group', { name: 'Daughter: 2' })).toBeVisible();
  await expect(page.getByLabel('Age of the eldest')).toHaveValue('38');
  await next.click();

  // A refused booking is shown, and another time can be chosen.
  await backend.answer({ path: `${leads}/bookSlot`, status: 400, body: { message: 'This time is taken' } });
  // The refusal leaves the screen open for another choice, which the next booking relies on.
  await bookFirst(app, 'Schedule Call');
  await expect(page.getByText('This time is taken')).toBeVisible();
  // The answer to this booking is lost, though the call is booked.
  await backend.answer({ path: `${leads}/bookSlot`, dropAfter: true });
  // The backend has this booking but the page never gets the reply, so the confirmation must
  // appear in spite of a failed request.
  const chip = await bookFirst(app, 'Schedule Call');
  await expect(page.getByText(/^Call scheduled at/)).toBeVisible();
  // Cut down to the last request, because the refused booking went to the same path.
  const sent = await booking((await backend.requests(`${leads}/bookSlot`)).slice(-1));
  // The start is anchored and a space must follow, so '2:30' can't pass for a chip that says
  // '12:30 pm'.
  expect(chip).toMatch(new RegExp(`^${sent.chip} `));
  await app.press('Continue to homepage');

  await openTab(app);
  await expect(page.getByText('Slot booked').last()).toBeVisible();
  await pressTile(app, 'Health');
  await expect(page.getByText('Your request is in progress!')).toBeVisible();
});

test('the lead of an own car says nothing of a new one that was looked at before', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await openTab(app);
  await pressTile(app, 'Car');
  await app.press('Insure your new car');
  await app.press('Select Make');
  await page.getByRole('radio', { name: 'Samrat' }).click();
  await expect(page.getByText('Select Model', { exact: true }).last()).toBeVisible();
  // Goes back from the models to the makes, to check that the make can be changed halfway. The
  // picks after it are make, model and the first variant.
  await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
  await page.getByRole('radio', { name: 'Tarka' }).click();
  await page.getByRole('radio', { name: 'Bela' }).click();
  await page.getByRole('radio').first().click();
  const model = page.getByRole('button', { name: 'Model: Bela' });
  await expect(model).toBeVisible();
  await app.back();
  await app.press('Insure your new car');
  // The new car is still remembered after leaving its form. Without that, its absence from the own
  // car's lead further down would prove nothing.
  await expect(model).toBeVisible();
  await app.back();

  const number = page.getByLabel('Registration number');
  await number.fill('KA-03-MW-7712');
  // The field reshapes what is put in: hyphens become spaces.
  await expect(number).toHaveValue('KA 03 MW 7712');
  await number.fill('');
  // Typed key by key, so that the reshaping runs after every character. The last group has only
  // three digits, which makes the number invalid.
  await number.pressSequentially('mh02ab393');
  await app.press('Get quote');
  await expect(page.getByText('Please enter a valid vehicle number')).toBeVisible();
  // Moves the caret behind the reshaped text, so that the missing digit lands at the end.
  await number.press('End');
  await number.pressSequentially('3');
  await app.press('Get quote');

  await bookFirst(app, 'Schedule Call');
  await expect(page.getByText(/^Call scheduled at/)).toBeVisible();
  // The first logged lead is already the completed one, so the invalid number was never sent. It
  // goes out in capitals and without the spaces that the field shows.
  const [lead] = bodies(await backend.requests('/lead/vantiro/saveInsuranceLeads'));
  expect(lead).toMatchObject({ category: 'Car', registrationNumber: 'MH02AB3933' });
  // Needs a check of its own, as toMatchObject lets extra fields pass.
  for (const field of ['make', 'model', 'variant']) expect(lead).not.toHaveProperty(field);
  const [slots] = await backend.requests(`${leads}/getSlotsForBooking`);
  // Query values arrive as text, hence 'true' in quotes.
  expect(slots?.query.forMotor).toBe('true');
});

test('of two own cars the call is about the one tapped last', async ({ app, page, backend }) => {
  await app.startAs('9000000004'); // Farida
  await app.open('HotLeadDeeplink', { category: 'Car' });
  // Slow enough for the second car to be tapped while the save of the first is still running.
  await backend.answer({ path: '/lead/vantiro/saveInsuranceLeads', delay: 1500 });
  await app.press('Insure Tarka Oro');
  await app.press('Insure Samrat Yatri');
  // Looks at the parent of the caption, where the details of the request stand, for the number of
  // the car tapped last.
  await expect(page.getByText('Your open request').locator('..')).toContainText('MH12VF6120');
});

test('an open request is named where its call is chosen, and can be answered anew', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  await openTab(app);
  // Waits until the number is visible on the next screen, so that a step back afterwards doesn't
  // leave too early.
  const ask = async (number: string) => {
    await page.getByLabel('Registration number').fill(number);
    await app.press('Get quote');
    await expect(page.getByText(number).filter({ visible: true })).toBeVisible();
  };
  await pressTile(app, 'Bike');
  await ask('KA05NB4821');
  await app.back();
  await pressTile(app, 'Bike');
  await expect(page.getByText('KA05NB4821')).toBeVisible();
  await app.press('Change your request');
  // Each group may be followed by any one character or none, so the number matches with or without
  // its spaces.
  await expect(page.getByLabel('Registration number')).toHaveValue(/KA.?05.?NB.?4821/);
  // The list of requests comes late, and still names the former vehicle.
  await backend.answer({ path: `${leads}/bookings`, delay: 2000 });
  await page.getByLabel('Registration number').fill('MH12QR9085');
  await app.press('Get quote');
  // The screen has to name the new vehicle at once, though the delayed list would still give the
  // old one.
  const request = page.getByText('Your open request').locator('..');
  await expect(request).toContainText('Bike Insurance');
  await expect(request).toContainText('MH12QR9085');
  await bookFirst(app, 'Schedule Call');
  await expect(page.getByText(/^Call scheduled at/)).toBeVisible();

  // The refusal of another request stays off a screen that has nothing to do with it.
  const save = '/lead/vantiro/saveInsuranceLeads';
  await app.open('HotLeadDeeplink', { category: 'Bike' });
  await backend.answer({ path: save, delay: 1000 });
  // The form of the earlier visit may still be in the page, so the visible field is picked.
  await page.getByLabel('Registration number').filter({ visible: true }).fill('KA05NB4821');
  await app.press('Get quote');
  await app.open('SosNavigator', { screen: 'SosHomeScreen' });
  // Waiting for this message first shows that the refusal has arrived. Only then does the absence
  // of the other text mean anything.
  await expect(page.getByText('You have asked for bike insurance already. Our expert will call you.')).toBeVisible();
  await expect(page.getByText('Your Request Is Already in Progress!')).toHaveCount(0);
});

test('a missed call is moved, to a time of this visit', async ({ app, page, backend }) => {
  await app.startAs(lakshmi);
  await openTab(app);
  // The way into rescheduling from the list; the tile is tried as a second way further down.
  await page.getByText('Reschedule call').last().click();
  await expect(page.getByRole('slider', { name: 'Day' })).toBeVisible();
  await app.back();
  // The tile leads there too, as no call is booked.
  await pressTile(app, 'Term');
  await expect(page.getByRole('slider', { name: 'Day' })).toBeVisible();
  // The advisers for vehicles have times of their own, which a link has shown meanwhile.
  await page.evaluate(() => window.vantiro.link('vantiro://hl/Bike'));
  await page.getByRole('textbox', { name: 'Registration number' }).filter({ visible: true }).fill('MH12QR9085');
  await app.press('Get quote');
  await expect(page.getByRole('slider', { name: 'Day' }).filter({ visible: true })).toBeVisible();
  await app.back();
  await expect(page.getByRole('heading', { name: 'Term' })).toBeVisible();
  await expect(page.getByRole('slider', { name: 'Day' }).filter({ visible: true })).toBeVisible();
  await app.back();

  // The store holds the times of the last visit, which may have passed.
  await backend.answer({ path: `${leads}/getSlotsForBooking`, status: 500 });
  await page.getByText('Reschedule call').last().click();
  await app.press('Retry');
  // The answer finds the user on another screen; the times are gone when they are back.
  const moved = `${leads}/rescheduleBooking`;
  await backend.answer({ path: moved, delay: 500 });
  await bookFirst(app, 'Schedule Call');
  await app.open('FastagHome');
  // Polls the backend's log instead of the screen, because the user is elsewhere when the answer
  // comes. Until the request is logged the status is undefined, and the poll goes on.
  await expect.poll(async () => (await backend.requests(moved))[0]?.status).toBe(200);
  await app.back();
  await expect(page.getByText(/^Call scheduled at/)).toBeVisible();
  // The new time must belong to the lead whose call was missed, not to the vehicle form opened in
  // between.
  expect(await booking(await backend.requests(moved))).toMatchObject({ leadId: 1102 });
});

test('a request for help is confirmed once', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  const open = () => app.dispatch('homeReducer/stateChange', { touModalVisible: true });
  // The first load of the categories fails, so the sheet must recover through Retry before one can
  // be chosen.
  await backend.answer({ path: `${support}/getCategories`, status: 500 });
  await open();
  await app.press('Retry');
  await app.press('Claim support');
  const text = page.getByPlaceholder('Write your query here...');
  // The limit is 1000 characters, so 1001 is one too many, and the message names exactly that
  // excess.
  await text.fill('x'.repeat(1001));
  await expect(page.getByText('Limit exceeded, reduce 1 characters')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Call me' })).toBeDisabled();
  await text.fill('My claim was refused');

  // The failure is told by the body, with its own status and null data. The text has to stay, as
  // it is sent again without retyping.
  await backend.answer({ path: `${support}/createLead`, body: { status: 1, message: 'Later', data: null } });
  await app.press('Call me');
  await expect(page.getByText('Please try again')).toBeVisible();
  await expect(text).toHaveValue('My claim was refused');
  await app.press('Call me');
  await expect(page.getByText(/^We have noted down your request/)).toBeVisible();
  await app.press('Done');

  // The answer comes while the next request is being written.
  await open();
  await app.press('Policy renewal');
  await text.fill('Which one is cheaper?');
  await backend.answer({ path: `${support}/createLead`, delay: 2000 });
  await app.press('Call me');
  // Leaves while the request is running and starts another draft in the same category, the case
  // where a late answer could wipe the wrong text.
  await app.back();
  await open();
  await app.press('Policy renewal');
  await text.fill('Which one is better?');
  await expect.poll(async () => (await backend.requests(`${support}/createLead`)).at(-1)?.status).toBe(200);
  await expect(text).toHaveValue('Which one is better?');
  await app.press('Call me');
  await expect(page.getByText(/^We have noted down your request/)).toBeVisible();
  await app.press('Done');

  // An answer that is lost doesn't file the request twice, and an empty text isn't sent again.
  await open();
  await app.press('General advice');
  // The fetch lets the request reach the backend, and the abort then withholds the reply, so the
  // page sees a failure for a request that was filed. The route stays in force for the rest of the
  // test.
  await page.route(/createLead/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await app.press('Call me');
  await expect(page.getByText(/^We have noted down your request/)).toBeVisible();
  await app.press('Done');
  await open();
  await app.press('General advice');
  // The request without text has gone through once, so the same category now needs some text
  // before it can be sent.
  await expect(page.getByRole('button', { name: 'Call me' })).toBeDisabled();
});

test('a link opens the form of its category, once everything has come', async ({ app, page, backend }) => {
  await app.startAs(people.full);
  // The form takes answers from the profile, so it can't open until the retry has loaded it.
  await backend.answer({ path: '/user/vantiro/getUserProfile', status: 500 });
  await app.open('HotLeadDeeplink', { category: 'Term' });
  await app.press('Retry');
  const income = page.getByRole('button', { name: 'Annual income: 10-15 lakhs' });
  await expect(income).toBeVisible();

  // Another lead may be begun above this form. The same link again leads back to the form itself.
  await income.click();
  await page.getByRole('radio', { name: '5-10 lakhs' }).click();
  const answered = page.getByRole('button', { name: 'Annual income: 5-10 lakhs' });
  await app.open('HotLeadDeeplink', { category: 'Car' });
  await expect(page.getByText('Insurance for your car')).toBeVisible();
  await app.back();
  await expect(answered).toBeVisible();
  // Must return to the form already open. If a second copy were put on top, the single step back
  // below would end on the first one and not on the dashboard.
  await app.open('HotLeadDeeplink', { category: 'Term' });
  await expect.poll(app.route).toBe('HotLeadQuestionaireHome');
  await expect(answered).toBeVisible();
  await app.back();
  await expect.poll(app.route).toBe('Dashboard/DashboardHome');

  await app.open('HotLeadDeeplink', { category: 'term' });
  await expect(page.getByText('Get Insured')).toBeVisible();
});
