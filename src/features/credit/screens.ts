export { AddCreditCard } from './cards/AddCreditCard';
export { CardListHome } from './cards/CardListHome';
export { CreditCardHome } from './cards/CreditCardHome';
export { CreditScoreHome } from './score/CreditScoreHome';
export { ErrorScreen } from './score/ErrorScreen';
export { Mobile } from './score/Mobile';
export { OTP } from './score/OTP';
export { Pan } from './score/Pan';
