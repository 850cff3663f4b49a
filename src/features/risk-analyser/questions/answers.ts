import type { Health } from '@/common/records/riskCalculator';
import { ageOf } from '@/common/rules/dates';

export type HealthStatus = Health['healthStatus'];

interface Member {
  /** Null until it is chosen. */
  healthStatus: HealthStatus | null;
}

export const relations = ['spouse', 'daughter', 'son', 'father', 'mother', 'fatherInLaw', 'motherInLaw'] as const;
export type Relation = (typeof relations)[number];

/** The people who were picked, in the order of the cards, and the user at the end. Children are lists. */
export type Family = Partial<Record<Relation | 'self', Member | Member[]>>;

/**
 * The answers of the questionnaire. An amount is kept as it was entered, as digits or as the text of a range, and is
 * empty until then.
 */
export interface Answers {
  age: string;
  occupationId: number | null;
  annualIncome: string;
  monthlyEmi: string;
  monthlyExpenditure: string;
  family: Family;
  pincode: string;
  houseType: 'OWNED' | 'RENTED' | null;
  houseValue: string;
  assetValue: string;
}

/** The props of each question. */
export interface QuestionProps {
  answers: Answers;
  onAnswer: (answer: Partial<Answers>) => void;
}

export const noAnswers: Answers = {
  age: '',
  occupationId: null,
  annualIncome: '',
  monthlyEmi: '',
  monthlyExpenditure: '',
  family: {},
  pincode: '',
  houseType: null,
  houseValue: '',
  assetValue: '',
};

/** In whole years, as it is typed; empty where the date can't be read. */
export const ageText = (birth: string | undefined) => String(ageOf(birth) ?? '');

/** In rupees. A range counts as its last figure: "₹70,000–₹1,00,000" is a lakh. */
export function rupeesOf(answer: string) {
  const figure = answer.match(/\d[\d,]*/g)?.at(-1) ?? '';
  return Number(figure.replaceAll(',', '')) * (answer.includes('Lacs') ? 100_000 : 1);
}

export const membersOf = (family: Family) => Object.values(family).flat();

export const shortRequest = ({ annualIncome, monthlyExpenditure, family, assetValue }: Answers) => ({
  personalDetails: { annualIncome: rupeesOf(annualIncome), monthlyExpenditure: rupeesOf(monthlyExpenditure) },
  familyDetails: family,
  houseDetails: { assetValue: rupeesOf(assetValue) },
  nivoraSkip: false,
});

export const fullRequest = (answers: Answers) => ({
  personalDetails: {
    age: Number(answers.age),
    annualIncome: rupeesOf(answers.annualIncome),
    occupationId: answers.occupationId,
    monthlyEmi: rupeesOf(answers.monthlyEmi),
    monthlyExpenditure: rupeesOf(answers.monthlyExpenditure),
  },
  familyDetails: answers.family,
  houseDetails: {
    pincode: answers.pincode,
    houseType: answers.houseType,
    houseValue: rupeesOf(answers.houseValue),
    assetValue: rupeesOf(answers.assetValue),
  },
  nivoraSkip: false,
});

export const skippedRequest = {
  personalDetails: { annualIncome: 0, monthlyExpenditure: 0 },
  familyDetails: null,
  houseDetails: { assetValue: 0 },
  nivoraSkip: true,
};
