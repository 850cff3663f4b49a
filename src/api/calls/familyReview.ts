import type { MemberId } from '@/common/members';
import { get, post } from '../endpointClients';
import { headerName } from '../headerName';
import type { Id } from '../types/common';
import type { FamilyReviewEntry, ImportFindings } from '../types/familyReview';

export const familyReview = () => get<FamilyReviewEntry[]>('familyReviewClient', '/familyReview');

export const getFamilyReviewSyncDataCalling = (syncEventId: Id, source: string) =>
  get<ImportFindings>('familyReviewClient', '/syncStatus/familyReview', { params: { syncEventId, source } });

/** Without a member the policies become the user's own. */
export const confirmMemberPolicy = ({ policyId, selectedMemberId }: { policyId: Id[]; selectedMemberId: MemberId }) =>
  post<unknown>(
    'familyReviewClient',
    '/bulkVerify',
    { policyIds: policyId },
    { headers: { familyMemberId: selectedMemberId } },
  );

const skip = <Data = unknown>(path: string, familyMemberName: string) =>
  post<Data>('familyReviewClient', path, {}, { headers: { familyMemberName: headerName(familyMemberName) } });

/** `count` is how often the user has skipped the person. */
export const skipMember = (familyMemberName: string) =>
  skip<{ count?: number }>('/updateFamilySkipCount', familyMemberName);

export const skipMemberPermanent = (familyMemberName: string) => skip('/permanentlySkipMember', familyMemberName);
