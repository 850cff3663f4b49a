import { lateSection } from '@/ui/lateParts';

export const MotorClubHomeSection = lateSection(
  async () => (await import('./MotorClubHomeSection')).MotorClubHomeSection,
);
