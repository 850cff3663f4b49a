/** @jest-environment node */
import { backend, signIn } from '../testBackend';

test('the variant of a plan and the nominee of a corporate policy stay as chosen', async () => {
  const person = await signIn('9000000002');
  const plan = { policyId: 402, portfolioBelongsTo: 'self' };
  const explanation = async () => (await person.post('/policy/vantiro/plan/getKyp', { body: plan })).data;
  const choose = (selectedPlanVariant: string) =>
    person.post('/policy/vantiro/plan/updatePlanVariant', { body: { ...plan, selectedPlanVariant } });
  expect(await explanation()).not.toHaveProperty('planVariant');
  expect(await choose('Gold')).toMatchObject({ status: 200 });
  expect(await choose('Tin')).toMatchObject({ status: 400 });

  const employee = await signIn('9000000006');
  const nominees = async () => {
    const { groupPolicyData } = (await employee.get('/policy/vantiro/pdmsFullSummary')).data;
    return groupPolicyData.productTypeWiseData[0].policyWiseData[0].nomineeDetails;
  };
  expect(await nominees()).toBeNull();
  await employee.post('/policy/vantiro/groupPolicy/addNominee?familyMemberId=331&policyId=1651');

  await backend.restart();
  expect(await explanation()).toMatchObject({ planVariant: 'Gold' });
  expect(await nominees()).toEqual([expect.objectContaining({ fullName: 'Revathi Narayanan', relation: 'Mother' })]);
});

test('a missed call is booked anew, at a time that nobody else gets then', async () => {
  const path = '/lead/vantiro/support/portfolioReview';
  const person = await signIn('9000000004');
  const details = async () => (await person.get(`${path}/getPortfolioReviewDetails`)).data;
  expect(await details()).toEqual({ clientEligible: true, rescheduleCall: true, scheduledCallDetails: null });

  const [{ date: slotDate, slotDetails }] = (await person.get(`${path}/getSlotsForBooking`)).data.allSlots;
  const { available, ...free } = slotDetails.find((slot: { available: boolean }) => slot.available);
  const body = { slotDate, ...free };
  expect(await person.post(`${path}/rescheduleBooking`, { body })).toMatchObject({ status: 200 });
  const callStartDateTime = `${slotDate}T${free.slotStartTime}:00`;
  expect(await details()).toMatchObject({ rescheduleCall: false, scheduledCallDetails: { callStartDateTime } });

  const other = await signIn('9000000002');
  expect(await other.post(`${path}/bookSlot`, { body })).toMatchObject({ status: 400 });
  expect((await other.get(`${path}/getPortfolioReviewDetails`)).data.scheduledCallDetails).toBeNull();
});
