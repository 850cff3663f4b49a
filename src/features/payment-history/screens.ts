export { AddMemberPayment } from './filing/AddMemberPayment';
export { PolicyDetailScreen, PostPayment } from './filing/PostPayment';
export { SelectInsuranceCat } from './filing/SelectInsuranceCat';
export { SelectInsurancePolicy } from './filing/SelectInsurancePolicy';
export { SelectInsurancePremium } from './filing/SelectInsurancePremium';
export { SelectInsuranceSum } from './filing/SelectInsuranceSum';
export { SelectInsuranceVehicle } from './filing/SelectInsuranceVehicle';
export { PaymentReceipt } from './receipt/PaymentReceipt';
export { PaymentSuccessPanel as paymentSuccess } from './receipt/PaymentSuccessPanel';
