import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { callGetTransactionPaymentStatusApi } from '@/api';
import type { VehicleRecord } from '@/api/types/motorClub';
import type { FastagFilters, FastagPaymentRecord, PaymentFilterOption } from '@/api/types/payments';
import { getEmptyFastagHistoryXml } from '@/assets/payments/pictures';
import { leaveScreen } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { fastagPaymentHistoryApi, getFastagFiltersDetails, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Nothing } from '@/ui/Nothing';
import { PaymentFilterSheet } from '@/ui/payments/PaymentFilterSheet';
import { PaymentMonths } from '@/ui/payments/PaymentMonths';
import { usePaymentPages } from '@/ui/payments/usePaymentPages';
import { TextComponent } from '@/ui/TextComponent';
import { useFetched } from '@/ui/useFetched';
import { useLastTap } from '@/ui/useLastTap';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { PageVehicle } from '../PageVehicle';
import { PaymentRow } from './PaymentRow';

interface Filters {
  statuses: PaymentFilterOption[];
  months: PaymentFilterOption[];
}

/** What was paid into the tag of one vehicle, month by month. */
export function FastagHistory() {
  const { vehicles, vehicle, toOthers, dataStatus, retry } = useVehicleChoice();
  const [filters, setFilters] = useState<Filters>({ statuses: [], months: [] });
  const [isFiltering, setIsFiltering] = useState(false);
  // The list doesn't wait for them: without filters it shows every payment.
  const { data: options } = useFetched('getFastagFilters', { load: getFastagFiltersDetails, anew: 'opening' });
  useEffect(() => {
    callTrackEvent('MC_Fastag_history_page_viewed');
  }, []);

  const content = () => {
    if (vehicle) {
      return (
        <>
          <PageVehicle vehicle={vehicle} />
          <Payments vehicle={vehicle} filters={filters} options={options ?? {}} />
        </>
      );
    }
    if (vehicles) return <NoVehicle text="Add your car, and find all its recharges here." toOthers={toOthers} />;
    return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
  };

  return (
    <View style={styles.page}>
      <FastagHeader
        title="FASTag history"
        goBack={leaveScreen}
        showFilter={!!vehicle}
        onPressFilter={() => setIsFiltering(true)}
      />
      {content()}
      {isFiltering && (
        <PaymentFilterSheet
          groups={[
            { key: 'statuses', title: 'Status', options: options?.paymentStatusFilters },
            { key: 'months', title: 'Date', options: options?.paymentDateFilters },
          ]}
          applied={filters}
          onApplyFilter={(chosen) => {
            setIsFiltering(false);
            setFilters(chosen);
          }}
          onClose={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}

const idsOf = (options: PaymentFilterOption[]) => options.map(({ id }) => Number(id) || 0);

interface PaymentsProps {
  vehicle: VehicleRecord;
  filters: Filters;
  options: FastagFilters;
}

function Payments({ vehicle, filters, options }: PaymentsProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  const chosen = {
    paymentStatusFilterIds: idsOf(filters.statuses),
    monthYearFilterIds: idsOf(filters.months),
  };
  const pages = usePaymentPages<FastagPaymentRecord>(JSON.stringify([vehicle.id, chosen]), (lastPaymentDateTime) => {
    const { paymentStatusFilters, paymentDateFilters } = options;
    const paymentFilters = {
      paymentStatusFilters: paymentStatusFilters ?? [],
      paymentDateFilters: paymentDateFilters ?? [],
    };
    return dispatch(fastagPaymentHistoryApi({ ...chosen, paymentFilters, lastPaymentDateTime }, vehicle.id));
  });

  const [opened, open] = useLastTap(
    ({ bbpsTransactionId }: FastagPaymentRecord) => callGetTransactionPaymentStatusApi(bbpsTransactionId),
    ({ data: { data: response } }, data) =>
      response && navigation.navigate('FastagReceipt', { response, paymentSuccess: false, data }),
  );

  return (
    <PaymentMonths
      pages={pages}
      nothing={
        <Nothing
          picture={getEmptyFastagHistoryXml()}
          title="No FasTag history"
          text="No FASTag payments made in past few days"
        />
      }
      renderHeading={(heading) => (
        <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.month}>
          {heading}
        </TextComponent>
      )}
      renderPayment={(payment, isLast) => (
        <PaymentRow
          key={payment.bbpsTransactionId}
          payment={payment}
          isLast={isLast}
          isBusy={opened === payment}
          onPress={() => open(payment)}
        />
      )}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  list: { backgroundColor: ink.onDark },
  month: { paddingVertical: 8, paddingHorizontal: 16, color: ink.text, backgroundColor: '#EDF0F7' },
});
