import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';

/** Opens the catalogue, to add a card. */
export function addCard() {
  navigate('AddCreditCard', { initialInsuranceType: 'All Insurance' });
  callTrackEvent('Creditcard_intent');
}
