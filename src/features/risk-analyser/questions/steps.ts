import { type RiskAmount, riskAmounts } from '@/common/riskQuestions';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { type Answers, membersOf } from './answers';

export type NumberQuestion =
  'age' | 'annualIncome' | 'monthlyEmi' | 'monthlyExpenditure' | 'pincode' | 'houseValue' | 'assetValue';

export type Question = NumberQuestion | 'occupationId' | 'family' | 'health' | 'familyHealth' | 'houseType';

interface NumberRules {
  placeholder: string;
  /** In the message about a number that is too small or too large; without bounds there is none. */
  errorLabel?: string;
  min?: number;
  max?: number;
  /** The most that can be typed. */
  digits: number;
  /** In rupees: with commas, and said in short. */
  isAmount: boolean;
}

const amount = (placeholder: string, name: RiskAmount): NumberRules => {
  const { label: errorLabel, min, max } = riskAmounts[name];
  return { placeholder, errorLabel, min, max, digits: 9, isAmount: true };
};

export const numbers: Record<NumberQuestion, NumberRules> = {
  age: { placeholder: 'Enter your age', errorLabel: 'age', min: 18, max: 80, digits: 2, isAmount: false },
  annualIncome: amount('Enter your annual income', 'annualIncome'),
  monthlyEmi: amount('Enter your monthly emi', 'monthlyEmi'),
  monthlyExpenditure: amount('Enter your monthly expense', 'monthlyExpenditure'),
  pincode: { placeholder: 'Enter your pincode', digits: 6, isAmount: false },
  houseValue: amount('Enter the value of your house', 'houseValue'),
  assetValue: amount('Enter the value of your home assets', 'assetValue'),
};

const isNumber = (question: Question | undefined): question is NumberQuestion => !!question && question in numbers;

/** Why the app can't go on with this number; empty if it can. A range has no number to be judged. */
export function numberError(question: Question | undefined, answers: Answers) {
  const { errorLabel, min: minNumber, max: maxNumber } = isNumber(question) ? numbers[question] : {};
  if (!isNumber(question) || !errorLabel) return '';
  const value = answers[question];
  return (
    onSubmitValidateUtil({
      name: question,
      value,
      errorLabel,
      valueType: 'number',
      validations: { minNumber, maxNumber },
    }).errorMessage ?? ''
  );
}

/** Whether there is an answer at all. That a pin code is known is for the screen to ask. */
export function isAnswered(question: Question | undefined, answers: Answers) {
  const { self, ...others } = answers.family;
  if (!question) return true;
  if (question === 'family') return membersOf(others).length > 0;
  if (question === 'health') return membersOf({ self }).some((member) => member?.healthStatus);
  if (question === 'familyHealth') return membersOf(answers.family).every((member) => member?.healthStatus);
  if (question === 'pincode') return answers.pincode.length === numbers.pincode.digits;
  return !!answers[question];
}

export interface Step {
  title: string;
  subtitle?: string;
  /** None on the first page of the sign-up. */
  question?: Question;
  /** In place of a typed amount. */
  ranges?: string[];
  /** The name of the page in the events. */
  event: string;
  button: string;
}

export const LANDING = {
  calculate: 'Calculate my ideal coverage',
  skip: 'I know my ideal coverage',
  leave: 'Skip to Homepage',
};

/** Of the sign-up. */
export const shortSteps: Step[] = [
  { title: '', event: 'Onboarding_Nivoriskcheck', button: LANDING.calculate },
  {
    title: 'Dependent family members',
    question: 'family',
    event: 'Onboarding_NivoQ1_dependents',
    button: 'Next',
  },
  {
    title: 'Health condition',
    subtitle: 'How would you describe your current health condition?',
    question: 'health',
    event: 'Onboarding_NivoQ2_health_condition',
    button: 'Next',
  },
  {
    title: 'Monthly expenses',
    subtitle: 'Choose your monthly spends including EMIs',
    question: 'monthlyExpenditure',
    ranges: [
      'Less than ₹20,000',
      '₹20,000–₹40,000',
      '₹40,000–₹70,000',
      '₹70,000–₹1,00,000',
      '₹1,00,000–₹2,00,000',
      '₹2,00,000+',
    ],
    event: 'Onboarding_NivoQ3_monthly_expenses',
    button: 'Next',
  },
  {
    title: 'Value of your home assets',
    subtitle:
      'These could be electrical and audiovisual equipments, jewellery, furniture, fixtures, and other valuable items.',
    question: 'assetValue',
    ranges: ['Less than ₹5 Lacs', '₹5–10 Lacs', '₹10–15 Lacs', '₹15–20 Lacs', '₹20 Lacs+'],
    event: 'Onboarding_NivoQ4_homeassetvalue',
    button: 'Next',
  },
  {
    title: 'Annual Income',
    subtitle: 'Select your approximate income range',
    question: 'annualIncome',
    ranges: ['Less than ₹5 Lacs', '₹5–10 Lacs', '₹10–20 Lacs', '₹20–35 Lacs', '₹35–50 Lacs', '₹50 Lacs+'],
    event: 'Onboarding_NivoQ5_annualincome',
    button: 'Get my Nivora report',
  },
];

const step = (place: number, question: Question, title: string, subtitle?: string): Step => ({
  title,
  subtitle,
  question,
  event: `HPNivo_Step${place}`,
  button: 'Next',
});

const common = [
  step(1, 'age', 'Age'),
  step(2, 'occupationId', 'Occupation', 'Choose the right option'),
  step(3, 'annualIncome', 'Annual Income'),
  step(4, 'monthlyEmi', 'Monthly EMI'),
  step(5, 'monthlyExpenditure', 'Monthly expenses'),
  step(6, 'family', 'Dependent family members'),
  step(7, 'health', 'Health condition'),
  step(
    8,
    'familyHealth',
    'Family health condition',
    "How would you describe your current family member's health condition?",
  ),
  step(9, 'pincode', 'Pincode', 'Enter 6 digits pin code'),
  step(10, 'houseType', 'Current residence type'),
];
const ownerSteps = [
  ...common,
  step(11, 'houseValue', 'Enter the value of your house'),
  step(12, 'assetValue', 'Value of your home assets'),
];
/** The value of the house is asked for only if the user owns it. */
const tenantSteps = [...common, step(12, 'assetValue', 'Enter the value of your home assets')];

/** Of the questionnaire that the home opens. */
export const fullSteps = ({ houseType }: Answers) => (houseType === 'RENTED' ? tenantSteps : ownerSteps);
