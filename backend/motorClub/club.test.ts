/** @jest-environment node */
import { backend, control, signIn } from '../testBackend';

const path = '/policy/vantiro/motorclub';

test('a document sent in for a vehicle waits there, and the app is asked once to reload', async () => {
  const mobileNumber = '9000000002';
  const person = await signIn(mobileNumber);
  // Reading this has a side effect: the route clears the reload flag, so the number of calls
  // matters in the test below.
  const news = async () => (await person.get(`${path}/getCarouselData`)).data;
  const policies = async (vehicle: number) => {
    const { vehiclePolicyDetailsResponse } = (await person.get(`${path}/getAllMotorDetails`)).data;
    const entry = vehiclePolicyDetailsResponse.find(({ vehicleId }: { vehicleId: number }) => vehicleId === vehicle);
    return entry.vehiclePolicyDetailsList;
  };

  const form = new FormData();
  form.append('policyDoc', new Blob(['%PDF-1.4'], { type: 'application/pdf' }), 'car.pdf');
  // The query ties the upload to vehicle 502, which is how the found policy later reaches it.
  const { documentId } = (await person.post('/policy/vantiro/uploadPolicyDoc?motorVehicleId=502', { form })).data;
  await person.post('/policy/vantiro/confirmUpload', { body: { documentIds: [documentId] } });
  expect(await news()).toMatchObject({ carousels: [{ vehicleId: 502, syncState: 'IN_PROGRESS' }] });

  // One call is not the end of the import: it takes both before the policy is there and the
  // carousel is empty.
  await control('import', { mobileNumber });
  await control('import', { mobileNumber });
  // The first read reports the news and clears it, so the second has to say false.
  expect(await news()).toMatchObject({ carousels: [], refreshAllVehicleData: true });
  expect(await news()).toMatchObject({ refreshAllVehicleData: false });
  // The expired policy 552 stays, and the found one stands behind it, marked as not added yet.
  expect(await policies(502)).toEqual([
    expect.objectContaining({ id: 552, isPolicyExpired: true }),
    expect.objectContaining({
      isUnAddedPolicy: true,
      policyWiseData: expect.objectContaining({ source: 'ManualUpload' }),
    }),
  ]);
  // Vehicle 501 must not receive the policy that was found for 502.
  expect(await policies(501)).toEqual([expect.not.objectContaining({ isUnAddedPolicy: true })]);
});

test('alerts and a deletion are kept, and nobody deletes the vehicle of another', async () => {
  const person = await signIn('9000000002');
  const other = await signIn('9000000004');
  // Vehicles are looked up in the caller's account alone, so 501 does not exist for this person.
  expect(await other.post(`${path}/deleteVehicle?vehicleId=501`)).toMatchObject({ status: 400 });

  // Only one of the alert groups is sent. The check on the challan alerts below shows that the
  // others survive.
  await person.post(`${path}/setAlertConfigs`, { body: { puccAlertConfig: { isEmailAlertEnabled: false } } });
  expect(await person.post(`${path}/deleteVehicle?vehicleId=501`)).toMatchObject({ status: 200 });
  // After the restart the answers have to come from what was saved.
  await backend.restart();
  const { vehicleDetailsResponse, alertConfigs, ...rest } = (await person.get(`${path}/getAllMotorDetails`)).data;
  expect(vehicleDetailsResponse.vehicleDetailsList).toEqual([expect.objectContaining({ id: 502 })]);
  expect(rest).toMatchObject({ vehiclePolicyDetailsResponse: [{ vehicleId: 502 }], fastagDetailsResponse: [] });
  expect(alertConfigs).toMatchObject({
    puccAlertConfig: { isEmailAlertEnabled: false },
    challanAlertConfig: { isEmailAlertEnabled: true },
  });
});
