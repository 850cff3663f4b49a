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

/** A failure doesn't say that the user has no cards: what is held and what is picked stay. */
export const getCreditCardStatusAsyncAction = () =>
  request(callCheckCreditCardApi(), (data) => dispatch(saveCreditCardStatus(data?.status)));

/** Stores nothing: the caller reads the catalogue of cards from the reply. */
export const getCreditCardListAsyncAction = (query: { filterValue: string; cardType?: string }) =>
  request(callGetCreditCardsListApi(query));

export const getUserCreditCardsAsyncAction = () =>
  request(callGetUserCreditCardDetailsApi(), (cards) => dispatch(saveUserCards(cards)));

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

const heldUser = (): CreditUser => ({ ...noUser, ...store.getState().creditScoreState.userData });

/**
 * What the user has given so far. A report may come while they type: only what it says takes the place of anything, and
 * nothing takes the place of what has changed since it was asked for.
 */
function knownUser(sent: Partial<CreditUser> | null | undefined, before: CreditUser) {
  const held = heldUser();
  const said = Object.entries(sent ?? {}).filter(([name, value]) => {
    const field = name as keyof CreditUser;
    return value && held[field] === before[field];
  });
  return { ...held, ...Object.fromEntries(said) };
}

export function getCreditScoreMainAsyncAction(refresh = false) {
  const before = heldUser();
  const { creditData } = store.getState().creditScoreState;
  /** A code or a refresh has brought a newer report, which this reply doesn't know yet. */
  const isOvertaken = () => !refresh && store.getState().creditScoreState.creditData !== creditData;
  return request(
    withData(callGetScoreMainApi(refresh)),
    (report) => {
      if (isOvertaken()) return;
      dispatch(saveCreditReportData({ ...report, userData: knownUser(report?.userData, before) }));
    },
    ({ response }) => {
      if (isOvertaken()) return;
      // An empty report sends the user back to the PAN. That is right when the server refused, not when it was out of reach.
      const refused = !!response && response.status < 500;
      if (refused || !creditData?.creditScore) dispatch(saveCreditReportData({ ...noReport, userData: heldUser() }));
    },
  );
}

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
