import type { CoverResponse } from '@/common/records/riskCalculator';

/** The gauge's fill in per cent. Unknown amounts fill nothing. */
export function fillOf({ existingCoverage: held, recommendedCoverage: needed }: CoverResponse) {
  if (held == null || needed == null) return 0;
  return held < needed ? Math.round((held / needed) * 100) : 100;
}
