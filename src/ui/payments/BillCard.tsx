import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { BillOwner } from './BillOwner';
import { BillerTitle } from './SecondaryHeader';

/** The card of a due bill: its biller, the list's own content, and the person whose bill it is. */
export const BillCard = ({ bill, children }: { bill: DueBill; children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.content}>
      <View style={styles.biller}>
        <BillerTitle
          title={cutText(bill.heading, 30)}
          subTitle={bill.subHeading}
          iconUrl={bill.billerLogoUrl}
          size={40}
        />
      </View>
      <View style={styles.line} />
      {children}
    </View>
    <BillOwner familyMemberId={bill.familyMemberId} />
  </View>
);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: '#EEEEF2', borderRadius: 12, backgroundColor: ink.onDark, overflow: 'hidden' },
  content: { gap: 12, padding: 12 },
  line: { height: 1, backgroundColor: ink.line },
  biller: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
