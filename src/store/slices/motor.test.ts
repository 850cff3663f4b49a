/*
 * Tests the motor reducer, and one action of the home reducer, as pure functions: a state and an
 * action go in, and the resulting state is compared, with no store involved. `apply` lays a few
 * fields over the initial state, so a case names only what it depends on.
 */
import { homeAction, homeReducer } from './home';
import { type MotorState, motorAction, motorReducer } from './motor';

/**
 * No reducer handles this action, so the slice answers with its initial state, which it doesn't
 * export.
 */
const initial = motorReducer(undefined, { type: '' });
const apply = (state: Partial<MotorState>, change: ReturnType<(typeof motorAction)[keyof typeof motorAction]>) =>
  motorReducer({ ...initial, ...state }, change);

test('a change copies the known fields that have a value, null included', () => {
  const state = { ...initial, selectVehicleId: 1, carouselData: {}, lastAllMotorLoaded: 5 };
  const change = { selectVehicleId: undefined, carouselData: null, lastAllMotorLoaded: 0, somethingElse: 1 };
  // `selectVehicleId` stays 1 because undefined is skipped, while null and 0 count as values and
  // are copied. The unknown key is dropped, and the time set to 0 leaves a mark.
  expect(motorReducer(state, motorAction.stateChange(change))).toEqual({
    ...state,
    carouselData: null,
    lastAllMotorLoaded: 0,
    marked: { lastAllMotorLoaded: true },
  });
});

test('the sync data changes its own fields of the home only', () => {
  const home = homeReducer(undefined, homeAction.saveCarouselPendingData({ storyData: [{}], lastLayoutLoaded: 7 }));
  expect(home).toMatchObject({ storyData: [], lastLayoutLoaded: 7 });
});

describe('vehicles', () => {
  // Shared by several tests, which works because the reducers change Immer drafts and not this
  // object.
  const vehicleDetailsResponse = { vehicleDetailsList: [{ id: 1, isNewVehicle: true }, { id: 2 }] };

  test('a known one is replaced in its place, a new one appended, and either selected', () => {
    // The string '1' matches the number 1, and the old entry is replaced whole, so `isNewVehicle`
    // is gone.
    const replaced = apply({ vehicleDetailsResponse }, motorAction.addVehicle({ id: '1', make: 'A' }));
    expect(replaced.vehicleDetailsResponse?.vehicleDetailsList).toEqual([{ id: '1', make: 'A' }, { id: 2 }]);
    // Starts from a null response, so the reducer has to create the list.
    const first = apply({}, motorAction.addVehicle({ id: 3 }));
    expect(first).toMatchObject({ selectVehicleId: 3, vehicleDetailsResponse: { vehicleDetailsList: [{ id: 3 }] } });
    expect(first.lastAllMotorLoaded).toBeGreaterThan(0);
  });

  test.each([
    ['an empty reply', motorAction.addVehicle(undefined)],
    ['a vehicle seen before', motorAction.markVehicleSeen([2])],
    ['a reminder without a vehicle', motorAction.setPUCReminderData({ is7Days: true })],
    ['a challan that is not listed', motorAction.markChallanPaid({ challan: { id: 1 }, vehicleId: 1 })],
  ])('%s changes nothing', (_, change) => {
    const state = { ...initial, vehicleDetailsResponse };
    // `toBe` asks for the very same object, so a reducer that merely moved `lastAllMotorLoaded`
    // would fail. Immer returns the old state when a draft wasn't changed.
    expect(motorReducer(state, change)).toBe(state);
  });

  test('a reminder is laid over the certificate', () => {
    const list = [{ id: 1, pucDetails: { isPuccActive: true } }];
    const state = apply(
      { vehicleDetailsResponse: { vehicleDetailsList: list } },
      motorAction.setPUCReminderData({ vehicleId: 1, is7Days: true }),
    );
    // The old field survives, and the whole payload lands here, `vehicleId` included.
    expect(state.vehicleDetailsResponse?.vehicleDetailsList?.[0]?.pucDetails).toEqual({
      isPuccActive: true,
      vehicleId: 1,
      is7Days: true,
    });
  });
});

// The three outcomes for a listed vehicle: its entry is removed, kept or replaced.
test.each([
  ['without data', {}, []],
  ['without data while its issuer was asked', { filteredFastagResponse: { vehicleId: 1 } }, [{ vehicleId: 1 }]],
  ['with data', { data: { vehicleId: 1, currentBalance: 5 } }, [{ vehicleId: 1, currentBalance: 5 }]],
])('a FASTag reply %s', (_, payload, expected) => {
  const change = motorAction.refreshFastTagDetails({ vehicleId: 1, ...payload });
  expect(apply({ fastagDetailsResponse: [{ vehicleId: 1 }] }, change).fastagDetailsResponse).toEqual(expected);
});
