import type {
  Avatar,
  Family,
  FamilyMember,
  FamilyMemberForm,
  FamilyRelations,
  StoredPicture,
} from '../../src/api/types/familyMembers';
import { daysUntil } from '../days';
import { avatarCount } from '../files/drawings';
import { get, post, Refusal } from '../http';
import { keepPicture } from '../profile/routes';
import { type Account, nextId } from '../state';
import { avatar } from './avatars';
import { facesFor } from './faces';
import { maxOthers, otherRelations, relations } from './relations';
import { endSuggestion } from './rules';

const countOf = ({ members }: Account, relation: string) =>
  members.filter((member) => member.relation === relation).length;

/** How many more members of each relation can be added. */
const roomOf = (account: Account) =>
  Object.entries(relations).map(([relation, most]) => [relation, most - countOf(account, relation)] as const);

const otherCount = (account: Account) =>
  otherRelations.reduce((count, relation) => count + countOf(account, relation), 0);

const isFree = (account: Account, relation: string) =>
  otherRelations.includes(relation) || (relations[relation] ?? 0) > countOf(account, relation);

export const familyMembers = [
  get<Family>('/user/vantiro/family/all', ({ account }) => ({
    userDetails: {
      fullName: account.profile.fullName,
      clientId: String(account.clientId),
      profileImageUrl: account.profile.profileImageUrl,
      familyMemberId: null,
    },
    familyMemberList: account.members.map((member) => {
      const key = account.accessKeys.find(({ familyId }) => Number(familyId) === member.familyMemberId);
      const { email, mobileNumber, whatsappNumber: whatsapp } = key ?? {};
      // Also while the access is off: a new grant would bring the old policies back unseen.
      return { ...member, email, mobileNumber, whatsapp, assigned: !!key };
    }),
    suggestedFamilyMemberList: account.suggestedMembers.filter(({ skipMember }) => !skipMember),
  })),

  get<FamilyRelations>('/user/vantiro/family/availableRelations', (call) => {
    const free = roomOf(call.account).filter(([, room]) => room > 0);
    return {
      availableRelations: [...free.map(([relation]) => relation), 'Other'],
      availableRelationsWithCount: {
        ...Object.fromEntries(free),
        Other: Math.max(0, maxOthers - 1 - otherCount(call.account)),
      },
      otherAvailableRelations: otherRelations,
    };
  }),

  post<FamilyMember, FamilyMemberForm>(
    '/user/vantiro/family/addOrUpdate',
    ({ account, state, body }) => {
      const { familyMemberId, suggestedFMId, name, dob, relation, insuredStatus, photoLink } = body;
      // When the first answer got lost, the phone sends the new member again.
      const isSaved = (member: FamilyMember) =>
        familyMemberId
          ? String(member.familyMemberId) === String(familyMemberId)
          : member.name === name.trim() && member.dob === dob && member.relation === relation;
      const held = account.members.find(isSaved);
      if (familyMemberId && !held) throw new Refusal(400, 'This family member does not exist.');
      if (dob && (daysUntil(dob) ?? 1) > 0) throw new Refusal(400, 'Enter a valid date of birth.');
      const kin = relation || held?.relation;
      if (!kin) throw new Refusal(400, 'Choose how the member is related to you.');
      if (kin !== held?.relation && !isFree(account, kin)) {
        throw new Refusal(400, `${kin} cannot be added: your family is complete there.`);
      }

      const id = held?.familyMemberId ?? nextId(state);
      const member = {
        ...held,
        id,
        familyMemberId: id,
        name: name.trim(),
        dob,
        relation: kin,
        insuredStatus,
        photoLink: photoLink ?? held?.photoLink ?? avatar((id % avatarCount) + 1),
        familyMemberLabel: held?.familyMemberLabel ?? `${kin}${countOf(account, kin) + 1}`,
      };
      account.members = held
        ? account.members.map((each) => (each === held ? member : each))
        : [...account.members, member];

      endSuggestion(account, id, name, suggestedFMId);
      return member;
    },
    { body: ['name'] },
  ),

  get<null>('/user/vantiro/family/deleteFamilyMember/:familyMemberId', ({ account, params }) => {
    const id = Number(params.familyMemberId);
    if (!account.members.some((member) => member.familyMemberId === id)) {
      throw new Refusal(400, 'This family member does not exist.');
    }
    account.members = account.members.filter((member) => member.familyMemberId !== id);
    account.policies = account.policies.filter((policy) => policy.familyMemberId !== id);
    account.accessKeys = account.accessKeys.filter((key) => Number(key.familyId) !== id);
    return null;
  }),

  get<null>(
    '/user/vantiro/suggested/family/deleteMember',
    ({ account, query }) => {
      account.suggestedMembers = account.suggestedMembers.filter((each) => String(each.suggestedFMId) !== query.id);
      return null;
    },
    { query: ['id'] },
  ),

  post<StoredPicture>(
    '/user/vantiro/family/uploadProfilePic',
    (call) => ({ S3link: keepPicture(call), message: 'Profile picture uploaded' }),
    { files: ['profilePic'] },
  ),

  get<Avatar[]>('/catalog/vantiro/family/avatarList', ({ account }) => facesFor(account)),
];
