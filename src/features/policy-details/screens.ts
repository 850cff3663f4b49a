export { GroupPolicy } from './group/GroupPolicy';
export { GroupPolicyDetails } from './group/GroupPolicyDetails';
export { GroupPolicyRouter } from './group/GroupPolicyRouter';
export { HealthScreen } from './group/HealthScreen';
export { PolicyDetails } from './PolicyDetails';
export { ViewPolicy } from './ViewPolicy';
