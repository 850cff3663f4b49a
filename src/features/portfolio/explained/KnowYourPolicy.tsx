import { Fragment, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CategoryPolicies, Policy } from '@/api/types/policies';
import {
  VectorAgriculture,
  VectorBusiness,
  VectorComingSoon,
  VectorCredit,
  VectorGeneral,
  VectorHealth,
  VectorLife,
  VectorMotor,
  VectorOther,
} from '@/assets/common/pictures';
import { hiddenTruth } from '@/assets/portfolio/pictures';
import { sameId } from '@/common/ids';
import type { InsuranceParamList } from '@/navigation/params/portfolio';
import { callTrackEvent } from '@/platform/analytics';
import { knowYourPolicyApi, store } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { SectionHead } from '@/ui/SectionHead';
import { TextComponent } from '@/ui/TextComponent';
import { useFetched } from '@/ui/useFetched';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { useKYPhooks } from '../useKYPhooks';
import { ExplainedPolicy } from './ExplainedPolicy';

const looks: Record<string, { color: string; rule: () => string }> = {
  Life: { color: '#47A7EB', rule: VectorLife },
  Health: { color: '#26D99D', rule: VectorHealth },
  Motor: { color: '#E0E052', rule: VectorMotor },
  General: { color: '#E09952', rule: VectorGeneral },
  Agriculture: { color: '#62D926', rule: VectorAgriculture },
  Business: { color: '#8152E0', rule: VectorBusiness },
  Credit: { color: '#E06952', rule: VectorCredit },
};
const otherLook = { color: '#CCED28', rule: VectorOther };

const isExplained = ({ insurerDetails }: Policy) =>
  !!insurerDetails?.knowYourPolicy || !!insurerDetails?.kypTemplateDataAvailable;

/** The policies of a category, each with the names of its category and sub-category. */
const policiesIn = ({ categoryName, subCategoryWiseData }: CategoryPolicies) =>
  (subCategoryWiseData ?? []).flatMap(({ subCategoryName, policyWiseData }) =>
    (policyWiseData ?? []).map((policy): Policy => ({ ...policy, categoryName, subCategoryName })),
  );

type Params = InsuranceParamList['KnowYourPolicy'];

/** The policies that have an explanation, and below them those that have none yet. */
export function KnowYourPolicy({ route: { params: link } }: { route: { params?: Params } }) {
  useWhiteStatusIcons();
  const { data, dataStatus, retry } = useFetched('knowYourPolicy', { load: knowYourPolicyApi, anew: 'opening' });
  const [isOpen, toggleSheet, sheet] = useKYPhooks();

  const categories = data?.categoryWiseData ?? [];
  const all = categories.flatMap(policiesIn);
  const waiting = all.filter((policy) => !isExplained(policy));

  const logVisit = useEffectEvent(() => {
    // While the list is loading, the portfolio's summary gives the same count.
    const held = (data ?? store.getState().dashboardData.data)?.categoryWiseData ?? [];
    callTrackEvent('KYP_homepage_intent', { KYP_count: held.flatMap(policiesIn).filter(isExplained).length });
  });
  useEffect(() => logVisit(), []);

  // Once for each link, as soon as the list holds its policy.
  const asked = link && all.find((policy) => isExplained(policy) && sameId(policy.policyId, link.kypId));
  const followed = useRef<Params>(undefined);
  const follow = useEffectEvent(() => {
    if (!asked || followed.current === link) return;
    followed.current = link;
    // Another policy's sheet may be open.
    if (isOpen) toggleSheet();
    toggleSheet(asked);
  });
  useEffect(() => follow(), [link, asked?.policyId]);

  const open = (policy: Policy) => {
    toggleSheet(policy);
    callTrackEvent('KYP_policy_visited', { KYP_category: policy.categoryName });
  };

  const content = () => {
    if (!data) {
      return (
        <View style={styles.wait}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} textColor={ink.onDark} />
        </View>
      );
    }
    if (categories.length === 0) {
      return (
        <PolicyInvitation
          isOnDark
          picture={hiddenTruth}
          title="No policy added"
          text="Add your policy now to uncover the hidden truth about your insurance"
          addFor={{ familyMemberId: null }}
        />
      );
    }
    return (
      <ScrollView contentContainerStyle={styles.page}>
        {categories.map((category, index) => {
          const policies = policiesIn(category).filter(isExplained);
          return (
            policies.length > 0 && (
              <Fragment key={category.categoryName ?? index}>
                <Heading text={category.categoryName} {...(looks[category.categoryName ?? ''] ?? otherLook)} />
                {policies.map((policy) => (
                  <ExplainedPolicy key={policy.policyId} policy={policy} onPress={() => open(policy)} />
                ))}
              </Fragment>
            )
          );
        })}
        {waiting.length > 0 && (
          <>
            <Heading text="Coming soon" color="#8D9AB3" rule={VectorComingSoon} />
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              style={styles.strip}
              contentContainerStyle={styles.stripContent}
            >
              {waiting.map((policy) => (
                <ExplainedPolicy key={policy.policyId} policy={policy} isAlone={waiting.length === 1} />
              ))}
            </ScrollView>
          </>
        )}
      </ScrollView>
    );
  };

  return (
    <View style={styles.screen}>
      <PageHeader title={categories.length ? 'Know your policy' : ''} color={ink.onDark} />
      {content()}
      {sheet}
    </View>
  );
}

const Heading = ({ text, color, rule }: { text: string | undefined; color: string; rule: () => string }) => (
  <View style={styles.heading}>
    <SectionHead marks={[rule()]}>
      <TextComponent variant="DMSansBold14" role="heading" style={{ color }}>
        {text}
      </TextComponent>
    </SectionHead>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  wait: { flex: 1, justifyContent: 'center', padding: 16 },
  page: { gap: 16, padding: 16, paddingBottom: 24 },
  heading: { paddingTop: 8 },
  // From edge to edge of the page.
  strip: { marginHorizontal: -16 },
  stripContent: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
});
