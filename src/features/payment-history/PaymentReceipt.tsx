/*
 * Shows the outcome of one payment: a picture, a title and a line of advice chosen by its status,
 * then the amount and the facts. The payment arrives complete in the route parameters, so nothing
 * is loaded here. The header, the Done button and the system's Back share one way out, which
 * depends on the `key` parameter.
 */
import { StyleSheet, View } from 'react-native';
import type { PaymentState } from '@/api/types/payments';
import { paidSeal, statusFailed, statusPending, statusWaiting } from '@/assets/common/pictures';
import { amountText } from '@/common/rules/amounts';
import { useBackPress } from '@/navigation/back';
import { leaveScreen, openHome } from '@/navigation/navigation';
import type { PaymentHistoryScreens } from '@/navigation/params/payment-history';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/**
 * Title, text and picture for each state. The `Record` type makes the compiler ask for an entry
 * when `PaymentState` gains a member.
 */
const words: Record<PaymentState, [title: string, text: string, picture: string]> = {
  Success: ['Payment successful', 'The biller has your money.', paidSeal],
  Failed: ['Payment failed', 'The bill is not paid. You can try again.', statusFailed],
  Refunded: ['Payment refunded', 'The bill is not paid. Your money is on its way back.', statusWaiting],
  WaitingWithBiller: [
    'Waiting with biller',
    'Your money has been taken. The biller has yet to confirm it.',
    statusWaiting,
  ],
  Pending: ['Payment pending', 'The bank has yet to confirm it. Please don’t pay again.', statusPending],
};

/** How a payment went, as the back-end says. */
export function PaymentReceipt({ route }: { route: { params: PaymentHistoryScreens['PaymentReceipt'] } }) {
  const { response, key } = route.params;
  // A status outside the table can still arrive at run time. It is then shown as the title itself,
  // with no advice and the waiting picture, so the page claims neither success nor failure.
  const [title, text, picture] = words[response.paymentStatus] ?? [response.paymentStatus, '', statusWaiting];
  // With the key 'transactionId' the user goes back to where they came from; with any other key
  // the way out is home.
  const goBack = key === 'transactionId' ? leaveScreen : openHome;
  // Returning true marks the press as handled, so that the usual step back doesn't run on top of
  // `goBack`.
  useBackPress(() => {
    goBack();
    return true;
  });
  // Pairs of label and value, drawn in this order. The label is the React key of its row, so a new
  // fact needs a label of its own.
  const facts = [
    ['Paid to', response.billerName],
    ['Customer number', response.consumerNumber],
    ['Transaction ID', String(response.transactionId)],
  ];
  // The amount is left out just when it is undefined; an amount of 0 is still drawn.
  return (
    <View style={styles.screen}>
      <PrimaryHeader title="Payment receipt" goBack={goBack} />
      <View style={styles.content}>
        <SvgImage source={{ uri: picture }} style={styles.picture} />
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          {title}
        </TextComponent>
        {response.amount !== undefined && (
          <TextComponent variant="DMSansSemiBold24" style={styles.title}>
            {`₹${amountText(response.amount)}`}
          </TextComponent>
        )}
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          {text}
        </TextComponent>
        {facts.map(([name, value]) => (
          <View key={name} style={styles.fact}>
            <TextComponent variant="DMSansRegular12" style={styles.text}>
              {name}
            </TextComponent>
            <TextComponent variant="DMSansSemiBold12" style={styles.value}>
              {value}
            </TextComponent>
          </View>
        ))}
      </View>
      <View style={styles.footer}>
        <ThemeButton title="Done" onPress={goBack} />
      </View>
    </View>
  );
}

/**
 * In a fact row the value may shrink, so a long biller name wraps at the right instead of pushing
 * past the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ink.onDark },
  content: { flex: 1, alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: 64, height: 64 },
  title: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: ink.muted },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, width: '100%' },
  value: { flexShrink: 1, textAlign: 'right', color: ink.text },
  footer: { padding: 16, paddingBottom: 24 },
});
