import { ThemeButton } from '../buttons/ThemeButton';
import { drawing } from '../drawing';
import { arrowRight } from '../icons/kit';
import { type Payment, usePayment } from './usePayment';

interface PaymentPluginProps extends Payment {
  /** "Pay Now" when empty. */
  title: string;
  disabled?: boolean;
}

const Arrow = drawing(arrowRight('#FFF'));

/** The pay button, which opens the checkout and shows its own failures. */
export function PaymentPlugin({ title, disabled, ...payment }: PaymentPluginProps) {
  const [isBusy, pay, question] = usePayment(payment);
  return (
    <>
      <ThemeButton
        title={title || 'Pay Now'}
        variant="blue-new"
        loading={isBusy}
        disabled={disabled}
        SvgIconAfter={Arrow}
        btnStyleProps={{ borderRadius: 12 }}
        onPress={pay}
      />
      {question}
    </>
  );
}
