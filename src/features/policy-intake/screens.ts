export { AddPolicyManual as Home } from './AddPolicyManual';
export { ManualEntryHome as ManualEntry } from './entry/ManualEntryHome';
export { PolicyView } from './entry/PolicyView';
export { PolicyViewRouter } from './view/PolicyViewRouter';
