import { avatar } from '../familyMembers/avatars';
import { coversAt } from '../policies/corporate';
import type { Account } from '../state';
import { livingAt, settled } from './records';

/** Has only the policies that her employer has taken out for her. */
export const selvi = (account: Account) =>
  settled(account, {
    profile: livingAt('641002', {
      fullName: 'Selvi Murugan',
      emailAddress: 'selvi.murugan@mail.example',
      dob: '21/11/1995',
      gender: 'Female',
      maritalStatus: 'Unmarried',
      annualIncome: '3-5 lakhs',
      profileImageUrl: avatar(4),
    }),
    onboarding: { insuranceCategories: ['Health'], policyCount: [1], policySources: ['NA'] },
    groupPolicies: coversAt(
      'Coromandel Textiles',
      {
        fullName: 'Selvi Murugan',
        dob: '21/11/1995',
        gender: 'Female',
        employeeId: 'CT-0883',
        mobileNumber: account.mobileNumber,
        nominees: null,
      },
      1951,
    ),
    review: { clientEligible: true },
  });
