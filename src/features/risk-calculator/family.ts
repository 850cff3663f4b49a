import type { FamilyChoice, FamilyHealthEntry, Health, HealthBand } from '@/common/records/riskCalculator';

const choice = (id: number, relation: string, label: string, showIncreament = false): FamilyChoice => ({
  id,
  relation,
  label,
  showIncreament,
  count: 1,
  selected: false,
});

export const everybody: FamilyChoice[] = [
  choice(1, 'Spouse', 'spouse'),
  choice(2, 'Daughter', 'daughter', true),
  choice(3, 'Son', 'son', true),
  choice(4, 'Father', 'father'),
  choice(5, 'Mother', 'mother'),
  choice(6, 'Father in-law', 'fatherInLaw'),
  choice(7, 'Mother in-law', 'motherInLaw'),
];

interface BandRules {
  name: string;
  status: Health['healthStatus'];
  /** The highest place on the slider that belongs to it. */
  upTo: number;
  /** Where the slider comes to rest. */
  rest: number;
}

/** By their numbers. */
export const bands: Record<HealthBand, BandRules> = {
  0: { name: 'Good', status: 'GOOD', upTo: 25, rest: 0 },
  1: { name: 'Average', status: 'AVERAGE', upTo: 75, rest: 50 },
  2: { name: 'Poor', status: 'POOR', upTo: 100, rest: 100 },
};

export function bandAt(value: number): HealthBand {
  if (value <= bands[0].upTo) return 0;
  return value <= bands[1].upTo ? 1 : 2;
}

/** Each chosen person, in good health until the user says otherwise. */
export const healthOf = (family: FamilyChoice[]): FamilyHealthEntry[] =>
  family
    .filter(({ selected }) => selected)
    .flatMap(({ relation, count }) =>
      Array.from({ length: count }, (_, at) => ({
        label: count > 1 ? `${relation}'s ${at + 1} health` : `${relation}'s health`,
        relation,
        healthStatus: 'GOOD' as const,
        value: 0,
      })),
    );
