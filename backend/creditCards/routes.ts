import type { CardCatalog, CardStatus, CreditCardRecord } from '../../src/api/types/creditCards';
import { get, post, Refusal } from '../http';
import { cardCatalog, cardOf, heldCard } from './catalogue';

const sameCard = (cardId: unknown) => (card: CreditCardRecord) => String(card.cardId) === String(cardId);

export const creditCards = [
  get<CardCatalog>('/catalog/vantiro/creditCard/V1/cardList', ({ query }) => cardCatalog(query)),

  post<null, CreditCardRecord[]>('/user/vantiro/creditcard/addCardDetails', ({ account, body }) => {
    if (!Array.isArray(body) || !body.length) throw new Refusal(400, 'Send a list of cards.');
    for (const { cardId } of body) {
      if (!cardOf(cardId)) throw new Refusal(400, `The card "${cardId}" is unknown.`);
      if (!account.cards.some(sameCard(cardId))) account.cards.push(heldCard(Number(cardId)));
    }
    return null;
  }),

  get<CardStatus>('/user/vantiro/creditcard/checkCreditCard', ({ account }) => ({ status: account.cards.length > 0 })),

  get<null>('/user/vantiro/creditcard/deleteCreditCard/:cardId', ({ account, params: { cardId } }) => {
    if (!account.cards.some(sameCard(cardId))) throw new Refusal(400, 'This card is not in your list.');
    account.cards = account.cards.filter((card) => !sameCard(cardId)(card));
    return null;
  }),

  get<CreditCardRecord[]>('/user/vantiro/creditcard/v1/clientCardDetails', ({ account }) =>
    account.cards.map((card) => cardOf(card.cardId) ?? card),
  ),
];
