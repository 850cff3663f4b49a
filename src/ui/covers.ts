import { criticalIllnessIcon, healthIcon, houseIcon, termIcon } from '@/assets/home/pictures';
import { homeContentIcon, motorIcon } from '@/assets/risk/pictures';
import type { CalculatorReport, CoverResponse } from '@/common/records/riskCalculator';

/** The covers by their names in the report. `type` is the name in routes and events, `product` the one in requests. */
const kinds = {
  termCoverResponse: { title: 'Term insurance', type: 'Term', product: 'Term Insurance', icon: termIcon },
  healthCoverResponse: { title: 'Health insurance', type: 'Health', product: 'Health Insurance', icon: healthIcon },
  homeContentCoverResponse: {
    title: 'Home content insurance',
    type: 'Home_content',
    product: 'Home Content Cover',
    icon: homeContentIcon,
  },
  homeCoverResponse: { title: 'Home insurance', type: 'Home', product: 'Home Insurance', icon: houseIcon },
  criticalIllnessCoverResponse: {
    title: 'Critical illness insurance',
    type: 'Critical_illness',
    product: 'Critical Illness Cover',
    icon: criticalIllnessIcon,
  },
  motorCoverResponse: { title: 'Motor insurance', type: 'Motor', product: 'Motor Insurance', icon: motorIcon },
} as const;

export type CoverKind = (typeof kinds)[keyof typeof kinds];
export type CoverType = CoverKind['type'];

export interface ShownCover {
  kind: CoverKind;
  cover: CoverResponse;
}

/** The report's covers, in the order of the report. */
export const coversOf = (report: CalculatorReport | null | undefined): ShownCover[] =>
  Object.entries(report ?? {}).flatMap(([key, cover]: [string, unknown]) =>
    key in kinds && cover && typeof cover === 'object'
      ? { kind: kinds[key as keyof typeof kinds], cover: cover as CoverResponse }
      : [],
  );

const bands = [
  { from: 90, ground: 'rgba(231, 247, 240, 1)', text: 'rgba(14, 178, 110, 1)' },
  { from: 75, ground: 'rgba(255, 240, 191, 1)', text: 'rgba(172, 131, 0, 1)' },
  { from: Number.NEGATIVE_INFINITY, ground: 'rgba(253, 229, 226, 1)', text: 'rgba(241, 81, 57, 1)' },
];

/** The tile that says what is missing. Its colour goes by the percentage, its words by the shortfall. */
export function missingTile({ kind, cover }: ShownCover) {
  const { coveragePercent = 0, extraCoverageRequired, extraCoverageRequiredString: missing } = cover;
  const isShort = (kind.type === 'Health' && !!missing) || extraCoverageRequired !== 0;
  const { ground, text } = bands.find(({ from }) => coveragePercent >= from)!;
  return {
    title: isShort ? 'Coverage shortfall' : 'Additional coverage',
    value: isShort && missing ? ` ₹ ${missing}` : '-',
    colors: ground,
    titleColor: text,
    coveragePercent,
  };
}
