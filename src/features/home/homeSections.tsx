import { memo, type ReactElement } from 'react';
import type { HomeSection } from '@/api/types/home';
import {
  AccessKeySection,
  BannerSection,
  CalculateHeaderSection,
  CreditScoreAndFprSection,
  DebitCreditCardSection,
  EmptyBannerSection,
  ExploreVantiroSection,
  FamilyPortfolioSection,
  type HomeSectionProps,
  MktStorySection,
  MktTestimonialSection,
} from '@/features/home-sections';
import { BuyInsHotLeads } from '@/features/leads';
import { MotorClubHomeSection } from '@/features/motor-club';
import { QuizGamificationSection } from '@/features/quiz';
import { Contained } from '@/ui/screenLayout';

export const QUIZ = 'quiz_gamification';

type SectionInputs = HomeSectionProps & { gamificationFocused: boolean };

const sections = new Map<string, (inputs: SectionInputs) => ReactElement>([
  ['explore_vantiro', (inputs) => <ExploreVantiroSection {...inputs} />],
  ['motor_club', () => <MotorClubHomeSection />],
  [QUIZ, (inputs) => <QuizGamificationSection {...inputs} />],
  ['banner', (inputs) => <BannerSection {...inputs} />],
  ['horizontal_carousel', () => <EmptyBannerSection />],
  ['access_key', () => <AccessKeySection />],
  ['risk_analyzer', () => <CalculateHeaderSection />],
  ['family_portfolio', () => <FamilyPortfolioSection />],
  ['credit_score_and_fpr', (inputs) => <CreditScoreAndFprSection {...inputs} />],
  ['mkt_story', () => <MktStorySection />],
  ['mkt_testimonial', () => <MktTestimonialSection />],
  ['insurance_on_card', () => <DebitCreditCardSection />],
  ['buy_ins_hot_leads', () => <BuyInsHotLeads />],
]);

/** The sections of the layout that this version of the app can draw, in the server's order. */
export const drawnSections = (layout: HomeSection[] | null | undefined) =>
  Array.isArray(layout) ? layout.filter((section) => sections.has(section?.sectionName)) : [];

/**
 * A section is drawn again only if its own inputs change: the list draws all its rows when the quiz comes into view. A
 * section that crashes doesn't take the others down.
 */
export const Section = memo(function Section({ name, ...inputs }: SectionInputs & { name: string }) {
  return <Contained>{sections.get(name)?.(inputs)}</Contained>;
});
