import { today } from '@/common/rules/dates';
import { asker, askPayment, buildQuestions, getPlanNameQuestion, type QuestionRequest } from './builder';
import { choices, fiveYears, statuses } from './options';

const coverTypes = choices('Comprehensive', 'Own damage', 'Third party');
const terms = choices('1 year', '3 years', '5 years');
const payment = { frequencies: choices('Yearly', 'Single'), terms: fiveYears };
const compact = { inputV2: true };

export function handleMotorCategory(request: QuestionRequest) {
  const { type, policyDetails } = request;
  const ask = asker(policyDetails);
  const policyTerm = (changes = {}) => ask('policyTerm', { ...changes, validations: { option: fiveYears } });

  if (type === 'motor_single_question_set') {
    return [
      ask('policyNumber', { label: 'Enter policy number' }),
      getPlanNameQuestion(policyDetails, true),
      ask('status', { ...compact, validations: { option: statuses } }),
      ask('premium', compact),
      ...askPayment(ask, policyDetails, { ...payment, ...compact }),
      policyTerm(compact),
      ask('startDate', compact),
      ask('insuredDeclaredValue', compact),
    ];
  }
  if (type === 'move_motor_policy_type') {
    return [ask('premium', compact), policyTerm(compact), ask('insuredDeclaredValue', compact)];
  }

  return buildQuestions(request, {
    essentials: () => [
      ask('newpolicyNumber', { readonly: false }),
      ask('insuredMembersNew', { value: policyDetails?.policyNumber }),
      ask('registrationNumber'),
      ask('startDateNew'),
      ask('insuredDeclaredValueNew', { validations: { option: coverTypes } }),
      ask('policyNewTermMotor', { validations: { option: terms } }),
      ask('insuredDeclaredValue'),
      ask('premiumNew'),
    ],
    latestStartDate: today(),
    payment,
    status: statuses,
    confirmReadonly: false,
    confirmed: () => [ask('registrationNumber'), policyTerm(), ask('insuredDeclaredValue')],
    policyTerm: () => [policyTerm()],
    coverage: () => [ask('insuredDeclaredValue'), ask('ncbDiscount'), ask('ncbValue'), ask('addonOpted')],
    vehicle: () => [
      ask('registrationNumber'),
      ask('make'),
      ask('model'),
      ask('typeOfBody'),
      ask('engineNumber'),
      ask('chassisNumber'),
      ask('yearOfManufacturing'),
      ask('dateOfRegistration'),
      ask('fuelType'),
    ],
  });
}
