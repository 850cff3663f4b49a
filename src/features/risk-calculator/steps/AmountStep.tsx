import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { riskAmounts } from '@/common/riskQuestions';
import type { CalculatorAnswers, CalculatorParamList } from '@/navigation/params/risk-calculator';
import {
  setAnnualIncomeValue,
  setHouseValueData,
  setMonthlyEmiValue,
  setMonthlyExpenditureValue,
  useAppDispatch,
} from '@/store';
import { logAnswers } from '../answers';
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
      ...riskAmounts.annualIncome,
      section: 'Personal',
      title: 'Annual income',
      request: 'your annual income',
      digits: 8,
    },
  },
  MonthlyEmi: {
    answer: 'totalEmi',
    store: setMonthlyEmiValue,
    next: 'MonthlyExpenditure',
    rules: {
      ...riskAmounts.monthlyEmi,
      section: 'Personal',
      title: 'Monthly EMI',
      request: 'your monthly EMI',
      digits: 6,
    },
  },
  MonthlyExpenditure: {
    answer: 'totalExpenditure',
    store: setMonthlyExpenditureValue,
    next: 'FamilyMembers',
    rules: {
      ...riskAmounts.monthlyExpenditure,
      section: 'Personal',
      title: 'Monthly Expenses',
      request: 'your monthly expenses',
      digits: 6,
    },
  },
  ValueYourHouse: {
    answer: 'totalValueHouse',
    store: setHouseValueData,
    next: 'ValueYourAssets',
    rules: { ...riskAmounts.houseValue, section: 'House', title: 'Value of your house', digits: 9 },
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
    logAnswers(answers);
  };
  return <AmountPage {...rules} name={answer} onAccept={goOn} />;
}
