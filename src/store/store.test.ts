/*
 * Runs the real reducers and thunks of the store against mocked API calls and notices. Tests of
 * reducers fold actions over the first state with `treeAfter` and leave the store alone, while
 * tests of thunks dispatch to the one shared store and read its state afterwards. Because that
 * store outlives a test, a logout empties it before each one. An outcome given to a mock stays
 * until another replaces it, so a test has to set the answers that it depends on.
 */
import type { ApiError, ApiResponse } from '@/api';
import * as api from '@/api';
import { appNotification } from '@/api/appNotification';
import { moveClock } from '@/common/clock';
import {
  action,
  addOrUpdateFamily,
  authCheckApi,
  couchAction,
  dataFor,
  editCumViewPolicyAction,
  fetchFamilyDashboardData,
  fetchFamilyData,
  fetchNearbyMaps,
  fetchUpcomingInsurancePaymentsFamily,
  getAllFamilyMembersActions,
  getPrivacyPolicyValue,
  getReferFriendValue,
  getSosMessageApi,
  hotLeadAction,
  onBoardQuestionApi,
  type RootState,
  store,
  supportCall,
  uploadCalculatorActions,
} from '.';
import type { Thunk } from './fetcher';
import { rootReducer } from './root';

/**
 * Both parts of the tree keep a `familyMemberId` beside their data, which lets one test run the
 * same steps on either.
 */
type MemberKey = 'familyDashboardData' | 'getfamilyInsurancePayment';

// Jest moves these mocks above the imports, so the store already gets them when it loads.
jest.mock('@/api/appNotification');
// A call that is not listed here stays real. A thunk that starts one more request therefore needs
// the name of that request in this list, and a listed call without an answer returns undefined.
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  ...Object.fromEntries(
    [
      'authCalling',
      'familyAddOrUpdate',
      'getFamilyData',
      'getFamilyDashboardData',
      'getFamilyRelation',
      'getNearbyMaps',
      'getPrivacyPolicyDetails',
      'getPushSOSMessageDetails',
      'onBoardQuesionCalling',
      'referFriendDetails',
      'support',
      'upcomingInsurancePaymentFamily',
    ].map((name) => [name, jest.fn()]),
  ),
}));

/**
 * Wraps the data twice, as the server does: `reply({ of: 1 }).data.data` is `{ of: 1 }`. The outer
 * status is that of HTTP, the inner one belongs to the body.
 */
const reply = (data: unknown) => ({ status: 200, statusText: '', data: { status: 1, data } }) as ApiResponse<never>;
/**
 * The two messages differ on purpose of the checks: a notice with "Not this one" came from the
 * server's body, and an error with "Request failed" from the outer object.
 */
const refusal: ApiError = {
  response: { status: 400, statusText: '', data: { message: 'Not this one' } },
  message: 'Request failed',
};
/**
 * Refusals and lost connections go through here as well, because the thunks receive them as
 * resolved values. Exceptions are made with `mockRejectedValue` instead.
 */
const answer = (call: unknown, outcome: unknown) => (call as jest.Mock).mockResolvedValue(outcome);
/**
 * Taken before any test dispatches, as it is both the start of `treeAfter` and the state that
 * results are compared with.
 */
const initial = store.getState();
const treeAfter = (...actions: { type: string }[]) => actions.reduce<RootState>(rootReducer, initial);
/**
 * Compares by identity, so a reducer that returns an equal copy counts as changed. Only keys of
 * the first state are looked at.
 */
const changedKeys = (state: RootState) =>
  Object.keys(initial).filter((key) => state[key as keyof RootState] !== initial[key as keyof RootState]);

beforeEach(() => {
  // The logout empties the store through the root reducer.
  store.dispatch(action.authAction.logoutUser());
  // Forgets the recorded calls but keeps the outcomes, so counts and last calls concern the
  // current test alone.
  jest.clearAllMocks();
});

describe('the tree', () => {
  test('an action changes the slices that know it, and no others', () => {
    expect(changedKeys(treeAfter(action.getAvatar.getAvatarLoading()))).toEqual(['getAvatar']);
    // Identity matters here: an action that no slice knows must give back the very same root, not
    // an equal copy.
    expect(treeAfter({ type: 'nobody/knows' })).toBe(initial);
    // These have a name in common, and the operations of that name.
    expect(changedKeys(treeAfter(action.onBoardAction.loader()))).toEqual(['onBoardData', 'privacyPolicy']);
    expect(changedKeys(treeAfter(uploadCalculatorActions.setAge(40)))).toEqual(['uploadCalculator']);
    // The home, couch and motor actions have a `stateChange` too, yet only the lead may react to
    // this one.
    expect(changedKeys(treeAfter(hotLeadAction.stateChange({ bookedModalOpen: true })))).toEqual(['hotLeadState']);
    expect(
      treeAfter(hotLeadAction.stateChange({ bookedModalOpen: true }), couchAction.reset()).hotLeadState,
    ).toMatchObject({ bookedModalOpen: true });
  });

  test('the keys of a pair always hold the same', () => {
    const tree = treeAfter(
      getAllFamilyMembersActions.allFamilyMembersDetails({ status: 1, data: {} }),
      action.familySliceAction.fetchFamilyDataSuccess({ familyMemberList: [] }),
    );
    // Shows that the first action was really stored. Without this, the next check would also hold
    // for two keys that still share their first state.
    expect(tree.familyMembers.lastLoaded).toBeGreaterThan(0);
    expect(tree.getAllFamilyMembersSlice).toBe(tree.familyMembers);
    expect(tree.familyDashboard).toBe(tree.familyData);
    // The saved tree holds one of them.
    const { familyDashboard: _, ...saved } = tree;
    // An action that no slice handles is enough to fill in the missing key from its partner, and
    // with the same object, not a copy.
    expect(rootReducer(saved, { type: 'start' }).familyDashboard).toBe(tree.familyData);
  });

  test('a logout empties all of it', () => {
    const filled = treeAfter(
      action.homeAction.stateChange({ touCatSelected: 3 }),
      couchAction.stateChange({ visible: true }),
      uploadCalculatorActions.setAge(40),
    );
    // Makes sure that there is something to empty, or the check after it would prove nothing.
    expect(changedKeys(filled)).toHaveLength(3);
    expect(rootReducer(filled, action.authAction.logoutUser())).toEqual(initial);
  });
});

describe('thunks with more than a reply to store', () => {
  test('the data of one family member is never shown for another', async () => {
    const cases: [load: (id: number) => Thunk<unknown>, call: unknown, key: MemberKey][] = [
      [fetchFamilyDashboardData, api.getFamilyDashboardData, 'familyDashboardData'],
      [fetchUpcomingInsurancePaymentsFamily, api.upcomingInsurancePaymentFamily, 'getfamilyInsurancePayment'],
    ];
    for (const [load, call, key] of cases) {
      // Reads the store at the moment of the call, so the same helper serves before and after the
      // second load.
      const held = (id?: number) => dataFor<unknown>(store.getState()[key], id);
      answer(call, reply({ of: 1 }));
      await store.dispatch(load(1));
      expect(held(1)).toBeTruthy();
      answer(call, refusal);
      await store.dispatch(load(2));
      // The refused load for member 2 takes over the id and the error, although it brought no
      // data.
      expect(store.getState()[key]).toMatchObject({ familyMemberId: 2, error: 'Request failed' });
      // Member 1 still gets the data loaded for it, member 2 gets null instead of that data, and
      // so does a caller that names no member.
      expect([!!held(1), held(2), held()]).toEqual([true, null, null]);
    }
  });

  test('a saved member refreshes what depends on the family, a refused one changes nothing', async () => {
    answer(api.getFamilyRelation, reply({ availableRelations: ['Son'] }));
    // This photo and the load time of 5 are there to be cleared: they must survive both refusals
    // and go only with the successful save.
    store.dispatch(action.staticData.saveImageAvatar('photo'));
    store.dispatch(action.homeAction.stateChange({ lastDashboardLoaded: 5 }));

    answer(api.familyAddOrUpdate, refusal);
    await store.dispatch(addOrUpdateFamily({ name: 'A' }));
    expect(appNotification).toHaveBeenLastCalledWith('error', 'Not this one');
    expect(store.getState().staticData.ImageAvatar).toBe('photo');
    // There is no `response` in this outcome, so the notice has to fall back to the outer message.
    answer(api.familyAddOrUpdate, { message: 'Network Error' });
    // The thunk resolves with the failure and does not reject, so its caller can inspect the
    // result.
    expect(await store.dispatch(addOrUpdateFamily({ name: 'A' }))).toEqual({ message: 'Network Error' });
    expect(appNotification).toHaveBeenLastCalledWith('error', 'Network Error');
    expect(api.getFamilyRelation).not.toHaveBeenCalled();

    answer(api.familyAddOrUpdate, reply({ familyMemberId: 7 }));
    await store.dispatch(addOrUpdateFamily({ name: 'A' }));
    // Gives promises that are already settled one more turn, so that a relation load still under
    // way when the save resolves is stored before the state is read.
    await null;
    const { staticData, homeState, familyRelation, addOrUpdateFamily: saved } = store.getState();
    expect([staticData.ImageAvatar, homeState.lastDashboardLoaded]).toEqual([null, 0]);
    expect(saved.data).toEqual({ familyMemberId: 7 });
    // The relations sit under `payload`, as their slice wraps what it stores, while the saved
    // member above is stored bare.
    expect(familyRelation.data?.payload).toEqual({ availableRelations: ['Son'] });
  });

  test('a family load starts the relations and does not wait for them', async () => {
    // This promise never settles. If the family load waited for the relations, the dispatch below
    // would hang until the test timed out.
    (api.getFamilyRelation as jest.Mock).mockReturnValue(new Promise(() => {}));
    answer(api.getFamilyData, reply({ familyMemberList: [] }));
    await store.dispatch(fetchFamilyData());
    expect(store.getState().familyRelation.isLoading).toBe(true);
  });

  test('places are filed by their keyword, and the others stay', async () => {
    answer(api.getNearbyMaps, reply([{ id: 1, name: 'A' }]));
    await store.dispatch(fetchNearbyMaps(1, 2, 'hospital'));
    // The fourth argument replaces the keyword as the key: the places are stored under `PUC`, and
    // `car_repair` stays empty although it was searched for.
    await store.dispatch(fetchNearbyMaps(1, 2, 'car_repair', 'PUC'));
    // A null list is stored as an empty one, so readers of `ambulance` can rely on an array.
    answer(api.getNearbyMaps, reply(null));
    await store.dispatch(fetchNearbyMaps(1, 2, 'ambulance'));
    expect(store.getState().nearbyMaps.data).toEqual({
      hospital: [{ id: 1, name: 'A' }],
      PUC: [{ id: 1, name: 'A' }],
      ambulance: [],
      gas_station: [],
      car_repair: [],
    });
  });

  test('places near an earlier position do not replace those near the present one', async () => {
    const answers: ((value: unknown) => void)[] = [];
    // Each search is held open until its resolver is called, which lets the test choose the order
    // of the replies.
    (api.getNearbyMaps as jest.Mock).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
    // The searches start without waiting for each other. Their resolvers lie in `answers` in the
    // order of dispatch: 0 and 1 for the hospitals at latitudes 1 and 2, then 2 for the ambulance.
    const searches = [1, 2].map((lat) => store.dispatch(fetchNearbyMaps(lat, 0, 'hospital')));
    // Starts last, but under another keyword. If one search outdated all earlier ones, the newer
    // hospital reply would be lost as well.
    searches.push(store.dispatch(fetchNearbyMaps(1, 0, 'ambulance')));
    // Answers the newer hospital search first: `near` goes to resolver 1, then `far` to resolver
    // 0, which is outdated by then and must be dropped, and `ambulance` to resolver 2.
    for (const [index, name] of ['near', 'far', 'ambulance'].entries()) {
      answers[[1, 0, 2][index]!]!(reply([{ id: 1, name }]));
    }
    await Promise.all(searches);
    const { hospital, ambulance } = store.getState().nearbyMaps.data ?? {};
    expect([hospital, ambulance]).toMatchObject([[{ name: 'near' }], [{ name: 'ambulance' }]]);
  });

  test('the list of downtimes is stamped with the time of the app', async () => {
    // Shifts the app's clock by the distance to the start of 2040; months count from 0, so 0 is
    // January. A stamp taken from the system clock would show another year.
    moveClock(Date.UTC(2040, 0, 1) - Date.now());
    answer(api.authCalling, reply({ downtime: [] }));
    await store.dispatch(authCheckApi({ userToken: 'u', authToken: 'a' }));
    const { data, downtimeTimestamp } = store.getState().AuthCheck;
    expect(data?.data?.downtime).toEqual([]);
    // The clock runs on after the shift, so the pattern leaves room for up to ten seconds.
    expect(downtimeTimestamp).toMatch(/^2040-01-01T00:00:0\d\.\d{3}Z$/);
    // `beforeEach` does not touch the clock, so the shift is taken back here for the tests that
    // follow.
    moveClock(0);
  });

  test('two thunks pass on their exceptions; a refused alert resolves, for its screen to read', async () => {
    (api.onBoardQuesionCalling as jest.Mock).mockRejectedValue(refusal);
    await expect(store.dispatch(onBoardQuestionApi())).rejects.toBe(refusal);
    // Rejecting does not excuse the thunk from its slice: the loading has to end and the error has
    // to be stored as well.
    expect(store.getState().onBoardQuestion).toMatchObject({ isLoading: false, error: refusal });

    answer(api.getPushSOSMessageDetails, refusal);
    // `refusal` has no status of its own, only one inside `response`, so it fails the check for
    // 200 and is returned as the result.
    expect(await store.dispatch(getSosMessageApi())).toBe(refusal);
    (api.getPushSOSMessageDetails as jest.Mock).mockRejectedValue(new Error('broken'));
    await expect(store.dispatch(getSosMessageApi())).rejects.toThrow('broken');
    // Only the message of the exception is kept, under `payload`, and not the `Error` object.
    expect(store.getState().getSosMessage.error).toEqual({ payload: 'broken' });
  });

  test('without a connection, inviting a friend or asking for support shows a message', async () => {
    answer(api.referFriendDetails, { message: 'Network Error' });
    answer(api.support, { message: 'Network Error' });
    await store.dispatch(getReferFriendValue());
    await store.dispatch(supportCall({} as never));
    // Compares the complete list of calls, so a second notice from either thunk would fail the
    // test too.
    expect(jest.mocked(appNotification).mock.calls).toEqual(Array(2).fill(['error', 'Network Error']));
  });

  test('a legal text shares its loading with the onboarding slides', async () => {
    answer(api.getPrivacyPolicyDetails, reply({ content: 'text' }));
    await store.dispatch(getPrivacyPolicyValue());
    const { privacyPolicy, onBoardData } = store.getState();
    expect(privacyPolicy).toMatchObject({ privacyPolicy: { content: 'text' }, isLoading: false });
    // The loading action reaches both slices, but storing the text ends the loading in
    // `privacyPolicy` alone.
    expect(onBoardData.isLoading).toBe(true);
  });
});

describe('slices of their own kind', () => {
  const { addPolicyAction, catalogAction, creditCardAction, kypTemplateAction, motorAddAction, policyStatusAction } =
    action;

  test('the policy form', () => {
    const form = (...actions: { type: string }[]) => treeAfter(...actions).addPolicyState.policyDetails;
    const { initiatePolicyDetail, savePolicyDetailsChange, addRemovePressAction, changeInsurerDetail } =
      addPolicyAction;
    // The subcategory given here is also kept as `originalSubCategory`, and the form starts with
    // one blank nominee but no insured person.
    const begin = initiatePolicyDetail({ category: 'Motor', subCategory: 'Car', subCategoryId: 11 });

    expect(form(begin)).toMatchObject({
      originalSubCategory: 'Car',
      insuredDetails: [],
      nomineeDetails: [{ name: '' }],
    });
    // With a `block`, the value is written twice: at the top of the form and inside that block.
    expect(form(begin, savePolicyDetailsChange({ data: { rc: 'X' }, block: 'motor' }))).toMatchObject({
      rc: 'X',
      motor: { rc: 'X' },
    });
    const firstRow = savePolicyDetailsChange({ data: { name: 'A' }, arrayBlock: 'nomineeDetails', arrayItemIndex: 0 });
    const add = addRemovePressAction({ type: 'ADD_NOMINEE_MEMBER' });
    // The same type adds a row without an index and removes one with it. After the first row and
    // an addition the rows are A and a blank one; index 1 takes the blank one away.
    const remove = addRemovePressAction({ type: 'ADD_NOMINEE_MEMBER', index: 1 });
    // `toMatchObject` wants arrays of the same length, so these checks also count the rows.
    expect(form(begin, firstRow).nomineeDetails).toMatchObject([{ name: 'A', dob: '' }]);
    expect(form(begin, firstRow, add).nomineeDetails).toMatchObject([{ name: 'A' }, { name: '', age: '' }]);
    expect(form(begin, firstRow, add, remove).nomineeDetails).toMatchObject([{ name: 'A' }]);
    // Another insurer opens the drawer for the policy number and empties the nominees, but the
    // subcategory stays `Car` although `Bike` is passed along.
    const moved = treeAfter(begin, firstRow, changeInsurerDetail({ insurerId: 4, subCategory: 'Bike' })).addPolicyState;
    expect(moved).toMatchObject({
      policyNumberDrawerVisible: true,
      policyDetails: { insurerId: 4, subCategory: 'Car' },
    });
    expect(moved.policyDetails.nomineeDetails).toMatchObject([{ name: '' }]);

    // The form for editing a policy works the same way, and neither changes the other.
    const edited = treeAfter(editCumViewPolicyAction.savePolicyDetailsChange({ data: { policyNumber: '1' } }));
    expect(edited.editCumViewPolicyState.policyDetails.policyNumber).toBe('1');
    expect(edited.addPolicyState).toBe(initial.addPolicyState);
  });

  test('the vehicle catalogue, also of a type that it does not know yet', () => {
    // The cast is needed because `scooter` is not a key of the state's type.
    const { car, scooter } = treeAfter(
      catalogAction.changeVehicleData({ vehicleType: 'car', dataType: 'make', data: ['Tata'] }),
      catalogAction.changeVehicleData({
        vehicleType: 'scooter',
        dataType: 'model',
        data: ['Activa'],
        keyName: 'Honda',
      }),
    ).catalogState as unknown as Record<string, unknown>;
    expect(car).toEqual({ make: ['Tata'], model: {}, variant: {} });
    // An unknown type first gets the empty shape of a known one. With a `keyName` the list is
    // filed under that name, here `Honda`; without one, as for `car`, it becomes the list itself.
    expect(scooter).toEqual({ make: [], model: { Honda: ['Activa'] }, variant: {} });
  });

  test('the saved cards', () => {
    const card = (cardId: number | string) => ({ cardId });
    const cards = (...actions: { type: string }[]) => treeAfter(...actions).creditCardState;
    const pick = creditCardAction.toggleAddCard({ type: 'add', card: card(1) });
    // The id is a text here and a number in `pick`, so removal has to treat 1 and "1" as the same
    // card.
    const drop = creditCardAction.toggleAddCard({ type: 'remove', card: card('1') });
    const own = creditCardAction.saveUserCards([card(5)]);
    expect(cards(pick, pick, drop).newAddedCards).toEqual([]);
    // Saving moves the picked card 1 behind the saved card 5 and empties the list of picked ones.
    expect(cards(own, pick, creditCardAction.afterSavingNewCards())).toEqual({
      hasAddedCards: true,
      addedCards: [card(5), card(1)],
      newAddedCards: [],
    });
    // Taking away the last card leads back to the first state, flag included.
    expect(cards(own, creditCardAction.removeUsedCreditCard('5'))).toEqual(initial.creditCardState);
    // A status of false clears the saved cards and also the one that was picked but not yet saved.
    expect(cards(own, pick, creditCardAction.saveCreditCardStatus(false))).toEqual(initial.creditCardState);
  });

  test('a lead starts with what is known of the user', () => {
    const fields = ['smoker', 'age', 'city', 'parents'].map((fieldName) => ({
      fieldName,
      name: fieldName,
      type: fieldName === 'smoker' || fieldName === 'parents' ? 'boolean' : 'text',
    }));
    // The city typed before belongs to the earlier input and must not survive the change of
    // category.
    const { userInputData } = treeAfter(
      hotLeadAction.stateChange({
        categories: [{ name: 'Health', form_data: { fields } }],
        prefillUserData: { smoker: true, age: 0, city: '', parents: '' },
      }),
      hotLeadAction.inputChange({ city: 'typed before' }),
      hotLeadAction.changeCategory('Health'),
    ).hotLeadState;
    // An age of 0 is a value and is kept, while an empty city is left out. The empty `parents`
    // turns into false, because that field is a boolean.
    expect(userInputData).toEqual({ category: 'Health', smoker: true, age: 0, parents: false });
    expect(treeAfter(hotLeadAction.changeCategory('Unknown')).hotLeadState.userInputData).toEqual({
      category: 'Unknown',
    });
  });

  test('know-your-policy templates are kept by owner and policy', () => {
    // Both owners use policy 9, so the templates would overwrite each other if they were kept by
    // policy alone.
    const save = (portfolioBelongsTo: 'self' | 'family', planVariant: string) =>
      kypTemplateAction.saveKypData({ portfolioBelongsTo, policyId: 9, data: { planVariant } });
    const choose = { portfolioBelongsTo: 'self', policyId: 9, selectedPlanVariant: 'Gold' } as const;
    const { kypTemplateState } = treeAfter(
      save('self', 'Basic'),
      save('family', 'Basic'),
      kypTemplateAction.updateVariantKypData(choose),
    );
    expect(kypTemplateState).toMatchObject({
      self: { 9: { data: { planVariant: 'Gold' } } },
      family: { 9: { data: { planVariant: 'Basic' } } },
    });
    // Nothing was saved for this policy, so choosing a variant must not create a template; the
    // tree stays the same object.
    expect(treeAfter(kypTemplateAction.updateVariantKypData(choose))).toBe(initial);
  });

  test('a field given without a value stays, null is a value', () => {
    // Both fields are filled first, so the second change can tell a skipped field from an
    // overwritten one.
    const { motorAddState } = treeAfter(
      motorAddAction.stateChange({ rcNumber: 'MH01', vehicleDetails: { id: 1 } }),
      motorAddAction.stateChange({ rcNumber: undefined, vehicleDetails: null }),
    );
    expect(motorAddState).toMatchObject({ rcNumber: 'MH01', vehicleDetails: null });
  });

  test('the counts of an import outlive a failed load of the list', () => {
    // The count arrives as `policyActionRequiredCount` and is kept as `policyActionCount` under
    // its event `e`. The failure then sets the list to null but leaves that entry at 2.
    const { getPolicyStatus } = treeAfter(
      policyStatusAction.updateLatestStatusCount({ obj: { policyActionRequiredCount: 2 }, syncEventId: 'e' }),
      policyStatusAction.getPolicyStatusSuccess({ syncList: [] }),
      policyStatusAction.getPolicyStatusFailure('no'),
    );
    expect(getPolicyStatus).toMatchObject({ data: null, currentSyncData: { e: { policyActionCount: 2 } } });
  });
});
