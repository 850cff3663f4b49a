import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { paidSeal } from '@/assets/common/pictures';
import { billPaySign, billPaySignGrey, tollReceiptFoot } from '@/assets/payments/pictures';
import { westernRupees } from '@/common/rules/amounts';
import { leaveScreen } from '@/navigation/navigation';
import type { FastagRoutes } from '@/navigation/params/fastag';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { fetchUpcomingPayments, useAppDispatch } from '@/store';
import { useAddedVehicles } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { download, share as shareIcon } from '@/ui/icons/line';
import { PageFoot } from '@/ui/PageFoot';
import { billFacts, paymentFacts } from '@/ui/payments/receiptFacts';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useSharedPicture } from '@/ui/useSharedPicture';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { isCar } from '@/ui/vehicles/useVehicleChoice';
import { PaidTo } from './PaidTo';
import { stateOf } from './paymentStates';
import { TextBoxFastag } from './TextBoxFastag';

/** The receipt of a recharge, which can be kept and shared as a picture. */
export function FastagReceipt({ route }: { route: { params?: Partial<FastagRoutes['FastagReceipt']> } }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { response = {} as Partial<PaymentStatusRecord>, paymentSuccess = false, data } = route.params ?? {};
  const paidTo = paymentSuccess ? response.data : data;
  const { title, icon, color } = stateOf(response.paymentStatus);
  const isPaid = response.paymentStatus === 'Success';
  const { selected } = useAddedVehicles();
  const vehicle = selected && isCar(selected) ? selected : undefined;
  const { view, share } = useSharedPicture();
  const [isBusy, run] = useBusy();

  useEffect(() => {
    void dispatch(fetchUpcomingPayments());
    callTrackEvent('MC_Fastag_receipt_page_viewed');
  }, [dispatch]);

  const keep = (event: string) => {
    logVehicleEvent('MC_Fastag_payment_receipt_download_', vehicle);
    void run(share);
    logVehicleEvent(event, vehicle);
  };

  return (
    <View style={styles.page}>
      <ScrollView>
        <View ref={view} collapsable={false} style={styles.paper}>
          <FastagHeader
            title="FASTag receipt"
            goBack={() => (paymentSuccess ? navigation.navigate('MotorHome') : leaveScreen())}
          />
          <View style={styles.content}>
            <View style={styles.row}>
              <PaidTo {...paidTo} />
              {isPaid && <SvgImage source={{ uri: paidSeal }} style={styles.seal} />}
            </View>
            <View style={styles.row}>
              <TextComponent variant="DMSansSemiBold28" style={styles.amount}>
                {westernRupees(response.amount)}
              </TextComponent>
              <SvgImage source={{ uri: icon }} style={styles.icon} />
              <TextComponent variant="DMSansSemiBold14" style={{ color }}>
                {title}
              </TextComponent>
            </View>
            <View style={styles.tiles}>
              {billFacts(response).map(([name, value]) => (
                <TextBoxFastag key={name} title={name} value={value} isBoxed />
              ))}
            </View>
            <View style={styles.tear} />
            {paymentFacts(response, 'Payment transaction ID').map(([name, value]) => (
              <TextBoxFastag key={name} title={name} value={value} />
            ))}
            <SvgImage source={{ uri: tollReceiptFoot }} style={styles.foot} />
          </View>
        </View>
      </ScrollView>
      <PageFoot style={styles.footer}>
        <View style={styles.buttons}>
          {response.paymentStatus !== 'Failed' && (
            <RoundButton
              label="Download"
              icon={download(ink.brand)}
              isBusy={isBusy}
              onPress={() => keep('MC_Fastag_payment_receipt_download_')}
            />
          )}
          <RoundButton
            label="Share"
            icon={shareIcon(ink.brand)}
            isBusy={isBusy}
            onPress={() => keep('MC_Fastag_payment_receipt_share_')}
          />
        </View>
        <SvgImage source={{ uri: isPaid ? billPaySign : billPaySignGrey }} style={styles.sign} />
      </PageFoot>
    </View>
  );
}

interface RoundButtonProps {
  label: string;
  icon: string;
  isBusy: boolean;
  onPress: () => void;
}

const RoundButton = ({ label, icon, isBusy, onPress }: RoundButtonProps) => (
  <Touchable aria-label={label} loading={isBusy} onPress={onPress} style={styles.round}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  paper: { backgroundColor: ink.onDark },
  content: { gap: 16, padding: 16, paddingTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: { flex: 1, color: ink.text },
  seal: { width: 48, height: 48 },
  icon: { width: 20, height: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  tear: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: '#98A2B3' },
  foot: { width: '100%', aspectRatio: 328 / 72 },
  sign: { width: 40, height: 40 },
  buttons: { flexDirection: 'row', gap: 24 },
  footer: {
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
    borderColor: ink.line,
  },
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: '#E6EEFE',
  },
});
