import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { paidThroughBillPay, raiseDispute } from '@/assets/payments/pictures';
import { leaveScreen } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { chevronNext } from '@/ui/icons/kit';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { UpcomingCarousel } from '@/ui/payments/UpcomingCarousel';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { SearchBox } from '../SearchBox';
import { useCategories, useDueBills } from '../useBills';
import { CategoryGroups, groupsWith } from './CategoryGroups';
import { RenewalsCard } from './RenewalsCard';
import { RenewalsSheet } from './RenewalsSheet';

/** The home of bills: what is due, and the categories that lead to every biller. */
export function BillsPayments() {
  const navigation = useNavigation();
  const categories = useCategories();
  const due = useDueBills();
  const { open, sheet } = useBillSheet(due.bills);
  const [search, setSearch] = useState('');
  const [isRenewing, setIsRenewing] = useState(false);
  const groups = categories.data?.data?.allBBPSCategories;

  const change = (text: string) => {
    setSearch(text);
    if (!text.trim()) return;
    const found = groupsWith(groups, text).flatMap((group) => group.categories.map(({ categoryName }) => categoryName));
    callTrackEvent('Biller Category selected', { 'Search keyword': text, 'Sub - Category name': found.join(', ') });
  };

  const retry = () => {
    void categories.retry();
    void due.retry();
  };

  return (
    <View style={styles.screen}>
      <PrimaryHeader title="Bills and Payments" goBack={leaveScreen} />
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.inset}>
          <SearchBox value={search} placeholder="Search category" onChange={change} />
          <RenewalsCard onPress={() => setIsRenewing(true)} />
        </View>
        {due.bills.length > 0 && (
          <View style={styles.due}>
            <View style={styles.heading}>
              <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
                Bill and payments
              </TextComponent>
              <Touchable hitSlop={14} onPress={() => navigation.navigate('upcomingPayment')} style={styles.more}>
                <TextComponent variant="DMSansSemiBold12" style={styles.link}>
                  View more
                </TextComponent>
                <SvgImage source={{ uri: chevronNext(ink.brand) }} style={styles.chevron} />
              </Touchable>
            </View>
            <UpcomingCarousel extractBillsFromData={due.bills} toggleModal={open} />
          </View>
        )}
        {groups && due.dataStatus.hasError && <DataFetchingCard dataStatus={due.dataStatus} retryCall={due.retry} />}
        <View style={styles.inset}>
          {groups ? (
            <CategoryGroups groups={groups} search={search} />
          ) : (
            <DataFetchingCard dataStatus={categories.dataStatus} retryCall={retry} />
          )}
        </View>
        <View style={styles.footer}>
          <SvgImage source={{ uri: paidThroughBillPay }} style={styles.foot} />
          <Touchable
            aria-label="Raise a dispute"
            onPress={() => navigation.navigate('RaiseDispute')}
            style={styles.foot}
          >
            <SvgImage source={{ uri: raiseDispute }} style={styles.fill} />
          </Touchable>
        </View>
      </ScrollView>
      {isRenewing && <RenewalsSheet due={due} onPay={open} onClose={() => setIsRenewing(false)} />}
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ink.surface },
  content: { flexGrow: 1, gap: 24, paddingTop: 16, paddingBottom: 24 },
  inset: { gap: 16, paddingHorizontal: 16 },
  due: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  title: { color: ink.text },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  link: { color: ink.brand },
  chevron: { width: 16, height: 16 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  foot: { flexShrink: 1, width: 158, height: 64 },
  fill: { width: '100%', height: '100%' },
});
