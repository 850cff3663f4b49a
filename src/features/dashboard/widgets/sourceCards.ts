import type { PendingSource, PolicySummary } from '@/common/records/policies';

export interface SourceCard extends Partial<PendingSource> {
  type: 'dataFetchInProgress' | 'policyAddedToVerify' | 'email' | 'digiLocker';
}

/** Null, false and 0 mean "nothing". A missing count doesn't. */
const isSet = (count: number | boolean | null | undefined) => count !== null && Number(count) !== 0;

function cardsOfSource(record: PendingSource): SourceCard[] {
  const { source, dataFetchInProgress, policyAddedToVerify, policyRejected } = record;
  const isUpload = source === 'ManualUpload';
  const counts = [dataFetchInProgress, policyAddedToVerify, policyRejected];
  if (isUpload && !counts.some((count) => Number(count) > 0)) return [];
  const types: SourceCard['type'][] = [];
  if (isSet(dataFetchInProgress)) types.push('dataFetchInProgress');
  if (isSet(policyAddedToVerify) || (isUpload && policyRejected !== null)) types.push('policyAddedToVerify');
  return types.map((type) => ({ ...record, type }));
}

/** For each source the running import and the found policies, then the accounts without any policy. */
export function sourceCardsOf(summary: PolicySummary | null): SourceCard[] {
  const { emailIds, digiLockerIds } = summary?.zeroSyncDetails ?? {};
  return [
    ...(summary?.policyPending?.sourceWiseData ?? []).flatMap(cardsOfSource),
    ...(emailIds ?? []).map((content): SourceCard => ({ type: 'email', content })),
    ...(digiLockerIds ?? []).map((content): SourceCard => ({ type: 'digiLocker', content })),
  ];
}

export function sourceCardText({ type, source, policyAddedToVerify, policyRejected }: SourceCard) {
  if (type === 'policyAddedToVerify') {
    const [added, rejected] = [Number(policyAddedToVerify), Number(policyRejected)];
    return [added > 0 && `${added} added to verify`, rejected > 0 && `${rejected} rejected`]
      .filter(Boolean)
      .join(' & ');
  }
  if (type === 'dataFetchInProgress') {
    if (source === 'Email') return 'Policies fetching in progress...';
    if (source === 'ManualUpload') return 'Policies adding in progress...';
    if (source === 'DigiLocker') return 'Policies fetching in progress..';
  }
  return '0 policies fetched. Try manually';
}

export function sourceCardButton({ type, policyAddedToVerify }: SourceCard, summary: PolicySummary | null) {
  if (!policyAddedToVerify && summary?.zeroSyncDetails) return 'Upload Manually';
  return type === 'dataFetchInProgress' ? 'check status' : 'Verify policy';
}
