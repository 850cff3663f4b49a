export { PaymentReceipt } from './receipt/PaymentReceipt';
export { PaymentSuccessPanel as paymentSuccess } from './receipt/PaymentSuccessPanel';
