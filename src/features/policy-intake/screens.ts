export { AddPolicyManual as Home } from './AddPolicyManual';
export { ManualEntryHome as ManualEntry } from './entry/ManualEntryHome';
export { PolicyView } from './entry/PolicyView';
export { GmailConnect as Email } from './gmail/GmailConnect';
export { GmailSync } from './gmail/GmailSync';
export { PolicyViewRouter } from './view/PolicyViewRouter';
