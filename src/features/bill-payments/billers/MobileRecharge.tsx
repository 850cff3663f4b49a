import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { BillInput } from '@/forms/BillInput';
import { leaveScreen } from '@/navigation/navigation';
import { fetchBillersInputData } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { TextComponent } from '@/ui/TextComponent';
import { useFetched } from '@/ui/useFetched';
import { useCategories } from '../useBills';
import { BillersCard } from './BillersCard';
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
        <BillInput
          fieldName="Mobile number"
          placeHolderName="correct mobile number"
          keyboardType="numeric"
          inputType="number"
          maxLength={10}
          value={number}
          onChangeText={setNumber}
        />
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
  title: { color: ink.text },
});
