import type { SosContacts, SosLead } from '../../src/api/types/sos';
import type { Spot } from '../places/distance';

export interface SosState {
  sos: SosContacts & { paymentDone: boolean; sosIsSkip: boolean };
  sosActivation: { referenceId: string; at: string } | null;
  /** Where the user was when the app last asked for the text of an alert. */
  sosSpot: { spot: Spot; at: string } | null;
  /** The alerts that went out. */
  sosAlerts: { to: string[]; text: string; at: string }[];
  /** The descriptions from the help chat. */
  sosLeads: SosLead[];
}

export const sos = (): SosState => ({
  sos: { paymentDone: false, sosIsSkip: false },
  sosActivation: null,
  sosSpot: null,
  sosAlerts: [],
  sosLeads: [],
});
