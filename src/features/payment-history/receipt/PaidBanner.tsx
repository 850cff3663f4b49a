import { StyleSheet, View } from 'react-native';
import { paymentDone } from '@/assets/history/pictures';
import { bills } from '@/assets/icons';
import { westernRupees } from '@/common/rules/amounts';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

export const PAID_BLUE = '#2B54D1';

const Bill = drawing(bills(ink.brand));

interface PaidBannerProps {
  amount: number | string | null | undefined;
  /** Draws a smaller picture, for a page with more content below. */
  isSmall?: boolean;
  isBusy?: boolean;
  onReceipt: () => void;
}

/** Says that the payment has worked. The colours are made for a blue ground. */
export function PaidBanner({ amount, isSmall, isBusy, onReceipt }: PaidBannerProps) {
  const rupees = westernRupees(amount);
  return (
    <View style={styles.banner}>
      <SvgImage source={{ uri: paymentDone }} style={isSmall ? styles.small : styles.picture} />
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.text}>
        Payment Successful!
      </TextComponent>
      {!!rupees && (
        <>
          <TextComponent variant="DMSansMedium14" style={styles.text}>
            Amount paid
          </TextComponent>
          <TextComponent variant="DMSansSemiBold28" style={styles.text}>
            {rupees}
          </TextComponent>
        </>
      )}
      <View style={styles.button}>
        <ThemeButton
          title="View payment receipt"
          size="m"
          variant="ink-light"
          SvgIcon={Bill}
          loading={isBusy}
          btnTitleStyle={styles.buttonTitle}
          btnStyleProps={styles.rounded}
          onPress={onReceipt}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 4 },
  picture: { width: 210, height: 180 },
  small: { width: 140, height: 120 },
  text: { textAlign: 'center', color: ink.onDark },
  button: { marginTop: 12 },
  buttonTitle: { color: ink.brand },
  rounded: { borderRadius: 18 },
});
