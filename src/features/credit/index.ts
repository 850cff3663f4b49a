import { lateSection } from '@/ui/lateParts';

export const CreditScoreHomePageCard = lateSection(
  async () => (await import('./score/CreditScoreHomePageCard')).CreditScoreHomePageCard,
);
export const CreditCardHomeCard = lateSection(
  async () => (await import('./cards/CreditCardHomeCard')).CreditCardHomeCard,
);
