/*
 * Draws the same sample text once in each variant, under the variant's name and in the order of
 * `TextComponentVariant`.
 */
import { TextComponent, type TextVariantName } from '../TextComponent';
import { TextComponentVariant } from '../textVariants';
import { Sample } from './Sample';

const names = Object.keys(TextComponentVariant) as TextVariantName[];

export const Texts = () =>
  names.map((variant) => (
    <Sample key={variant} of={variant}>
      <TextComponent variant={variant}>Aa ₹ 1,25,000</TextComponent>
    </Sample>
  ));
