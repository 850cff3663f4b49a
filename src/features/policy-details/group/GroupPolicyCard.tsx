import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { GroupNominee, GroupPolicyRecord, GroupProductType } from '@/api/types/policies';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Row } from '../details/Row';
import { SummaryCard } from '../details/SummaryCard';
import { coverLabel, plainAmount, productLabel } from './rules';

interface GroupPolicyCardProps {
  policy: Partial<GroupPolicyRecord>;
  insuranceKey: string | undefined;
}

/** The main facts of an employer's policy, and the button to all details. */
export function GroupPolicyCard({ policy, insuranceKey }: GroupPolicyCardProps) {
  const navigation = useNavigation();
  const openAll = () => {
    navigation.navigate('InsuranceNavigator', {
      screen: 'GroupPolicyRouter',
      params: { policyDetail: policy as GroupPolicyRecord, insuranceKey: insuranceKey as GroupProductType },
    });
    callTrackEvent('Corporate_policy_details_visited');
  };
  return (
    <SummaryCard
      firm={{
        logo: policy.corporateLogo,
        name: policy.corporateName,
        longest: 70,
        line: policy.productTypeDisplayName || productLabel(policy.productType),
      }}
      onOpen={openAll}
    >
      <Row label="Policy no:">{policy.policyNumber || 'N/A'}</Row>
      <Row label={`${coverLabel(insuranceKey)}:`}>{plainAmount(policy.sumInsured)}</Row>
      {!policy.corporateEventType && (
        <Row label="Nominee:">
          <Nominees nominees={policy.nomineeDetails ?? []} />
        </Row>
      )}
    </SummaryCard>
  );
}

function Nominees({ nominees }: { nominees: GroupNominee[] }) {
  const [isWhole, setIsWhole] = useState(false);
  const [first = 'N/A', ...others] = nominees.map(({ fullName }) => fullName || 'N/A');
  return (
    <>
      {isWhole ? [first, ...others].join(', ') : first}
      {others.length > 0 && (
        <TextComponent
          variant="DMSansSemiBold12"
          role="button"
          onPress={() => setIsWhole(!isWhole)}
          style={{ color: ink.brand }}
        >
          {isWhole ? ' show less' : ` + ${others.length}`}
        </TextComponent>
      )}
    </>
  );
}
