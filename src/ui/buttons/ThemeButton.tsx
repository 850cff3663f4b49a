import type { Drawing } from '../drawing';
import { chevronRight } from '../icons/kit';
import { SvgImage } from '../SvgImage';
import { GradientButton, type GradientButtonProps } from './GradientButton';
import { type ThemeButtonVariantName, themeButtonVariants } from './themeButtonVariants';

export type ThemeButtonProps = GradientButtonProps & {
  variant?: ThemeButtonVariantName;
  /** The size of `SvgIcon`: 16 by 16 where it says nothing else. */
  SvgStyle?: { width?: number; height?: number };
  SvgIconAfter?: Drawing;
  hasChevron?: boolean;
};

/** The general button: a title on a gradient, in one of the theme's colour variants. */
export function ThemeButton({ variant = 'blue', SvgStyle, SvgIconAfter, hasChevron, ...props }: ThemeButtonProps) {
  return (
    <GradientButton
      {...props}
      variant={themeButtonVariants[variant] ?? themeButtonVariants.blue}
      iconSize={SvgStyle}
      afterTitle={(color) =>
        hasChevron && <SvgImage source={{ uri: chevronRight(color) }} style={{ width: 7, height: 12, marginLeft: 2 }} />
      }
      atEnd={SvgIconAfter && <SvgIconAfter width={16} height={16} />}
    />
  );
}
