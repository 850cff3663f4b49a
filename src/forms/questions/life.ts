import { type SelectOption, SUM_INSURED_OPTION } from '@/common/constants';
import { asker, buildQuestions, getPlanNameQuestion, type QuestionRequest } from './builder';
import { choices, frequencies, regularFrequencies } from './options';

const ENDOWMENT = 3;
const ULIPS = 4;
/** Pension, endowment, ULIPs, money back and retirement plans pay an income. */
const WITH_INCOME = [2, ENDOWMENT, ULIPS, 5, 7];

const statuses: SelectOption[] = [
  { label: 'Inforce', value: 'inforce' },
  { label: 'Lapsed', value: 'lapsed' },
  { label: 'Surrendered', value: 'surrendered' },
  { label: 'Paid up', value: 'paid_up' },
  { label: 'Upcoming', value: 'upcoming' },
];
const firstFrequencies: SelectOption[] = [...regularFrequencies, { label: 'Single premium', value: 'Single' }];

const covers: Record<number, SelectOption[]> = {
  [ENDOWMENT]: choices('1 L', '2 L', '3 L', '5 L', '10 L', '20 L', '50 L', 'Other'),
  [ULIPS]: choices('2 L', '3 L', '5 L', '10 L', '50 L', '1 cr', 'Other'),
};

export function handleLifeCategory(request: QuestionRequest) {
  const { policyDetails, insuredMemberDetailsList } = request;
  const ask = asker(policyDetails);
  const subCategoryId = Number(policyDetails?.subCategoryId);
  const cover = () => ask('sumInsured', { eventKey: 'Policy_SA' });

  return buildQuestions(request, {
    essentials: () => [
      ask('newpolicyNumber', { readonly: false }),
      ask('insuredMembersNew', { value: 'novalue', insuredMemberDetailsList: { insuredMemberDetailsList } }),
      { ...getPlanNameQuestion(policyDetails), label: 'Choose plan name' },
      ask('startDateNew'),
      ask('policyNewTerm'),
      ask('paymentNewTerm'),
      ask('paymentNewFrequency', { validations: { option: firstFrequencies } }),
      ask('sumAssuredNew', {
        eventKey: 'Policy_SA',
        validations: { option: covers[subCategoryId] ?? SUM_INSURED_OPTION },
      }),
      ask('premiumNew'),
    ],
    payment: { frequencies },
    status: statuses,
    confirmReadonly: true,
    confirmed: () => [ask('policyTerm'), cover()],
    policyTerm: () => [ask('policyTerm'), ask('maturityDate'), ask('minPaymentTerm')],
    coverage: () => [
      cover(),
      ask('addonOpted'),
      ask('topUpSumAssured'),
      ...(WITH_INCOME.includes(subCategoryId)
        ? [ask('guaranteedIncomeInstallment'), ask('guaranteedIncomeMaturity'), ask('bonus')]
        : []),
    ],
  });
}
