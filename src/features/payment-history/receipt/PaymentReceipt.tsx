import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { paidSeal } from '@/assets/common/pictures';
import { receiptFoot } from '@/assets/history/pictures';
import { westernRupees } from '@/common/rules/amounts';
import { useBackPress } from '@/navigation/back';
import { leaveScreen, openHome } from '@/navigation/navigation';
import type { PaymentHistoryScreens } from '@/navigation/params/payment-history';
import { callFirebaseEvent, callTrackEvent } from '@/platform/analytics';
import { fetchUpcomingPayments, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { share as shareIcon } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { BillerIcon } from '@/ui/payments/BillerIcon';
import { billFacts, paymentFacts } from '@/ui/payments/receiptFacts';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useSharedPicture } from '@/ui/useSharedPicture';
import { endingOf } from '../endingOf';
import { PaymentSuccessPanel } from './PaymentSuccessPanel';

const Share = drawing(shareIcon(ink.onDark));

type ReceiptParams = Partial<PaymentHistoryScreens['PaymentReceipt']>;
const noPayment: Partial<PaymentStatusRecord> = {};

/** The receipt of a payment. After the checkout, a successful payment shows its success panel first. */
export function PaymentReceipt({ route }: { route: { params?: ReceiptParams } }) {
  const { response = noPayment, transaction = false, key } = route.params ?? {};
  const { paymentStatus, billNumber, bbpsId } = response;
  const dispatch = useAppDispatch();
  const [isPanelOver, setIsPanelOver] = useState(false);
  const goBack = key === 'transactionId' ? leaveScreen : openHome;
  useBackPress(() => {
    goBack();
    return true;
  });

  const logPayment = useEffectEvent(() => {
    const payment = { Biller_ID: billNumber, Biller_BBPS_ID: bbpsId, Biller_payment_status: paymentStatus };
    callTrackEvent('Biller_payment', payment);
    void callFirebaseEvent('bill_payments', payment);
  });
  useEffect(() => {
    logPayment();
    void dispatch(fetchUpcomingPayments());
  }, [dispatch]);

  if (paymentStatus === 'Success' && transaction && !isPanelOver) {
    return <PaymentSuccessPanel receiptData={response} hideScreen={() => setIsPanelOver(true)} />;
  }
  return <Receipt payment={response} canKeep={!(paymentStatus === 'Failed' && transaction)} goBack={goBack} />;
}

interface ReceiptProps {
  payment: Partial<PaymentStatusRecord>;
  /** Draws the large share button. The small one is always there. */
  canKeep: boolean;
  goBack: () => void;
}

function Receipt({ payment, canKeep, goBack }: ReceiptProps) {
  const { bottom } = useSafeAreaInsets();
  const { view, share } = useSharedPicture();
  const [isSharing, run] = useBusy();
  const [stateText, stateIcon] = endingOf(payment.paymentStatus, 'Completed');
  const numbers = paymentFacts(payment);

  return (
    <View style={styles.page}>
      <ScrollView>
        <View ref={view} collapsable={false} style={styles.paper}>
          <PageHeader onBack={goBack} style={styles.header}>
            <Touchable aria-label="Share" hitSlop={12} loading={isSharing} onPress={() => void run(share)}>
              <SvgImage source={{ uri: shareIcon(ink.text) }} style={styles.icon} />
            </Touchable>
          </PageHeader>
          <View style={styles.content}>
            <View style={styles.row}>
              <BillerIcon uri={payment.billerImageUrl} size={56} />
              <View style={styles.names}>
                <TextComponent variant="DMSansSemiBold16" style={styles.name}>
                  {payment.accountName}
                </TextComponent>
                <TextComponent variant="DMSansMedium14" style={styles.muted}>
                  {payment.categoryName}
                </TextComponent>
              </View>
              {payment.paymentStatus === 'Success' && <SvgImage source={{ uri: paidSeal }} style={styles.seal} />}
            </View>
            <View accessible role="heading" style={styles.row}>
              <TextComponent variant="DMSansSemiBold28" style={styles.amount}>
                {westernRupees(payment.amount)}
              </TextComponent>
              <SvgImage source={{ uri: stateIcon }} style={styles.icon} />
              <TextComponent variant="DMSansSemiBold14" style={styles.text}>
                {stateText}
              </TextComponent>
            </View>
            <View style={styles.divider} />
            <View style={styles.cards}>
              {billFacts(payment).map(([title, value]) => (
                <ReceiptFact key={title} title={title} value={value} isCard />
              ))}
            </View>
            {numbers.length > 0 && (
              <View style={styles.identifiers}>
                {numbers.map(([title, value], index) => (
                  <View key={title} style={index > 0 && styles.ruled}>
                    <ReceiptFact title={title} value={value} />
                  </View>
                ))}
              </View>
            )}
            <SvgImage source={{ uri: receiptFoot }} style={styles.foot} />
          </View>
        </View>
      </ScrollView>
      {canKeep && (
        <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
          <ThemeButton title="Payment receipt" SvgIcon={Share} loading={isSharing} onPress={() => void run(share)} />
        </View>
      )}
    </View>
  );
}

interface ReceiptFactProps {
  title: string;
  value: string;
  /** One of two in a row. */
  isCard?: boolean;
}

const ReceiptFact = ({ title, value, isCard }: ReceiptFactProps) => (
  <View style={isCard && styles.card}>
    <TextComponent variant="DMSansRegular12" style={styles.muted}>
      {title}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.text}>
      {value}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  paper: { backgroundColor: ink.onDark },
  header: { borderBottomWidth: 1, borderColor: ink.line },
  content: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1, gap: 2, marginLeft: 4 },
  name: { color: ink.text, textTransform: 'capitalize' },
  muted: { color: ink.muted },
  text: { color: ink.text },
  seal: { width: 48, height: 48 },
  amount: { flex: 1, color: ink.text },
  icon: { width: 20, height: 20 },
  divider: { height: 1, backgroundColor: ink.line },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  card: { gap: 4, width: '48.2%', padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  identifiers: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  ruled: { paddingTop: 12, borderTopWidth: 1, borderColor: '#EEEFEF' },
  foot: { width: '100%', aspectRatio: 328 / 48 },
  footer: { paddingTop: 12, paddingHorizontal: 16, borderTopWidth: 1, borderColor: ink.line },
});
