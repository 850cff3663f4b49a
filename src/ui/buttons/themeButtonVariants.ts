import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';

export type ButtonColors = {
  text: string;
  /** The gradient's top and bottom. */
  back: readonly [top: string, bottom: string];
  border?: string;
};

export type ButtonState = 'normal' | 'pressed' | 'loading' | 'disabled';

export type ThemeButtonVariant = Record<ButtonState, ButtonColors> & { hasBorder?: boolean };

const plain = (text: string, fill: string, border?: string): ButtonColors => ({ text, back: [fill, fill], border });

const alike = (colors: ButtonColors): ThemeButtonVariant => ({
  normal: colors,
  pressed: colors,
  loading: colors,
  disabled: colors,
});

const blue: ThemeButtonVariant = {
  normal: plain(COLORS.buttonPrimaryText, ink.brand),
  pressed: plain(COLORS.buttonPrimaryText, COLORS.buttonPrimary2),
  loading: { text: COLORS.buttonPrimaryText, back: [COLORS.buttonPrimary3_1, COLORS.buttonPrimary3_2] },
  disabled: plain(COLORS.buttonPrimaryText, COLORS.buttonPrimary4),
};

export const themeButtonVariants = {
  blue,
  black: {
    normal: plain(COLORS.buttonSecondaryText, COLORS.buttonSecondary1),
    pressed: plain(COLORS.buttonSecondaryText, COLORS.buttonSecondary2),
    loading: plain(COLORS.buttonSecondaryText, COLORS.buttonSecondary3),
    disabled: plain(COLORS.buttonSecondaryText, COLORS.buttonSecondary4),
  },
  outline: {
    hasBorder: true,
    normal: plain(COLORS.buttonTertiaryText, COLORS.buttonTertiary1_1, COLORS.buttonTertiary1_0),
    pressed: plain(COLORS.buttonTertiaryText, COLORS.buttonTertiary2_1, COLORS.buttonTertiary2_0),
    loading: plain(COLORS.buttonTertiaryText, COLORS.buttonTertiary3_1, COLORS.buttonTertiary3_0),
    disabled: plain(COLORS.buttonTertiaryTextDisable, COLORS.buttonTertiary4_1, COLORS.buttonTertiary4_0),
  },
  gray: {
    normal: plain(COLORS.buttonQuaternaryText, COLORS.buttonQuaternary1),
    pressed: plain(COLORS.buttonQuaternaryText, COLORS.buttonQuaternary2),
    loading: plain(COLORS.buttonQuaternaryText, COLORS.buttonQuaternary3),
    disabled: plain(COLORS.buttonQuaternaryTextDisable, COLORS.buttonQuaternary4),
  },
  'blue-light': {
    normal: plain(COLORS.buttonBlueLightText, COLORS.buttonBlueLight1),
    pressed: plain(COLORS.buttonBlueLightText, COLORS.buttonBlueLight2),
    loading: plain(COLORS.buttonBlueLightText, COLORS.buttonBlueLight3),
    disabled: plain(COLORS.buttonBlueLightTextDisable, COLORS.buttonBlueLight4),
  },
  'red-light': {
    normal: plain(COLORS.buttonRedLightText, COLORS.buttonRedLight1),
    pressed: plain(COLORS.buttonRedLightText, COLORS.buttonRedLight2),
    loading: plain(COLORS.buttonRedLightText, COLORS.buttonRedLight3),
    disabled: plain(COLORS.buttonRedLightTextDisable, COLORS.buttonRedLight4),
  },
  'red-solid': {
    normal: plain(COLORS.buttonRedSolidText, COLORS.buttonRedSolid1),
    pressed: plain(COLORS.buttonRedSolidText, COLORS.buttonRedSolid2),
    loading: plain(COLORS.buttonRedSolidText, COLORS.buttonRedSolid3),
    disabled: plain(COLORS.buttonRedSolidTextDisable, COLORS.buttonRedSolid4),
  },
  'green-light': {
    normal: plain(COLORS.buttonGreenLightText, COLORS.buttonGreenLight1),
    pressed: plain(COLORS.buttonGreenLightText, COLORS.buttonGreenLight2),
    loading: plain(COLORS.buttonGreenLightText, COLORS.buttonGreenLight3),
    disabled: plain(COLORS.buttonGreenLightTextDisable, COLORS.buttonGreenLight4),
  },
  'green-solid': {
    normal: plain(COLORS.buttonGreenSolidText, COLORS.buttonGreenSolid1),
    pressed: plain(COLORS.buttonGreenSolidText, COLORS.buttonGreenSolid2),
    loading: plain(COLORS.buttonGreenSolidText, COLORS.buttonGreenSolid3),
    disabled: plain(COLORS.buttonGreenSolidTextDisable, COLORS.buttonGreenSolid4),
  },
  'green-dark': alike(plain(COLORS.buttonGreenSolidText, COLORS.buttonGreenDark)),
  'ink-light': alike(plain(COLORS.buttonInkLightText, COLORS.buttonInkLight)),
  'ink-dark': {
    ...alike(plain(COLORS.buttonGreenSolidText, COLORS.buttonInkDark)),
    // Green on purpose: it shares its disabled look with "green-dark".
    disabled: plain(COLORS.buttonGreenSolidTextDisable, COLORS.buttonGreenDark),
  },
  'blue-alt': alike(plain(COLORS.primaryText, COLORS.buttonPrimary4)),
  'blue-new': { ...blue, pressed: blue.normal },
  'blue-outline-new': { ...alike(plain(ink.brand, '#FFF', ink.brand)), hasBorder: true },
} satisfies Record<string, ThemeButtonVariant>;

export type ThemeButtonVariantName = keyof typeof themeButtonVariants;

const { 'blue-new': _, 'blue-outline-new': __, ...shared } = themeButtonVariants;

export const themeButtonNewVariants = {
  ...shared,
  outline: { ...shared.outline, normal: plain(ink.brand, '#FFF', ink.brand) },
} satisfies Record<string, ThemeButtonVariant>;

export type ThemeButtonNewVariantName = keyof typeof themeButtonNewVariants;
