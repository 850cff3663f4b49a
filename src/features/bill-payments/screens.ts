export { PolicyDetailUser } from './bill/PolicyDetailUser';
export { AllInsurance } from './billers/AllInsurance';
export { MobileRecharge } from './billers/MobileRecharge';
export { PaymentHandlerScreen } from './checkout/PaymentHandlerScreen';
export { BillsPayments } from './home/BillsPayments';
export { InsurancePayments } from './premiums/InsurancePayments';
