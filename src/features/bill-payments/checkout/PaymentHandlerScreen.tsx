import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ApiError, callGetPaymentStatusApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { sameSession } from '@/common/session';
import { leaveScreen } from '@/navigation/navigation';
import type { BillPaymentsRoutes } from '@/navigation/params/bill-payments';
import type { WebPageHandle } from '@/platform/WebPage';
import { showFailure, showTryAgain, useAppDispatch } from '@/store';
import { renewDue } from '@/store/actions';
import { paymentHandlerAction } from '@/store/slices/bills';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { showResult } from '@/ui/payments/checkoutResult';
import { TextComponent } from '@/ui/TextComponent';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { Website } from '@/ui/Website';
import { getTemplate, orderScript, readMessage, startScript } from './page';

const ASK_AGAIN = 600;
const LATE = 5000;

type Checkout = BillPaymentsRoutes['PaymentHandlerScreen'];

/** The checkout of the latest order for a bill. */
export const PaymentHandlerScreen = ({ route: { params } }: { route: { params: Checkout } }) => (
  <GatewayPage key={params.transactionId} checkout={params} />
);

/**
 * The gateway's page. The back-end alone knows how the payment ended, so the app asks it from the start until it has a
 * result.
 */
function GatewayPage({ checkout }: { checkout: Checkout }) {
  const { order, transactionId, endsAt } = checkout;
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const page = useRef<WebPageHandle>(null);
  /** The order is sent to the first page only: the pages of the banks must not get its token. */
  const isOrderSent = useRef(false);
  const [isPageShown, setIsPageShown] = useState(true);
  /** The page has loaded and taken the order. */
  const [isPageReady, setIsPageReady] = useState(false);
  /** The line broke after that, maybe on the way back from the bank. */
  const [isLost, setIsLost] = useState(false);

  /** The next page is the first one again. */
  const startAnew = () => {
    isOrderSent.current = false;
    setIsPageReady(false);
  };
  const lose = () => {
    if (isOrderSent.current) setIsLost(true);
    startAnew();
  };
  const showPage = useEffectEvent(() => {
    if (isPageShown) return;
    startAnew();
    setIsPageShown(true);
  });
  const end = useEffectEvent((status: PaymentStatusRecord) => {
    // The result replaces this screen, which would otherwise report the payment again on the way back.
    leaveScreen();
    showResult(checkout, status);
  });

  useEffect(() => {
    if (!isFocused) return;
    const isCurrent = sameSession();
    let isOver = false;
    let hasEnded = false;
    let hasFailed = false;
    let timer: ReturnType<typeof setTimeout>;
    const ask = async (patience = LATE) => {
      // While the user pays in another app, the phone may change its line, and what was asked gets no answer.
      const next = setTimeout(() => ask(2 * patience), patience);
      timer = next;
      const reply = await callGetPaymentStatusApi(transactionId, true).catch((failure: ApiError) => {
        // Of several failures in a row only the first is shown, or its message would never leave the bank's page. After
        // the next question has gone out, a failure says nothing any more.
        if (!isOver && !hasFailed && timer === next) showFailure(failure);
      });
      if (isOver || hasEnded || (!reply && timer !== next)) return;
      clearTimeout(timer);
      hasFailed = !reply;
      const status = reply?.data?.data;
      hasEnded = !!status?.paymentStatus && status.paymentStatus !== 'Pending';
      if (status && hasEnded) end(status);
      else timer = setTimeout(ask, ASK_AGAIN);
    };
    showPage();
    void ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
      if (!hasEnded && isCurrent()) renewDue(checkout, 'left');
    };
  }, [isFocused, transactionId]);

  const hear = (text: string) => {
    // A message that comes after the result would close the result.
    if (!isPageShown) return;
    const { type, data } = readMessage(text);
    if (type === 'sendConfig' && !isOrderSent.current) {
      isOrderSent.current = true;
      setIsPageReady(true);
      page.current?.run(orderScript(order));
    }
    // A screen that a link has opened above this one stays.
    if (!isFocused) return;
    if (type === 'errorInConfig') {
      setIsPageShown(false);
      leaveScreen();
      showTryAgain();
    } else if (type === 'close') {
      setIsPageShown(false);
      if (data?.status === 200) return;
      leaveScreen();
      dispatch(paymentHandlerAction.noteCheckout({ id: transactionId, isGivenUp: true }));
      appNotification('error', 'You have left the payment');
    }
  };

  return (
    <View role="main" aria-label="Payment" style={[styles.screen, { paddingTop: top || 20 }]}>
      {isPageShown ? (
        <>
          <Website
            ref={page}
            label="Payment"
            source={{ html: getTemplate() }}
            startScript={startScript}
            hasSpinner
            onMessage={hear}
            onError={lose}
          />
          {!isPageReady && (
            <WayOut
              isAtOnce={isLost}
              text={
                isLost
                  ? 'If you have paid, the money may be on its way. We are asking the bank. Please don’t pay again.'
                  : 'The page of the bank is slow to open.'
              }
            />
          )}
          {endsAt && (
            <TextComponent variant="DMSansMedium12" style={[styles.text, styles.note]}>
              {`If this page doesn’t let you pay, you can start a new payment at ${dayjs(endsAt).format('h:mm a')}.`}
            </TextComponent>
          )}
        </>
      ) : (
        <View style={styles.waiting}>
          <ActivityIndicator size="large" color={ink.brand} />
          <TextComponent variant="DMSansMedium14" role="status" style={styles.text}>
            We are asking the bank about your payment. Please don’t pay again.
          </TextComponent>
          <WayOut text="This takes a while. You need not wait: the payment goes on, and you find it in your profile, under “Payment & transactions”." />
        </View>
      )}
    </View>
  );
}

/** A way to leave, which appears after some seconds. */
function WayOut({ text, isAtOnce = false }: { text: string; isAtOnce?: boolean }) {
  const [isLate, setIsLate] = useState(isAtOnce);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), LATE);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <View style={styles.wayOut}>
      <TextComponent variant="DMSansMedium14" role="status" style={styles.text}>
        {text}
      </TextComponent>
      <ThemeButton title="Leave this page" variant="blue-outline-new" onPress={leaveScreen} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ink.onDark },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center', color: ink.muted },
  note: { padding: 16 },
  wayOut: { alignSelf: 'stretch', gap: 16, padding: 16 },
});
