export { FetchPolicyStatus as PolicyFetched, FetchPolicyStatus as PolicyFetchStatus } from './status/FetchPolicyStatus';
