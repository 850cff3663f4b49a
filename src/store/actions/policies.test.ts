import {
  callAddUpdatePolicyApi,
  callGetInsuredMemberDetailsApi,
  callGetPolicyPendingReviewDataApi,
  callPDMSFullSummaryApi,
} from '@/api';
import { reply } from '@/api/testReply';
import { action, store } from '..';
import { getInsuredMembersAsyncAction, getPDMSSummaryAsyncAction, savePolicyAsyncAction, stillFound } from './policies';
import { resetStore } from './resetStore';

jest.mock('@/api', () => ({
  callAddUpdatePolicyApi: jest.fn(),
  callGetInsuredMemberDetailsApi: jest.fn(),
  callGetPolicyPendingReviewDataApi: jest.fn(),
  callPDMSFullSummaryApi: jest.fn(),
}));

const summaries = () => {
  const { dashboardData, familyDashboardData } = store.getState();
  return [dashboardData.data, familyDashboardData.data];
};

beforeEach(() => void jest.mocked(callPDMSFullSummaryApi).mockResolvedValue(reply({})));
afterEach(() => resetStore());

test.each([
  [{ familyMemberId: 7, landingType: 'verify' }, [null, 'new']],
  [{ familyMemberId: null, landingType: 'confirm' }, ['new', null]],
] as const)('the summary for %j goes to its own place', async (question, expected) => {
  jest.mocked(callPDMSFullSummaryApi).mockResolvedValue(reply('new'));
  await getPDMSSummaryAsyncAction(question);
  expect(summaries()).toEqual(expected);
});

test('a summary that was asked for before a policy was deleted does not bring it back', async () => {
  const answers: ((reply: never) => void)[] = [];
  jest.mocked(callPDMSFullSummaryApi).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const loads = [getPDMSSummaryAsyncAction({}), getPDMSSummaryAsyncAction({})];
  answers[1]!(reply('after'));
  answers[0]!(reply('before'));
  await Promise.all(loads);
  expect(summaries()).toEqual(['after', null]);
});

test('a late summary of one member does not take the place of the next', async () => {
  const answers: ((reply: never) => void)[] = [];
  jest.mocked(callPDMSFullSummaryApi).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const first = getPDMSSummaryAsyncAction({ familyMemberId: 1 });
  const second = getPDMSSummaryAsyncAction({ familyMemberId: 2 });
  answers[1]!(reply('of the second'));
  answers[0]!(reply('of the first'));
  await Promise.all([first, second]);
  expect(summaries()).toEqual([null, 'of the second']);
});

test('a summary that fails removes nothing, and has no stamp, or it would be requested without end', async () => {
  jest.mocked(callPDMSFullSummaryApi).mockRejectedValue({ message: '' });
  await expect(getPDMSSummaryAsyncAction({})).rejects.toBeDefined();
  expect(store.getState().dashboardData).toMatchObject({ lastLoaded: 0, isLoading: false });
  const held = { aggregationSummary: { policyCount: 5 } };
  store.dispatch(action.dashboardDataAction.fetchDashboardDataSuccess(held));
  await expect(getPDMSSummaryAsyncAction({})).rejects.toBeDefined();
  expect(store.getState().dashboardData.data).toEqual(held);
});

describe('a policy that is held already', () => {
  const insuredDetails = Array.from({ length: 6 }, (_, id) => ({ id }));
  beforeEach(() => {
    const policyWiseData = { policyNumber: 'P1', proposerName: 'Held', insuredDetails };
    jest
      .mocked(callGetInsuredMemberDetailsApi)
      .mockResolvedValue(reply({ policyWiseData, categoryId: 2, category: 'Health', isNewPolicy: false }));
  });

  test('is refused in a new entry once it is full', async () => {
    const before = store.getState().addPolicyState;
    await expect(getInsuredMembersAsyncAction('P1')).rejects.toThrow('MAX_INSURED_MEMBER');
    expect(store.getState().addPolicyState).toBe(before);
  });

  test('fills the form in the view, beside what was typed about the proposer', async () => {
    const typed = { proposerName: 'Typed', policyId: 5, familyMemberId: 7 };
    store.dispatch(action.editCumViewPolicyAction.stateChange({ policyDetails: typed } as never));
    await getInsuredMembersAsyncAction('P1', 'Verified', 'viewPolicyFlow');
    expect(store.getState().editCumViewPolicyState.policyDetails).toMatchObject({
      ...typed,
      policyNumber: 'P1',
      category: 'Health',
      insuredDetails,
    });
  });
});

const form = () => store.getState().addPolicyState.policyDetails;
const listed = (...policyWiseData: object[]) => ({ categoryWiseData: [{ subCategoryWiseData: [{ policyWiseData }] }] });

describe.each([
  ['arrive', true],
  ['are lost', false],
])('when two saves of a stored policy get no answer, and %s', (_, arrives) => {
  test.each([
    ['nothing', {}],
    ['another fact', { premium: 200 }],
    ['the same fact', { planName: 'Bronze' }],
  ])('and another phone changes %s, the next save stores what the form shows', async (__, correction) => {
    const found = { policyId: 401, policyNumber: 'HELD', planName: 'Gold', premium: 100 };
    for (const lastPlan of ['Silver', 'Gold']) {
      let held = found;
      jest.mocked(callPDMSFullSummaryApi).mockImplementation(async () => reply(listed(held)));
      jest
        .mocked(callGetInsuredMemberDetailsApi)
        .mockResolvedValueOnce(reply({ policyWiseData: found, categoryId: 2, isNewPolicy: false }));
      await getInsuredMembersAsyncAction('HELD');
      const save = (planName: string, isAnswered: boolean) => {
        jest.mocked(callAddUpdatePolicyApi).mockImplementationOnce(async (sent) => {
          if (arrives || isAnswered) held = { ...held, ...sent } as typeof held;
          return isAnswered ? reply({ policyId: 401 }) : Promise.reject({ message: 'Network Error' });
        });
        store.dispatch(action.addPolicyAction.savePolicyDetailsChange({ data: { planName } }));
        return savePolicyAsyncAction(form());
      };
      await expect(save('Silver', false)).rejects.toBeDefined();
      await expect(save('Silver', false)).rejects.toBeDefined();
      held = { ...held, ...correction };
      await save(lastPlan, true);
      expect(held).toMatchObject({ ...found, ...correction, planName: lastPlan });
    }
  });

  test.each([
    ['corrected', 'Asha', 'Asha, Mira', 'Asha, Meera', 'Asha, Meera Rao'],
    ['added again', 'Asha, Meera', 'Asha', 'Asha', 'Asha, Meera'],
    ['put in another’s place', 'Asha', 'Asha, Meera', 'Asha, Meera', 'Meera'],
  ])('and a nominee is %s, the next save stores who is on the list', async (__, first, ...lists) => {
    const peopleOf = (names: string) => names.split(', ').map((name) => ({ name, share: 50 }));
    let held = { policyId: 401, policyNumber: 'HELD', nomineeDetails: peopleOf(first) };
    jest.mocked(callPDMSFullSummaryApi).mockImplementation(async () => reply(listed(held)));
    jest
      .mocked(callGetInsuredMemberDetailsApi)
      .mockResolvedValueOnce(reply({ policyWiseData: held, categoryId: 2, isNewPolicy: false }));
    await getInsuredMembersAsyncAction('HELD');
    for (const [at, names] of lists.entries()) {
      const isAnswered = at === 2;
      jest.mocked(callAddUpdatePolicyApi).mockImplementationOnce(async (sent) => {
        if (arrives || isAnswered) held = { ...held, ...sent } as typeof held;
        return isAnswered ? reply({ policyId: 401 }) : Promise.reject({ message: 'Network Error' });
      });
      store.dispatch(action.addPolicyAction.savePolicyDetailsChange({ data: { nomineeDetails: peopleOf(names) } }));
      await savePolicyAsyncAction(form()).catch(() => undefined);
    }
    expect(held.nomineeDetails).toEqual(peopleOf(lists[2]!));
  });
});

test('a save that waits for its turn knows its own changes, though another form is open by then', async () => {
  const [first, second, third] = [401, 402, 403].map((policyId) => ({
    policyId,
    policyNumber: `P${policyId}`,
    premium: policyId,
  }));
  const open = (policyWiseData: object) => {
    jest
      .mocked(callGetInsuredMemberDetailsApi)
      .mockResolvedValueOnce(reply({ policyWiseData, categoryId: 2, isNewPolicy: false }));
    return getInsuredMembersAsyncAction('HELD');
  };
  const corrected = { ...second, premium: 500 };
  jest.mocked(callPDMSFullSummaryApi).mockResolvedValue(reply(listed(first!, corrected)));
  jest.mocked(callAddUpdatePolicyApi).mockResolvedValue(reply({ policyId: 1 }));
  await open(first!);
  const saves = [savePolicyAsyncAction(form())];
  await open(second!);
  saves.push(savePolicyAsyncAction({ ...form(), planName: 'Silver' }));
  await open(third!);
  await Promise.all(saves);
  expect(jest.mocked(callAddUpdatePolicyApi).mock.lastCall![0]).toMatchObject({ ...corrected, planName: 'Silver' });
});

test('found policies that were added to the portfolio meanwhile are not deleted', async () => {
  const familyReviewData = [{ policyPending: listed({ policyId: 1 }) }];
  jest.mocked(callGetPolicyPendingReviewDataApi).mockResolvedValue(reply({ familyReviewData }));
  await expect(stillFound([1, 2], { landingType: 'needsReview' })).resolves.toEqual([1]);
});

test('a policy that was found, and not saved, is not overwritten by the next one', async () => {
  const found = { policyId: 401, policyNumber: 'HELD', insurerId: 104 };
  jest
    .mocked(callGetInsuredMemberDetailsApi)
    .mockResolvedValueOnce(reply({ policyWiseData: found, categoryId: 2, isNewPolicy: false }));
  await getInsuredMembersAsyncAction('HELD');
  jest.mocked(callAddUpdatePolicyApi).mockRejectedValueOnce({ message: 'Network Error' });
  await expect(savePolicyAsyncAction(form())).rejects.toBeDefined();

  jest.mocked(callGetInsuredMemberDetailsApi).mockResolvedValueOnce(reply({ isNewPolicy: true }));
  await getInsuredMembersAsyncAction('NEW');
  jest.mocked(callAddUpdatePolicyApi).mockResolvedValueOnce(reply({ policyId: 402 }));
  await savePolicyAsyncAction(form());
  const [sent] = jest.mocked(callAddUpdatePolicyApi).mock.lastCall!;
  expect(sent).toMatchObject({ policyNumber: 'NEW', policyId: undefined });
});

test.each([
  ['another number is another policy', 'SECOND', undefined],
  ['the same number is the same policy', 'FIRST', 401],
])('after a save without an answer and the choice of another insurer, %s', async (_, policyNumber, policyId) => {
  const { initiatePolicyDetail, changeInsurerDetail, savePolicyDetailsChange } = action.addPolicyAction;
  const save = (number: string) => {
    store.dispatch(savePolicyDetailsChange({ data: { policyNumber: number } }));
    return savePolicyAsyncAction(store.getState().addPolicyState.policyDetails);
  };
  store.dispatch(initiatePolicyDetail({ categoryId: 2, insurerId: 103 }));
  jest.mocked(callAddUpdatePolicyApi).mockRejectedValueOnce({ message: 'Network Error' });
  await expect(save('FIRST')).rejects.toBeDefined();

  store.dispatch(changeInsurerDetail({ insurerId: 104 }));
  jest
    .mocked(callGetInsuredMemberDetailsApi)
    .mockResolvedValue(reply({ policyWiseData: { policyId: 401, insurerId: 103 } }));
  jest.mocked(callAddUpdatePolicyApi).mockResolvedValueOnce(reply({ policyId: 402 }));
  await save(policyNumber);
  expect(jest.mocked(callAddUpdatePolicyApi).mock.lastCall![0]).toMatchObject({ policyNumber, policyId });
});

describe('a number is looked up while the form goes on', () => {
  const { stateChange, savePolicyDetailsChange } = action.addPolicyAction;
  const type = (data: Record<string, unknown>) => store.dispatch(savePolicyDetailsChange({ data }));
  let answer = (_: never) => {};
  beforeEach(() => {
    jest
      .mocked(callGetInsuredMemberDetailsApi)
      .mockImplementation(() => new Promise((resolve) => (answer = resolve as typeof answer)));
    const stored = { policyId: 5, policyNumber: 'P2', endDate: '01/01/2027', policyUrl: 'file', planName: 'Gold' };
    store.dispatch(stateChange({ policyDetails: stored }));
  });

  test('a new one keeps every answer, and is no longer the policy that had filled the form', async () => {
    const lookup = getInsuredMembersAsyncAction('P2');
    type({ premium: '900' });
    answer(reply({ isNewPolicy: true, insuredMemberDetailsList: [{ name: 'Asha' }] }));
    await lookup;
    expect(form()).toEqual({ policyNumber: 'P2', planName: 'Gold', premium: '900' });
    expect(store.getState().addPolicyState.insuredMemberDetailsList).toEqual([{ name: 'Asha' }]);
  });

  test.each([
    ['stays with its owner', { familyMemberId: null }, null],
    ['is for whom the form was begun where its record names nobody', {}, 7],
  ])('a policy that it finds %s', async (_, owner, expected) => {
    store.dispatch(stateChange({ familyMemberId: 7 }));
    const lookup = getInsuredMembersAsyncAction('P2');
    const policyWiseData = { policyId: 8, policyNumber: 'P2', ...owner };
    answer(reply({ policyWiseData, categoryId: 2, isNewPolicy: false }));
    await lookup;
    expect(store.getState().addPolicyState).toMatchObject({ familyMemberId: expected, policyDetails: { policyId: 8 } });
  });

  test('a form and a stored policy above each other both learn whom they may insure', async () => {
    store.dispatch(action.editCumViewPolicyAction.stateChange({ policyDetails: { policyId: 5 } } as never));
    const below = getInsuredMembersAsyncAction('P1', 'Verified', 'viewPolicyFlow');
    const answerBelow = answer;
    const above = getInsuredMembersAsyncAction('P2');
    answer(reply({ isNewPolicy: true, insuredMemberDetailsList: [{ name: 'Asha' }] }));
    answerBelow(reply({ insuredMemberDetailsList: [{ name: 'Ravi' }] }));
    await Promise.all([below, above]);
    const { addPolicyState, editCumViewPolicyState } = store.getState();
    expect([addPolicyState, editCumViewPolicyState].map((each) => each.insuredMemberDetailsList[0]?.name)).toEqual([
      'Asha',
      'Ravi',
    ]);
  });

  test('the reply for a number that has changed since is dropped', async () => {
    const lookup = getInsuredMembersAsyncAction('P2');
    type({ policyNumber: 'P3' });
    answer(reply({ policyWiseData: { policyId: 8, policyNumber: 'P2' }, categoryId: 2, isNewPolicy: false }));
    await lookup;
    expect(form()).toMatchObject({ policyNumber: 'P3', policyId: undefined, planName: 'Gold' });
  });
});
