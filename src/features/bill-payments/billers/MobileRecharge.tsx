import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { leaveScreen } from '@/navigation/navigation';
import { fetchBillersInputData } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { phone } from '@/ui/icons/line';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useFetched } from '@/ui/useFetched';
import { useCategories } from '../useBills';
import { BillersCard } from './BillersCard';
import { MobileInput } from './MobileInput';
import { MyRecharges } from './MyRecharges';

/** From a phone number to its operator's plans. */
export function MobileRecharge() {
  const { data, dataStatus, retry } = useCategories();
  const [number, setNumber] = useState('');
  const category = data?.data?.allBBPSCategories
    ?.flatMap(({ categories }) => categories ?? [])
    .find(({ categoryName }) => categoryName === 'Mobile Recharge');
  return (
    <View style={styles.screen}>
      <PrimaryHeader title="Mobile recharge" showLogo={false} goBack={leaveScreen} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View>
          <View style={styles.row}>
            <MobileInput placeHolderName="Mobile number" value={number} onChangeText={setNumber} />
            <SvgImage source={{ uri: phone(ink.brand) }} style={styles.icon} />
          </View>
          <TextComponent variant="DMSansRegular12" style={styles.hint}>
            Enter correct mobile number
          </TextComponent>
        </View>
        <MyRecharges />
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          Operators
        </TextComponent>
        {category ? (
          <Operators categoryId={category.id} number={number} />
        ) : (
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        )}
      </ScrollView>
    </View>
  );
}

function Operators({ categoryId, number }: { categoryId: Id; number: string }) {
  const navigation = useNavigation();
  const { data, dataStatus, retry } = useFetched('billersInput', fetchBillersInputData, categoryId);
  if (!data) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
  return data.map((biller, index) => (
    <BillersCard
      key={biller.id}
      biller={biller}
      isLast={index === data.length - 1}
      isBusy={false}
      onPress={() =>
        navigation.navigate('PolicyDetailUser', {
          billerId: biller,
          insurerName: biller.name,
          plan: biller.plans,
          customerParameters: biller.customerParameters?.map((field) =>
            field.fieldName === 'Mobile Number' ? { ...field, fieldValue: number } : field,
          ),
        })
      }
    />
  ));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ink.onDark },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24 },
  hint: { marginTop: 4, marginLeft: 24, color: ink.muted },
  title: { color: ink.text },
});
