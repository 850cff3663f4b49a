export { FastagHistory } from './history/FastagHistory';
export { FastagReceipt } from './history/FastagReceipt';
export { PucHome } from './puc/PucHome';
export { SearchLocation } from './puc/SearchLocation';
export { FastagPaymentSuccess } from './recharge/FastagPaymentSuccess';
export { FastagRecharge } from './recharge/FastagRecharge';
export { FastagDetails } from './tag/FastagDetails';
export { FastagHome } from './tag/FastagHome';
