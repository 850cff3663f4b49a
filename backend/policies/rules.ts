// Works out all facts about a portfolio from its present policies.
import type {
  AggregationSummary,
  CategoryPolicies,
  CategoryTotal,
  GroupPolicyData,
  KnowYourPolicy,
  Policy,
  PolicyPending,
  PolicySummary,
} from '../../src/api/types/policies';
import { daysUntil } from '../days';
import { grouped } from '../money';
import { pendingCards, pendingSources, rejectedDocuments } from '../policyImports/rules';
import type { Account } from '../state';
import { categories, categoryLogo, subCategoryOf } from './categories';
import { groupPolicyDataOf } from './corporate';
import { insurerDetailsOf } from './insurerDetails';
import type { HeldPolicy } from './state';

/**
 * Payments in a year for each frequency. Single is 0, so a premium paid once adds nothing to a
 * yearly total. The keys must match the stored paymentFrequency letter for letter, because
 * yearlyPremium counts a value that it can't find here as one payment a year.
 */
const yearlyPayments: Record<string, number> = { Yearly: 1, 'Half Yearly': 2, Quaterly: 4, Monthly: 12, Single: 0 };

/**
 * The statuses that count as cover in force. statusOf lets the dates override just these, and the
 * counts and totals below rest on them through isActive.
 */
const active = ['active', 'inforce', 'paid_up'];

/**
 * A policy without a status is not active here, although statusOf takes a missing one as 'active'.
 * Pass stored policies through shown first.
 */
export const isActive = (policy: Policy) => active.includes(policy.status ?? '');

/** A policy whose cover has not begun is upcoming, and one whose cover has ended is not active any more. */
function statusOf({ status: held = 'active', startDate, endDate }: HeldPolicy) {
  // These two follow from the dates. A form sends them back as they were when it was opened.
  const status = held === 'upcoming' || held === 'in_active' ? 'inforce' : held;
  // Any other stored status stands, whatever the dates say.
  if (!active.includes(status)) return status;
  // A date without a day count is taken as 0, which is neither ahead nor past, so a policy without
  // dates keeps its status. An end date 0 days away still counts as cover, and one at -1 gives
  // 'in_active'.
  if ((daysUntil(startDate) ?? 0) > 0) return 'upcoming';
  return (daysUntil(endDate) ?? 0) < 0 ? 'in_active' : status;
}

/**
 * Turns a stored policy into the form that the app gets. The result is a new object, so the stored
 * record keeps its own status and gains none of the derived fields.
 */
export function shown(policy: HeldPolicy): Policy {
  const subCategory = subCategoryOf(policy.subCategoryId);
  const status = statusOf(policy);
  // The stored fields come first so that the derived ones replace them, for example a status that
  // no longer fits the dates. The default policyUrl is used just when the stored one is null or
  // undefined.
  return {
    ...policy,
    categoryId: subCategory?.category.id,
    categoryName: subCategory?.category.name,
    subCategoryName: subCategory?.name,
    status,
    policyStatus: status,
    insurerDetails: insurerDetailsOf(policy),
    premiumFormatted: grouped(policy.premium),
    sumInsuredFormatted: grouped(policy.sumInsured),
    homePageLogo: subCategory && categoryLogo(subCategory.category.name),
    policyUrl: policy.policyUrl ?? `/files/policies/${policy.policyId}.pdf`,
    motor: policy.motor && {
      ...policy.motor,
      updatedRegistrationNumber: policy.motor.registrationNumber,
      updateMake: policy.motor.make,
      updateModel: policy.motor.model,
      insuredDeclaredValueFormatted: grouped(policy.motor.insuredDeclaredValue),
    },
  };
}

/** The user's and the whole family's. */
export const verifiedPoliciesOf = (account: Account) =>
  account.policies.filter(({ state }) => state === 'Verified').map(shown);

/** The verified policies of one person; null is the user. */
export const policiesOf = (account: Account, familyMemberId: number | null) =>
  verifiedPoliciesOf(account).filter((policy) => (policy.familyMemberId ?? null) === familyMemberId);

/**
 * These are the stored records, not shown copies, so their status may be out of date until
 * pendingSummary passes them through shown.
 */
export const pendingOf = (account: Account) =>
  account.policies.filter((policy) => policy.state === 'PendingVerification');

/**
 * Amounts may be numbers, numeric text or missing, and whatever Number can't read counts as 0.
 * Text with separators, such as '5,00,000', is such a case, so pass raw amounts and not formatted
 * ones.
 */
const sum = (policies: Policy[], amount: (policy: Policy) => number | string | undefined) =>
  policies.reduce((total, policy) => total + (Number(amount(policy)) || 0), 0);

/**
 * A premium of 5000 paid 'Half Yearly' gives 10000, and one without a frequency counts once.
 */
const yearlyPremium = (policies: Policy[]) =>
  sum(policies, ({ premium = 0, paymentFrequency = 'Yearly' }) => premium * (yearlyPayments[paymentFrequency] ?? 1));

/** The policies by category and sub-category, in the order of the catalogue. */
export const byCategory = (policies: Policy[]): CategoryPolicies[] =>
  categories
    .map(({ id, name, subcategories }) => ({
      categoryId: id,
      categoryName: name,
      activePolicyCount: policies.filter((policy) => policy.categoryId === id && isActive(policy)).length,
      subCategoryWiseData: subcategories
        .map((each) => ({ ...each, held: policies.filter((policy) => policy.subCategoryId === each.id) }))
        .filter(({ held }) => held.length)
        .map(({ id: subCategoryId, name: subCategoryName, held }) => ({
          subCategoryId,
          subCategoryName,
          policyCount: held.length,
          activePolicyCount: held.filter(isActive).length,
          sumInsuredTotal: grouped(
            sum(held.filter(isActive), (policy) => policy.motor?.insuredDeclaredValue ?? policy.sumInsured),
          ),
          policyWiseData: held,
        })),
    }))
    .filter((category) => category.subCategoryWiseData.length);

/**
 * Expects shown policies, because it counts by the status that follows from the dates. Whatever is
 * neither active nor upcoming is inactive, so the three counts add up to policyCount: of 5
 * policies with 3 active and 1 upcoming, 1 is inactive.
 */
export function totalsOf(policies: Policy[]): AggregationSummary {
  const current = policies.filter(isActive);
  const upcomingPolicyCount = policies.filter((policy) => policy.status === 'upcoming').length;
  return {
    policyCount: policies.length,
    activePolicyCount: current.length,
    upcomingPolicyCount,
    inActivePolicyCount: policies.length - current.length - upcomingPolicyCount,
    premiumTotal: yearlyPremium(current),
    categoryWiseYearlyPremium: byCategory(policies).map(({ categoryId, categoryName = '', subCategoryWiseData }) => {
      // The rows come from all policies but the amounts from active ones, so a category whose
      // policies have all ended still has a row, with policyCount 0.
      const held = current.filter((policy) => policy.categoryId === categoryId);
      const logo = categoryLogo(categoryName);
      // Motor cover is stated by its insuredDeclaredValue, so its sumInsured stays blank.
      return {
        category: categoryName,
        subCategoryName: subCategoryWiseData?.[0]?.subCategoryName,
        logo,
        detailPageLogo: logo,
        homePageLogo: logo,
        policyCount: held.length,
        premium: grouped(yearlyPremium(held)),
        sumInsured: categoryName === 'Motor' ? '' : grouped(sum(held, (policy) => policy.sumInsured)),
        insuredDeclaredValue: grouped(sum(held, (policy) => policy.motor?.insuredDeclaredValue)),
      };
    }),
  };
}

/** Includes the policies without an explanation, which are listed as coming soon. */
export function explainedPoliciesOf(account: Account): KnowYourPolicy {
  const own = policiesOf(account, null);
  return { policyCount: own.length, categoryWiseData: byCategory(own) };
}

/** Employers pay these premiums. */
function corporateTotal({ activePolicyCount }: GroupPolicyData): CategoryTotal {
  const logo = categoryLogo('Corporate');
  return {
    category: 'Corporate insurance',
    logo,
    detailPageLogo: logo,
    homePageLogo: logo,
    policyCount: activePolicyCount,
  };
}

/** The policies that imports have found for one person, and the user has not confirmed. */
export const pendingSummary = (account: Account, pending: HeldPolicy[]): PolicyPending => ({
  categoryWiseData: byCategory(pending.map(shown)),
  sourceWiseData: pendingSources(account),
  rejectedData: { details: rejectedDocuments(account) },
  emailIdNoEmailsFound: null,
  carouselData: pendingCards(account),
});

/**
 * The policies, totals and pending policies are those of one person, where null is the user. The
 * sources, rejected documents and cards inside policyPending are those of the whole account.
 */
export function summaryOf(account: Account, familyMemberId: number | null): PolicySummary {
  const policies = policiesOf(account, familyMemberId);
  // A policy with foundFor belongs to somebody outside the family. It has no familyMemberId
  // either, so without the first check it would be listed as the user's own.
  const pending = pendingOf(account).filter(
    (policy) => !policy.foundFor && (policy.familyMemberId ?? null) === familyMemberId,
  );
  const totals = totalsOf(policies);
  // Employers' policies belong to the user alone. They add a row to the categories below, but
  // totals is already worked out, so its premiumTotal and policy counts leave them out.
  const groupPolicyData = familyMemberId === null ? groupPolicyDataOf(account.groupPolicies) : null;
  return {
    aggregationSummary: {
      ...totals,
      categoryWiseYearlyPremium: [
        ...(totals.categoryWiseYearlyPremium ?? []),
        ...(groupPolicyData ? [corporateTotal(groupPolicyData)] : []),
      ],
    },
    categoryWiseData: byCategory(policies),
    groupPolicyData,
    policyPending: pendingSummary(account, pending),
    zeroSyncDetails: null,
  };
}
