import type { HomeModel } from '@/api/types/home';

export const topFeatureKeys = ['portfolio', 'family', 'risk', 'family_share', 'know_your_policy', 'cards'] as const;

export type TopFeatureKey = (typeof topFeatureKeys)[number];

export type TopFeatureEntry = {
  feature: TopFeatureKey;
  /** The server has locked the feature for this user. */
  locked: boolean;
  /** There is something to show in the feature's panel. */
  hasData: boolean;
  /** The tile's main line and the small one under it; the risk tile has a badge instead. */
  middleContent?: string;
  bottomSuffix?: string;
  /** The event that a tap on the tile logs. */
  interestEventName: string;
};

/** A saved model may be older than the app and lack any of its records. */
export type SavedHomeModel = { [Name in keyof HomeModel]?: Partial<HomeModel[Name]> | null } | null | undefined;

const counted = (count: number | null | undefined, word: string) => `${Number(count) > 0 ? count : 'No'} ${word}`;

/** The six top features in the order of their tiles. */
export function topFeaturesOf(model: SavedHomeModel): TopFeatureEntry[] {
  const { selfPortfolio, familyPortfolio, calculator, accessKey, knowYourPolicy, cards } = model ?? {};
  const locks = (model?.lockedFeatures ?? []) as string[];
  const totals = selfPortfolio?.aggregationSummary;
  const hasActivePolicies = Number(totals?.activePolicyCount) > 0;
  const shared = accessKey?.totalSharedPolicyCount;

  return [
    {
      feature: 'portfolio',
      locked: false,
      hasData: Boolean(selfPortfolio && !selfPortfolio.showNoPolicy),
      middleContent: hasActivePolicies ? `₹${totals?.premiumTotal ?? 0}` : 'No policies',
      bottomSuffix: hasActivePolicies ? 'yearly premium' : 'added',
      interestEventName: 'Add_policy_interest_HP',
    },
    {
      feature: 'family',
      locked: locks.includes('kinvara'),
      hasData: Number(familyPortfolio?.count) > 0,
      middleContent: counted(familyPortfolio?.count, 'members'),
      bottomSuffix: 'added',
      interestEventName: 'FM_interest_HP',
    },
    { feature: 'risk', locked: false, hasData: Boolean(calculator), interestEventName: 'Nivora_interest_HP' },
    {
      feature: 'family_share',
      locked: locks.includes('access_key'),
      hasData: Boolean(accessKey?.familyDetailsList?.length),
      middleContent: Number(shared) > 0 ? `${shared} of ${accessKey?.totalPolicyCount ?? 0} policies` : 'No policies',
      bottomSuffix: 'shared',
      interestEventName: 'AK_interest_HP',
    },
    {
      feature: 'know_your_policy',
      locked: locks.includes('know_your_policy'),
      hasData: Number(knowYourPolicy?.policyCount) > 0,
      middleContent: counted(knowYourPolicy?.policyCount, 'policies'),
      bottomSuffix: 'added',
      interestEventName: 'KYP_interest_HP',
    },
    {
      feature: 'cards',
      locked: false,
      hasData: Number(cards?.count) > 0,
      middleContent: counted(cards?.count, 'cards'),
      bottomSuffix: 'added',
      interestEventName: 'IOC_interest_HP',
    },
  ];
}
