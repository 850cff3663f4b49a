import { TextComponent, type TextVariantName } from '@/ui/TextComponent';
import { TextComponentVariant } from '@/ui/textVariants';
import { Sample } from './Sample';

const names = Object.keys(TextComponentVariant) as TextVariantName[];

export const Texts = () =>
  names.map((variant) => (
    <Sample key={variant} of={variant}>
      <TextComponent variant={variant}>Aa ₹ 1,25,000</TextComponent>
    </Sample>
  ));
