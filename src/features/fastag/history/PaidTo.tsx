import { StyleSheet, View } from 'react-native';
import type { FastagPaymentRecord } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { paymentTime } from '@/ui/payments/receiptFacts';
import { TextComponent } from '@/ui/TextComponent';
import { IssuerLogo } from '../tag/IssuerLogo';

type PaidToProps = Partial<Pick<FastagPaymentRecord, 'billerLogo' | 'billerName' | 'paymentDateTime'>>;

/** The bank that got the money, and when. */
export const PaidTo = ({ billerLogo, billerName, paymentDateTime }: PaidToProps) => (
  <>
    <IssuerLogo uri={billerLogo} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold14" numberOfLines={3} style={styles.name}>
        {billerName}
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.time}>
        {paymentTime(paymentDateTime)}
      </TextComponent>
    </View>
  </>
);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4 },
  name: { color: ink.text },
  time: { color: ink.muted },
});
