import { vehicalPolicyActions } from './vehicles';

const portfolio = { id: 1, policyCoverType: 'LIABILITY_ONLY' };
const other = { id: 2, policyCoverType: 'OWN_DAMAGE' };
const moved = { ...portfolio, movePolicyCoverTypeTo: 'COMPREHENSIVE' };
const hidden = { id: 3, policyCoverType: 'COMPREHENSIVE', isHiddenOnVehicleHomepage: true };
const found = { policyCoverType: 'COMPREHENSIVE', policyExpiryDate: '2027-01-31' };
const expired = <Policy>(policy: Policy) => ({ ...policy, isPolicyExpired: true });

test.each([
  ['nothing', [], [{}], {}],
  ['only expired ones', [expired(portfolio), expired(other)], [expired(portfolio)], { isPolicyExpired: true }],
  ['one active beside an expired one', [expired(portfolio), other], [other], { mainPolicyId: 2 }],
  ['a moved one without an updated one', [other, moved], [other, moved], { mainPolicyId: 2 }],
  ['an updated one, and none that it replaces', [portfolio, found], [portfolio, found], { mainPolicyId: 1 }],
  ['another kind of cover', [moved, found], [found, { ...moved, isMismatch: true }], { topExpiryDate: '2027-01-31' }],
  ['the same kind of cover', [hidden, found], [{ ...found, isMismatch: true }], { mainPolicyId: undefined }],
  [
    'an updated one that has expired',
    [moved, other, expired(found)],
    [expired(found), { ...moved, isMismatch: true }],
    { isPolicyExpired: true },
  ],
])('the insurance card of a vehicle with %s', (_, policies, rows, top) => {
  const choice = vehicalPolicyActions<object>(policies);
  expect(
    choice.displayPolicyList.map(({ main, isMismatch }) => ({ ...main, ...(isMismatch && { isMismatch }) })),
  ).toEqual(rows);
  const hasMismatch = rows.some((row) => 'isMismatch' in row);
  expect(choice).toMatchObject({ ...top, hasMismatch });
  // Only a mismatch has both, and is edited as one.
  expect([choice.moved, choice.updated].filter(Boolean)).toHaveLength(hasMismatch ? 2 : 0);
});
