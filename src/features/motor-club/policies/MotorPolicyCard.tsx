import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { policyArrow, updateLabel } from '@/assets/motorClub/pictures';
import { vehicalPolicyActions } from '@/common/vehicles';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { openAddPolicy } from './addFlow';
import { InsuranceStatusHeader, InsurerPlanLabel } from './labels';

export interface MotorPolicyCardProps {
  vehicle: VehicleRecord;
  /** All of the vehicle's policies; the card picks those that count. */
  policies: VehiclePolicyRecord[];
  /** "misMatch" opens the sheet that settles a mismatch. */
  modalType?: string;
}

/** The insurance of a vehicle. A tap leads to the policy. */
export function MotorPolicyCard({ vehicle, policies }: MotorPolicyCardProps) {
  const navigation = useNavigation();
  const { rcNumber, make, model, webEngageId = '', featureCardList } = vehicle;
  const choice = vehicalPolicyActions(policies);
  const { displayPolicyList: rows, isPolicyExpired = false, topExpiryDate } = choice;
  const isMulti = rows.length > 1;
  const isRenewalDue = featureCardList?.some(({ showRenewalBanner }) => showRenewalBanner);
  const isRed = isPolicyExpired || Boolean(isRenewalDue);

  const open = (row = rows[0]) => {
    if (!row) return;
    callTrackEvent(`MC_insurance_details_intent_${webEngageId}`, { Vehicle_number: rcNumber });
    navigation.navigate('MotorPolicyDetailScreen', { preSelectedPolicy: Math.max(0, policies.indexOf(row.main)) });
    callTrackEvent('Button_Click', {
      Button_Name: 'Select arrow',
      Button_navigation: 'View Details',
      subselections: `${rcNumber} - ${make} | ${model} Policy by ${rows[0]?.main.insurerName} | ${rows[0]?.main.policyCoverTypeName}`,
    });
  };

  return (
    <BaseCard variant="PORTFOLIO_CARD_MEDIUM" width="100%" style={[styles.card, isRed && styles.redCard]}>
      {isRed && <LinearGradient colors={['#FFF1F2', '#FFFFFF']} style={StyleSheet.absoluteFill} />}
      {/* Beside the rows, which say the same to screen readers. */}
      <Pressable aria-hidden focusable={false} style={StyleSheet.absoluteFill} onPress={() => open()} />
      <View style={styles.untouched}>
        <InsuranceStatusHeader
          isExpired={isPolicyExpired}
          isRed={isRed}
          expiryDate={isMulti ? undefined : topExpiryDate}
        />
      </View>
      {rows.map((row, at) => (
        <Touchable
          key={row.main.id ?? `found ${at}`}
          onPress={() => open(row)}
          style={[styles.row, at > 0 && styles.next]}
        >
          <InsurerPlanLabel
            logoUrl={row.main.insurerImageUrl}
            companyName={row.main.insurerName}
            planName={row.main.policyCoverTypeName}
          />
          <SvgImage source={{ uri: policyArrow }} style={styles.arrow} />
        </Touchable>
      ))}
      {isPolicyExpired && <Foot text="Renewed insurance for this vehicle?" onUpdate={() => openAddPolicy(vehicle)} />}
    </BaseCard>
  );
}

const Foot = ({ text, onUpdate }: { text: string; onUpdate: () => void }) => (
  <View style={styles.foot}>
    <TextComponent variant="DMSansMedium12" style={styles.footText}>
      {text}
    </TextComponent>
    <Touchable aria-label="Update" hitSlop={10} onPress={onUpdate}>
      <SvgImage source={{ uri: updateLabel }} style={styles.update} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: ink.line, backgroundColor: '#FFFFFF' },
  redCard: { borderColor: '#F7C3CB' },
  untouched: { pointerEvents: 'none' },
  next: { paddingTop: 12, borderTopWidth: 1, borderColor: ink.line },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  arrow: { width: 32, height: 32 },
  foot: { pointerEvents: 'box-none', flexDirection: 'row', alignItems: 'center', gap: 8 },
  footText: { flex: 1, pointerEvents: 'none', color: ink.muted },
  update: { width: 78, height: 24 },
});
