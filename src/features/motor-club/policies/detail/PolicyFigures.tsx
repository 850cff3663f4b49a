import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { isUser } from '@/common/members';
import { inputFormatter } from '@/common/rules/formatting';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyDashboardData, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { CardFoot } from '../CardFoot';
import { InsuranceFrame } from '../InsuranceFrame';
import { InsurerPlanLabel } from '../labels';

interface PolicyFiguresProps {
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord;
}

/** One policy of a vehicle with its figures, and the way to all that is known of it. */
export function PolicyFigures({ vehicle, policy }: PolicyFiguresProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [isBusy, run] = useBusy();
  const { rcNumber, webEngageId = '' } = vehicle;
  const { policyWiseData: held, policyNumber, policyCoverTypeName, insurerId } = policy;
  const declaredValue = Number(held?.motor?.insuredDeclaredValue ?? 0);
  const rows = [
    ['Premium', held && `₹ ${held.premiumFormatted || 'N/A'}`],
    ['Policy number', policyNumber],
    [
      'IDV',
      declaredValue && `₹ ${inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value: declaredValue }, 'display')}`,
    ],
    ['Nominee', held?.nomineeDetails?.map(({ name }) => name).join(', ')],
  ].filter(([, value]) => value);

  const view = () =>
    run(async () => {
      if (!held) return;
      const { policyId, categoryId, subCategoryId, familyMemberId, status } = held;
      callTrackEvent(`MC_view_policy_details_${webEngageId}`, { Vehicle_number: rcNumber });
      // The policy's page reads a member's portfolio.
      if (!isUser(familyMemberId)) await dispatch(fetchFamilyDashboardData(familyMemberId));
      if (!navigation.isFocused()) return;
      navigation.navigate('AddPolicy', {
        screen: 'PolicyViewRouter',
        params: {
          ...{ policyId, insurerId, categoryId, subCategoryId, familyMemberId },
          displayType: 'view',
          landingType: 'normal',
        },
      });
      callTrackEvent(`MC_policy_details_${webEngageId}`, {
        Vehicle_number: rcNumber,
        Policy_number: policyNumber,
        Policy_type: policyCoverTypeName,
        Policy_status: status,
      });
    });

  return (
    <InsuranceFrame
      isExpired={policy.isPolicyExpired ?? false}
      isRed={policy.isPolicyExpired}
      expiryDate={policy.policyExpiryDate}
    >
      <InsurerPlanLabel
        logoUrl={policy.insurerImageUrl}
        companyName={policy.insurerName}
        planName={policyCoverTypeName}
      />
      {rows.length > 0 && (
        <View style={styles.rows}>
          {rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <TextComponent variant="DMSansRegular12" style={styles.label}>
                {label}
              </TextComponent>
              <TextComponent variant="DMSansSemiBold12" style={styles.value}>
                {value}
              </TextComponent>
            </View>
          ))}
        </View>
      )}
      {policy.id !== undefined && held && held.transactionStage !== 'Deleted' && (
        <ThemeButton title="View policy details" variant="gray" loading={isBusy} onPress={view} />
      )}
      <CardFoot vehicle={vehicle} isExpired={policy.isPolicyExpired} isIncomplete={policy.enableAddPolicyFlow} />
    </InsuranceFrame>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8, paddingTop: 12, borderTopWidth: 1, borderColor: ink.line },
  row: { flexDirection: 'row', gap: 12 },
  label: { width: 88, color: ink.muted },
  value: { flex: 1, color: ink.text },
});
