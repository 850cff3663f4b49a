import { today } from '@/common/rules/dates';
import { asker, buildQuestions, getPlanNameQuestion, type QuestionRequest } from './builder';
import { choices, fiveYears, regularFrequencies, statuses } from './options';

const GENERAL = 4;
const TRAVEL = 15;

const terms = choices('1 year', '2 years', '3 years', 'Other');
const coverTexts = { errorLabel: 'Sum insured', label: 'Sum insured (₹)', eventKey: 'Policy_SI' };

/** Every policy that is neither life, health nor motor insurance. */
export function handleOtherCategory(request: QuestionRequest) {
  const { policyDetails } = request;
  const ask = asker(policyDetails);
  const isTravel = Number(policyDetails?.categoryId) === GENERAL && Number(policyDetails?.subCategoryId) === TRAVEL;
  const paysDaily = policyDetails?.subCategory === 'Hospicash';
  const policyTerm = () => ask('policyTerm', { validations: { option: fiveYears } });

  return buildQuestions(request, {
    essentials: () => [
      ask('hasInsuredMember', { value: policyDetails?.insuredDetails?.length ? 1 : undefined, noDisplay: true }),
      ask('newpolicyNumber', { readonly: false }),
      ask('insuredMembersNew', { value: policyDetails?.policyNumber, multiSelect: isTravel }),
      { ...getPlanNameQuestion(policyDetails), label: 'Choose plan name' },
      ask('startDateNew'),
      ask('policyNewTermMotor', { validations: { option: terms } }),
      ask('sumInsured', {
        errorLabel: 'Sum Insured',
        label: paysDaily ? 'Enter daily cash allowance' : 'Enter sum assured',
        fieldName: paysDaily ? 'Daily cash allowance' : 'Sum assured (₹)',
        eventKey: 'Policy_SI',
      }),
      ask('paymentNewFrequency', { validations: { option: regularFrequencies } }),
      ask('premiumNew'),
    ],
    latestStartDate: today(),
    payment: { terms: fiveYears },
    status: statuses,
    confirmReadonly: false,
    confirmed: () => [policyTerm(), ask('sumInsured', coverTexts)],
    policyTerm: () => [policyTerm()],
    coverage: () => [
      ask('sumInsured', { ...coverTexts, ...(paysDaily && { label: 'Daily cash allowance' }) }),
      ask('addonOpted'),
      ask('topUpSumAssured'),
    ],
  });
}
