import { isUser, type MemberId } from '@/common/members';
import { at } from '../address';
import { get, orReject, post } from '../endpointClients';
import {
  ADD_UPDATE_POLICY_PATH,
  DELETE_POLICY_PATH,
  GET_CATEGORY_PATH,
  GET_INSURERS_BY_CATEGORY,
  GET_MEMBER_DETAILS_API_PATH,
  INSURER_PLAN_DETAILS_PATH,
  KYP_DATA_FETCH_API_PATH,
  PDMS_PATH,
  PLAN_VARIANTS_UPDATE_API_PATH,
  VERIFY_POLICY_PATH,
} from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type {
  CategoryCatalog,
  InsuredMembers,
  Insurer,
  InsurerPlan,
  KnowYourPolicy,
  KypData,
  KypPlan,
  KypQuestion,
  MemberPolicySummary,
  Policy,
  PolicyForm,
  PolicyState,
  PolicySummary,
  SavedPolicy,
} from '../types/policies';

export const getDashboardData = () => get<PolicySummary>('dashboardClient', '/pdmsFullSummary', { needs: [] });

export const getFamilyDashboardData = (familyMemberId: MemberId) =>
  get<PolicySummary>('dashboardClient', '/family/pdmsFullSummary', { headers: { familyMemberId }, needs: [] });

export const callPDMSFullSummaryApi = (familyMemberId: MemberId) =>
  serviceClient.get<PolicySummary>(PDMS_PATH(familyMemberId), { headers: { familyMemberId }, needs: [] });

/** One entry for each person. */
export const getFamilyPolicy = () => get<MemberPolicySummary[]>('familyShortSummary', '/shortSummary');

export const upcomingPolicy = () => get<Policy[]>('getUpcomingPOlicy', '/upcomingPolicies');

export const callGetCategoryDetails = () => get<CategoryCatalog>('onBoardClientCarousel', '/categories');

export const callGetCategoryApi = () => serviceClient.get<CategoryCatalog>(GET_CATEGORY_PATH());

export const callGetInsurerByCategoryApi = (subCategoryId: Id) =>
  serviceClient.get<Insurer[]>(GET_INSURERS_BY_CATEGORY(subCategoryId));

export const callGetInsurerPlanDetailsApi = (insurerId: Id, subCategoryId: Id) =>
  serviceClient.get<InsurerPlan[]>(INSURER_PLAN_DETAILS_PATH(insurerId, subCategoryId));

export const callGetInsuredMemberDetailsApi = (
  body: { policyNumber: string },
  policyState: PolicyState = 'PendingVerification',
) =>
  serviceClient.post<InsuredMembers>(GET_MEMBER_DETAILS_API_PATH(), body, { headers: { 'policy-state': policyState } });

export const callAddUpdatePolicyApi = (
  policy: PolicyForm,
  policyState: PolicyState = 'PendingVerification',
  familyMemberId?: MemberId,
  forFamily = false,
) =>
  serviceClient.post<SavedPolicy>(
    ADD_UPDATE_POLICY_PATH(forFamily || !isUser(familyMemberId)),
    // The form always shows a row for a nominee, filled or not.
    { ...policy, nomineeDetails: policy.nomineeDetails?.filter(({ name }) => name) },
    { headers: { 'policy-state': policyState, familyMemberId } },
  );

export const callDeletePolicyApi = (
  policyId: Id,
  policyState: PolicyState = 'PendingVerification',
  familyMemberId?: MemberId,
  forFamily = false,
) =>
  serviceClient.get<unknown>(DELETE_POLICY_PATH(policyId, forFamily || !isUser(familyMemberId)), {
    headers: { 'policy-state': policyState, familyMemberId },
  });

/** The address is the same for everybody: the member stands in the header alone. */
export const callVerifyPolicyApi = (policyId: Id, familyMemberId?: MemberId) =>
  serviceClient.get<unknown>(VERIFY_POLICY_PATH(policyId), { headers: { familyMemberId } });

/** Rejects on a failure. */
export const verifyPolicy = (policyId: Id) => orReject.get<unknown>('dashboardClient', at`/verify/${policyId}`);

export const callGetDeletePolicy = (policyId: Id) => get<unknown>('deletePolicy', at`delete/${policyId}`);

export const callGetDeletePolicyForFamily = ({
  policyId,
  familyMemberId,
}: {
  policyId: Id;
  familyMemberId?: MemberId;
}) => get<unknown>('deleteFamilyPolicy', at`family/delete/${policyId}`, { headers: { familyMemberId } });

export const getdeleteBulkPolicy = (policies: { policyIds: Id[] }) =>
  post<unknown>('deleteBulkPolicy', '/family/bulkDelete', policies);

export const knowYourPolicyCalling = () => get<KnowYourPolicy>('dashboardClient', '/knowYourPolicy');

export const healthKypDataCalling = ({ subCategoryId, insurerId, planName, sumInsured }: KypPlan) =>
  post<KypData>('healthKyp', '/template/knowYourPolicy', undefined, {
    params: { subCatId: subCategoryId, insurerId, planName, sumInsured },
  });

/** If the reply is a list, its first element counts. */
export const callFetchKYPDataApi = (question: KypQuestion) =>
  serviceClient.post<KypData | KypData[]>(KYP_DATA_FETCH_API_PATH(), question);

export const callPlanVariantUpdateApi = (choice: KypQuestion & { selectedPlanVariant: string }) =>
  serviceClient.post<unknown>(PLAN_VARIANTS_UPDATE_API_PATH(), choice);

/** The policy of a group; its nominee is one of the user's family. */
export const saveNominee = ({ familyMemberId, policyId }: { familyMemberId: Id; policyId: Id }) =>
  post<unknown>('addNominee', '/addNominee', undefined, { params: { familyMemberId, policyId } });
