import type {
  CategoryCatalog,
  InsuredMembers,
  Insurer,
  InsurerPlan,
  KnowYourPolicy,
  KypData,
  KypQuestion,
  MemberPolicySummary,
  Policy,
  PolicyForm,
  PolicyPerson,
  PolicySummary,
  SavedPolicy,
} from '../../src/api/types/policies';
import { dayOf, endOfTerm } from '../days';
import { familyOf } from '../familyMembers/rules';
import { type Call, get, memberIn, post, Refusal } from '../http';
import { type Account, nextId } from '../state';
import { categories, subCategoryOf } from './categories';
import { explanationOf } from './explanations';
import { insurerLogo, insurerOf, insurers } from './insurers';
import { explainedPoliciesOf, policiesOf, shown, summaryOf, totalsOf } from './rules';
import type { HeldPolicy } from './state';

export const policyOf = (account: Account, id: unknown) => {
  const policy = account.policies.find(({ policyId }) => String(policyId) === String(id).trim());
  if (!policy) throw new Refusal(400, 'This policy does not exist.');
  return policy;
};

/** Forms send terms in years, as 3, "3" or "3 Years". */
const yearsOf = (term: unknown) => Number(/^(\d+)( years?)?$/i.exec(String(term ?? '').trim())?.[1] ?? 0);

const units: Record<string, number> = { l: 100_000, cr: 10_000_000 };

/** Forms send amounts as they were typed or chosen: "12,500", "50 L", "1.5 cr". */
function amountOf(text: unknown) {
  const [, digits, unit = ''] = /^([\d,.]+)\s*(l|cr)?$/i.exec(String(text ?? '').trim()) ?? [];
  return digits ? Math.round(Number(digits.replace(/,/g, '')) * (units[unit.toLowerCase()] ?? 1)) : undefined;
}

function save(call: Call<PolicyForm>): SavedPolicy {
  const { account, state, headers, body } = call;
  if (!subCategoryOf(body.subCategoryId)) throw new Refusal(400, 'Choose the kind of insurance.');
  if (!insurerOf(body.insurerId)) throw new Refusal(400, 'Choose the insurer.');
  // Documents don't always name one.
  if (!body.policyId && !body.policyNumber) throw new Refusal(400, 'Enter the number of the policy.');
  for (const name of ['startDate', 'endDate']) {
    if (body[name] && !dayOf(body[name])) throw new Refusal(400, `The field "${name}" is not a date.`);
  }
  // A phone that got no answer sends the same policy again.
  const isRepeated = ({ policyNumber, insurerId, familyMemberId, foundFor }: HeldPolicy) =>
    !foundFor &&
    policyNumber === String(body.policyNumber).trim() &&
    insurerId === Number(body.insurerId) &&
    (familyMemberId ?? null) === memberIn(call);
  const held = body.policyId ? policyOf(account, body.policyId) : account.policies.find(isRepeated);
  // The form may also send fields that were only added to show the policy.
  const { insurerDetails, premiumFormatted, sumInsuredFormatted, homePageLogo, policyStatus, ...answers } = body;
  const years = yearsOf(body.policyTerm);
  const policy: HeldPolicy = {
    ...held,
    ...answers,
    startDate: dayOf(body.startDate) ?? held?.startDate,
    endDate: dayOf(body.endDate) ?? (years ? endOfTerm(body.startDate, years) : held?.endDate),
    // A policy that was typed in has no document until one is uploaded.
    policyUrl: held ? held.policyUrl : '',
    source: held ? held.source : 'Manual Entry',
    policyId: held?.policyId ?? nextId(state),
    subCategoryId: Number(body.subCategoryId),
    insurerId: Number(body.insurerId),
    // An edit that names nobody leaves the policy with its owner.
    familyMemberId: held && !headers.familymemberid ? held.familyMemberId : memberIn(call),
    premium: amountOf(body.premium),
    sumInsured: amountOf(body.sumInsured),
    motor: body.motor && { ...body.motor, insuredDeclaredValue: amountOf(body.motor.insuredDeclaredValue) },
    state: headers['policy-state'] === 'Verified' ? 'Verified' : 'PendingVerification',
  };
  account.policies = [...account.policies.filter((each) => each !== held), policy];
  return { policyId: policy.policyId };
}

function remove({ account, params }: Call<unknown>) {
  const id = params.policyId!.trim();
  for (const run of account.imports) {
    const rest = run.uploads.filter(({ documentId, isReadable }) => isReadable || String(documentId) !== id);
    // The documents that an import rejected are deleted by the same call.
    if (rest.length < run.uploads.length) {
      run.uploads = rest;
      return null;
    }
  }
  const policy = policyOf(account, id);
  account.policies = account.policies.filter((each) => each !== policy);
  return null;
}

/** The people whom a policy can insure: the user, the whole family, and everybody else whom it insures already. */
function insurable(account: Account, insured: PolicyPerson[]): PolicyPerson[] {
  const family = familyOf(account);
  const isOf = (person: PolicyPerson) => (other: PolicyPerson) => other.fkFamilyMemberId === person.fkFamilyMemberId;
  return [
    // The name in the policy counts: for the app, two records are one person only if both id and name are the same.
    ...family.map((person) => ({
      isInsured: false,
      isPrimaryInsured: false,
      ...person,
      ...insured.find(isOf(person)),
      photoLink: person.photoLink,
    })),
    ...insured.filter((person) => !family.some(isOf(person))),
  ];
}

const form = ['subCategoryId', 'insurerId'];

export const policies = [
  get<PolicySummary>('/policy/vantiro/pdmsFullSummary', ({ account }) => summaryOf(account, null)),
  get<PolicySummary>('/policy/vantiro/family/pdmsFullSummary', (call) => summaryOf(call.account, memberIn(call))),

  get<MemberPolicySummary[]>('/policy/vantiro/family/shortSummary', ({ account }) =>
    [null, ...account.members.map((member) => member.familyMemberId)].map((familyMemberId) => {
      const aggregationSummary = totalsOf(policiesOf(account, familyMemberId));
      return { familyMemberId, policyCount: aggregationSummary.activePolicyCount, aggregationSummary };
    }),
  ),

  get<KnowYourPolicy>('/policy/vantiro/knowYourPolicy', ({ account }) => explainedPoliciesOf(account)),

  get<Policy[]>('/policy/vantiro/upcomingPolicies', ({ account }) =>
    policiesOf(account, null).filter((policy) => policy.status === 'upcoming'),
  ),

  post<SavedPolicy, PolicyForm>('/policy/vantiro/addOrUpdate', save, { body: form }),
  post<SavedPolicy, PolicyForm>('/policy/vantiro/family/addOrUpdate', save, { body: form }),
  get<null>('/policy/vantiro/delete/:policyId', remove),
  get<null>('/policy/vantiro/family/delete/:policyId', remove),

  get<SavedPolicy>('/policy/vantiro/verify/:policyId', ({ account, params }) => {
    const policy = policyOf(account, params.policyId);
    policy.state = 'Verified';
    return { policyId: policy.policyId };
  }),

  post<null, { policyIds: unknown[] }>(
    '/policy/vantiro/family/bulkDelete',
    ({ account, body: { policyIds } }) => {
      const gone = policyIds.map((id) => policyOf(account, id));
      account.policies = account.policies.filter((policy) => !gone.includes(policy));
      return null;
    },
    { body: ['policyIds'] },
  ),

  post<InsuredMembers, { policyNumber: string }>(
    '/policy/vantiro/insuredMembersDetails',
    ({ account, body: { policyNumber } }) => {
      const held = account.policies.find((policy) => policy.policyNumber === policyNumber.trim());
      const insuredMemberDetailsList = insurable(account, held?.insuredDetails ?? []);
      if (!held) return { insuredMemberDetailsList, isNewPolicy: true, policyWiseData: null };
      const policy = shown(held);
      return {
        insuredMemberDetailsList,
        isNewPolicy: false,
        policyWiseData: policy,
        category: policy.categoryName,
        categoryId: policy.categoryId,
        subCategory: policy.subCategoryName,
        subCategoryId: policy.subCategoryId,
      };
    },
    { body: ['policyNumber'] },
  ),

  get<CategoryCatalog>('/catalog/vantiro/categories', () => ({ categories })),

  get<Insurer[]>('/catalog/vantiro/insurer/:subCategoryId', ({ params }) =>
    insurers
      .filter(({ plans }) => plans[Number(params.subCategoryId)])
      .map(({ id, name }) => ({ id, name, logo: insurerLogo(id) })),
  ),

  get<InsurerPlan[]>('/catalog/vantiro/insurer/categoryPlans/:insurerId/:subCategoryId', ({ params }) => {
    const subCategory = subCategoryOf(params.subCategoryId);
    const plans = insurerOf(params.insurerId)?.plans[Number(params.subCategoryId)] ?? [];
    return plans.map((name) => ({ name, subcategoryId: subCategory?.id, subCategoryName: subCategory?.name }));
  }),

  post<KypData, KypQuestion>(
    '/policy/vantiro/plan/getKyp',
    ({ account, body }) => explanationOf(policyOf(account, body.policyId)),
    { body: ['policyId', 'portfolioBelongsTo'] },
  ),

  post<null, KypQuestion & { selectedPlanVariant: string }>(
    '/policy/vantiro/plan/updatePlanVariant',
    ({ account, body: { policyId, selectedPlanVariant } }) => {
      const policy = policyOf(account, policyId);
      const isOffered = explanationOf(policy).kypTemplateData?.some(
        ({ planVariant }) => planVariant === selectedPlanVariant,
      );
      if (!isOffered) throw new Refusal(400, 'This plan has no such variant.');
      policy.planVariant = selectedPlanVariant;
      return null;
    },
    { body: ['policyId', 'portfolioBelongsTo', 'selectedPlanVariant'] },
  ),

  post<KypData>(
    '/policy/vantiro/template/knowYourPolicy',
    ({ query: { subCatId, planName } }) => explanationOf({ subCategoryId: Number(subCatId), planName }),
    { query: ['subCatId', 'insurerId', 'planName'] },
  ),

  post<null>(
    '/policy/vantiro/groupPolicy/addNominee',
    (call) => {
      const { account, query } = call;
      const id = memberIn(call);
      const member = account.members.find(({ familyMemberId }) => familyMemberId === id);
      const policy = account.groupPolicies.find(({ policyId }) => String(policyId) === query.policyId);
      if (!member || !policy) throw new Refusal(400, 'Choose one of your family for a policy of your employer.');
      const { name: fullName, dob, relation } = member;
      policy.nomineeDetails = [{ fullName, dob, relation, sharePercent: 100 }];
      return null;
    },
    { query: ['familyMemberId', 'policyId'] },
  ),
];
