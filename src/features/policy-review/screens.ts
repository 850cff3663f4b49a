export { ConfirmFetched } from './found/ConfirmFetched';
export { ConfirmFamilyMember } from './review/ConfirmFamilyMember';
export { FamilyReview } from './review/FamilyReview';
export { FetchPolicyStatus as PolicyFetched, FetchPolicyStatus as PolicyFetchStatus } from './status/FetchPolicyStatus';
