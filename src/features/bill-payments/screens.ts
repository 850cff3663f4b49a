export { PolicyDetailUser } from './bill/PolicyDetailUser';
export { AllInsurance } from './billers/AllInsurance';
export { PaymentHandlerScreen } from './checkout/PaymentHandlerScreen';
export { BillsPayments } from './home/BillsPayments';
