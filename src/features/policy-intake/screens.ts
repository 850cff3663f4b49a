export { AddPolicyManual as Home } from './AddPolicyManual';
