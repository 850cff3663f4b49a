import type { Occupation } from '@/common/records/riskCalculator';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';
import { type Answers, type Family, type HealthStatus, membersOf } from './answers';
import type { Question } from './steps';

/** "1 spouse, 2 sons, self" */
const familyText = (family: Family) =>
  Object.entries(family)
    .map(([relation, member]) => {
      const count = [member].flat().length;
      return relation === 'self' ? relation : `${count} ${relation}${count > 1 ? 's' : ''}`;
    })
    .join(', ');

/** The people in this state of health: "spouse, son 2". */
const membersWith = (status: HealthStatus, family: Family) =>
  Object.entries(family)
    .flatMap(([relation, member]) =>
      Array.isArray(member)
        ? member.flatMap(({ healthStatus }, at) => (healthStatus === status ? `${relation} ${at + 1}` : []))
        : member.healthStatus === status
          ? relation
          : [],
    )
    .join(', ') || '-';

/** An answer in the words of the events. */
export function answerText(question: Question | undefined, answers: Answers, occupations?: Occupation[] | null) {
  if (!question) return '';
  if (question === 'familyHealth') return 'NA';
  if (question === 'family') return familyText(answers.family) || '-';
  if (question === 'health') return membersOf({ self: answers.family.self ?? [] })[0]?.healthStatus ?? '-';
  if (question === 'occupationId') {
    return occupations?.find(({ id }) => id === answers.occupationId)?.occupationType ?? '-';
  }
  return answers[question] || '-';
}

/** Each event after the questions has these attributes. Most of them aren't known yet. */
export const coverAttributes = {
  coveragesuggested_spread: '-',
  Coverage_needed_term: '-',
  Coverage_needed_health: '-',
  Coverage_needed_CI: '-',
  Coverage_needed_HCI: '-',
  Coverage_selected_spread: '-',
  Coverage_selected_term: '-',
  Coverage_selected_health: '-',
  Coverage_selected_CI: '-',
  Coverage_selected_HCI: '-',
};

/** Logs all answers so far, at each step of the sign-up. */
export function logShortAnswers(answers: Answers) {
  callTrackEvent('VariantB_Onb_Nivo_Clubbed', {
    Dependent_family_spread: answerText('family', answers),
    health_condition: answerText('health', answers),
    monthly_expense: answerText('monthlyExpenditure', answers),
    homeassetvalue: answerText('assetValue', answers),
    annual_income: answerText('annualIncome', answers),
    ...coverAttributes,
  });
}

/** The same for the long questionnaire. */
export function logFullAnswers(answers: Answers, occupations?: Occupation[] | null) {
  const { family, houseType } = answers;
  callTrackEvent('Nivo_Clubbed', {
    age: answerText('age', answers),
    Occupation: answerText('occupationId', answers, occupations),
    Annual_income: answerText('annualIncome', answers),
    Monthly_Emi: answerText('monthlyEmi', answers),
    Monthly_Expenses: answerText('monthlyExpenditure', answers),
    Dependent_Family_members_count: answerText('family', answers),
    Health_condition: answerText('health', answers),
    Healthy_dependant_spread: membersWith('GOOD', family),
    Average_health_dependant_spread: membersWith('AVERAGE', family),
    Needs_care_dependant_spread: membersWith('POOR', family),
    Pincode: answerText('pincode', answers),
    Current_residence_type: answerText('houseType', answers),
    Value_of_your_house: answerText(houseType === 'OWNED' ? 'houseValue' : 'assetValue', answers),
    Value_of_your_home_assets: answerText('assetValue', answers),
  });
}

/** For the events the sign-up ends when the user leaves the first page. */
export function logSignUp() {
  const { fullName, emailAddress, dob } = store.getState().authState.userDetails ?? {};
  callTrackEvent('UserSignup', {
    Name: fullName,
    Email: emailAddress,
    status: 'TRUE',
    usertype: 'b2c',
    flow_variant: 'B',
    usertype_specific: 'retail',
    OTPless: 'FALSE',
    DOB: dob,
  });
}
