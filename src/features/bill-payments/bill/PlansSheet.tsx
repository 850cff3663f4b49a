import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { BillerRecord, FetchBillRequest } from '@/api/types/payments';
import { sameId } from '@/common/ids';
import { billName } from '@/common/rules/bills';
import { SearchInputAlt } from '@/forms/SearchInput';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { PaymentPlugin } from '@/ui/payments/PaymentPlugin';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { BillerTitle } from '@/ui/payments/SecondaryHeader';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { BillersCard } from '../billers/BillersCard';
import { plansWith } from './plans';

interface PlansSheetProps {
  /** The closed sheet keeps the search and the chosen plan. */
  isOpen: boolean;
  biller: BillerRecord;
  accountName: string;
  customerParameters: FetchBillRequest['customerParameters'];
  onClose: () => void;
}

const HEIGHTS = [0.25 * SIZES.height, 0.7 * SIZES.height] as const;

/** The plans of a prepaid operator: one is chosen and paid, or another operator is taken. */
export function PlansSheet({ isOpen, biller, accountName, customerParameters, onClose }: PlansSheetProps) {
  const [isChanging, setIsChanging] = useState(false);
  const [search, setSearch] = useState('');
  const [chosenId, setChosenId] = useState<Id>();
  const operators = useAppSelector(({ billersInput }) => billersInput.data);
  const canChange = !!operators?.some(({ id }) => sameId(id, biller.id));
  const plans = plansWith(biller.plans, search);
  // A chosen plan that the search hides must not be paid.
  const chosen = plans.find(({ id }) => id === chosenId);
  const planId = chosen?.id ?? null;

  if (!isOpen) return null;
  if (isChanging) {
    return (
      <TwoHeightSheet heights={HEIGHTS} onClose={onClose}>
        <Operators operators={operators ?? []} onBack={() => setIsChanging(false)} />
      </TwoHeightSheet>
    );
  }
  return (
    <TwoHeightSheet heights={HEIGHTS} onClose={onClose}>
      <View style={styles.header}>
        <BillerTitle title={biller.name} subTitle={undefined} iconUrl={biller.iconUrl} size={40} />
        {canChange && (
          <Touchable hitSlop={12} onPress={() => setIsChanging(true)}>
            <TextComponent variant="DMSansBold12" style={styles.link}>
              Change operator
            </TextComponent>
          </Touchable>
        )}
      </View>
      <View style={styles.search}>
        <SearchInputAlt
          isLow
          value={search}
          placeholder="Search for plan or enter amount"
          onChange={({ value }) => setSearch(value)}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" role="radiogroup" contentContainerStyle={styles.list}>
        {plans.map((plan) => (
          <Touchable
            key={plan.id}
            role="radio"
            aria-checked={plan.id === planId}
            onPress={() => setChosenId(plan.id)}
            style={[styles.plan, plan.id === planId && styles.chosen]}
          >
            <TextComponent variant="DMSansBold16" style={styles.title}>{`₹${plan.amount}`}</TextComponent>
            <TextComponent variant="DMSansMedium12" style={styles.title}>
              {`Data: ${plan.data ?? ''} | Validity: ${plan.validity ?? ''}`}
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.text}>
              {plan.planDescription}
            </TextComponent>
          </Touchable>
        ))}
        {!plans.length && (
          <TextComponent variant="DMSansMedium14" role="status" style={styles.none}>
            No plan fits your search
          </TextComponent>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <PaymentPlugin
          title="Pay now"
          pays={billName({ heading: biller.name, subHeading: customerParameters[0]?.fieldValue })}
          amount={chosen?.amount ?? 0}
          transactionId={null}
          plan={{ accountName, billerId: biller.id, planId, customerParameters }}
          disabled={planId === null}
          onPress={(isOpen) => isOpen && onClose()}
        />
      </View>
    </TwoHeightSheet>
  );
}

function Operators({ operators, onBack }: { operators: BillerRecord[]; onBack: () => void }) {
  const navigation = useNavigation();
  const take = (biller: BillerRecord) =>
    navigation.navigate('PolicyDetailUser', {
      customerParameters: biller.customerParameters,
      insurerName: biller.name,
      plan: biller.plans,
      billerId: biller,
    });
  return (
    <>
      <PrimaryHeader title="Change operator" showLogo={false} goBack={onBack} />
      <ScrollView contentContainerStyle={styles.operators}>
        {operators.map((biller, index) => (
          <BillersCard
            key={biller.id}
            biller={biller}
            isLast={index === operators.length - 1}
            isBusy={false}
            onPress={() => take(biller)}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  link: { color: ink.brand },
  search: { paddingHorizontal: 16 },
  list: { gap: 12, padding: 16 },
  plan: { gap: 4, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  chosen: { borderColor: ink.brand },
  title: { color: ink.text },
  text: { color: ink.muted },
  none: { paddingVertical: 24, textAlign: 'center', color: ink.muted },
  footer: { padding: 16, borderTopWidth: 1, borderColor: ink.line },
  operators: { paddingHorizontal: 16, paddingBottom: 24 },
});
