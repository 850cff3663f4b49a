export { FastagHistory } from './history/FastagHistory';
export { FastagReceipt } from './history/FastagReceipt';
export { FastagPaymentSuccess } from './recharge/FastagPaymentSuccess';
export { FastagRecharge } from './recharge/FastagRecharge';
export { FastagDetails } from './tag/FastagDetails';
export { FastagHome } from './tag/FastagHome';
