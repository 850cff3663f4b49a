import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { CalculatorAnswers, CalculatorParamList } from '@/navigation/params/risk-calculator';
import {
  setAnnualIncomeValue,
  setHouseValueData,
  setMonthlyEmiValue,
  setMonthlyExpenditureValue,
  useAppDispatch,
} from '@/store';
import { tellAnswers } from '../answers';
import { AmountPage, type AmountRules } from './AmountPage';

type AmountRoute = 'AnnualIncome' | 'MonthlyEmi' | 'MonthlyExpenditure' | 'ValueYourHouse';

interface Step {
  /** The name of the answer on its way. */
  answer: keyof CalculatorAnswers;
  store:
    | typeof setAnnualIncomeValue
    | typeof setMonthlyEmiValue
    | typeof setMonthlyExpenditureValue
    | typeof setHouseValueData;
  next: 'MonthlyEmi' | 'MonthlyExpenditure' | 'FamilyMembers' | 'ValueYourAssets';
  rules: AmountRules;
}

const steps: Record<AmountRoute, Step> = {
  AnnualIncome: {
    answer: 'totalIncome',
    store: setAnnualIncomeValue,
    next: 'MonthlyEmi',
    rules: {
      section: 'Personal',
      title: 'Annual income',
      label: 'annual income',
      request: 'your annual income',
      min: 100_000,
      max: 50_000_000,
      digits: 8,
      explanation: {
        heading: 'What does annual income mean?',
        points: [
          'This is the total income earned by an individual or a household in a year including salaries, wages, bonuses, investment returns, rental income, and other sources of income.',
        ],
      },
    },
  },
  MonthlyEmi: {
    answer: 'totalEmi',
    store: setMonthlyEmiValue,
    next: 'MonthlyExpenditure',
    rules: {
      section: 'Personal',
      title: 'Monthly EMI',
      label: 'monthly EMI',
      request: 'your monthly EMI',
      max: 500_000,
      digits: 6,
      explanation: {
        heading: 'What’s monthly EMI?',
        points: [
          'This is the fixed amount of money that you may be paying towards a loan each month. It includes home loan, car loan, personal loan, etc.',
        ],
      },
    },
  },
  MonthlyExpenditure: {
    answer: 'totalExpenditure',
    store: setMonthlyExpenditureValue,
    next: 'FamilyMembers',
    rules: {
      section: 'Personal',
      title: 'Monthly Expenses',
      label: 'monthly expenses',
      request: 'your monthly expenses',
      min: 1000,
      max: 500_000,
      digits: 6,
      explanation: {
        heading: 'How to calculate monthly expenses?',
        points: [
          'This is the total amount of money you would be spending in a month. It includes expenses such as housing, utility bills, groceries, etc.',
        ],
      },
    },
  },
  ValueYourHouse: {
    answer: 'totalValueHouse',
    store: setHouseValueData,
    next: 'ValueYourAssets',
    rules: {
      section: 'House',
      title: 'Value of your house',
      label: 'value of the house',
      min: 100_000,
      max: 500_000_000,
      digits: 9,
      explanation: {
        heading: 'Value of house is determined basis the below',
        points: [
          'Several factors such as its condition, location, etc',
          'Total Property Value is calculated by multiplying super build up area to sq/ft rate of your area.',
        ],
      },
    },
  },
};

/** The amounts that lead on to another question. */
export function AmountStep({ route, navigation }: NativeStackScreenProps<CalculatorParamList, AmountRoute>) {
  const dispatch = useAppDispatch();
  const { answer, store, next, rules } = steps[route.name];
  const goOn = (rupees: number) => {
    const answers = { ...route.params, [answer]: rupees };
    dispatch(store(rupees));
    navigation.navigate(next, answers);
    tellAnswers(answers);
  };
  return <AmountPage {...rules} name={answer} onAccept={goOn} />;
}
