import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Open } from './shared';

export type CalculatorParamList = {
  AgeSlider: Open;
  LoaderScreen: Open;
  LoaderOnboard: Open;
  AgeWithSkills: Open;
  AnnualIncome: Open;
  MonthlyEmi: Open;
  MonthlyExpenditure: Open;
  FamilyMembers: Open;
  HealthCondition: Open;
  FamilyCondition: Open;
  PinCode: Open;
  HouseType: Open;
  ValueYourHouse: Open;
  ValueYourAssets: Open;
  InsurancePlanning: Open;
  vantiroReport: Open;
  vantiroDetailReport: Open;
};

export type RiskCalculatorRoutes = {
  CalculatorNavigator: NavigatorScreenParams<CalculatorParamList> | undefined;
};
