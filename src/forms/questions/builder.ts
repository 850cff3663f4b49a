import type { MemberId } from '@/common/members';
import { copyQuestion, type QuestionKey } from './dictionary';
import { getStaticInsuredMemberQs, handleNomineeSection } from './members';
import type { PolicyQuestion } from './question';
import { section } from './section';
import { type PolicyDetails, source } from './source';

export interface QuestionRequest {
  /** The index of a manual-entry step, "editCumView_" with a view mode, or one of the motor form's own lists. */
  type: number | string;
  policyDetails?: PolicyDetails;
  familyMemberId?: MemberId;
  displayType?: string;
  insuredMemberDetailsList?: unknown[];
}

export type Ask = (key: QuestionKey, changes?: Partial<PolicyQuestion>) => PolicyQuestion;

/** Copies questions and fills in the policy's answers. */
export const asker =
  (policy: PolicyDetails = {}): Ask =>
  (key, changes) => {
    const question = copyQuestion(key, changes);
    const place = question.nestedObject ? (policy[question.nestedObject] as PolicyDetails | undefined) : policy;
    return { value: place?.[question.name], ...question };
  };

export function getPlanNameQuestion(policy: PolicyDetails = {}, inputV2?: boolean): PolicyQuestion {
  const { planName, insurerId, subCategoryId, originalSubcategoryId } = policy;
  const plans = source.getState().catalogState?.planList ?? [];
  return copyQuestion('planName', {
    value: planName,
    validations: { option: plans.map(({ name }) => ({ label: name, value: name })) },
    asyncCall: () => source.loadPlans(insurerId, subCategoryId),
    asyncDepedent: `${insurerId} ${originalSubcategoryId}`,
    inputV2,
  });
}

/** `changes` apply to the frequency and the term, each with its own options. A single premium has no term. */
export function askPayment(
  ask: Ask,
  policy: PolicyDetails | undefined,
  { frequencies, terms, ...changes }: PaymentOptions & Partial<PolicyQuestion>,
) {
  const withOptions = (option?: Options) => ({ ...changes, ...(option && { validations: { option } }) });
  const frequency = ask('paymentFrequency', withOptions(frequencies));
  return policy?.paymentFrequency === 'Single' ? [frequency] : [frequency, ask('paymentTerm', withOptions(terms))];
}

type Options = PolicyQuestion['validations']['option'];

/** By default the options of the dictionary. */
interface PaymentOptions {
  frequencies?: Options;
  terms?: Options;
}

/** What differs from one insurance category to the next. */
interface CategoryForm {
  essentials: () => PolicyQuestion[];
  latestStartDate?: string;
  payment: PaymentOptions;
  status: Options;
  confirmReadonly: boolean;
  /** The questions after the status, in the confirm view. */
  confirmed: () => PolicyQuestion[];
  policyTerm: () => PolicyQuestion[];
  coverage: () => PolicyQuestion[];
  vehicle?: () => PolicyQuestion[];
}

const address = { nestedObject: 'communicationAddress' };

export function buildQuestions({ type, policyDetails, displayType }: QuestionRequest, form: CategoryForm) {
  const ask = asker(policyDetails);

  const premiumQuestions = () => [
    getPlanNameQuestion(policyDetails),
    ask('startDate', form.latestStartDate ? { validations: { maxDate: form.latestStartDate } } : {}),
    ask('premium'),
    ...askPayment(ask, policyDetails, form.payment),
  ];
  const identity = (readonly: boolean) => [
    ask('policyNumber', readonly ? { readonly } : {}),
    ...getStaticInsuredMemberQs(policyDetails),
    ask('status', { validations: { option: form.status } }),
  ];

  switch (type) {
    case 2:
      return form.essentials();
    case 3:
      return premiumQuestions();
    case 'editCumView_confirm':
      return [
        section('Policy Details', [...identity(form.confirmReadonly), ...form.confirmed()]),
        section('Premium Details', premiumQuestions()),
      ];
    case 'editCumView_normal':
    case 'editCumView_verify':
    case 'editCumView_needsReview':
      return [
        section('Policy Details', [
          ...identity(true),
          ask('startDate'),
          ask('endDate'),
          getPlanNameQuestion(policyDetails),
          ...form.policyTerm(),
        ]),
        section('Coverage Details', form.coverage()),
        section('Premium Details', [ask('grossPremium'), ask('addonPremium'), ask('tax'), ask('totalPremium')]),
        ...(form.vehicle ? [section('Vehicle Details', form.vehicle())] : []),
        section('Communication Details', [
          ask('addressLine1', address),
          ask('pinCode', address),
          ask('state', address),
          ask('city', address),
          ask('mobile'),
          ask('emailId'),
        ]),
        handleNomineeSection(policyDetails, displayType),
        section('Payment Details', [ask('paymentMode'), ...askPayment(ask, policyDetails, form.payment)]),
      ];
    default:
      return [];
  }
}
