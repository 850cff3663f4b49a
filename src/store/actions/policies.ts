import {
  type ApiError,
  callAddUpdatePolicyApi,
  callFetchKYPDataApi,
  callGetCategoryApi,
  callGetInsuredMemberDetailsApi,
  callGetInsurerByCategoryApi,
  callPDMSFullSummaryApi,
  callPlanVariantUpdateApi,
  callPolicySyncCurrentSyncCountApi,
  callPolicySyncStatusApi,
} from '@/api';
import { appNotification } from '@/api/appNotification';
import type { KypData, KypQuestion, Policy, PolicyForm, PolicyState } from '@/api/types/policies';
import { categories } from '@/common/categories';
import { sameId } from '@/common/ids';
import { isUser, type MemberId, sameMember } from '@/common/members';
import { mergeChanges } from '@/common/merge';
import type { Id } from '@/common/records/values';
import { policiesOf } from '@/common/rules/review';
import { latest } from '@/common/session';
import { turns } from '@/common/turns';
import { action, dashboardDataSlice, familyDashboardDataSlice, fetchFamilyDashboardData, reloadHome, store } from '..';
import { showTryAgain } from '../notices';
import type { LandingType, PolicyDraft, SentPolicy } from '../slices/policyForm';
import { isStale } from '../stale';
import { getPolicyReviewDataAsyncAction } from './home';
import { reloadVehicles } from './motor';
import { dispatch, request } from './request';

const { addPolicyAction, editCumViewPolicyAction, kypTemplateAction, policyStatusAction } = action;

const KYP_INTERVAL = 300_000;

export const getCategoryAsyncAction = () =>
  request(
    callGetCategoryApi(),
    (data) => dispatch(addPolicyAction.saveCategories(data?.categories ?? [])),
    () => dispatch(addPolicyAction.saveCategories([])),
  );

const insurerList = latest();

export async function getInsurersAsyncAction() {
  const { subCategoryId } = store.getState().addPolicyState.policyDetails;
  if (!subCategoryId) return;
  const isLast = insurerList();
  return request(
    callGetInsurerByCategoryApi(subCategoryId),
    (data) => isLast() && dispatch(addPolicyAction.saveInsurers(data ?? [])),
    () => isLast() && dispatch(addPolicyAction.saveInsurers([])),
  );
}

/** Whose policies, and why their list was opened. */
interface PolicyPlace {
  familyMemberId?: MemberId;
  landingType?: LandingType;
}

/** Loads the portfolio summary of the user or of one family member. */
export function getPDMSSummaryAsyncAction({ familyMemberId }: PolicyPlace) {
  if (!isUser(familyMemberId)) {
    const { fetchFamilyDashboardDataLoading, fetchFamilyDashboardDataSuccess, fetchFamilyDashboardDataFailure } =
      action.familyDashboardDataAction;
    // The summaries of all members share one place in the store. A late reply for another member must not replace it.
    const isLast = familyDashboardDataSlice.steps.begin();
    dispatch(fetchFamilyDashboardDataLoading());
    return request(
      callPDMSFullSummaryApi(familyMemberId),
      (data) => isLast() && dispatch(fetchFamilyDashboardDataSuccess({ data, familyMemberId })),
      (error) => isLast() && dispatch(fetchFamilyDashboardDataFailure({ data: error, familyMemberId })),
    );
  }

  const { fetchDashboardDataLoading, fetchDashboardDataSuccess, fetchDashboardDataFailure } =
    action.dashboardDataAction;
  // An earlier load may still contain a policy that was deleted since.
  const isLast = dashboardDataSlice.steps.begin();
  dispatch(fetchDashboardDataLoading());
  return request(
    callPDMSFullSummaryApi(familyMemberId),
    (data) => isLast() && dispatch(fetchDashboardDataSuccess(data ?? null)),
    (error) => isLast() && dispatch(fetchDashboardDataFailure(error)),
  );
}

/** A form for a new policy and a stored policy may be open at once. */
const forms = {
  newPolicyFlow: { ...addPolicyAction, lookup: latest(), read: () => store.getState().addPolicyState },
  viewPolicyFlow: { ...editCumViewPolicyAction, lookup: latest(), read: () => store.getState().editCumViewPolicyState },
};
type Flow = keyof typeof forms;

/** The fields that tie a form to a stored policy. With them, a save overwrites that policy. */
const unstored = { policyId: undefined, endDate: undefined, policyUrl: undefined };

/**
 * The server's record of a policy as answers of a form. The proposer stays as the form has it, and so does a list that
 * the record lacks: the next save would empty it.
 */
const asForm = (
  held: Policy,
  { proposerName, proposerDob, proposerGender, insuredDetails = [], nomineeDetails = [] }: PolicyDraft,
): PolicyDraft => ({
  ...held,
  insuredDetails: held.insuredDetails ?? insuredDetails,
  nomineeDetails: held.nomineeDetails ?? nomineeDetails,
  ...{ proposerName, proposerDob, proposerGender },
});

/**
 * Looks a policy up by its number, and fills the form with the server's record. A late reply for another policy is
 * ignored. Fails with "MAX_INSURED_MEMBER" if a new entry is for a policy that can't insure any more members.
 */
export async function getInsuredMembersAsyncAction(
  policyNumber: string | null | undefined,
  policyState?: PolicyState,
  flow: Flow = 'newPolicyFlow',
) {
  if (!policyNumber) return;
  const isNew = flow === 'newPolicyFlow';
  const { stateChange, savePolicyDetailsChange, lookup, read } = forms[flow];
  type Named = Pick<PolicyDraft, 'policyId' | 'policyNumber'>;
  const isFor = (a: Named, b: Named) =>
    isNew ? a.policyNumber === b.policyNumber : String(a.policyId) === String(b.policyId);

  // Another number means another policy, even if the look-up fails.
  if (isNew && read().policyDetails.policyId) dispatch(savePolicyDetailsChange({ data: unstored }));
  const asked = read().policyDetails;
  const isLast = lookup();
  const reply = await request(callGetInsuredMemberDetailsApi({ policyNumber }, policyState));
  const typed = read().policyDetails;
  if (!isLast() || !isFor(typed, asked)) return reply;
  const found = reply.data?.data ?? {};
  const { insuredMemberDetailsList, policyWiseData, category, categoryId, subCategory, subCategoryId } = found;

  // The user may have given more answers since.
  let policyDetails: PolicyDraft = { ...typed, policyNumber };
  // Two policies may have the same number. A screen for a stored policy keeps its own.
  const isOther = !isNew && policyWiseData?.policyId !== undefined && !isFor(policyWiseData, typed);
  if (!found.isNewPolicy && policyWiseData && !isOther) {
    const allowed = categories[Number(categoryId)]?.valids.maxInsuredMemberAllowed ?? 1;
    if (isNew && (policyWiseData.insuredDetails?.length ?? 0) >= allowed) throw new Error('MAX_INSURED_MEMBER');
    const { familyMemberId, policyId } = typed;
    policyDetails = {
      ...asForm(policyWiseData, typed),
      ...{ category, categoryId, subCategory, subCategoryId },
      ...(!isNew && { familyMemberId, policyId }),
    };
  }

  // A policy that is found stays with its owner, even if the form was begun for somebody else. Some records name none.
  const { policyId, familyMemberId } = policyDetails;
  const owner = isNew && policyId && familyMemberId !== undefined ? { familyMemberId } : undefined;
  const filled = { policyDetails, seen: [policyDetails], ...owner };
  dispatch(stateChange({ insuredMemberDetailsList: insuredMemberDetailsList ?? [], ...filled }));
  return reply;
}

/**
 * The policies that the server lists now: in a portfolio or, with the landing types "verify" and "needsReview", among
 * those that an import has found. Undefined if the reply doesn't say.
 */
export async function loadPolicies(place: PolicyPlace) {
  if (place.landingType === 'needsReview') {
    // The list from which the pages with these policies are drawn: they depend on no other one.
    const people = (await getPolicyReviewDataAsyncAction()).data.data?.familyReviewData;
    return people?.flatMap(({ policyPending }) => policiesOf(policyPending));
  }
  const found = (await getPDMSSummaryAsyncAction(place)).data.data;
  if (place.landingType === 'verify') return policiesOf(found?.policyPending);
  return found?.categoryWiseData ? policiesOf(found) : undefined;
}

/**
 * For the save of a stored policy, which may have to wait for its turn. In its turn, the result gives what to send: the
 * server's present record, which another phone may have changed, with the answers that the user has changed. Undefined if
 * the policy isn't in that place any more.
 */
export function overStored(flow: Flow, policy: PolicyDraft) {
  const { stateChange, read } = forms[flow];
  const { seen } = read();
  // Without an answer to the save, the server may hold these answers. What the user changes back then is a change too.
  dispatch(stateChange({ seen: [...seen, policy] }));
  return async (place: PolicyPlace) => {
    const held = (await loadPolicies(place))?.find(({ policyId }) => sameId(policyId, policy.policyId));
    if (!held) return undefined;
    const theirs: PolicyDraft = { ...policy, ...asForm(held, policy) };
    return mergeChanges(seen, policy, theirs);
  };
}

/**
 * Before found policies are deleted or assigned: gives those that still wait for the user, and shows a message if none
 * does. What was added to the portfolio since, perhaps on another phone, would be taken from there.
 */
export async function stillFound(ids: Id[], place: PolicyPlace, title = 'Nothing to delete') {
  const found = await loadPolicies(place).catch((failure: ApiError) => {
    showTryAgain();
    throw failure;
  });
  const left = ids.filter((id) => found?.some(({ policyId }) => sameId(policyId, id)));
  if (!left.length) appNotification('error', title, 'You have added or deleted this already');
  return left;
}

/** The id of a policy whose save got no answer, if the server has stored it. */
async function findSentPolicy({ policyId, policyNumber = '', insurerId, familyMemberId }: SentPolicy) {
  if (policyId) return policyId;
  const reply = await callGetInsuredMemberDetailsApi({ policyNumber }, 'Verified');
  const held = reply.data.data?.policyWiseData;
  const isSame =
    sameId(held?.insurerId, insurerId) &&
    (held?.familyMemberId === undefined || sameMember(held.familyMemberId, familyMemberId));
  return isSame ? held?.policyId : undefined;
}

const inTurn = turns();

/**
 * Saves the policy that is being typed in, and gives its id. The form keeps the id, so that a second save changes the
 * same policy. After a save without an answer, the next one first asks the server whether it has stored the policy.
 */
export function savePolicyAsyncAction(
  policy: PolicyDraft,
  familyMemberId?: MemberId,
  /** Turns the answers into what is sent. */
  bodyOf = (answers: PolicyDraft): PolicyForm => answers,
) {
  // The save before this one may still be under way, and be of the same policy.
  const underWay = store.getState().addPolicyState.sent;
  const layOver = overStored('newPolicyFlow', policy);
  return inTurn(async () => {
    const { policyNumber, insurerId } = policy;
    const sent = underWay ?? store.getState().addPolicyState.sent;
    const isSent = sent && (!sent.isOver || sent.policyNumber === policyNumber);
    const policyId = policy.policyId ?? (isSent ? await findSentPolicy(sent) : undefined);
    // A policy with an id is stored already, so nothing has to be found out about it.
    if (!policy.policyId) {
      dispatch(addPolicyAction.stateChange({ sent: { policyId, policyNumber, insurerId, familyMemberId } }));
    }
    /** The next save changes the policy with this id, or stores a new one. */
    const keepId = (id: Id | undefined) => {
      const form = store.getState().addPolicyState.policyDetails;
      // Another form may have begun since.
      if (form.policyNumber !== policyNumber || form.insurerId !== insurerId) return;
      const ids = { policyId: id };
      dispatch(addPolicyAction.stateChange({ policyDetails: { ...form, ...ids }, seen: [{ ...policy, ...ids }] }));
    };
    // The user may be moving the policy to somebody else.
    const { familyMemberId: owner = familyMemberId } = policy;
    const stored = policy.policyId && (await layOver({ familyMemberId: owner }));
    const reply = await callAddUpdatePolicyApi({ ...bodyOf(stored || policy), policyId }, 'Verified', familyMemberId)
      .catch((failure: ApiError) => {
        // The policy was deleted on another phone.
        const { status = 500 } = failure.response ?? {};
        if (policy.policyId && !stored && status < 500) keepId(undefined);
        throw failure;
      })
      // After a failure too: the policy may have been saved, and the lists then show it.
      .finally(() => reloadPolicies({ familyMemberId }));
    const savedId = reply.data.data?.policyId;
    if (!savedId) {
      showTryAgain();
      return Promise.reject(reply);
    }
    dispatch(addPolicyAction.stateChange({ sent: undefined }));
    keepId(savedId);
    return savedId;
  });
}

/**
 * Call it after policies were saved, paid, assigned, verified or deleted. It reloads lists, totals, explanations,
 * imports, the motor club and the home in the background. The user's own summary always loads, and that of one member:
 * of `whose`, or of whoever's policies were shown last.
 */
export function reloadPolicies(whose?: PolicyPlace) {
  const { familyMemberId: lastShown } = store.getState().familyDashboardData;
  if (whose && !isUser(whose.familyMemberId)) getPDMSSummaryAsyncAction(whose).catch(() => undefined);
  else if (!isUser(lastShown)) void store.dispatch(fetchFamilyDashboardData(lastShown));
  dispatch(action.dashboardDataAction.reloadDashboardData());
  dispatch(action.homeAction.stateChange({ lastPolicyReviewDataLoaded: 0, lastCarouselPendingLoaded: 0 }));
  reloadVehicles();
  dispatch(kypTemplateAction.reset());
  dispatch(reloadHome());
}

export async function getKypTemplateDataAction(policy: KypQuestion) {
  const held = store.getState().kypTemplateState[policy.portfolioBelongsTo]?.[policy.policyId];
  if (held?.data && !isStale(held.lastKypLoaded, KYP_INTERVAL)) return;
  return request(callFetchKYPDataApi(policy), (reply) => {
    // An empty list is stored too. It means that there is no explanation, and prevents a second request.
    const data = Array.isArray(reply) && reply.length > 0 ? reply[0] : (reply as KypData | undefined);
    dispatch(kypTemplateAction.saveKypData({ ...policy, data }));
  });
}

export const updatePlanVariantAction = (choice: KypQuestion & { selectedPlanVariant: string }) =>
  request(callPlanVariantUpdateApi(choice), () => dispatch(kypTemplateAction.updateVariantKypData(choice)));

export const policySyncStatusAsyncAction = () =>
  request(callPolicySyncStatusApi(), (data) => dispatch(policyStatusAction.getPolicyStatusSuccess(data ?? null)));

export const policySyncCurrentSyncCountAsyncAction = (sync: { source: string; syncEventId: string }) =>
  request(callPolicySyncCurrentSyncCountApi(sync), (obj) =>
    dispatch(policyStatusAction.updateLatestStatusCount({ obj, syncEventId: sync.syncEventId })),
  );
