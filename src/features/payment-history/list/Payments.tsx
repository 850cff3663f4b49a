import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { callGetTransactionPaymentStatusApi } from '@/api';
import type { ClientPayment, PaymentFilters, PaymentsQuery } from '@/api/types/payments';
import { noResultFound } from '@/assets/history/pictures';
import { paymentAndTransApi, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { Nothing } from '@/ui/Nothing';
import { PaymentMonths } from '@/ui/payments/PaymentMonths';
import { usePaymentPages } from '@/ui/payments/usePaymentPages';
import { SectionHead } from '@/ui/SectionHead';
import { TextComponent } from '@/ui/TextComponent';
import { useLastTap } from '@/ui/useLastTap';
import { PaymentRow } from './PaymentRow';

interface PaymentsProps {
  chosen: Omit<PaymentsQuery, 'paymentFilters' | 'lastPaymentDateTime'>;
  /** All filter options. Each request sends them back. */
  options: PaymentFilters | null;
}

/** The payments that fit the search and the filters, month by month. */
export function Payments({ chosen, options }: PaymentsProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  const pages = usePaymentPages<ClientPayment>(JSON.stringify(chosen), (lastPaymentDateTime) => {
    const paymentFilters = {
      paymentModeFilters: options?.paymentModeFilters ?? [],
      paymentDateFilters: options?.paymentDateFilters ?? [],
    };
    return dispatch(paymentAndTransApi({ ...chosen, paymentFilters, lastPaymentDateTime }));
  });

  const [opened, open] = useLastTap(
    ({ transactionId }: ClientPayment) => callGetTransactionPaymentStatusApi(transactionId),
    ({ data: { data: response } }) => {
      if (!response) return;
      navigation.navigate('BharatBillPayNavigator', {
        screen: 'PaymentReceipt',
        params: { response, transaction: false, key: 'transactionId' },
      });
    },
  );

  return (
    <PaymentMonths
      pages={pages}
      nothing={
        <View style={styles.nothing}>
          <Nothing
            picture={noResultFound}
            title="No result found!"
            text="We could not find what you searched for, try searching again"
          />
        </View>
      }
      renderHeading={(heading) => <MonthHeading title={heading} />}
      renderPayment={(payment) => (
        <PaymentRow
          key={payment.transactionId}
          payment={payment}
          isOpening={opened === payment}
          onPress={() => open(payment)}
        />
      )}
      style={styles.list}
    />
  );
}

const MonthHeading = ({ title }: { title: string }) => (
  <View style={styles.month}>
    <SectionHead>
      <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.title}>
        {title}
      </TextComponent>
    </SectionHead>
  </View>
);

const styles = StyleSheet.create({
  nothing: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  list: { marginTop: 4 },
  month: { paddingTop: 20 },
  title: { color: ink.muted },
});
