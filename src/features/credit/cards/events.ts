import type { CreditCardRecord } from '@/api/types/creditCards';
import { callTrackEvent } from '@/platform/analytics';

export const logExplored = (card: CreditCardRecord | undefined) =>
  callTrackEvent('Creditcard_explored', {
    Creditcard_bank: card?.bankName ?? '',
    Creditcard_name: card?.cardName ?? '',
    Creditcard_insurance_available: card?.insuranceAdded ? 'Yes' : 'No',
  });
