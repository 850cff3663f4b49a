import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FamilyChoice, FamilyHealthEntry, HealthBand } from '@/common/records/riskCalculator';
import type { Id } from '@/common/records/values';
import type { DetailReportScreen } from './risk-analyser';

/** The answers so far: each step hands on what it got, and adds its own. Amounts are in rupees. */
export interface CalculatorAnswers {
  sliderValue?: number;
  selectedSkills?: Id;
  totalIncome?: number;
  totalEmi?: number;
  totalExpenditure?: number;
  selectedFamily?: FamilyChoice[];
  totalFamilyCount?: number;
  selectedCondition?: HealthBand;
  /** Missing when nobody else was chosen. */
  familyCondition?: FamilyHealthEntry[];
  /** On its way to the type of the house; after that it is `pinCode`. */
  pincode?: string;
  pinCode?: string;
  selectHouse?: 'Owned' | 'Rented';
  totalValueHouse?: number;
}

type Answers = CalculatorAnswers | undefined;

export type CalculatorParamList = DetailReportScreen & {
  AgeSlider: undefined;
  LoaderScreen: undefined;
  LoaderOnboard: undefined;
  AgeWithSkills: Answers;
  AnnualIncome: Answers;
  MonthlyEmi: Answers;
  MonthlyExpenditure: Answers;
  FamilyMembers: Answers;
  HealthCondition: Answers;
  FamilyCondition: Answers;
  PinCode: Answers;
  HouseType: Answers;
  ValueYourHouse: Answers;
  ValueYourAssets: Answers;
  InsurancePlanning: undefined;
  vantiroReport: undefined;
};

export type RiskCalculatorRoutes = {
  CalculatorNavigator: NavigatorScreenParams<CalculatorParamList> | undefined;
};
