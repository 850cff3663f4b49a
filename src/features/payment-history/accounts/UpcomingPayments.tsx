import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { seeAll } from '@/assets/icons';
import { noPremiumDue } from '@/assets/payments/pictures';
import { billsIn } from '@/common/rules/bills';
import { leaveScreen } from '@/navigation/navigation';
import { fetchUpcomingPayments } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { arrowRight } from '@/ui/icons/kit';
import { Nothing } from '@/ui/Nothing';
import { BillerIcon } from '@/ui/payments/BillerIcon';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { TextContainer } from '@/ui/payments/TextContainer';
import { UpcomingCarousel } from '@/ui/payments/UpcomingCarousel';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';

/** Every bill that is due, by its category. */
export function UpcomingPayments() {
  const navigation = useNavigation();
  const { data, dataStatus, retry } = useFetched('upcomingPayments', { load: fetchUpcomingPayments, anew: 'opening' });
  const groups = data?.data?.payments ?? [];
  const bills = billsIn(groups);
  const { open, sheet } = useBillSheet(bills);
  const openBillsHome = () => navigation.navigate('BharatBillPayNavigator', { screen: 'BillsPayments' });

  return (
    <View style={styles.page}>
      <PrimaryHeader title="Upcoming payments" goBack={leaveScreen} />
      {data ? (
        <ScrollView contentContainerStyle={styles.content}>
          <UpcomingCarousel extractBillsFromData={bills} toggleModal={open} />
          {groups.map(({ category, categoryLogoUrl, bills: own }) => (
            <Fragment key={category}>
              <View style={styles.heading}>
                <BillerIcon uri={categoryLogoUrl} size={50} style={styles.category} />
                <View style={styles.title}>
                  <TextContainer title={category} value={`${own?.length ?? 0} accounts`} />
                </View>
                <Touchable aria-label={`More of ${category}`} onPress={openBillsHome} style={styles.round}>
                  <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.icon} />
                </Touchable>
              </View>
              <View style={styles.bills}>
                <UpcomingCarousel
                  scrollType="vertical"
                  category={category}
                  extractBillsFromData={own ?? []}
                  toggleModal={open}
                />
              </View>
            </Fragment>
          ))}
          {!bills.length && (
            <Nothing
              picture={noPremiumDue}
              title="Nothing is due"
              text="Bills and premiums stand here a month before their day"
            />
          )}
          {groups.length > 0 && (
            <Touchable aria-label="All bills" onPress={openBillsHome} style={[styles.round, styles.last]}>
              <SvgImage source={{ uri: seeAll(ink.brand) }} style={styles.icon} />
            </Touchable>
          )}
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      )}
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 12, paddingTop: 16, paddingBottom: 32 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, paddingHorizontal: 16 },
  category: { padding: 4, borderWidth: 0, backgroundColor: '#F3F6FC' },
  title: { flex: 1 },
  bills: { paddingHorizontal: 16 },
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#E6EEFE',
  },
  last: { alignSelf: 'center', marginTop: 12 },
  icon: { width: 20, height: 20 },
});
