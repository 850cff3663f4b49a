import type { HomeSectionProps } from '@/features/home-sections';
import { PlainSection } from '@/ui/plain';

export type QuizGamificationSectionProps = Pick<HomeSectionProps, 'toggleScroll'> & {
  /** The whole card can be seen: its countdown runs. */
  gamificationFocused: boolean;
};

export const QuizGamificationSection = (_: QuizGamificationSectionProps) => <PlainSection title="Quiz" />;
