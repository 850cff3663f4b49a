import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GroupPolicyRecord } from '@/api/types/policies';
import { emptyList } from '@/assets/portfolio/pictures';
import { NewPersonPolicyHead } from '@/features/portfolio';
import type { PolicyDetailsScreens } from '@/navigation/params/policy-details';
import { logPolicy } from '@/platform/events';
import { policyRenewStatusApi, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { FirmRow } from '../FirmRow';
import { coverLabel, dateText, formatIndianNumber, productLabel } from './rules';

const CATEGORY = 'Corporate insurance';

type Params = NonNullable<PolicyDetailsScreens['GroupPolicy']>;

/** The policies of one product that somebody has through an employer or an event. */
export function GroupPolicy({ route: { params = {} } }: { route: { params?: Params } }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { insuranceKey, familyMemberId, userDetails } = params;
  const { data, dataStatus, retry } = usePolicySummary(familyMemberId);
  useWhiteStatusIcons();

  const policies = (data?.groupPolicyData?.productTypeWiseData ?? [])
    .filter(({ productType }) => productType === insuranceKey)
    .flatMap(({ policyWiseData }) => policyWiseData ?? []);

  const open = (policy: GroupPolicyRecord) => {
    const view = {
      categoryName: CATEGORY,
      subCategoryName: insuranceKey,
      planName: policy.planName,
      familyMemberId,
      familyMemberLabel: userDetails?.familyMemberLabel,
    };
    logPolicy(view);
    void dispatch(policyRenewStatusApi(policy.policyId, familyMemberId));
    navigation.navigate('InsuranceNavigator', {
      screen: 'GroupPolicyDetails',
      params: { ...view, Policy: { ...policy, subCategoryName: insuranceKey } as GroupPolicyRecord, insuranceKey },
    });
  };

  return (
    <View style={styles.page}>
      <NewPersonPolicyHead familyMemberId={familyMemberId} userDetails={userDetails} />
      <View style={styles.body}>
        {data ? (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
            {policies.map((policy) => (
              <Card key={policy.policyId} policy={policy} insuranceKey={insuranceKey} onPress={() => open(policy)} />
            ))}
            {/* A link may name any product. */}
            {policies.length === 0 && (
              <PolicyInvitation
                picture={emptyList}
                title="No policy found"
                text="There is no such policy through an employer or an event."
              />
            )}
          </ScrollView>
        ) : (
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        )}
      </View>
    </View>
  );
}

interface CardProps {
  policy: GroupPolicyRecord;
  insuranceKey: string | undefined;
  onPress: () => void;
}

function Card({ policy, insuranceKey, onPress }: CardProps) {
  const logo = useAppSelector(
    ({ dashboardData }) =>
      dashboardData.data?.aggregationSummary?.categoryWiseYearlyPremium?.find(({ category }) => category === CATEGORY)
        ?.logo,
  );
  const { corporateLogo, corporateName, corporateEventType, productTypeDisplayName, sumInsured, startDate } = policy;
  return (
    <BaseCard variant="PORTFOLIO_CARD_NEW_MEDIUM" width="100%" onPress={onPress} style={styles.card}>
      <FirmRow
        logo={corporateLogo}
        name={corporateName}
        longest={70}
        line={corporateEventType || productLabel(insuranceKey)}
        missingLogo="No logo"
      >
        <View style={styles.kind}>
          {logo && <SvgImage source={{ uri: logo }} style={styles.logo} />}
          <View style={styles.pill}>
            <TextComponent variant="DMSansSemiBold10" numberOfLines={1} style={styles.pillText}>
              {productTypeDisplayName || 'Group Insurance'}
            </TextComponent>
          </View>
        </View>
      </FirmRow>
      <View style={styles.footer}>
        <Figure label={coverLabel(insuranceKey)} value={sumInsured ? `₹ ${formatIndianNumber(sumInsured)}` : 'N/A'} />
        <View style={styles.divider} />
        <Figure label="Start Date" value={dateText(startDate, 'DD MMM YYYY') || 'N/A'} />
      </View>
    </BaseCard>
  );
}

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <TextComponent variant="DMSansRegular12" style={styles.label}>
      {label}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold14" style={styles.value}>
      {value}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#2158FF' },
  body: { flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: ink.onDark, overflow: 'hidden' },
  list: { flexGrow: 1, gap: 12, padding: 12, paddingTop: 16, paddingBottom: 24 },
  card: { gap: 12, padding: 12 },
  kind: { alignItems: 'flex-end', gap: 6, maxWidth: '40%' },
  logo: { width: 24, height: 24 },
  pill: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 20, backgroundColor: '#E6EEFE' },
  pillText: { color: '#0D246B' },
  footer: { flexDirection: 'row', gap: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: ink.line },
  divider: { width: 1, backgroundColor: ink.line },
  figure: { flex: 1, gap: 2 },
  label: { color: ink.muted },
  value: { color: ink.text },
});
