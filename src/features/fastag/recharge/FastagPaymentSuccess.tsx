import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import fastagSuccess from '@/assets/payments/fastagSuccess.json';
import { rechargeFailed, rechargeWaiting } from '@/assets/payments/pictures';
import { sameId } from '@/common/ids';
import { westernRupees } from '@/common/rules/amounts';
import type { FastagRoutes } from '@/navigation/params/fastag';
import { Animation } from '@/platform/Animation';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { useAddedVehicles } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { PageFoot } from '@/ui/PageFoot';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { VehicleNumberComponent } from '@/ui/vehicles/VehicleNumberComponent';

/** The result of a recharge: paid, refused or still with the bank. */
export function FastagPaymentSuccess({ route }: { route: { params?: Partial<FastagRoutes['FastagPaymentSuccess']> } }) {
  const navigation = useNavigation();
  const response = route.params?.response ?? ({} as FastagRoutes['FastagPaymentSuccess']['response']);
  const { paymentStatus, amount } = response;
  const vehicle = useAddedVehicles().vehicles?.find(({ id }) => sameId(id, route.params?.vehicleId));
  const isPaid = paymentStatus === 'Success';
  const isWaiting = paymentStatus === 'WaitingWithBiller';
  const paddingTop = useTopSpace();
  useWhiteStatusIcons();

  const logOpening = useEffectEvent(() => {
    callTrackEvent('MC_recharge');
    logVehicleEvent('MC_Fastag_recharge_status_', vehicle, {
      Vehicle_number: vehicle?.rcNumber,
      Amount: amount,
      Payment_status: paymentStatus,
    });
  });
  useEffect(() => logOpening(), []);

  const openReceipt = () => {
    navigation.navigate('FastagReceipt', { response, paymentSuccess: true });
    logVehicleEvent('MC_view_payment_receipt_', vehicle);
  };

  const title = isPaid
    ? 'FASTag recharge successful'
    : isWaiting
      ? 'Waiting with biller'
      : 'FASTag recharge unsuccessful';

  return (
    <View style={[styles.page, { paddingTop }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <TextComponent variant="DMSansBlack20" numberOfLines={2} style={styles.light}>
          {vehicle?.make} {vehicle?.model}
        </TextComponent>
        <VehicleNumberComponent value={vehicle?.rcNumber} isNew center />
        <View style={styles.visual}>
          <View style={styles.picture}>
            {isPaid ? (
              <Animation source={fastagSuccess} loop={false} style={styles.fill} />
            ) : (
              <SvgImage source={{ uri: isWaiting ? rechargeWaiting : rechargeFailed }} style={styles.fill} />
            )}
          </View>
          <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.light}>
            {title}
          </TextComponent>
          {isPaid && (
            <>
              <TextComponent variant="DMSansMedium14" style={styles.pale}>
                Amount paid
              </TextComponent>
              <TextComponent variant="DMSansBlack32" style={styles.light}>
                {westernRupees(amount)}
              </TextComponent>
            </>
          )}
          {isWaiting && (
            <TextComponent variant="DMSansMedium14" style={styles.pale}>
              Your money has been taken, and the bank has yet to load the tag. Please don’t pay again.
            </TextComponent>
          )}
          {!isPaid && !isWaiting && (
            <TextComponent variant="DMSansMedium14" style={styles.pale}>
              Looks like you were unable to complete your transaction due to some reason
            </TextComponent>
          )}
        </View>
        <Touchable aria-label="View payment receipt" onPress={openReceipt} style={styles.receipt}>
          <TextComponent variant="DMSansSemiBold14" style={styles.light}>
            View payment receipt
          </TextComponent>
        </Touchable>
      </ScrollView>
      <PageFoot>
        <ThemeButton title="Done" onPress={() => navigation.navigate('MotorHome')} />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primaryText },
  content: { flexGrow: 1, alignItems: 'center', gap: 12, paddingVertical: 16 },
  light: { textAlign: 'center', color: ink.onDark },
  pale: { textAlign: 'center', color: '#C4CBD9' },
  visual: { alignItems: 'center', gap: 8, width: '100%', minHeight: 320, paddingTop: 230, paddingHorizontal: 24 },
  picture: { position: 'absolute', top: 0, right: 0, left: 0, height: 320 },
  fill: { width: '100%', height: '100%' },
  receipt: {
    justifyContent: 'center',
    height: 44,
    marginTop: 12,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: '#4D5970',
    borderRadius: 12,
  },
});
