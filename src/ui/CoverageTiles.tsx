import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import additionalCover from '@/assets/risk/additionalCover.json';
import nearlyCovered from '@/assets/risk/nearlyCovered.json';
import shortfall from '@/assets/risk/shortfall.json';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SeenAnimation } from './SeenAnimation';
import { TextComponent } from './TextComponent';

// One amount of the risk report. Two of these tiles share a row.

export interface CustomButtonProps {
  /** From top to bottom, or one for the whole tile. */
  colors: string | readonly string[];
  /** "Coverage shortfall" and "Additional coverage" have an animation. */
  title: string;
  /** Shown as it is. The caller adds "₹", and gives "-" for a missing amount. */
  value: string;
}

export interface NewCustomBtnProps extends CustomButtonProps {
  /** For title and value. */
  titleColor: string;
  /** Chooses the animation of a shortfall. */
  coveragePercent?: number;
}

/** Smaller on the narrowest phones, where it would cover the title. */
const LIGHT_ANIMATION = SIZES.width < 350 ? 46 : 65;

function animationOf(title: string, coveragePercent = 0) {
  if (title === 'Additional coverage') return additionalCover;
  if (title !== 'Coverage shortfall') return undefined;
  return coveragePercent >= 75 ? nearlyCovered : shortfall;
}

/** Eight digits with commas and the rupee sign have to fit, even on platforms that don't shrink a long text. */
const isLong = (value: string) => value.trim().length > 11;

type GroundProps = Pick<CustomButtonProps, 'colors'> & { style: StyleProp<ViewStyle>; children: ReactNode };

function Ground({ colors, style, children }: GroundProps) {
  const [first = 'transparent', second = first, ...others] = [colors].flat();
  return (
    <LinearGradient colors={[first, second, ...others]} style={[styles.tile, style]}>
      {children}
    </LinearGradient>
  );
}

/** The dark tile. */
export function CustomButton({ colors, title, value }: CustomButtonProps) {
  const animation = animationOf(title);
  return (
    <Ground colors={colors} style={styles.dark}>
      <View style={[styles.texts, styles.darkTexts]}>
        <TextComponent variant="PoppinBold10" style={[styles.title, styles.onDark]}>
          {title}
        </TextComponent>
        <TextComponent
          variant={isLong(value) ? 'PoppinSemiBold14' : 'PoppinSemiBold18'}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.onDark}
        >
          {value}
        </TextComponent>
      </View>
      {animation && <SeenAnimation source={animation} style={styles.darkAnimation} />}
    </Ground>
  );
}

/** The light tile. */
export function NewCustomBtn({ colors, title, value, titleColor, coveragePercent }: NewCustomBtnProps) {
  const animation = animationOf(title, coveragePercent);
  return (
    <Ground colors={colors} style={styles.light}>
      <View style={[styles.texts, styles.lightTexts]}>
        <TextComponent variant="DMSansMedium12" style={[styles.title, { color: titleColor }]}>
          {title}
        </TextComponent>
        <TextComponent
          variant={isLong(value) ? 'PoppinBold14' : 'PoppinBold18'}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={{ color: titleColor }}
        >
          {value}
        </TextComponent>
      </View>
      {animation && <SeenAnimation source={animation} style={styles.lightAnimation} />}
    </Ground>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  texts: { flex: 1 },
  // At least as wide as "Coverage".
  title: { width: '60%', minWidth: 58 },
  onDark: { color: ink.onDark },
  dark: { justifyContent: 'center', width: '48%', height: 78, paddingHorizontal: 12, borderRadius: 16 },
  darkTexts: { justifyContent: 'center', gap: 8 },
  darkAnimation: { position: 'absolute', right: 4, bottom: 8, height: 55, aspectRatio: 1 },
  light: { width: '49%', minHeight: 84, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 8 },
  lightTexts: { justifyContent: 'space-between', gap: 20 },
  lightAnimation: { position: 'absolute', top: 4, right: 4, height: LIGHT_ANIMATION, aspectRatio: 1 },
});
