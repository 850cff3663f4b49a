import type { Account } from '../state';

/** Somebody who has signed up and has added no policy yet. */
export const withoutPolicies = (account: Account): Account => ({
  ...account,
  userToken: `user-${account.clientId}`,
  profile: {
    mobileNumber: account.mobileNumber,
    fullName: 'Kabir Sethi',
    emailAddress: 'kabir.sethi@mail.example',
    dob: '09/11/1994',
  },
  onboarding: {
    ...account.onboarding,
    resumePage: 'HomePage',
    coachGuideFlowSync: true,
    insuranceCategories: ['Health'],
  },
});
