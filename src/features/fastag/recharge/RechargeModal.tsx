import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';

interface RechargeModalProps {
  value: string;
  /** The terms of the recharge are loaded. */
  canPay: boolean;
  /** The order is on its way. */
  isPaying: boolean;
  onPay: () => void;
  onLeave: () => void;
  onClose: () => void;
}

/** Asks before the user leaves the form with an amount typed in. */
export const RechargeModal = ({ value, canPay, isPaying, onPay, onLeave, onClose }: RechargeModalProps) => (
  <BottomSheet onClose={onClose} tapCloses={false}>
    <SheetTitle title="Recharge FASTag" onClose={onClose} />
    <TextComponent variant="DMSansBlack40" style={styles.amount}>
      ₹{value}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold16" style={styles.amount}>
      Are you sure you want to cancel the recharge?
    </TextComponent>
    <TextComponent variant="DMSansMedium14" style={styles.text}>
      Not having FASTag balance might lead to double toll charges
    </TextComponent>
    <View style={styles.buttons}>
      <View style={styles.button}>
        <ThemeButton title="Leave" variant="blue-light" onPress={onLeave} />
      </View>
      <View style={styles.button}>
        <ThemeButton title="Pay now" disabled={!canPay} loading={isPaying} onPress={onPay} />
      </View>
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  amount: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: '#374257' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
