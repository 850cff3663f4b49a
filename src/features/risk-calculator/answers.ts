import { perSession } from '@/common/session';
import type { CalculatorAnswers } from '@/navigation/params/risk-calculator';
import { callTrackEvent } from '@/platform/analytics';

/** By the names of their questions: a question that is closed and reached again shows its amount, until a new run. */
export const typedAmounts = perSession(() => new Map<string, string>());

interface LoggedAnswers extends CalculatorAnswers {
  totalValueAssets?: number;
}

const names: Partial<Record<keyof LoggedAnswers, string>> = {
  sliderValue: 'RA_age',
  selectedSkills: 'RA_occupation',
  totalIncome: 'RA_income',
  totalEmi: 'RA_EMI',
  totalExpenditure: 'RA_expenditure',
  totalFamilyCount: 'RA_dependent_count',
  selectedCondition: 'RA_health_status_self',
  familyCondition: 'RA_health_status_dependent',
  selectHouse: 'RA_residence_type',
  totalValueHouse: 'RA_value_home',
  totalValueAssets: 'RA_value_assets',
};

/** Logs all answers so far, at each step. */
export function logAnswers(answers: LoggedAnswers) {
  const logged = Object.entries(answers).flatMap(([answer, value]) => {
    const name = names[answer as keyof LoggedAnswers];
    return name && value !== undefined ? [[name, value]] : [];
  });
  const pincode = answers.pinCode ?? answers.pincode;
  callTrackEvent('RA_calc_input', {
    ...Object.fromEntries(logged),
    ...(pincode && { RA_pincode: Number.parseInt(pincode, 10) }),
  });
}
