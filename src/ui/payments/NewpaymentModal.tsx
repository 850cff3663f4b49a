import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { billAmount, dueLine } from '@/common/rules/bills';
import { frequencyMapping } from '@/common/rules/formatting';
import { callAFLogEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BottomSheet } from '../BottomSheet';
import { TextComponent } from '../TextComponent';
import { useToday } from '../useToday';
import { PaymentPlugin } from './PaymentPlugin';
import { BillerTitle } from './SecondaryHeader';
import { TextContainer } from './TextContainer';

interface NewpaymentModalProps {
  isModalVisible: boolean;
  /** Called to close the sheet. */
  setModalVisible: (isVisible: false) => void;
  /** The bill's `billName`. */
  pays: string;
  title: DueBill['heading'];
  subTitle: DueBill['subHeading'];
  url: DueBill['billerLogoUrl'];
  amount: DueBill['amount'];
  /** The bill's `upcomingPaymentsId`. */
  transactionId: DueBill['upcomingPaymentsId'];
  additionalInfo: DueBill['additionalInfo'];
  /** The bill's `dueInDays`, with its sign. Without it, or with 0, there is no due line. */
  dueDate: DueBill['dueInDays'];
  paymentFrequency?: DueBill['paymentFrequency'];
  /** Hides the pay button. */
  isPaymentDisabled?: boolean;
  /** The bill was just fetched from its biller: `transactionId` is its own. */
  Billersjourney?: boolean;
  /** The fetched bill is a premium. */
  catInsurance?: boolean;
}

/** The sheet of one bill or premium: biller, amount and facts, and the button that pays. */
export function NewpaymentModal({ isModalVisible, setModalVisible, ...bill }: NewpaymentModalProps) {
  const today = useToday();
  if (!isModalVisible) return null;
  const { transactionId = null, amount = 0, dueDate, additionalInfo } = bill;
  const close = () => setModalVisible(false);
  const closeAfterPaying = () => {
    close();
    callAFLogEvent('af_billpayment', { af_billpayment_amount: amount, af_billpayment_type: 'NA' });
  };

  return (
    <BottomSheet onClose={close}>
      <View style={styles.biller}>
        <BillerTitle title={bill.title} subTitle={bill.subTitle} iconUrl={bill.url} size={48} />
      </View>
      <View style={styles.amount}>
        <TextComponent variant="DMSansBold20" style={styles.text}>
          {billAmount(amount).replace(' ', '')}
        </TextComponent>
        <PremiumChip frequency={bill.paymentFrequency} />
      </View>
      {!!dueDate && (
        <TextComponent variant="DMSansSemiBold12" style={styles.due}>
          {dueLine(dueDate, today)}
        </TextComponent>
      )}
      {!!additionalInfo?.length && (
        <View style={styles.facts}>
          {additionalInfo.map(({ paramName, paramValue }, index) => (
            <TextContainer key={index} title={paramName} value={paramValue} isBox />
          ))}
        </View>
      )}
      {!bill.isPaymentDisabled && (
        <PaymentPlugin
          title={bill.catInsurance ? 'Pay premium' : 'Pay bill'}
          pays={bill.pays}
          amount={amount}
          transactionId={transactionId}
          upcomingPaymentsId={bill.Billersjourney ? null : transactionId}
          onPress={closeAfterPaying}
        />
      )}
    </BottomSheet>
  );
}

/** How often a premium is paid. Bills without a frequency have no chip. */
export const PremiumChip = ({ frequency }: { frequency: string | null | undefined }) =>
  !!frequency && (
    <View style={styles.chip}>
      <TextComponent variant="DMSansSemiBold10" style={styles.chipText}>
        {`${frequencyMapping(frequency)} Premium`}
      </TextComponent>
    </View>
  );

const styles = StyleSheet.create({
  biller: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { color: ink.text },
  due: { color: ink.danger },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: '#E4F6EF',
  },
  chipText: { color: '#0A7A4B' },
});
