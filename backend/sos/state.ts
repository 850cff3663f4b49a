import type { SosContacts } from '../../src/api/types/sos';

export interface SosState {
  sos: SosContacts & { paymentDone: boolean; sosIsSkip: boolean };
}

export const sos = (): SosState => ({ sos: { paymentDone: false, sosIsSkip: false } });
