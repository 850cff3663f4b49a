import { moveClock } from '@/common/clock';
import { today } from '@/common/rules/dates';
import { checkFieldsError, questionMapper } from '@/common/rules/validation';
import { policyQuestionFields } from './dictionary';
import { getEditCumViewQuestion, getQuestion } from './dispatch';
import { getFamilyMemberOption, handleInsuredMembersSection, handleNomineeSection } from './members';
import { handleMotorCategory } from './motor';
import type { PolicyQuestion } from './question';
import { connectQuestions, type PolicyDetails, type QuestionState } from './source';

let state: QuestionState;
const loadPlans = jest.fn(async () => undefined);
connectQuestions({ getState: () => state, loadPlans });

const LIFE = 1;
const HEALTH = 2;
const MOTOR = 3;
const GENERAL = 4;

const step = (index: number, policyDetails: PolicyDetails) => {
  state = { ...state, addPolicyState: { step: index, policyDetails } };
  return getQuestion();
};
const stored = (policyDetails: PolicyDetails, displayType = 'edit') => {
  state = { ...state, editCumViewPolicyState: { policyDetails } };
  return getEditCumViewQuestion('normal', displayType);
};
const names = (questions: PolicyQuestion[] = []) => questions.map(({ name }) => name).join(' ');
const find = (questions: PolicyQuestion[], name: string) =>
  questionMapper(questions).find((question) => question.name === name)!;
const labels = (question: PolicyQuestion) => question.validations.option?.map(({ label }) => label).join(', ');
const childrenOf = (questions: PolicyQuestion[], title: string) =>
  questions.find(({ name }) => name === title)?.children ?? [];

beforeEach(() => {
  state = { catalogState: { planList: [{ name: 'Gold' }, { name: 'Silver' }] } };
});

test.each([
  [LIFE, 'policyNumber insuredMembers planName startDate policyTerm paymentTerm paymentFrequency sumInsured premium'],
  [HEALTH, 'policyNumber insuredMembers planName startDate policyTerm sumInsured paymentFrequency premium'],
  [MOTOR, 'policyNumber insuredMembers registrationNumber startDate coverType policyTerm insuredDeclaredValue premium'],
  [
    GENERAL,
    'hasInsuredMember policyNumber insuredMembers planName startDate policyTerm sumInsured paymentFrequency premium',
  ],
])('the steps of category %s', (categoryId, essentials) => {
  expect(step(0, { categoryId })).toEqual([]);
  expect(step(1, { categoryId })).toEqual([]);
  expect(names(step(2, { categoryId }))).toBe(essentials);
  const premium = 'planName startDate premium paymentFrequency';
  expect(names(step(3, { categoryId }))).toBe(`${premium} paymentTerm`);
  expect(names(step(3, { categoryId, paymentFrequency: 'Single' }))).toBe(premium);
});

test.each([
  [
    LIFE,
    'policyNumber insuredMembers status startDate endDate planName policyTerm maturityDate paymentTerm',
    'sumInsured addonOpted topUpSumAssured',
  ],
  [
    HEALTH,
    'policyNumber policyHolder insuredMembers status startDate endDate planName policyTerm',
    'sumInsured addonOpted topUpSumAssured',
  ],
  [
    MOTOR,
    'policyNumber insuredMembers status startDate endDate planName policyTerm',
    'insuredDeclaredValue ncbDiscount ncbValue addonOpted',
  ],
  [
    GENERAL,
    'policyNumber insuredMembers status startDate endDate planName policyTerm',
    'sumInsured addonOpted topUpSumAssured',
  ],
])('the stored policy of category %s', (categoryId, details, coverage) => {
  const sections = stored({ categoryId });
  const vehicle = categoryId === MOTOR ? ['Vehicle Details'] : [];
  expect(sections.map(({ name }) => name)).toEqual([
    'Policy Details',
    'Coverage Details',
    'Premium Details',
    ...vehicle,
    'Communication Details',
    'Nominee Details',
    'Payment Details',
  ]);
  expect(names(childrenOf(sections, 'Policy Details'))).toBe(details);
  expect(names(childrenOf(sections, 'Coverage Details'))).toBe(coverage);
  expect(names(childrenOf(sections, 'Premium Details'))).toBe('grossPremium addonPremium tax premium');
  expect(names(childrenOf(sections, 'Payment Details'))).toBe('paymentMode paymentFrequency paymentTerm');
  expect(find(sections, 'policyNumber').readonly).toBe(true);
});

test('answers come from where they are saved', () => {
  const sections = stored({
    categoryId: String(MOTOR),
    premium: '500',
    motor: { registrationNumber: 'MH02AB3933' },
    communicationAddress: { city: 'Pune' },
  });
  expect(find(sections, 'premium').value).toBe('500');
  expect(find(sections, 'registrationNumber')).toMatchObject({ value: 'MH02AB3933', nestedObject: 'motor' });
  expect(find(sections, 'city')).toMatchObject({ value: 'Pune', nestedObject: 'communicationAddress' });
  expect(find(stored({ categoryId: MOTOR }), 'registrationNumber').value).toBeUndefined();
});

test('what the sub-category changes', () => {
  const life = (subCategoryId: number) => ({ categoryId: LIFE, subCategoryId });
  const cover = (subCategoryId: number) => labels(find(step(2, life(subCategoryId)), 'sumInsured'));
  expect(cover(1)).toBe('50 L, 75 L, 1 cr, 1.5 cr, 2 cr, Other');
  expect(cover(3)).toBe('1 L, 2 L, 3 L, 5 L, 10 L, 20 L, 50 L, Other');
  expect(cover(4)).toBe('2 L, 3 L, 5 L, 10 L, 50 L, 1 cr, Other');
  expect(names(childrenOf(stored(life(5)), 'Coverage Details'))).toContain('bonus');
  expect(names(childrenOf(stored(life(1)), 'Coverage Details'))).not.toContain('bonus');

  const travel = { categoryId: GENERAL, subCategoryId: 15 };
  expect(find(step(2, travel), 'insuredMembers').multiSelect).toBe(true);
  expect(find(step(2, { ...travel, subCategoryId: 14 }), 'insuredMembers').multiSelect).toBe(false);
  const daily = { categoryId: 9, subCategory: 'Hospicash' };
  expect(find(step(2, daily), 'sumInsured').fieldName).toBe('Daily cash allowance');
  expect(find(stored(daily), 'sumInsured').label).toBe('Daily cash allowance');
});

test('a General policy waits for its insured member', () => {
  const hasMember = (policy: PolicyDetails) => find(step(2, policy), 'hasInsuredMember');
  expect(hasMember({ categoryId: GENERAL })).toMatchObject({ value: undefined, noDisplay: true });
  const chosen = hasMember({ categoryId: GENERAL, insuredDetails: [{ name: 'Asha' }] });
  expect(checkFieldsError([chosen])).toEqual({});
});

test('a stored code passes as the option that is shown for it', () => {
  const nominee = (relationWithProposer: string) => ({
    categoryId: HEALTH,
    nomineeDetails: [{ relationWithProposer }],
  });
  const errors = (relation: string) => checkFieldsError(questionMapper(stored(nominee(relation))), true);
  expect(errors('SPOU')).toEqual({});
  expect(Object.keys(errors('BOSS'))).toEqual(['nomineeDetails.relation']);
});

test('the confirm view shows the policy that is being entered', () => {
  state.editCumViewPolicyState = { policyDetails: { categoryId: LIFE, policyNumber: 'other' } };
  step(2, { categoryId: MOTOR, policyNumber: 'new' });
  const sections = getEditCumViewQuestion('confirm', 'view');
  expect(names(sections)).toBe('Policy Details Premium Details');
  expect(find(sections, 'policyNumber')).toMatchObject({ value: 'new' });
  expect(find(sections, 'policyNumber').readonly).toBeUndefined();
});

test('the lists of the motor screens', () => {
  const motor = (type: string, policyDetails = {}) => handleMotorCategory({ type, policyDetails });
  expect(motor('motor_single_question_set')).toHaveLength(9);
  expect(motor('motor_single_question_set', { paymentFrequency: 'Single' })).toHaveLength(8);
  expect(names(motor('move_motor_policy_type'))).toBe('premium policyTerm insuredDeclaredValue');
});

test('nominees get sections and errors of their own from the second on', () => {
  const nominee = { name: 'Asha Rao' };
  const section = (count: number, displayType = 'edit') =>
    handleNomineeSection({ categoryId: LIFE, nomineeDetails: Array(count).fill(nominee) }, displayType).children ?? [];
  expect(names(section(1))).toBe('addButton name relationWithProposer dob share');
  expect(names(section(1, 'view'))).toBe('name relationWithProposer dob share');
  expect(section(1)[2]!.errorKeyName).toBe('nomineeDetails.relation');
  expect(section(2)).toMatchObject([
    { name: 'Member 1', sectionHasDeletable: false },
    { name: 'Member 2', sectionHasDeletable: true, arrayItemIndex: 1, sectionDeleteType: 'ADD_NOMINEE_MEMBER' },
  ]);
  expect(section(2)[1]!.children?.[1]).toMatchObject({
    errorKeyName: 'nomineeDetails.relationWithProposer1',
    arrayItemIndex: 1,
  });
  // Without a category there may be one.
  expect(names(handleNomineeSection({}, 'edit').children)).toContain('addButton');
  expect(names(handleNomineeSection({ nomineeDetails: [nominee] }, 'edit').children)).not.toContain('addButton');
});

test('insured members', () => {
  const insuredDetails = [{ name: 'Asha' }, { name: 'Ravi', isPrimaryInsured: true }];
  const sections = stored({ categoryId: HEALTH, insuredDetails });
  expect(find(sections, 'policyHolder').value).toBe('Ravi');
  expect(find(sections, 'insuredMembers')).toMatchObject({ label: 'Insured members (2)', value: 'Asha, Ravi' });
  expect(find(stored({ categoryId: LIFE, insuredDetails }), 'insuredMembers').label).toBe('Insured member');
  expect(handleInsuredMembersSection({ categoryId: HEALTH, insuredDetails }, 'edit').children).toHaveLength(3);

  const user = { fullName: '', name: 'Asha' };
  state.familyData = { data: { userDetails: user, familyMemberList: [{ name: 'Ravi', familyMemberId: 7 }] } };
  expect(getFamilyMemberOption()).toEqual([
    { label: 'Asha', value: '0' },
    { label: 'Ravi', value: '7' },
  ]);
});

test('the plans are those of the insurer, loaded on demand', async () => {
  const policy = { categoryId: LIFE, insurerId: 5, subCategoryId: 1, originalSubcategoryId: 1 };
  const plan = find(step(2, policy), 'planName');
  expect(labels(plan)).toBe('Gold, Silver');
  expect(plan.asyncDepedent).toBe('5 1');
  await plan.asyncCall?.();
  expect(loadPlans).toHaveBeenCalledWith(5, 1);
});

test('a change to one form reaches no other', () => {
  const question = find(step(3, { categoryId: HEALTH }), 'startDate');
  expect(question.validations.maxDate).toBe(today());
  question.validations.minLength = 7;
  question.label = 'changed';
  expect(policyQuestionFields().startDate).toMatchObject({ label: 'Policy Start Date', validations: {} });
  expect(find(step(3, { categoryId: LIFE }), 'startDate').validations).toEqual({});

  moveClock(24 * 60 * 60 * 1000);
  expect(find(step(3, { categoryId: HEALTH }), 'startDate').validations.maxDate).toBe(today());
  moveClock(0);
});
