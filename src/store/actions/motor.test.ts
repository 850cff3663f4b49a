import {
  callAddNewVehicleApi,
  callDeleteVehicleApi,
  callGetAllMotorDetailsApi,
  callGetFuelPricesApi,
  callManualPolicyMappingAfterAddUpdateApi,
  callRefreshVehicleApi,
  callUpdateMotorCoverageApi,
} from '@/api';
import { reply } from '@/api/testReply';
import { action, store } from '..';
import { motorAction } from '../slices/motor';
import {
  addVehicleAsyncAction,
  deleteVehicleAsyncAction,
  fetchVehicleFastTagAsyncAction,
  getAllMotorDetailsAsyncAction,
  getFuelPricesAsyncAction,
  initiateMotorPolicyAddEditAction,
  manualPolicyMappingAfterAddUpdateAsyncAction,
  refreshVehicleAsyncAction,
  setFoundVehiclesInAddFlow,
  updatePolicyCoversAsyncAction,
} from './motor';

jest.mock('@/api', () => ({
  callAddNewVehicleApi: jest.fn(),
  callDeleteVehicleApi: jest.fn(),
  callGetAllMotorDetailsApi: jest.fn(),
  callGetFuelPricesApi: jest.fn(),
  callManualPolicyMappingAfterAddUpdateApi: jest.fn(),
  callRefreshVehicleApi: jest.fn(),
  callUpdateMotorCoverageApi: jest.fn(),
}));
jest.mock('@/api/appNotification');

const vehicles = () => store.getState().motorState.vehicleDetailsResponse?.vehicleDetailsList?.map(({ id }) => id);
const hold = (...vehicleDetailsList: object[]) =>
  store.dispatch(
    motorAction.stateChange({ selectVehicleId: 1, vehicleDetailsResponse: { vehicleDetailsList } } as never),
  );

beforeEach(() => {
  store.dispatch(motorAction.reset());
});

test('a deleted vehicle does not come back with a load that began before', async () => {
  const allWith = (...ids: number[]) =>
    reply({ vehicleDetailsResponse: { vehicleDetailsList: ids.map((id) => ({ id })) } });
  let answer: (late: ReturnType<typeof allWith>) => void = () => undefined;
  jest
    .mocked(callGetAllMotorDetailsApi)
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
    .mockResolvedValueOnce(allWith(2));
  jest.mocked(callDeleteVehicleApi).mockResolvedValue(reply(null));
  hold({ id: 1 }, { id: 2 });
  const load = getAllMotorDetailsAsyncAction();
  await expect(deleteVehicleAsyncAction(1)).resolves.toBe(false);
  answer(allWith(1, 2));
  await load;
  expect(vehicles()).toEqual([2]);
  await expect(deleteVehicleAsyncAction(2)).resolves.toBe(true);
});

test('a policy can’t be linked to a vehicle that another phone has deleted, and only that ends the form', async () => {
  const refusal = { message: 'refused', response: { status: 400, statusText: '' } };
  jest.mocked(callManualPolicyMappingAfterAddUpdateApi).mockRejectedValue(refusal);
  const left = { vehicleDetailsResponse: { vehicleDetailsList: [{ id: 2 }] } };
  jest.mocked(callGetAllMotorDetailsApi).mockResolvedValue(reply(left));
  hold({ id: 1 }, { id: 2 });
  const link = (vehicleId: number) => manualPolicyMappingAfterAddUpdateAsyncAction({ policyId: 5, vehicleId });
  await expect(link(1)).resolves.toBe(false);
  await expect(link(2)).rejects.toBe(refusal);
});

test('a reply that lacks the vehicles takes none away, and one that lacks the covers lets none be saved', async () => {
  const lacking = reply({ vehicleDetailsResponse: null, vehiclePolicyDetailsResponse: null });
  jest.mocked(callGetAllMotorDetailsApi).mockResolvedValue(lacking as never);
  await getAllMotorDetailsAsyncAction();
  // Null would mean that they are still being loaded.
  expect(store.getState().motorState.vehicleDetailsResponse).toEqual({});
  hold({ id: 1 });
  await expect(updatePolicyCoversAsyncAction({ vehicleId: 1, policyId: 2 }, { 3: true })).rejects.toBeDefined();
  expect(callUpdateMotorCoverageApi).not.toHaveBeenCalled();
  expect(vehicles()).toEqual([1]);
});

test('asks nothing without a vehicle', async () => {
  await expect(fetchVehicleFastTagAsyncAction()).resolves.toBeUndefined();
});

test('the number of a new vehicle stays as it was typed', async () => {
  jest.mocked(callAddNewVehicleApi).mockResolvedValue(reply({ rcNumber: 'DL01AB1234', isDeletedVehicle: true }));
  store.dispatch(action.motorAddAction.changeRCNumber('DL 01 AB 1234'));
  await addVehicleAsyncAction('DL01AB1234');
  expect(store.getState().motorAddState).toMatchObject({ rcNumber: 'DL 01 AB 1234', isDeletedVehicle: true });
});

test('of two look-ups the later one counts, whichever answers first', async () => {
  const answers: ((reply: never) => void)[] = [];
  jest.mocked(callAddNewVehicleApi).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const asked = [addVehicleAsyncAction('KA01'), addVehicleAsyncAction('KA02')];
  answers[1]!(reply({ vehicleDetails: { id: 2 } }));
  answers[0]!(reply({ vehicleDetails: { id: 1 } }));
  await Promise.all(asked);
  expect(store.getState().motorAddState.vehicleDetails).toEqual({ id: 2 });
});

test('a late reply for another month does not change the prices', async () => {
  const answers: ((reply: never) => void)[] = [];
  jest.mocked(callGetFuelPricesApi).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const place = { lat: 1, lng: 1 };
  const asked = [getFuelPricesAsyncAction({ ...place, month: 1 }), getFuelPricesAsyncAction({ ...place, month: 2 })];
  answers[1]!(reply({ selectedMonth: 'February' }));
  answers[0]!(reply({ selectedMonth: 'January' }));
  await Promise.all(asked);
  expect(store.getState().fuelState.selectedMonth).toBe('February');
});

test('a refreshed vehicle is selected, but a late one takes no user away from another', async () => {
  const selected = () => store.getState().motorState.selectVehicleId;
  hold({ id: 1 }, { id: 2 });
  jest.mocked(callRefreshVehicleApi).mockImplementation(async ({ vehicleId: id }) => reply({ id, make: 'New' }));
  await refreshVehicleAsyncAction(2);
  expect(selected()).toBe(2);

  const late = refreshVehicleAsyncAction(2);
  store.dispatch(motorAction.stateChange({ selectVehicleId: 1 }));
  await late;
  expect(selected()).toBe(1);
});

test.each([
  ['found', [{ isNewVehicle: true }, { confirmVehicleDetailsRequired: true }]],
  ['needsReview', [{ isNewVehicle: true, confirmVehicleDetailsRequired: true }, {}]],
  ['manual', [{}]],
])('the add flow starts as "%s"', (addType, list) => {
  hold(...list.map((vehicle, id) => ({ id, ...vehicle })));
  setFoundVehiclesInAddFlow();
  expect(store.getState().motorAddState).toMatchObject({ addType, vehiclesList: { length: list.length } });
});

describe('the policy form of a vehicle', () => {
  const form = () => store.getState().addPolicyState;

  test.each([
    ['TWO_WHEELER', 12, 'Bike'],
    [undefined, 11, 'Car'],
    ['TRACTOR', 11, 'Car'],
  ])('for the type %s', (vehicleType, subCategoryId, subCategory) => {
    hold({ id: 1, rcNumber: 'X', vehicleType });
    initiateMotorPolicyAddEditAction('fresh');
    expect(form().policyDetails).toMatchObject({
      categoryId: 3,
      category: 'Motor',
      subCategoryId,
      subCategory,
      motor: { registrationNumber: 'X' },
    });
  });

  test('takes over what is known of a policy that is not in the portfolio yet', () => {
    hold({ id: 1, rcNumber: 'X', ownerName: 'Asha', familyMemberId: 9 });
    initiateMotorPolicyAddEditAction('edit', 1, {
      enableAddPolicyFlow: true,
      insurerName: 'Insurer',
      policyNumber: 'P1',
      policyExpiryDate: '2027-01-01',
      movePolicyCoverTypeTo: 'COMPREHENSIVE',
    });
    expect(form().policyDetails).toMatchObject({
      policyNumber: 'P1',
      endDate: '2027-01-01',
      coverType: 'COMPREHENSIVE',
      insurerDetails: { name: 'Insurer' },
      insuredDetails: [{ name: 'Asha', fkFamilyMemberId: 9, isInsured: true, isPrimaryInsured: true }],
    });
    expect(form().movePolicyType).toBe('COMPREHENSIVE');
  });
});
