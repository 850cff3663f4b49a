export { InsuranceDashboard } from './InsuranceDashboard';
export { useKYPhooks } from './useKYPhooks';
