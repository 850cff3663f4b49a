import {
  callAddCreditCardApi,
  callCheckCreditCardApi,
  callCreditScoreTriggerOTPApi,
  callCreditScoreVerifyOTPApi,
  callDeleteCreditCardApi,
  callGetCreditCardsListApi,
  callGetScoreMainApi,
  callGetUserCreditCardDetailsApi,
} from '@/api';
import type { CreditCardRecord } from '@/api/types/creditCards';
import type { CreditScoreReport, CreditUser } from '@/api/types/creditScore';
import { action, store } from '..';
import { noUser } from '../slices/creditScore';
import { reloadHome } from '../slices/home';
import { dispatch, request, withData } from './request';

const { saveCreditCardStatus, saveUserCards, removeUsedCreditCard, afterSavingNewCards } = action.creditCardAction;
const { saveCreditReportData, saveTriggerOTPResponse } = action.creditScoreAction;

export const getCreditCardStatusAsyncAction = () =>
  request(
    callCheckCreditCardApi(),
    (data) => dispatch(saveCreditCardStatus(data?.status)),
    () => dispatch(saveCreditCardStatus(false)),
  );

/** Stores nothing: the caller reads the catalogue of cards from the reply. */
export const getCreditCardListAsyncAction = (query: { filterValue: string; cardType?: string }) =>
  request(callGetCreditCardsListApi(query));

export const getUserCreditCardsAsyncAction = () =>
  request(
    callGetUserCreditCardDetailsApi(),
    (cards) => dispatch(saveUserCards(cards ?? [])),
    () => dispatch(saveUserCards([])),
  );

export const addCreditCardsAsyncAction = (cards: CreditCardRecord[]) =>
  request(callAddCreditCardApi(cards), () => {
    dispatch(afterSavingNewCards(cards));
    dispatch(reloadHome());
  });

export const deleteCreditCardAsyncActions = (cardId: number | string) =>
  request(callDeleteCreditCardApi(cardId), () => {
    dispatch(removeUsedCreditCard(cardId));
    dispatch(reloadHome());
  });

const noReport: Omit<CreditScoreReport, 'userData'> = {
  creditData: {
    creditScore: '',
    creditScoreComment: '',
    generationDate: '',
    creditReportLink: '',
    activeAccounts: null,
    inActiveAccounts: null,
  },
  enableRefreshButton: false,
};

/** What the user has given so far. A report may come while they type: only what it says takes the place of anything. */
function knownUser(sent?: Partial<CreditUser> | null) {
  const said = Object.fromEntries(Object.entries(sent ?? {}).filter(([, value]) => value));
  return { ...noUser, ...store.getState().creditScoreState.userData, ...said };
}

export const getCreditScoreMainAsyncAction = (refresh = false) =>
  request(
    withData(callGetScoreMainApi(refresh)),
    (report) => dispatch(saveCreditReportData({ ...report, userData: knownUser(report?.userData) })),
    ({ response }) => {
      // An empty report sends the user back to the PAN. That is right when the server refused, not when it was out of reach.
      const refused = !!response && response.status < 500;
      const { creditData } = store.getState().creditScoreState;
      if (refused || !creditData?.creditScore) dispatch(saveCreditReportData({ ...noReport, userData: knownUser() }));
    },
  );

export function getCreditScoreTriggerOtpAsyncAction(useStoredMobile = false) {
  const { userData } = store.getState().creditScoreState;
  return request(
    callCreditScoreTriggerOTPApi({
      pan: userData?.pan ?? '',
      consentCreditReportFetch: !!userData?.consentCreditReportFetch,
      mobileNumber: (useStoredMobile && userData?.mobileNumber) || '',
    }),
    (data) => dispatch(saveTriggerOTPResponse(data)),
    () => dispatch(saveTriggerOTPResponse({ mobileNumber: '' })),
  );
}

/** A refused code takes nothing away: the score that is held stays. */
export const getCreditScoreVerifyOtpAsyncAction = (code: { otp: string }) =>
  request(withData(callCreditScoreVerifyOTPApi(code)), (report) => dispatch(saveCreditReportData(report)));
