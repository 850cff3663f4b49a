import { today } from '@/common/rules/dates';
import { asker, buildQuestions, getPlanNameQuestion, type QuestionRequest } from './builder';
import { choices, frequencies, statuses } from './options';

const terms = choices('1 Year', '2 Years', '3 Years', 'Other');
const covers = choices('3 L', '7.5 L', '10 L', '15 L', '20 L', '50 L', '1 cr', 'Other');
const firstFrequencies = choices('Monthly', 'Yearly');
const coverTexts = { errorLabel: 'Sum insured', label: 'Sum insured (₹)', eventKey: 'Policy_SI' };

export function handleHealthCategory(request: QuestionRequest) {
  const { policyDetails } = request;
  const ask = asker(policyDetails);

  return buildQuestions(request, {
    essentials: () => [
      ask('newpolicyNumber', { readonly: false }),
      // The selector stores the members itself. This value only marks the question as answered.
      ask('insuredMembersNew', { value: policyDetails?.policyNumber, multiSelect: true }),
      { ...getPlanNameQuestion(policyDetails), label: 'Choose plan name' },
      ask('startDateNew'),
      ask('policyNewTermMotor', { validations: { option: terms } }),
      ask('sumInsuredNew', { ...coverTexts, validations: { option: covers } }),
      ask('paymentNewFrequency', { validations: { option: firstFrequencies } }),
      ask('premiumNew'),
    ],
    latestStartDate: today(),
    payment: { frequencies },
    status: statuses,
    confirmReadonly: true,
    confirmed: () => [ask('policyTerm'), ask('sumInsured', coverTexts)],
    policyTerm: () => [ask('policyTerm')],
    coverage: () => [ask('sumInsured', coverTexts), ask('addonOpted'), ask('topUpSumAssured')],
  });
}
