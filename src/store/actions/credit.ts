import {
  callCheckCreditCardApi,
  callCreditScoreTriggerOTPApi,
  callCreditScoreVerifyOTPApi,
  callDeleteCreditCardApi,
  callGetCreditCardsListApi,
  callGetScoreMainApi,
  callGetUserCreditCardDetailsApi,
} from '@/api';
import { action, store } from '..';
import { reloadHome } from '../slices/home';
import { dispatch, request, withData } from './request';

const { saveCreditCardStatus, saveUserCards, removeUsedCreditCard } = action.creditCardAction;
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

export const deleteCreditCardAsyncActions = (cardId: number | string) =>
  request(callDeleteCreditCardApi(cardId), () => {
    dispatch(removeUsedCreditCard(cardId));
    dispatch(reloadHome());
  });

const emptyReport = {
  userData: { pan: '', mobileNumber: '', consentCreditReportFetch: false },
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

export const getCreditScoreMainAsyncAction = (refresh = false) =>
  request(
    withData(callGetScoreMainApi(refresh)),
    (report) => dispatch(saveCreditReportData(report)),
    ({ response }) => {
      // An empty report sends the user back to the PAN. That is right when the server refused, not when it was out of reach.
      const refused = !!response && response.status < 500;
      const { userData = emptyReport.userData, creditData } = store.getState().creditScoreState;
      if (refused) dispatch(saveCreditReportData(emptyReport));
      else if (!creditData?.creditScore) dispatch(saveCreditReportData({ ...emptyReport, userData }));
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

export function getCreditScoreVerifyOtpAsyncAction(code: { otp: string }) {
  const { userData } = store.getState().creditScoreState;
  return request(
    withData(callCreditScoreVerifyOTPApi(code)),
    (report) => dispatch(saveCreditReportData(report)),
    () => dispatch(saveCreditReportData({ userData, creditData: null })),
  );
}
