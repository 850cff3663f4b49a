import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { amountText } from '@/common/rules/amounts';
import { ink } from '@/theme/ink';
import { BottomSheet } from '../BottomSheet';
import { ThemeButton } from '../buttons/ThemeButton';
import { TextComponent } from '../TextComponent';

export interface NewpaymentModalProps {
  isModalVisible: boolean;
  /** Only ever closes. */
  setModalVisible: (isVisible: false) => void;
  title: DueBill['heading'];
  subTitle: DueBill['subHeading'];
  url: DueBill['billerLogoUrl'];
  amount: DueBill['amount'];
  /** The bill's `upcomingPaymentsId`. */
  transactionId: DueBill['upcomingPaymentsId'];
  additionalInfo: DueBill['additionalInfo'];
  /** The bill's `dueInDays`, with its sign. Without it, or with 0, there is no due line. */
  dueDate: DueBill['dueInDays'];
  /** Leaves out the pay button. */
  isPaymentDisabled?: boolean;
}

/** What is due to whom. */
export function NewpaymentModal({ isModalVisible, setModalVisible, title, subTitle, amount }: NewpaymentModalProps) {
  if (!isModalVisible) return null;
  const close = () => setModalVisible(false);
  return (
    <BottomSheet onClose={close}>
      <View>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          {title}
        </TextComponent>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          {subTitle}
        </TextComponent>
      </View>
      <TextComponent variant="DMSansSemiBold24" style={styles.title}>
        {`₹ ${amountText(amount ?? 0)}`}
      </TextComponent>
      <ThemeButton title="Close" variant="blue-outline-new" onPress={close} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { color: ink.text },
  text: { color: ink.muted },
});
