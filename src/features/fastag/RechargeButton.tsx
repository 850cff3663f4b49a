import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';

const Arrow = drawing(arrowRight('#FFF'));

interface RechargeButtonProps {
  title: string;
  loading: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** The wide button on the way to a recharge. It is flat while it is disabled, as the raised button doesn't change. */
export const RechargeButton = ({ disabled, ...button }: RechargeButtonProps) =>
  disabled ? (
    <BlueShadowButton {...button} variant="BLUE_BUTTON2" disabled />
  ) : (
    <PrimaryButton {...button} ImageComponent={Arrow} />
  );
