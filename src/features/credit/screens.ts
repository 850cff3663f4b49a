export { AddCreditCard } from './cards/AddCreditCard';
export { CardListHome } from './cards/CardListHome';
export { CreditCardHome } from './cards/CreditCardHome';
