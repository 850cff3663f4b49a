import { arrowRight } from '../icons/kit';
import { SvgImage } from '../SvgImage';
import { GradientButton, type GradientButtonProps } from './GradientButton';
import { type ThemeButtonNewVariantName, themeButtonNewVariants } from './themeButtonVariants';

export type ThemeButtonNewProps = GradientButtonProps & {
  variant?: ThemeButtonNewVariantName;
  showArrow?: boolean;
};

/** The reduced twin of `ThemeButton`, with an arrow after the title. */
export function ThemeButtonNew({ variant = 'blue', showArrow, ...props }: ThemeButtonNewProps) {
  return (
    <GradientButton
      {...props}
      variant={themeButtonNewVariants[variant] ?? themeButtonNewVariants.blue}
      afterTitle={(color) =>
        showArrow && (
          <SvgImage source={{ uri: arrowRight(color) }} style={{ width: 16, height: 16, marginLeft: 8, top: 1.5 }} />
        )
      }
    />
  );
}
