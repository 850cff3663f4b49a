import { plain } from '../http';

export const creditCards = [
  plain('GET', '/catalog/vantiro/creditCard/V1/cardList'),
  plain('POST', '/user/vantiro/creditcard/addCardDetails'),
  plain('GET', '/user/vantiro/creditcard/checkCreditCard'),
  plain('GET', '/user/vantiro/creditcard/deleteCreditCard/:cardId'),
  plain('GET', '/user/vantiro/creditcard/v1/clientCardDetails'),
];
