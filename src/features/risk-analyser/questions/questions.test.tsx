import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AmountQuestion } from './AmountQuestion';
import { type Answers, noAnswers, type QuestionProps, rupeesOf } from './answers';
import { FamilyQuestion } from './FamilyQuestion';
import { numberError, shortSteps } from './steps';

// A touch fades the control for a moment after the test.
jest.useFakeTimers();

let answers: Answers;

/** Draws a question as the questionnaire does, and keeps the answers in `answers`. */
function ask(Question: (props: QuestionProps) => ReactNode, first: Partial<Answers> = {}) {
  const Page = () => {
    const [held, setHeld] = useState({ ...noAnswers, ...first });
    answers = held;
    return <Question answers={held} onAnswer={(given) => setHeld((before) => ({ ...before, ...given }))} />;
  };
  render(<Page />);
}

const askIncome = () =>
  ask((props) => (
    <AmountQuestion {...props} question="annualIncome" ranges={shortSteps[5]!.ranges} error="" opensKeyboard={false} />
  ));

test.each([
  ['150000', 150_000],
  ['1,50,000', 150_000],
  ['Rs. 15,00,000', 1_500_000],
  ['150000.50', 150_000],
  ['₹ 2,50,00,000/-', 25_000_000],
])('the typed or pasted income "%s" is %i rupees', (text, rupees) => {
  askIncome();
  fireEvent.changeText(screen.getByLabelText('Enter your annual income'), text);
  expect(rupeesOf(answers.annualIncome)).toBe(rupees);
});

test.each([
  ['Less than ₹20,000', 20_000],
  ['₹70,000–₹1,00,000', 100_000],
  ['₹2,00,000+', 200_000],
  ['₹5–10 Lacs', 1_000_000],
  ['₹20 Lacs+', 2_000_000],
])('the range "%s" counts as %i rupees, which no limit refuses', (range, rupees) => {
  expect(rupeesOf(range)).toBe(rupees);
  expect(numberError('monthlyExpenditure', { ...noAnswers, monthlyExpenditure: range })).toBe('');
});

test.each([
  ['age', '17', 'Minimum age allowed is 18'],
  ['monthlyEmi', '0', ''],
  ['monthlyEmi', '500001', 'Maximum monthly EMI allowed is 500000'],
] as const)('%s of %s: "%s"', (question, value, message) => {
  expect(numberError(question, { ...noAnswers, [question]: value })).toBe(message);
});

test('a change of the family asks for everybody’s health anew, and remembers how many children there are', () => {
  ask(FamilyQuestion, { family: { self: { healthStatus: 'GOOD' } } });
  const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
  press('Son');
  press('More: Son');
  press('Spouse');
  const unknown = { healthStatus: null };
  expect(Object.entries(answers.family)).toEqual([
    ['spouse', unknown],
    ['son', [unknown, unknown]],
  ]);
  press('Son');
  press('Son');
  expect(answers.family.son).toHaveLength(2);
});
