/*
 * Derives what the home screen shows from the account, without storing any of it. homeModelOf
 * gathers the portfolios, cards and access keys, connectorOf picks the banner that offers the next
 * step, and layoutOf passes counts and flags to layoutFor. layoutOf asks connectorOf whether there
 * is a banner, so the layout and the banner's own endpoint follow the same rule. In the calls to
 * policiesOf, null stands for the user and an id for a family member.
 */
import type { HomeLayout, HomeModel, OnboardingConnectorData, SyncOngoing } from '../../src/api/types/home';
import type { Policy } from '../../src/api/types/policies';
import { accessKeysOf, sameId, shareablePolicies, visibleTo } from '../accessKey/rules';
import { isMissed } from '../leads/rules';
import { grouped } from '../money';
import { groupPolicyDataOf } from '../policies/corporate';
import { byCategory, explainedPoliciesOf, isActive, pendingOf, policiesOf, totalsOf } from '../policies/rules';
import type { ImportRun } from '../policyImports/state';
import type { Account } from '../state';
import { layoutFor } from './layouts';
import { mailboxesOf } from './mailboxes';
import { sourceButtons } from './onboarding';

/** The home has larger pictures than the lists. */
const coverPicture = (category = '') => `/files/covers/${category}.svg`;

/**
 * Keyed by sub-category. Any other sub-category finds nothing here and leaves the picture
 * undefined.
 */
const vehiclePictures: Record<number, string> = { 11: '/files/vehicles/car.svg', 12: '/files/vehicles/bike.svg' };

/**
 * Returns a copy, so the stored policy keeps its own values. The home gets the declared value in
 * its formatted form, and a picture of the model wins over the general one of the vehicle. A
 * policy without motor details passes through with none.
 */
const pictured = ({ motor, ...policy }: Policy): Policy => ({
  ...policy,
  homePageLogo: coverPicture(policy.categoryName),
  motor: motor && {
    ...motor,
    insuredDeclaredValue: motor.insuredDeclaredValueFormatted,
    homePageModelImageUrl: motor.homePageModelImageUrl ?? vehiclePictures[Number(policy.subCategoryId)],
  },
});

export function homeModelOf(account: Account): HomeModel {
  const own = policiesOf(account, null);
  // Taken from the user's own policies only. Categories that count no policies are left out of the
  // yearly premiums further down.
  const totals = totalsOf(own);
  // False when there are no members. It can unlock only the first feature: a user without an
  // active policy whose daughter has one still finds "access_key" and "know_your_policy" locked.
  const isFamilyInsured = account.members.some((member) => policiesOf(account, member.familyMemberId).some(isActive));
  // One policy may be visible through several keys, so the shared total counts distinct ids: keys
  // showing 1, 2 and 2, 3 give 3, not 4. The ids are compared as text, so 2 and "2" are the same
  // policy.
  const keys = accessKeysOf(account);
  const totalPolicyCount = shareablePolicies(account).length;
  return {
    id: account.clientId,
    clientId: account.clientId,
    selfPortfolio: {
      showNoPolicy: own.length === 0,
      showPolicyCards: own.length > 0,
      showAggregation: own.length > 2,
      policyCount: own.length,
      aggregationSummary: {
        ...totals,
        categoryWiseYearlyPremium: totals.categoryWiseYearlyPremium
          ?.filter(({ policyCount }) => policyCount)
          .map((total) => ({ ...total, homePageLogo: coverPicture(total.category) })),
      },
      categoryWiseData: byCategory(own.map(pictured)),
      groupPolicyData: groupPolicyDataOf(account.groupPolicies),
    },
    familyPortfolio: {
      showNoFM: account.members.length === 0,
      count: account.members.length,
      policyData: account.members.map(
        ({ familyMemberId, name, relation, dob, insuredStatus, photoLink, familyMemberLabel }) => {
          // A member's count is that of the active policies, whereas the user's own policyCount is
          // the length of the whole list.
          const { activePolicyCount, premiumTotal } = totalsOf(policiesOf(account, familyMemberId));
          return {
            familyMemberId,
            name,
            relation,
            dob,
            insuredStatus,
            familyMemberLabel,
            profileUrl: photoLink,
            policyCount: activePolicyCount,
            totalPremium: grouped(premiumTotal),
          };
        },
      ),
    },
    calculator: account.riskReport,
    cards: { showNoCards: !account.cards.length, count: account.cards.length, cardDetails: account.cards },
    accessKey: {
      clientId: account.clientId,
      totalPolicyCount,
      totalSharedPolicyCount: new Set(keys.flatMap(visibleTo).map(({ policyId }) => String(policyId))).size,
      familyDetailsList: account.members.map(({ familyMemberId, name, relation, photoLink }) => {
        // A member without a key is also reported as "Enabled", so accessKeyShared is what tells
        // whether an enabled key exists.
        const key = keys.find(({ familyId }) => sameId(familyId, familyMemberId));
        return {
          familyId: familyMemberId,
          name,
          relation,
          profileUrl: photoLink,
          status: key?.status ?? 'Enabled',
          accessKeyShared: key?.status === 'Enabled',
          policySharedCount: key ? visibleTo(key).length : 0,
          totalPolicyCount,
        };
      }),
    },
    knowYourPolicy: explainedPoliciesOf(account),
    // These features need a policy in force. For the family's view it may be a member's.
    lockedFeatures: [
      ...(own.some(isActive) || isFamilyInsured ? [] : ['kinvara']),
      ...(own.some(isActive) ? [] : ['access_key', 'know_your_policy']),
    ],
    createdAt: null,
    updatedAt: Date.now(),
  };
}

/**
 * The type demands an entry for each source, so a new kind of import doesn't compile until it has
 * a name and an icon here.
 */
const sources: Record<ImportRun['source'], { name: string; icon: string }> = {
  Email: { name: 'Gmail', icon: '/files/icons/gmail.svg' },
  DigiLocker: { name: 'DigiLocker', icon: '/files/icons/digilocker.svg' },
  ManualUpload: { name: 'your documents', icon: '/files/icons/pdf.svg' },
  Email_Forward: { name: 'your mails', icon: '/files/icons/gmail.svg' },
};

/**
 * Where the progress bar starts and ends in each stage. ANALYZE begins at 45, where FETCH ends, so
 * the bar doesn't jump back between them.
 */
const progress = { FETCH: [5, 45], ANALYZE: [45, 95], DONE: [100, 100] };

const syncOf = ({ source, stage, stageStartedAt }: ImportRun): SyncOngoing => ({
  documentSourceName: source,
  iconSrc: sources[source].icon,
  syncText: `Fetching from ${sources[source].name}`,
  minProgress: progress[stage][0],
  maxProgress: progress[stage][1],
  lastStageUpdatedAt: stageStartedAt,
});

/** The next step to offer: adding more policies, or the other features if there are none to add. */
export function connectorOf(account: Account): OnboardingConnectorData {
  // Policies that still wait for the user keep isFetching true after the last import is done. One
  // finished run and two pending policies give 0 + 2, so the banner stays.
  const running = account.imports.filter((run) => run.stage !== 'DONE');
  const pending = pendingOf(account);
  const isFetching = running.length + pending.length > 0;
  const hasPolicies = policiesOf(account, null).length > 0;

  // The headline below replaces the top features, which a user with policies wants to see.
  if (hasPolicies && !isFetching) return { showBanner: false };

  // An entry is false once its step is done, and the filter drops it. If both are done the list is
  // empty, and the offer to add policies below is used instead.
  const actions = [
    !account.riskReport && { type: 'risk', title: 'Calculate your risk' },
    !account.cards.length && { type: 'card', title: 'Add a credit card' },
  ].filter((action) => action !== false);
  // "NA" among the categories is the answer that layoutOf passes on as isUninsured. It counts here
  // only while nothing is being fetched or waiting.
  const saidNone = account.onboarding.insuranceCategories?.includes('NA');
  if (saidNone && !isFetching && actions.length) {
    return {
      showBanner: true,
      defaultSection: {
        title: 'Find out which cover you need',
        subTitle: 'And what your cards insure',
        iconSrc: '/files/categories/Specialty.svg',
        actions,
      },
    };
  }

  // A source that isn't linked leaves false or undefined in this list, which matches no option.
  // With one active Gmail account and no DigiLocker, the options are Digilocker, PDF and Manual
  // Entry; the last two are never removed. The spelling must be the same here, in the options and
  // in the keys of sourceButtons.
  const linked = [account.sources.gmailDetails?.some(({ status }) => status) && 'Gmail'];
  linked.push(account.sources.digiLockerDetails?.status && 'Digilocker');
  const options = ['Gmail', 'Digilocker', 'PDF', 'Manual Entry'].filter((source) => !linked.includes(source));
  return {
    showBanner: true,
    syncSection: isFetching
      ? {
          summary: {
            policyCount: pending.length,
            familyMemberCount: account.suggestedMembers.filter(({ skipMember }) => !skipMember).length,
          },
          syncOngoing: running.map(syncOf),
        }
      : null,
    policyAddSection: {
      title: isFetching ? 'Add more policies' : 'Build your insurance portfolio',
      subTitle: 'Choose how your policies come in',
      options: options.map((eventType) => ({
        eventType,
        title: sourceButtons[eventType]!.title,
        imageIconUrl: sourceButtons[eventType]!.logo,
      })),
      hasOtherOption: true,
    },
  };
}

/**
 * policyCount takes the verified policies of the whole account and the group policies, without
 * choosing by person, so it can differ from the policyCount of homeModelOf.
 */
export const layoutOf = (account: Account): HomeLayout => ({
  onboardingBannerVisible: connectorOf(account).showBanner,
  bottomNavBarCarousel: null,
  layout: layoutFor({
    policyCount: account.policies.filter(({ state }) => state === 'Verified').length + account.groupPolicies.length,
    isUninsured: Boolean(account.onboarding.insuranceCategories?.includes('NA')),
    memberCount: account.members.length,
    cardCount: account.cards.length,
    hasRiskReport: account.riskReport !== null,
    isReviewOffered: Boolean(account.review.clientEligible),
    isReviewMissed: isMissed(account.review.scheduledCallDetails?.callStartDateTime),
    mailboxes: mailboxesOf(account),
    isMotorClubFeatureAccessed: account.isMotorClubAccessed,
    // Only the vehicles with which the motor club opens.
    vehicleCount: account.vehicles.filter((each) => !each.confirmVehicleDetailsRequired).length,
  }),
});
