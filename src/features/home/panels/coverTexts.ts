import type { CalculatorReport, CoverResponse } from '@/api/types/riskCalculator';

export const SEGMENTS = 10;

/** The four kinds of insurance that the panel shows. A tenant has no house to insure, but its contents. */
export function coverCards(report: Partial<CalculatorReport> | null | undefined) {
  if (!report) return [];
  const home = report.homeCoverResponse;
  return [
    { headerText: 'Term' as const, categoryData: report.termCoverResponse },
    { headerText: 'Health' as const, categoryData: report.healthCoverResponse },
    home
      ? { headerText: 'Home' as const, categoryData: home }
      : { headerText: 'Home Content' as const, categoryData: report.homeContentCoverResponse },
    { headerText: 'Critical illness' as const, categoryData: report.criticalIllnessCoverResponse },
  ];
}

const RED = 'rgba(241, 81, 57, 1)';
const GREY = 'rgba(35, 45, 64, 1)';
const BLACK = 'rgba(7, 12, 26, 1)';

/** Coverage of 0 is marked. Coverage that was never worked out isn't. */
export function coverTexts(cover: CoverResponse | null | undefined, displayType: 'cover' | 'gap') {
  const isZero = cover?.coveragePercent === 0;
  if (displayType === 'gap') {
    return {
      value: cover?.extraCoverageRequiredString ?? '',
      caption: 'gap',
      color: isZero ? GREY : BLACK,
      isZero,
    };
  }
  return { value: `${cover?.coveragePercent ?? 0}%`, caption: 'covered', color: isZero ? RED : BLACK, isZero };
}

/** How many segments of the bar are filled; only a whole tenth fills one. */
export const filledSegments = (percent: number | null | undefined) =>
  Math.min(SEGMENTS, Math.max(0, Math.floor(((percent ?? 0) / 100) * SEGMENTS)));
