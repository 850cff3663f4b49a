/** @jest-environment node */
import type { VehiclePolicies, VehiclePolicyRecord } from '../../src/api/types/motorClub';
import { isoDay } from '../days';
import { backend, control, signIn } from '../testBackend';

const path = '/policy/vantiro/motorclub';

type Person = Awaited<ReturnType<typeof signIn>>;

/**
 * Reads the list afresh through the API at each call. It throws if the person does not have the
 * vehicle.
 */
async function policiesOf(person: Person, vehicle: number): Promise<VehiclePolicyRecord[]> {
  const { vehiclePolicyDetailsResponse: all } = (await person.get(`${path}/getAllMotorDetails`)).data;
  return all.find(({ vehicleId }: VehiclePolicies) => vehicleId === vehicle).vehiclePolicyDetailsList;
}

// The two rows take different ways through the mapping. The first names policy 1404, which exists
// already; the second sends no `policyId` and is matched by its number, KG-BIKE-64870. The last
// value is the link id that has to survive.
test.each([
  ['corrected by the one that was found', 2001, { policyId: 1404, subCategoryId: 11 }, 2051],
  ['completed', 2004, { policyNumber: 'KG-BIKE-64870', insurerId: 105, subCategoryId: 12, endDate: isoDay(170) }, 2054],
])('a policy is %s', async (_, vehicleId, known, id) => {
  const person = await signIn('9000000004');
  // This has to be read before the mapping, which replaces the entry whose facts are compared
  // below.
  const found = (await policiesOf(person, vehicleId)).at(-1);
  // `known` comes last, so the second row overrides the number and the insurer given here.
  const body = { policyNumber: 'DS-CAR-704418', insurerId: 104, premium: '18500', ...known };
  const { policyId } = (await person.post('/policy/vantiro/addOrUpdate', { body })).data;
  // Saving puts the policy into the portfolio; this second request links it to the vehicle.
  await person.post(`${path}/addUpdateManualPolicyMapping`, { body: { policyId, vehicleId } });
  const policies = await policiesOf(person, vehicleId);
  const { policyNumber, policyExpiryDate, policyCoverType } = found!;
  // An exact list of one also proves that the found entry did not stay behind as a duplicate.
  expect(policies).toEqual([expect.objectContaining({ id, policyNumber, policyExpiryDate, policyCoverType })]);
  // The premium was typed as the text 18500 and comes back as a number: the takeover leaves it
  // alone.
  expect(policies[0]).toMatchObject({ policyWiseData: { policyId, premium: 18_500 } });
  expect(policies[0]).not.toHaveProperty('movePolicyCoverTypeTo');
});

test('what an import found is taken beside last year’s policy, with the covers that the user names', async () => {
  const mobileNumber = '9000000002';
  const person = await signIn(mobileNumber);
  const form = new FormData();
  form.append('policyDoc', new Blob(['%PDF-1.4'], { type: 'application/pdf' }), 'bike.pdf');
  const { documentId } = (await person.post('/policy/vantiro/uploadPolicyDoc?motorVehicleId=502', { form })).data;
  await person.post('/policy/vantiro/confirmUpload', { body: { documentIds: [documentId] } });
  // The words only name the two steps for the reader; the requests are identical.
  for (const _ of ['fetched', 'analysed']) await control('import', { mobileNumber });

  // Stored links come before those that an import has found, hence last year's policy is first.
  const [last, found] = await policiesOf(person, 502);
  const link = `policyId=${found?.policyWiseData?.policyId}&vehiclePolicyMappingId=${found?.id}`;
  await person.post(`${path}/assignPolicyToVehicle?${link}`);
  // `policyId` carries the id of the link here, not that of the portfolio policy.
  await person.post(`${path}/updatePolicyCoverageDetails`, {
    body: { vehicleId: 502, policyId: found?.id, selectedCoverIds: ['passengers'] },
  });
  await backend.restart();
  const policies = await policiesOf(person, 502);
  expect(policies).toEqual([
    expect.objectContaining({ id: 552, policyNumber: last?.policyNumber, policyExpiryDate: last?.policyExpiryDate }),
    expect.objectContaining({ id: found?.id, isUnAddedPolicy: false }),
  ]);
  // Covers that the user did not name have to be inactive, whatever the policy type would give.
  expect(policies[1]?.coverageDetails?.filter(({ isCoverActive }) => isCoverActive)).toEqual([
    expect.objectContaining({ id: 'passengers' }),
  ]);
});
