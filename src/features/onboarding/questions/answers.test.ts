import type { OnboardingQuestion } from '@/api/types/onboarding';
import { type Answers, answersOf, continueEvents, hasMismatch, select } from './answers';

const noAnswers = answersOf({});
const question = (name: OnboardingQuestion['name']): OnboardingQuestion => ({
  name,
  type: name,
  title: '',
  options: [],
});
const tap = (name: OnboardingQuestion['name'], ...values: (string | number)[]) =>
  values.reduce((answers: Answers, value) => select(answers, question(name), value), noAnswers);

test.each([
  ['a value that comes back goes to the end', ['Health', 'Motor', 'Health', 'Health'], ['Motor', 'Health']],
  [
    'a fifth is not taken',
    ['Health', 'Motor', 'Life/Term', 'Others', 'Travel'],
    ['Health', 'Motor', 'Life/Term', 'Others'],
  ],
  ['none stands alone', ['Health', 'Motor', 'NA'], ['NA']],
  ['none stays when it is tapped again', ['NA', 'NA'], ['NA']],
  ['any other takes the place of none', ['NA', 'Health'], ['Health']],
])('kinds of insurance: %s', (_, taps, expected) => {
  expect(tap('insuranceCategories', ...taps).insuranceCategories).toEqual(expected);
});

test('sources have no limit, and the count is one value', () => {
  expect(tap('policySources', 'a', 'b', 'c', 'd', 'e').policySources).toHaveLength(5);
  expect(tap('policyCount', 1, 5).policyCount).toBe(5);
});

test('a saved count is taken by itself or out of its list', () => {
  expect([3, [3], [], null].map((policyCount) => answersOf({ policyCount }).policyCount)).toEqual([
    3,
    3,
    undefined,
    undefined,
  ]);
});

test.each([
  [1, 1, false],
  [1, 2, true],
  [3, 3, false],
  ['3', 4, true],
  [6, 4, false],
  [undefined, 4, false],
])('%s policies of %s kinds don’t match: %s', (policyCount, kinds, expected) => {
  const insuranceCategories = ['Health', 'Motor', 'Life/Term', 'Others'].slice(0, kinds);
  expect(hasMismatch({ ...noAnswers, insuranceCategories, policyCount })).toBe(expected);
});

test('the events hold what has been answered so far', () => {
  const answers = { insuranceCategories: ['Motor', 'Health'], policyCount: 3, policySources: ['NA'] };
  const logged = [0, 1, 2, 3].map((index) =>
    continueEvents(answers, index).flatMap(([, attributes]) => Object.values(attributes).slice(-3)),
  );
  expect(logged).toEqual([
    ['onboarding_instype_step1', 'onboarding_instype_step1', 'Motor,Health', 'Motor,Health', '-', '-'],
    ['onboarding_instype_step2', 'onboarding_instype_step2', '3', 'Motor,Health', 3, '-'],
    [
      'onboarding_instype_step3',
      'onboarding_instype_step3',
      'Dont remember exactly',
      'Motor,Health',
      3,
      'Dont remember exactly',
    ],
    [],
  ]);
});
