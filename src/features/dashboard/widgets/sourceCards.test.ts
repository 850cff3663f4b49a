import type { PendingSource } from '@/common/records/policies';
import { sourceCardButton, sourceCardsOf, sourceCardText } from './sourceCards';

const of = (...sourceWiseData: PendingSource[]) => ({ policyPending: { sourceWiseData } });
const told = (summary: Parameters<typeof sourceCardsOf>[0]) =>
  sourceCardsOf(summary).map((card) => [sourceCardText(card), sourceCardButton(card, summary)]);
const counts = (dataFetchInProgress: number, policyAddedToVerify: number, policyRejected: number | null) => ({
  dataFetchInProgress,
  policyAddedToVerify,
  policyRejected,
});

test('each source tells of what runs, then of what it has brought', () => {
  expect(told(of({ source: 'Email', ...counts(3, 2, 1) }))).toEqual([
    ['Policies fetching in progress...', 'check status'],
    ['2 added to verify & 1 rejected', 'Verify policy'],
  ]);
  expect(told(of({ source: 'Email', ...counts(0, 7, 0), dataFetchInProgress: false }))).toEqual([
    ['7 added to verify', 'Verify policy'],
  ]);
  expect(told(of({ source: 'ManualUpload', ...counts(0, 0, 0) }))).toEqual([]);
  expect(told(of({ source: 'ManualUpload', ...counts(1, 0, 0) }))).toEqual([
    ['Policies adding in progress...', 'check status'],
    ['', 'Verify policy'],
  ]);
});

test('accounts without a policy come last, and lead to an upload', () => {
  const running = of({ source: 'DigiLocker', dataFetchInProgress: 1, policyAddedToVerify: null });
  expect(told({ ...running, zeroSyncDetails: { digiLockerIds: ['d'], emailIds: ['a@mail.example'] } })).toEqual([
    ['Policies fetching in progress..', 'Upload Manually'],
    ['0 policies fetched. Try manually', 'Upload Manually'],
    ['0 policies fetched. Try manually', 'Upload Manually'],
  ]);
  expect(told(running)).toEqual([['Policies fetching in progress..', 'check status']]);
});
