import type { AccessKeyPolicy } from '@/api/types/accessKey';
import { ALL, chipsOf, isShared, rowsOf, shownOf } from './rules';

test('policies without a kind are found under a chip of their own', () => {
  const of = (policyId: number, kind: Partial<Record<'subCategoryId' | 'subCategoryName', unknown>>, status = '') =>
    ({ policyId, policyStatus: 'inforce', status, ...kind }) as AccessKeyPolicy;
  const life = { subCategoryId: 2, subCategoryName: 'Term Life' };
  const policies = [of(1, life, 'Assigned'), of(2, life), of(3, { subCategoryId: null }), of(4, {}), of(5, life)];

  expect(chipsOf(policies, isShared)).toEqual([
    { id: ALL, name: 'All policy' },
    { id: 2, name: 'Term Life' },
    { id: null, name: 'NA' },
  ]);
  const shown = (kind: number | null) => shownOf(policies, { owner: ALL, kind, isActive: true });
  expect(shown(null).map(({ policyId }) => policyId)).toEqual([3, 4]);
  // The name goes with the first of its kind, also when that one is hidden.
  expect(rowsOf(shown(ALL), isShared).map(({ policy, heading }) => [policy.policyId, heading])).toEqual([
    [2, undefined],
    [3, 'NA'],
    [4, undefined],
    [5, 'Term Life'],
  ]);
});
