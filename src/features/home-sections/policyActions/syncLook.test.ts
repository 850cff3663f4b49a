import { badgeFound, badgeInProgress, badgeNothingFound } from '@/assets/common/pictures';
import { isRejected, syncCardLook } from './syncLook';

test.each([
  ['GroupPolicy', 0, 0, 'Corporate policy added!', 'View insurance policies', undefined],
  ['InProgress', 0, 3, 'Policy sync in progress', 'Check status', badgeInProgress],
  ['Verify', 2, 0, 'All set! Policies found!', 'View insurance policies', badgeFound],
  ['Verify', 1, 2, 'All set! Policies found!', 'View insurance policies', badgeFound],
  ['Verify', null, 2, 'No policy found!', 'Upload manually', undefined],
  ['ZeroSync', 0, 0, 'No policy found!', 'Try alternative methods', badgeNothingFound],
  ['ZeroSync', null, 1, 'No policy found!', 'Try alternative methods', undefined],
  ['Unheard of', 1, 1, '', '', undefined],
])('%s with %s to verify and %s rejected', (type, policyAddedToVerify, policyRejected, title, button, badge) => {
  const card = { type, policyAddedToVerify, policyRejected };
  expect(syncCardLook(card)).toMatchObject({ title, button });
  expect(syncCardLook(card).badge).toBe(badge);
  expect(isRejected(card)).toBe(type === 'Verify' && !policyAddedToVerify);
});
