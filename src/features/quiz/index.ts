import { lateSection } from '@/ui/lateParts';

export type { QuizGamificationSectionProps } from './QuizGamificationSection';

export const QuizGamificationSection = lateSection(
  async () => (await import('./QuizGamificationSection')).QuizGamificationSection,
);
