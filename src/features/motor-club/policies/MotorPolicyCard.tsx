import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { policyArrow } from '@/assets/motorClub/pictures';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { PressArea } from '@/ui/PressArea';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logInsuranceArrow } from '../events';
import { CardFoot } from './CardFoot';
import { InsuranceFrame } from './InsuranceFrame';
import { insuranceOf } from './insuranceOf';
import { InsurerPlanLabel, MismatchPill, PINK, RED, shortDate } from './labels';
import { MismatchSheet } from './MismatchSheet';
import { RenewalStrip } from './RenewalStrip';
import { isRenewalDue } from './renewal';

interface MotorPolicyCardProps {
  vehicle: VehicleRecord;
  /** All of the vehicle's policies; the card picks those that count. */
  policies: VehiclePolicyRecord[];
  /** "misMatch" opens the sheet that settles a mismatch. */
  modalType?: string;
}

/** The insurance of a vehicle. A tap leads to the policy. */
export function MotorPolicyCard({ vehicle, policies, modalType }: MotorPolicyCardProps) {
  const navigation = useNavigation();
  const { displayPolicyList: rows, isPolicyExpired = false, topExpiryDate, moved, updated } = insuranceOf(policies);
  const isMulti = rows.length > 1;
  const isToRenew = isRenewalDue(vehicle);
  const [isSettling, setIsSettling] = useState(false);

  const settle = () => {
    setIsSettling(true);
    logVehicleEvent('MC_policy_mismatch_', vehicle, { Mismatch_status: true });
  };
  const settleAsked = useEffectEvent(() => moved && settle());
  useEffect(() => {
    if (modalType === 'misMatch') settleAsked();
  }, [modalType]);

  const open = (row = rows[0]) => {
    if (!row) return;
    logVehicleEvent('MC_insurance_details_intent_', vehicle, { Vehicle_number: vehicle.rcNumber });
    navigation.navigate('MotorPolicyDetailScreen', { preSelectedPolicy: Math.max(0, policies.indexOf(row.main)) });
    logInsuranceArrow('View Details', vehicle, rows[0]?.main);
  };

  return (
    <InsuranceFrame
      isExpired={policies.length ? isPolicyExpired : undefined}
      isRed={isPolicyExpired || isToRenew}
      expiryDate={isMulti ? undefined : topExpiryDate}
      // Hidden from screen readers, which get the rows.
      ground={<PressArea aria-hidden style={StyleSheet.absoluteFill} onPress={() => open()} />}
    >
      {rows.map(({ main, isMismatch }, at) => (
        <View
          key={main.id ?? `found ${at}`}
          style={[styles.policy, at > 0 && styles.next, isPolicyExpired && styles.red]}
        >
          <Touchable onPress={() => open(rows[at])} style={styles.row}>
            <InsurerPlanLabel
              logoUrl={main.insurerImageUrl}
              companyName={main.insurerName}
              planName={main.policyCoverTypeName}
            />
            <SvgImage source={{ uri: policyArrow }} style={styles.arrow} />
          </Touchable>
          {(isMulti || isMismatch) && (
            <View style={styles.status}>
              {isMulti && (
                <TextComponent variant="DMSansRegular12" style={[styles.date, main.isPolicyExpired && styles.expired]}>
                  {main.isPolicyExpired ? 'expired' : 'valid till'} {shortDate(main.policyExpiryDate)}
                </TextComponent>
              )}
              {isMismatch && (
                <Touchable hitSlop={10} onPress={settle} style={styles.mismatch}>
                  <MismatchPill />
                </Touchable>
              )}
            </View>
          )}
        </View>
      ))}
      {isToRenew && <RenewalStrip vehicle={vehicle} policy={rows[0]?.main} />}
      <CardFoot vehicle={vehicle} policy={rows[0]?.main} />
      {isSettling && moved && updated && (
        <MismatchSheet vehicle={vehicle} moved={moved} updated={updated} onClose={() => setIsSettling(false)} />
      )}
    </InsuranceFrame>
  );
}

const styles = StyleSheet.create({
  policy: { pointerEvents: 'box-none', gap: 10 },
  next: { paddingTop: 12, borderTopWidth: 1, borderColor: ink.line },
  red: { borderColor: PINK },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  arrow: { width: 32, height: 32 },
  status: { pointerEvents: 'box-none', flexDirection: 'row', alignItems: 'center', minHeight: 22 },
  date: { pointerEvents: 'none', color: ink.muted },
  expired: { color: RED },
  mismatch: { marginLeft: 'auto' },
});
