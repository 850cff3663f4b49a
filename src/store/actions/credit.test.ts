import {
  callAddCreditCardApi,
  callCheckCreditCardApi,
  callCreditScoreVerifyOTPApi,
  callDeleteCreditCardApi,
  callGetScoreMainApi,
  callGetUserCreditCardDetailsApi,
} from '@/api';
import { reply } from '@/api/testReply';
import { action, store } from '..';
import {
  addCreditCardsAsyncAction,
  deleteCreditCardAsyncActions,
  getCreditCardStatusAsyncAction,
  getCreditScoreMainAsyncAction,
  getCreditScoreVerifyOtpAsyncAction,
  getUserCreditCardsAsyncAction,
} from './credit';

jest.mock('@/api', () => ({
  callAddCreditCardApi: jest.fn(),
  callCheckCreditCardApi: jest.fn(),
  callGetUserCreditCardDetailsApi: jest.fn(),
  callCreditScoreVerifyOTPApi: jest.fn(),
  callDeleteCreditCardApi: jest.fn(),
  callGetScoreMainApi: jest.fn(),
}));

const held = { userData: { pan: 'ABCDE1234F' }, creditData: { creditScore: '790' }, enableRefreshButton: true };

test.each([
  ['no reply', undefined, held, ['790', 'ABCDE1234F']],
  ['a broken server', 503, held, ['790', 'ABCDE1234F']],
  ['a refusal', 404, held, ['', 'ABCDE1234F']],
  ['no reply, with no score held', undefined, { userData: held.userData, creditData: null }, ['', 'ABCDE1234F']],
])('the credit score and the PAN after %s', async (_, status, before, expected) => {
  store.dispatch(action.creditScoreAction.saveCreditReportData(before as never));
  jest.mocked(callGetScoreMainApi).mockRejectedValue({ message: '', response: status && { status } });
  await expect(getCreditScoreMainAsyncAction()).rejects.toBeDefined();
  const { creditData, userData } = store.getState().creditScoreState;
  expect([creditData?.creditScore, userData?.pan]).toEqual(expected);
});

test('a report that comes late takes the place of nothing that was typed meanwhile', async () => {
  const { saveCreditReportData, userDataChangeAction } = action.creditScoreAction;
  const userData = { pan: 'ABCDE1234F', mobileNumber: '9000000002', consentCreditReportFetch: false };
  jest.mocked(callGetScoreMainApi).mockResolvedValue(reply({ userData, creditData: null, enableRefreshButton: false }));
  store.dispatch(saveCreditReportData({ userData: { ...userData, mobileNumber: '' } }));
  const loading = getCreditScoreMainAsyncAction();
  store.dispatch(userDataChangeAction({ pan: 'PQRST', consentCreditReportFetch: true }));
  await loading;
  expect(store.getState().creditScoreState.userData).toEqual({
    pan: 'PQRST',
    mobileNumber: '9000000002',
    consentCreditReportFetch: true,
  });
});

test('a report that was asked for before a code was typed does not take the new score away', async () => {
  store.dispatch(action.creditScoreAction.reset());
  jest.mocked(callGetScoreMainApi).mockResolvedValue(reply({ ...held, creditData: null } as never));
  const loading = getCreditScoreMainAsyncAction();
  store.dispatch(action.creditScoreAction.saveCreditReportData(held as never));
  await loading;
  expect(store.getState().creditScoreState).toEqual(held);
});

test('a wrong code leaves the stored score', async () => {
  store.dispatch(action.creditScoreAction.saveCreditReportData(held as never));
  jest.mocked(callCreditScoreVerifyOTPApi).mockRejectedValue({ message: '', response: { status: 400 } });
  await expect(getCreditScoreVerifyOtpAsyncAction({ otp: '000000' })).rejects.toBeDefined();
  expect(store.getState().creditScoreState).toEqual(held);
});

test('a report whose answer was lost is fetched, without another code', async () => {
  store.dispatch(action.creditScoreAction.reset());
  jest.mocked(callCreditScoreVerifyOTPApi).mockRejectedValue({ code: 'ERR_NETWORK', message: '' });
  jest.mocked(callGetScoreMainApi).mockResolvedValue(reply(held));
  await getCreditScoreVerifyOtpAsyncAction({ otp: '123456' });
  expect(store.getState().creditScoreState.creditData).toEqual(held.creditData);
  jest.mocked(callGetScoreMainApi).mockResolvedValue(reply({ ...held, creditData: null }));
  await expect(getCreditScoreVerifyOtpAsyncAction({ otp: '123456' })).rejects.toBeDefined();
});

test('a card stays until the server has deleted it', async () => {
  const cards = () => store.getState().creditCardState.addedCards;
  store.dispatch(action.creditCardAction.saveUserCards([{ cardId: 1 }, { cardId: 2 }] as never));
  jest.mocked(callDeleteCreditCardApi).mockRejectedValueOnce({ message: '' });
  await expect(deleteCreditCardAsyncActions(1)).rejects.toBeDefined();
  expect(cards()).toHaveLength(2);

  jest.mocked(callDeleteCreditCardApi).mockResolvedValueOnce({ status: 200, data: {} } as never);
  await deleteCreditCardAsyncActions(1);
  expect(cards()).toHaveLength(1);
});

test('if the cards can not be loaded, the stored ones stay', async () => {
  store.dispatch(action.creditCardAction.saveUserCards([{ cardId: 1 }]));
  store.dispatch(action.creditCardAction.toggleAddCard({ type: 'add', card: { cardId: 2 } }));
  const before = store.getState().creditCardState;
  jest.mocked(callGetUserCreditCardDetailsApi).mockRejectedValueOnce({ message: '' });
  jest.mocked(callCheckCreditCardApi).mockRejectedValueOnce({ message: '' });
  await expect(getUserCreditCardsAsyncAction()).rejects.toBeDefined();
  await expect(getCreditCardStatusAsyncAction()).rejects.toBeDefined();
  expect(store.getState().creditCardState).toEqual(before);
});

test('a card that is picked while others are saved is not taken for a saved one', async () => {
  const { toggleAddCard, reset } = action.creditCardAction;
  store.dispatch(reset());
  store.dispatch(toggleAddCard({ type: 'add', card: { cardId: 1 } }));
  jest.mocked(callAddCreditCardApi).mockResolvedValueOnce(reply(null));
  const saving = addCreditCardsAsyncAction([{ cardId: 1 }]);
  store.dispatch(toggleAddCard({ type: 'add', card: { cardId: 2 } }));
  await saving;
  const { addedCards, newAddedCards } = store.getState().creditCardState;
  expect([addedCards, newAddedCards]).toEqual([[{ cardId: 1 }], [{ cardId: 2 }]]);
});

const [one, two] = [{ cardId: 1 }, { cardId: 2 }];

test.each([
  ['added', () => addCreditCardsAsyncAction([two]), [one], [one, two]],
  ['deleted', () => deleteCreditCardAsyncActions(2), [one, two], [one]],
])(
  'a card that the server has %s, although its answer was lost, is so in the app too',
  async (_, change, before, after) => {
    const { reset, saveUserCards, toggleAddCard } = action.creditCardAction;
    const lost = { code: 'ERR_NETWORK', message: 'Network Error' };
    jest.mocked(callAddCreditCardApi).mockRejectedValueOnce(lost);
    jest.mocked(callDeleteCreditCardApi).mockRejectedValueOnce(lost);
    store.dispatch(reset());
    store.dispatch(saveUserCards(before));
    if (after.includes(two)) store.dispatch(toggleAddCard({ type: 'add', card: two }));

    // A list that was requested before the change arrives after it.
    let answerLate = (_: never) => {};
    jest.mocked(callGetUserCreditCardDetailsApi).mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
    const early = getUserCreditCardsAsyncAction();
    jest.mocked(callGetUserCreditCardDetailsApi).mockResolvedValueOnce(reply(after));
    await change();
    answerLate(reply(before) as never);
    await early;
    const { addedCards, newAddedCards } = store.getState().creditCardState;
    expect([addedCards, newAddedCards]).toEqual([after, []]);
  },
);
