import type { OnboardingAnswers, OnboardingOption, OnboardingQuestion } from '@/api/types/onboarding';

type Name = OnboardingQuestion['name'];
type Value = OnboardingOption['value'];

/** The answers on the screen; lists stand in the order in which the user chose. */
export interface Answers {
  insuranceCategories: Value[];
  policyCount?: Value;
  policySources: Value[];
}

/** "I have none", "I don't remember": it stands alone, and ends the questions. */
const NONE = 'NA';
const MOST_KINDS = 4;

export const hasAnswers = ({ insuranceCategories, policyCount, policySources }: Answers) =>
  insuranceCategories.length > 0 || policySources.length > 0 || policyCount !== undefined;

/** How many policies the user has said to have. */
export const countOf = ({ policyCount }: OnboardingAnswers) => [policyCount].flat()[0] ?? undefined;

/** What the server keeps of earlier answers. */
export const answersOf = (saved: OnboardingAnswers): Answers => ({
  insuranceCategories: saved.insuranceCategories ?? [],
  policyCount: countOf(saved),
  policySources: saved.policySources ?? [],
});

function toggle(held: Value[], value: Value, most = Number.POSITIVE_INFINITY) {
  if (value === NONE) return [NONE];
  if (held.includes(value)) return held.filter((other) => other !== value);
  const others = held.filter((other) => other !== NONE);
  return others.length < most ? [...others, value] : others;
}

/** The answers after a tap on an option. */
export function select(answers: Answers, { name, type }: OnboardingQuestion, value: Value): Answers {
  if (name === 'insuranceCategories') return { ...answers, [name]: toggle(answers[name], value, MOST_KINDS) };
  if (name === 'policySources') return { ...answers, [name]: toggle(answers[name], value) };
  return type === 'policyCount' ? { ...answers, policyCount: value } : answers;
}

/** The chosen values of one question, as they are sent. */
export function valuesOf(answers: Answers, name?: Name): Value[] {
  if (name !== 'policyCount') return (name && answers[name]) ?? [];
  return answers.policyCount === undefined ? [] : [answers.policyCount];
}

export const isSelected = (answers: Answers, name: Name, value: Value) =>
  valuesOf(answers, name).some((held) => String(held) === String(value));

/** Fewer policies than kinds of insurance can't be. */
export function hasMismatch({ insuranceCategories, policyCount }: Answers) {
  const most = { 1: 1, 2: 3, 3: 3 }[Number(policyCount)] ?? MOST_KINDS;
  return insuranceCategories.length > most;
}

const hasNone = (values: Value[]) => values.includes(NONE);

export const isDone = ({ insuranceCategories, policySources }: Answers) =>
  hasNone(insuranceCategories) || hasNone(policySources);

const steps = [
  { page: 'Q1_Type_of_Insurance', progress: 25, screenName: 'onboarding_instype_step1' },
  { page: 'Q2_Number_of_policy', progress: 50, screenName: 'onboarding_instype_step2' },
  { page: 'Q3_Document_Source', progress: 75, screenName: 'onboarding_instype_step3' },
];

/** Each question by its place: the page to resume at, how far the sign-up has come, its name in the events. */
export const stepAt = (index: number) => steps.at(index) ?? { page: 'na', progress: 75, screenName: undefined };

/** The question at which a page resumes. */
export const placeOf = (page = '') =>
  Math.max(
    0,
    steps.findIndex((step) => step.page === page),
  );

/** Without a policy the other questions need no answer. */
export const pageToSave = (answers: Answers, index: number) =>
  hasNone(answers.insuranceCategories) ? steps[2]!.page : stepAt(index).page;

const textOf = (values: Value[], none: string) => (hasNone(values) ? none : values.join(','));

/** The event that "Continue" logs; none for a question beyond the third. */
export function continueEvents(answers: Answers, index: number) {
  const { screenName } = stepAt(index);
  if (!screenName) return [];
  const kinds = textOf(answers.insuranceCategories, 'I dont have a policy');
  const sources = textOf(answers.policySources, 'Dont remember exactly');
  const { policyCount = '' } = answers;
  const isReached = (step: number) => (index >= step ? 'TRUE' : 'FALSE');
  return [
    [
      'Button_Click',
      {
        Button_Name: 'Continue',
        Button_navigation: screenName,
        Screen_Name: screenName,
        Subselections: [kinds, String(policyCount), sources][index],
      },
    ],
    [
      'Onboarding_ClaimedPortfolio',
      {
        Step1_status: isReached(0),
        Step2_status: isReached(1),
        Step3_status: isReached(2),
        Claimed_instype: kinds,
        Claimed_Policycount: index >= 1 ? policyCount : '-',
        Claimed_Policylocations: index >= 2 ? sources : '-',
      },
    ],
  ] as const;
}
