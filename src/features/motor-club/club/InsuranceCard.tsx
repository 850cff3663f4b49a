import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import type { VehiclePolicyRecord } from '@/api/types/motorClub';
import { getPolicyXml } from '@/assets/icons';
import { vehicalPolicyActions } from '@/common/vehicles';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { ServiceCard } from './ServiceCard';

/** The policy that the vehicle drives with. */
export function InsuranceCard({ policies }: { policies: VehiclePolicyRecord[] }) {
  const navigation = useNavigation();
  const { displayPolicyList, isPolicyExpired, topExpiryDate } = vehicalPolicyActions(policies);
  return (
    <ServiceCard
      title="Insurance"
      icon={getPolicyXml()}
      status={{ text: isPolicyExpired ? 'Expired' : 'Active', isGood: !isPolicyExpired }}
      onPress={() => navigation.navigate('MotorPolicyDetailScreen')}
    >
      <TextComponent variant="DMSansSemiBold14" style={styles.insurer}>
        {displayPolicyList[0]?.main.insurerName}
      </TextComponent>
      {topExpiryDate && (
        <TextComponent variant="DMSansRegular12" style={styles.date}>
          {isPolicyExpired ? 'Expired on' : 'Valid till'} {dayjs(topExpiryDate).format('D MMM YYYY')}
        </TextComponent>
      )}
    </ServiceCard>
  );
}

const styles = StyleSheet.create({ insurer: { color: ink.text }, date: { marginTop: 4, color: ink.muted } });
