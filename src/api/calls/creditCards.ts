import {
  ADD_CREDIT_CARDS_PATH,
  CHECK_CREDIT_CARDS_STATUS_PATH,
  CREDIT_CARDS_LIST_PATH,
  DELETE_CREDIT_CARD_PATH,
  GET_USER_CREDIT_CARDS_PATH,
} from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type { CardCatalog, CardStatus, CreditCardRecord } from '../types/creditCards';

export const callGetCreditCardsListApi = (params: { filterValue?: string; cardType?: string }) =>
  serviceClient.get<CardCatalog>(CREDIT_CARDS_LIST_PATH(), { params });

export const callCheckCreditCardApi = () => serviceClient.get<CardStatus>(CHECK_CREDIT_CARDS_STATUS_PATH());

export const callGetUserCreditCardDetailsApi = () =>
  serviceClient.get<CreditCardRecord[]>(GET_USER_CREDIT_CARDS_PATH());

export const callAddCreditCardApi = (cards: CreditCardRecord[]) =>
  serviceClient.post<unknown>(ADD_CREDIT_CARDS_PATH(), cards);

export const callDeleteCreditCardApi = (cardId: Id) => serviceClient.get<unknown>(DELETE_CREDIT_CARD_PATH(cardId));
