import type { RenewalStatusRecord } from '../../src/api/types/payments';
import type { Policy } from '../../src/api/types/policies';
import { daysUntil } from '../days';
import { verifiedPoliciesOf } from '../policies/rules';
import type { Account } from '../state';
import { billerOf } from './billers';
import { type Bill, premiumOf } from './bills';
import { isPaid, stillDue } from './due';

export type Premium = Bill & RenewalStatusRecord & Pick<Policy, 'policyId'>;

/** Facts that no policy contains. The user has to type them before the insurer names the sum. */
const unknownFields = ['Customer ID', 'Registered Email'];

function premium({ policyId }: Policy, bill: Bill, renewalPending: boolean): Premium {
  const { customerParameters, plans } = billerOf(bill.billerId)!;
  return {
    ...bill,
    policyId,
    renewalPending,
    manualFetchBillRequired: customerParameters.some(({ fieldName }) => unknownFields.includes(fieldName)),
    partialCustomerParameters: customerParameters.map((field, index) =>
      index ? field : { ...field, fieldValue: bill.consumerNumber },
    ),
    plans,
  };
}

/** Whether the vehicle has a policy that runs longer. The older one isn't renewed then. */
const isReplaced = ({ motor, endDate }: Policy, policies: Policy[]) =>
  !!motor?.registrationNumber &&
  policies.some(
    (other) =>
      other.motor?.registrationNumber === motor.registrationNumber &&
      (daysUntil(other.endDate) ?? 0) > (daysUntil(endDate) ?? 0),
  );

/** All due premiums of the user and the family, without paid ones. */
export function duePremiums(account: Account): Premium[] {
  const policies = verifiedPoliciesOf(account);
  return policies.flatMap((policy) => {
    const bill = isReplaced(policy, policies) ? undefined : premiumOf(policy);
    return bill ? stillDue([bill], account.payments).map((due) => premium(policy, due, true)) : [];
  });
}

/** The due premium of a policy, else its next one. Null if no more premiums follow. */
export function renewalOf(account: Account, policy: Policy): Premium | null {
  const bill = premiumOf(policy);
  if (!bill) return null;
  if (stillDue([bill], account.payments).length) return premium(policy, bill, true);
  const next = isPaid(bill, account.payments) ? premiumOf(policy, -1) : bill;
  return next && next.dueInDays >= 0 ? premium(policy, next, false) : null;
}
