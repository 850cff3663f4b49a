import type { UnknownAction } from '@reduxjs/toolkit';
import {
  type ApiError,
  type ApiResponse,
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
import { now } from '@/common/clock';
import { sameId } from '@/common/ids';
import { latest } from '@/common/session';
import { action, store } from '..';
import { isGone } from '../notices';
import { shareLoad } from '../shareLoad';
import { noUser } from '../slices/creditScore';
import { homeAction, reloadHome } from '../slices/home';
import { recover } from './recover';
import { dispatch, request } from './request';

const { saveCreditCardStatus, saveUserCards, removeUsedCreditCard, afterSavingNewCards } = action.creditCardAction;
const { saveCreditReportData, saveTriggerOTPResponse } = action.creditScoreAction;

/** After a failure the stored status stays, because the user may have cards all the same. */
export const getCreditCardStatusAsyncAction = () =>
  request(callCheckCreditCardApi(), (data) => dispatch(saveCreditCardStatus(data?.status)));

/** Stores nothing: the caller reads the catalogue of cards from the reply. */
export const getCreditCardListAsyncAction = (query: { filterValue: string; cardType?: string }) =>
  request(callGetCreditCardsListApi(query));

/** Only the latest request for the list counts. A change also outdates the earlier requests. */
const beginList = latest();

export function getUserCreditCardsAsyncAction() {
  const isLatest = beginList();
  return request(callGetUserCreditCardDetailsApi(), (cards) => isLatest() && dispatch(saveUserCards(cards)));
}

/** After a failure the cards are loaded anew: the server may have made the change, and only its reply was lost. */
async function changeCards(
  call: Promise<ApiResponse<unknown>>,
  change: UnknownAction,
  isMade: (cards: CreditCardRecord[] | null) => boolean,
) {
  const sent = request(call, () => {
    beginList();
    dispatch(change);
  });
  await recover(sent, async () => isMade((await getUserCreditCardsAsyncAction()).data.data));
  dispatch(reloadHome());
}

export const addCreditCardsAsyncAction = (cards: CreditCardRecord[]) =>
  changeCards(callAddCreditCardApi(cards), afterSavingNewCards(cards), (held) =>
    cards.every(({ cardId }) => held?.some((card) => sameId(card.cardId, cardId))),
  );

export const deleteCreditCardAsyncActions = (cardId: number | string) =>
  changeCards(callDeleteCreditCardApi(cardId), removeUsedCreditCard(cardId), (held) =>
    isGone(held, (card) => sameId(card.cardId, cardId)),
  );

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
 * The user's data with the values of a report that has just come. Empty values are left out. So are the fields that
 * have changed since the report was requested, because the user may have typed meanwhile.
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
  /** Whether a newer report has come meanwhile, after a one-time password or a refresh. */
  const isOvertaken = () => !refresh && store.getState().creditScoreState.creditData !== creditData;
  return request(
    callGetScoreMainApi(refresh),
    (report) => {
      dispatch(homeAction.stateChange({ lastCreditScoreLoaded: now() }));
      if (isOvertaken()) return;
      dispatch(saveCreditReportData({ ...report, userData: knownUser(report?.userData, before) }));
    },
    ({ response }) => {
      if (isOvertaken()) return;
      // An empty report sends the user back to the PAN. That is right after a refusal, but not if the server couldn't
      // be reached.
      const refused = !!response && response.status < 500;
      if (refused || !creditData?.creditScore) dispatch(saveCreditReportData({ ...noReport, userData: heldUser() }));
    },
  );
}

/** Waits until the score has been loaded once. Not every user has a score. */
export async function awaitCreditScore() {
  if (store.getState().homeState.lastCreditScoreLoaded) return;
  await shareLoad('homeState', 'lastCreditScoreLoaded', () => getCreditScoreMainAsyncAction());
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

/**
 * After a refused code the stored score stays. If only the answer was lost, the report is loaded from the server,
 * without a new request to the bureau.
 */
export const getCreditScoreVerifyOtpAsyncAction = (code: { otp: string }) =>
  recover(
    request(callCreditScoreVerifyOTPApi(code), (report) => dispatch(saveCreditReportData(report))),
    async (failure) => {
      if ((failure as ApiError).response) return undefined;
      const reply = await getCreditScoreMainAsyncAction();
      return reply.data.data?.creditData?.creditScore ? reply : undefined;
    },
  );
