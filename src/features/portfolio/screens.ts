export { ScheduleCallScreen } from './call/ScheduleCallScreen';
export { ScheduleCardModal as ScheduleCallCongratsScreen } from './call/ScheduleCardModal';
export { KnowYourPolicy } from './explained/KnowYourPolicy';
export { InsuranceDashboard } from './InsuranceDashboard';
export { Policy } from './list/PolicyList';
export { InsuranceCard } from './own/InsuranceCard';
