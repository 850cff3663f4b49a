import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { BillerRecord } from '@/api/types/payments';
import { leaveScreen } from '@/navigation/navigation';
import type { BillPayParamList } from '@/navigation/params/bill-payments';
import { fetchBillersInputData } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { TextComponent } from '@/ui/TextComponent';
import { useFetched } from '@/ui/useFetched';
import { SearchBox } from '../SearchBox';
import { BillersCard } from './BillersCard';
import { MyRecharges } from './MyRecharges';
import { useBillerChoice } from './useBillerChoice';

type Params = BillPayParamList['AllInsurance'];

/** The billers of one category. Without a valid category the home of bills opens instead. */
export function AllInsurance({ route: { params } }: { route: { params?: Params } }) {
  const navigation = useNavigation();
  const { categoryId, categoryName = '' } = params ?? {};
  const isKnown = Number(categoryId) > 0;
  useEffect(() => {
    if (!isKnown) navigation.dispatch(StackActions.popTo('BillsPayments'));
  }, [isKnown, navigation]);
  return isKnown && <Billers key={categoryId} categoryId={categoryId!} categoryName={categoryName} />;
}

function Billers({ categoryId, categoryName }: { categoryId: Id; categoryName: string }) {
  const { data, dataStatus, retry } = useFetched(
    'billersInput',
    { load: fetchBillersInputData, anew: 'opening' },
    categoryId,
  );
  const [search, setSearch] = useState('');
  const isInsurance = categoryName === 'Insurance';
  const hasPlans = !!data?.[0]?.plans?.length;

  return (
    <View style={styles.screen}>
      <PrimaryHeader title={`${categoryName || (data?.[0]?.categoryName ?? 'Bill')} Payments`} goBack={leaveScreen} />
      {data ? (
        <ScrollView
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <SearchBox
            value={search}
            placeholder={isInsurance ? 'Search insurers' : 'Search billers'}
            onChange={setSearch}
          />
          {hasPlans && <MyRecharges />}
          <BillerList billers={data} search={search} categoryName={categoryName} />
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} loadingColor="#000" />
      )}
    </View>
  );
}

interface BillerListProps {
  billers: BillerRecord[];
  search: string;
  categoryName: string;
}

function BillerList({ billers, search, categoryName }: BillerListProps) {
  const [opened, choose] = useBillerChoice(categoryName);
  const text = search.trim().toLowerCase();
  const found = billers.filter(({ name }) => name.toLowerCase().includes(text));
  if (!found.length) {
    return (
      <TextComponent variant="DMSansMedium14" role="status" style={styles.none}>
        {text ? `No biller is called “${search.trim()}”.` : 'There are no billers here yet.'}
      </TextComponent>
    );
  }
  return (
    <View style={styles.list}>
      {found.map((biller, index) => (
        <BillersCard
          key={biller.id}
          biller={biller}
          isLast={index === found.length - 1}
          isBusy={opened === biller}
          onPress={() => choose(biller)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  none: { textAlign: 'center', color: ink.muted, paddingVertical: 24 },
  list: { paddingHorizontal: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
});
