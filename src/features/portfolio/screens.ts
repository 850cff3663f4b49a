export { InsuranceDashboard } from './InsuranceDashboard';
export { Policy } from './list/PolicyList';
export { InsuranceCard } from './own/InsuranceCard';
