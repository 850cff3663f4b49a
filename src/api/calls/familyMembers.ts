import { at } from '../address';
import { get, post } from '../endpointClients';
import type { Id } from '../types/common';
import type {
  Avatar,
  Family,
  FamilyMember,
  FamilyMemberForm,
  FamilyRelations,
  StoredPicture,
} from '../types/familyMembers';

export const getFamilyData = () => get<Family>('allFamily', '/family/all');

export const getAllFamilyMembersDetails = () => get<Family>('apiClient', '/family/all');

export const getFamilyRelation = () =>
  get<FamilyRelations>('familyRelation', '/availableRelations', { needs: ['availableRelations'] });

export const familyAddOrUpdate = (member: FamilyMemberForm) =>
  post<FamilyMember>('familyClient', '/addOrUpdate', member);

/** `form` holds "profilePic". */
export const uploadImageFamily = (form: FormData) => post<StoredPicture>('familyClient', '/uploadProfilePic', form);

export const getAvatar = () => get<Avatar[]>('familyClientCatalog', '/avatarList');

export const deleteFamilyMember = (familyMemberId: Id) =>
  get<unknown>('familyClient', at`/deleteFamilyMember/${familyMemberId}`);

/** Drops a suggested person, who isn't in the family yet. */
export const deleteMember = (suggestedFMId: Id) =>
  get<unknown>('deleteSuggestedMember', at`/deleteMember?id=${suggestedFMId}`);
