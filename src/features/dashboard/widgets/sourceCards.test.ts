import type { PendingSource } from '@/common/records/policies';
import { sourceCardButton, sourceCardsOf, sourceCardText } from './sourceCards';

const of = (...sourceWiseData: PendingSource[]) => ({ policyPending: { sourceWiseData } });
const textsOf = (summary: Parameters<typeof sourceCardsOf>[0]) =>
  sourceCardsOf(summary).map((card) => [sourceCardText(card), sourceCardButton(card, summary)]);
const counts = (dataFetchInProgress: number, policyAddedToVerify: number, policyRejected: number | null) => ({
  dataFetchInProgress,
  policyAddedToVerify,
  policyRejected,
});

test('each source shows what runs, then what it has brought', () => {
  expect(textsOf(of({ source: 'Email', ...counts(3, 2, 1) }))).toEqual([
    ['Policies fetching in progress...', 'check status'],
    ['2 added to verify & 1 rejected', 'Verify policy'],
  ]);
  expect(textsOf(of({ source: 'Email', ...counts(0, 7, 0), dataFetchInProgress: false }))).toEqual([
    ['7 added to verify', 'Verify policy'],
  ]);
  expect(textsOf(of({ source: 'ManualUpload', ...counts(0, 0, 0) }))).toEqual([]);
  expect(textsOf(of({ source: 'ManualUpload', ...counts(1, 0, 0) }))).toEqual([
    ['Policies adding in progress...', 'check status'],
    ['', 'Verify policy'],
  ]);
});

test('accounts without a policy come last, and lead to an upload', () => {
  const running = of({ source: 'DigiLocker', dataFetchInProgress: 1, policyAddedToVerify: null });
  expect(textsOf({ ...running, zeroSyncDetails: { digiLockerIds: ['d'], emailIds: ['a@mail.example'] } })).toEqual([
    ['Policies fetching in progress..', 'Upload Manually'],
    ['0 policies fetched. Try manually', 'Upload Manually'],
    ['0 policies fetched. Try manually', 'Upload Manually'],
  ]);
  expect(textsOf(running)).toEqual([['Policies fetching in progress..', 'check status']]);
});
