import dayjs from 'dayjs';
import type { GroupPolicyData, GroupPolicyRecord } from '@/api/types/policies';
import type { Id } from '@/common/records/values';
import { parseDate } from '@/common/rules/dates';
import { isPolicy } from '../rules';

/** If several products hold a policy of this id, the last one counts. */
export const findGroupPolicy = (data: GroupPolicyData | null | undefined, id: Id | undefined) =>
  (data?.productTypeWiseData ?? []).map(({ policyWiseData }) => policyWiseData?.find(isPolicy(id))).findLast(Boolean);

const products: Partial<Record<string, string>> = {
  GROUP_TERM: 'Group Term',
  GROUP_PERSONAL_ACCIDENT: 'Group Personal Accident',
};

/** Links may name any product. */
export const productLabel = (productType: string | undefined) => products[productType ?? ''] ?? 'Group Health';

export const coverLabel = (productType: string | undefined) =>
  products[productType ?? ''] ? 'Sum Assured' : 'Sum Insured';

/** As sent, without commas. */
export const plainAmount = (amount: number | undefined) => (amount ? `₹ ${amount}` : 'N/A');

const units: [size: number, name: string][] = [
  [10_000_000, 'Cr'],
  [100_000, 'L'],
  [1000, 'K'],
];

/** "12.5 L". The unit is chosen before the amount is rounded: 99999 is "100 K". */
export function formatIndianNumber(amount: number) {
  const unit = units.find(([size]) => amount >= size);
  return unit ? `${Math.round((amount / unit[0]) * 10) / 10} ${unit[1]}` : String(amount);
}

/** A text that isn't a date is shown as received. */
export function dateText(text: string | undefined, format: 'DD MMM YYYY' | 'DD MMMM YYYY') {
  const date = parseDate(text);
  return date ? dayjs(date).format(format) : (text ?? '');
}

/** One section of all that is known about a policy. A row without a value is a heading. */
export interface Section {
  heading: string;
  rows: [title: string, value?: string][];
}

export function groupSections(policy: Partial<GroupPolicyRecord>, productType: string | undefined): Section[] {
  const date = (text: string | undefined) => dateText(text, 'DD MMMM YYYY');
  const employee: Section['rows'] = [
    ['Employee ID', policy.employeeId],
    ['Full name', policy.fullName],
    ['Date of birth', date(policy.dob)],
    ['Gender', policy.gender],
    ['Mobile number', policy.mobileNumber],
  ];
  const cover: Section['rows'] = [
    ['Policy Start Date', date(policy.startDate)],
    ['Policy End Date', date(policy.endDate)],
    ['Premium', plainAmount(policy.premiumAmount)],
    ['Coverage Value', plainAmount(policy.sumInsured)],
    ['Master Policy Number', policy.policyNumber],
    ['Certificate Number', policy.certificateNumber],
    ['Card Number', policy.cardNumber],
    ['Corporate Name', policy.corporateName],
    ['Product Name', productLabel(productType)],
    ['Plan Name', policy.planName],
  ];
  const insured = (policy.insuredMemberDetails ?? []).flatMap((member, index): Section['rows'] => [
    [`Insured member ${index + 1}`],
    ...known([
      ['Name', member.fullName],
      ['DOB', date(member.dob)],
      ['Gender', member.gender],
      ['Relationship', member.relation],
    ]),
  ]);
  return [
    // A policy for an event has no employer.
    ...(policy.corporateEventType ? [] : [{ heading: 'Employee details', rows: known(employee) }]),
    { heading: 'Policy details', rows: known(cover) },
    { heading: 'Insured member details', rows: insured },
  ];
}

/** The first nominee. The others aren't shown. */
export function nomineeRows({ nomineeDetails }: Partial<GroupPolicyRecord>): Section['rows'] {
  const { fullName, dob, relation, sharePercent } = nomineeDetails?.[0] ?? {};
  return known([
    ['Name', fullName],
    ['DOB', dob],
    ['Relationship', relation],
    ['Percentage share', sharePercent ? `${sharePercent}%` : undefined],
  ]);
}

const known = (rows: Section['rows']) => rows.map(([title, value]): Section['rows'][number] => [title, value || 'N/A']);
