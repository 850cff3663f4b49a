export { InsurancePlanning } from './report/InsurancePlanning';
export { LoaderOnboard, LoaderScreen } from './report/Loaders';
export { VantiroReport as vantiroReport } from './report/VantiroReport';
export { AgeSlider } from './steps/AgeSlider';
export { AgeWithSkills } from './steps/AgeWithSkills';
export {
  AmountStep as AnnualIncome,
  AmountStep as MonthlyEmi,
  AmountStep as MonthlyExpenditure,
  AmountStep as ValueYourHouse,
} from './steps/AmountStep';
export { FamilyCondition } from './steps/FamilyCondition';
export { FamilyMembers } from './steps/FamilyMembers';
export { HealthCondition } from './steps/HealthCondition';
export { HouseType } from './steps/HouseType';
export { PinCode } from './steps/PinCode';
export { ValueYourAssets } from './steps/ValueYourAssets';
