import { type ReactNode, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '../DataFetchingCard';
import { Entering, fadeIn } from '../Entering';
import { TextComponent } from '../TextComponent';
import type { PaymentPages } from './usePaymentPages';

interface PaymentMonthsProps<Payment> {
  pages: PaymentPages<Payment>;
  /** Drawn when there are no payments at all. */
  nothing: ReactNode;
  renderHeading: (heading: string) => ReactNode;
  renderPayment: (payment: Payment, isLastOfMonth: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Payments month by month. The end of the list loads the next page, or shows "Retry" when that has failed. */
export function PaymentMonths<Payment>({
  pages: { months, dataStatus, hasEnded, loadMore, retry },
  nothing,
  renderHeading,
  renderPayment,
  style,
}: PaymentMonthsProps<Payment>) {
  const [timesReached, setTimesReached] = useState(0);
  const reachEnd = () => {
    loadMore();
    setTimesReached(timesReached + 1);
  };
  const status = (dataStatus.loading || dataStatus.hasError) && (
    <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
  );
  if (!months.length) return status || nothing;
  return (
    <FlatList
      data={months}
      keyExtractor={(_, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.01}
      onEndReached={reachEnd}
      renderItem={({ item: { heading, transactions } }) => (
        <View>
          {heading && renderHeading(heading)}
          {transactions.map((payment, index) => renderPayment(payment, index === transactions.length - 1))}
        </View>
      )}
      ListFooterComponent={
        <View style={styles.footer}>
          {status}
          {hasEnded && (
            <Entering key={timesReached} from={fadeIn} duration={1000}>
              <TextComponent variant="DMSansMedium14" style={styles.end}>
                You've reached the end
              </TextComponent>
            </Entering>
          )}
        </View>
      }
      style={[styles.list, style]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  footer: { justifyContent: 'center', minHeight: 100, paddingVertical: 24 },
  end: { textAlign: 'center', color: ink.muted },
});
