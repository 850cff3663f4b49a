export { ConfirmFetched } from './found/ConfirmFetched';
export { ConfirmMember } from './member/ConfirmMember';
export { ConfirmMemberNew } from './member/ConfirmMemberNew';
export { PolicyDisplayPage } from './PolicyDisplayPage';
export { RejectedScreen } from './rejected/RejectedScreen';
export { ConfirmFamilyMember } from './review/ConfirmFamilyMember';
export { FamilyReview } from './review/FamilyReview';
export { FetchPolicyStatus as PolicyFetched, FetchPolicyStatus as PolicyFetchStatus } from './status/FetchPolicyStatus';
export { AllFetched } from './verify/AllFetched';
