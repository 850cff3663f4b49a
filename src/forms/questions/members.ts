import { categories } from '@/common/categories';
import { copyQuestion, type QuestionKey } from './dictionary';
import type { PolicyQuestion } from './question';
import { section } from './section';
import { type PolicyDetails, type PolicyMember, source } from './source';

type Limit = 'maxNomineeAllowed' | 'maxInsuredMemberAllowed';

const limitOf = (policy: PolicyDetails | undefined, limit: Limit) =>
  categories[Number(policy?.categoryId)]?.valids[limit] || 1;

interface MemberKind {
  title: string;
  memberTitle: string;
  list: 'nomineeDetails' | 'insuredDetails';
  limit: Limit;
  pressType: string;
  questions: QuestionKey[];
}

const nominees: MemberKind = {
  title: 'Nominee Details',
  memberTitle: 'Nominee Details',
  list: 'nomineeDetails',
  limit: 'maxNomineeAllowed',
  pressType: 'ADD_NOMINEE_MEMBER',
  questions: ['nomineeName', 'nomineeRelation', 'nomineeDob', 'nomineeShare'],
};

const insuredMembers: MemberKind = {
  title: 'Insured Details',
  memberTitle: 'Insured Member',
  list: 'insuredDetails',
  limit: 'maxInsuredMemberAllowed',
  pressType: 'ADD_INSURED_MEMBER',
  questions: ['insuredName', 'insuredDob', 'insuredGender', 'insuredOccupation', 'insuredMaritalStatus'],
};

const askMember = (key: QuestionKey, member: PolicyMember | undefined) => {
  const question = copyQuestion(key);
  return { ...question, value: member?.[question.name as keyof PolicyMember] };
};

/** A single member's questions stand in the section itself. Several members get a section each, with own errors. */
function memberSection(kind: MemberKind, policy: PolicyDetails | undefined, displayType: string | undefined) {
  const { list, pressType, questions } = kind;
  const members = policy?.[list] ?? [];
  const canAdd = displayType === 'edit' && limitOf(policy, kind.limit) > members.length;
  const add = canAdd ? [copyQuestion('addButton', { addPressType: pressType })] : [];
  if (members.length < 2) {
    return section(kind.title, [...add, ...questions.map((key) => askMember(key, members[0]))]);
  }
  const sections = members.map((member, index): PolicyQuestion => {
    const own = questions.map((key) => {
      const question = askMember(key, member);
      return { ...question, arrayItemIndex: index, errorKeyName: `${list}.${question.name}${index}` };
    });
    return {
      ...section(`Member ${index + 1}`, own),
      errorLabel: kind.memberTitle,
      alwaysOpenSection: true,
      arrayItemIndex: index,
      sectionHasDeletable: index > 0,
      sectionDeleteType: pressType,
    };
  });
  return section(kind.title, [...add, ...sections]);
}

export const handleNomineeSection = (policy?: PolicyDetails, displayType?: string) =>
  memberSection(nominees, policy, displayType);

export const handleInsuredMembersSection = (policy?: PolicyDetails, displayType?: string) =>
  memberSection(insuredMembers, policy, displayType);

/** The insured people, read-only. */
export function getStaticInsuredMemberQs(policy?: PolicyDetails) {
  const members = policy?.insuredDetails ?? [];
  const names = members.map(({ name }) => name).join(', ');
  if (limitOf(policy, 'maxInsuredMemberAllowed') <= 1) return [copyQuestion('insuredMembers', { value: names })];
  const holder = members.find(({ isPrimaryInsured }) => isPrimaryInsured)?.name ?? '';
  return [
    copyQuestion('policyHolder', { value: holder }),
    copyQuestion('insuredMembers', { label: `Insured members (${members.length})`, value: names }),
  ];
}

/** The user, as "0", and the family. */
export function getFamilyMemberOption() {
  const { userDetails, familyMemberList } = source.getState().familyData?.data ?? {};
  const user = userDetails ? [{ label: userDetails.fullName || userDetails.name, value: '0' }] : [];
  const members = (familyMemberList ?? []).map(({ name, familyMemberId }) => ({
    label: name,
    value: String(familyMemberId),
  }));
  return [...user, ...members];
}
