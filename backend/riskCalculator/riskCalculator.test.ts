/** @jest-environment node */
import { send, signIn } from '../testBackend';
import { coverOf } from './covers';

const leads = '/lead/vantiro/onboardingRALeadsSave';

// Follows one new user through three calls whose order matters: the skipped calculation, the saved
// drop page, and the lead that completes the sign-up.
test('a user who skips the questions has no risk and no report, and has signed up once the request is there', async () => {
  const mobileNumber = '9812345670';
  const person = await signIn(mobileNumber);
  // A function rather than a value, because the resume page is asked for twice and has to differ
  // after the lead.
  const resumed = async () =>
    (await send('GET', `/user/vantiro/resumeJourneyDetails?mobileNumber=${mobileNumber}`)).data;

  const skipped = await person.post('/policy/vantiro/calculator/calculate?onBoardingFlow=true&nivoraSkip=true', {
    body: { personalDetails: { annualIncome: 0, monthlyExpenditure: 0 }, familyDetails: null, nivoraSkip: true },
  });
  expect(skipped.data).toMatchObject({ termCoverResponse: expect.any(Object) });
  expect(skipped.data).not.toHaveProperty('riskLevel');
  await person.post('/user/vantiro/saveOnBoardingDetails', { body: { mobileNumber, dropPage: 'Nivora_Report_Page' } });
  expect(await resumed()).toMatchObject({ resumePage: 'HotLeads_Page' });

  const body = { leadSource: 'Onboarding Hot Lead', productList: ['Term Insurance'] };
  // `isSlotBooked` is a text, so a boolean false would fail here.
  expect((await person.post(leads, { body })).data).toEqual({ leadId: expect.any(Number), isSlotBooked: 'false' });
  expect(await resumed()).toMatchObject({ resumePage: 'HomePage' });
});

// The test books no call itself, so it depends on this number's account already having one.
test('a request says that a call is booked already', async () => {
  const lakshmi = await signIn('9000000006');
  const body = { leadSource: 'Nivora Leads', productList: ['Health Insurance'] };
  expect((await lakshmi.post(leads, { body })).data).toMatchObject({ isSlotBooked: 'true' });
});

// `held` is compared with a need of 100, and the rest of the row is what `coverOf` must return.
// The third row fixes a tolerance: 91 held already counts as 100 percent with nothing extra
// required.
test.each([
  { held: 0, coveragePercent: 0, extraCoverageRequired: 100, riskLevel: 'NO_COVERAGE' },
  { held: 60, coveragePercent: 60, extraCoverageRequired: 40, riskLevel: 'RISK' },
  { held: 91, coveragePercent: 100, extraCoverageRequired: 0, riskLevel: 'NO_RISK' },
  { held: 1600, coveragePercent: 100, extraCoverageRequired: 0, riskLevel: 'OVER_INSURED' },
])('the figures of a cover agree with its advice: $riskLevel', ({ held, ...figures }) =>
  expect(coverOf('termCoverResponse', 100, held)).toMatchObject(figures),
);
