import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { isUser } from '@/common/members';
import { inputFormatter } from '@/common/rules/formatting';
import { logVehicleEvent } from '@/platform/events';
import { fetchFamilyDashboardData, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { useBusy } from '@/ui/useBusy';
import { LabelledRows } from '../../LabelledRows';
import { CardFoot } from '../CardFoot';
import { InsuranceFrame } from '../InsuranceFrame';
import { InsurerPlanLabel, PINK } from '../labels';

interface PolicyFiguresProps {
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord;
}

/** The figures of a vehicle's policy, and the button that opens the whole policy. */
export function PolicyFigures({ vehicle, policy }: PolicyFiguresProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [isBusy, run] = useBusy(policy.policyWiseData?.policyId);
  const { rcNumber } = vehicle;
  const { policyWiseData: held, policyNumber, policyCoverTypeName, insurerId } = policy;
  const declaredValue = Number(held?.motor?.insuredDeclaredValue ?? 0);
  const idv = inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value: declaredValue }, 'display');
  const known: [string, string | null | undefined][] = [
    ['Premium', held && `₹ ${held.premiumFormatted || 'N/A'}`],
    ['Policy number', policyNumber],
    ['IDV', declaredValue ? `₹ ${idv}` : ''],
    ['Nominee', held?.nomineeDetails?.map(({ name }) => name).join(', ')],
  ];
  const rows = known.filter(([, value]) => value);

  const view = () => {
    if (!held) return;
    const { policyId, categoryId, subCategoryId, familyMemberId, status } = held;
    logVehicleEvent('MC_view_policy_details_', vehicle, { Vehicle_number: rcNumber });
    // The policy's page reads a member's portfolio.
    const loadPortfolio = async () => !isUser(familyMemberId) && dispatch(fetchFamilyDashboardData(familyMemberId));
    const openPolicy = () => {
      navigation.navigate('AddPolicy', {
        screen: 'PolicyViewRouter',
        params: {
          ...{ policyId, insurerId, categoryId, subCategoryId, familyMemberId },
          displayType: 'view',
          landingType: 'normal',
        },
      });
      logVehicleEvent('MC_policy_details_', vehicle, {
        Vehicle_number: rcNumber,
        Policy_number: policyNumber,
        Policy_type: policyCoverTypeName,
        Policy_status: status,
      });
    };
    void run(loadPortfolio, { lead: openPolicy });
  };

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
        <View style={[styles.rows, policy.isPolicyExpired && styles.expired]}>
          <LabelledRows rows={rows} />
        </View>
      )}
      {policy.id !== undefined && held && held.transactionStage !== 'Deleted' && (
        <ThemeButton title="View policy details" variant="gray" loading={isBusy} onPress={view} />
      )}
      <CardFoot vehicle={vehicle} policy={policy} />
    </InsuranceFrame>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 12, borderTopWidth: 1, borderColor: ink.line },
  expired: { borderColor: PINK },
});
