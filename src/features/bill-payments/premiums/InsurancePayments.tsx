import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isUser, type MemberId, sameMember } from '@/common/members';
import { leaveScreen } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PaymentCarousel } from '@/ui/payments/PaymentCarousel';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { useOutage } from '@/ui/payments/useOutage';
import { useCategories, useDueBills } from '../useBills';
import { MemberStrip, type Selection } from './MemberStrip';
import { RenewCard } from './RenewCard';

/** The premiums that are due, everybody's or one member's, and the way to any other policy. */
export function InsurancePayments() {
  const { family, groups, bills, dataStatus, retry } = useDueBills();
  // The way to the insurers needs the id of their category.
  useCategories();
  const { open, sheet } = useBillSheet(bills);
  const { whenUp, outage } = useOutage();
  const [selection, setSelection] = useState<Selection>('All');

  const isSelected = (familyMemberId: MemberId) => {
    if (selection === 'All') return true;
    if (selection !== 'You') return sameMember(familyMemberId, selection);
    return isUser(familyMemberId) || sameMember(familyMemberId, family?.userDetails?.familyMemberId);
  };
  const premiums = groups
    .filter(({ insuranceCategory }) => insuranceCategory)
    .map((group) => ({ ...group, bills: group.bills?.filter((bill) => isSelected(bill.familyMemberId)) }));
  const isMissing = dataStatus.loading || dataStatus.hasError;

  return (
    <View style={styles.screen}>
      <PrimaryHeader title="Insurance payments" goBack={leaveScreen} />
      <ScrollView contentContainerStyle={styles.content}>
        <MemberStrip family={family} selection={selection} onSelect={setSelection} />
        <View style={styles.premiums}>
          {isMissing ? (
            <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
          ) : (
            <PaymentCarousel
              insuranceBills={premiums}
              scrollType="vertical"
              toggleModal={(bill) => whenUp(() => open(bill))}
            />
          )}
        </View>
      </ScrollView>
      <RenewCard />
      {sheet}
      {outage}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ink.surface },
  content: { flexGrow: 1, gap: 16, paddingVertical: 16 },
  premiums: { flexGrow: 1, paddingHorizontal: 16 },
});
