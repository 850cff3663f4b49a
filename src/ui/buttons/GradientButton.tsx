import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FONTS } from '@/theme/theme';
import type { Drawing } from '../drawing';
import { TextComponent, type TextVariantName } from '../TextComponent';
import { usePress } from '../touches';
import { Shine } from './Shine';
import type { ButtonColors, ButtonState, ThemeButtonVariant } from './themeButtonVariants';

export type GradientButtonProps = {
  title?: string;
  /** For screen readers, where there is no title that says it. */
  'aria-label'?: string;
  /** 48, 32 and 24 high; the large one fills its container, the others fit their content. */
  size?: 'l' | 'm' | 's';
  disabled?: boolean;
  loading?: boolean;
  /** Takes no presses and looks as ever. */
  inactive?: boolean;
  onPress?: () => void;
  /** Any width at all means the full one. */
  width?: number | string | boolean;
  shimmer?: boolean;
  iconSrc?: ImageSourcePropType;
  SvgIcon?: Drawing;
  gap?: number;
  reverseAlign?: boolean;
  /** Decides the title's whole look but for the colour; `btnTitleStyle` then has no effect. */
  textVariant?: TextVariantName;
  btnTitleStyle?: StyleProp<TextStyle>;
  btnStyleProps?: StyleProp<ViewStyle>;
  iconStyleProps?: StyleProp<ViewStyle>;
  /** One set of colours for every state. */
  buttonColorOverride?: { singleColor: ButtonColors; hasBorder?: boolean | null };
};

type Look = {
  variant: ThemeButtonVariant;
  iconSize?: { width?: number; height?: number };
  /** Drawn directly after the title, and at the end of the row. */
  afterTitle?: (color: string) => ReactNode;
  atEnd?: ReactNode;
};

const sizes = {
  l: { box: { height: 48, paddingHorizontal: 16 }, text: 14 },
  m: { box: { height: 32, paddingHorizontal: 16 }, text: 12 },
  s: { box: { height: 24, paddingHorizontal: 8 }, text: 10 },
};

/** The common part of the two theme buttons. */
export function GradientButton({
  title = 'Next',
  'aria-label': label = title,
  size = 'l',
  disabled,
  loading,
  inactive,
  onPress,
  width,
  shimmer,
  iconSrc,
  SvgIcon,
  gap,
  reverseAlign,
  textVariant,
  btnTitleStyle,
  btnStyleProps,
  iconStyleProps,
  buttonColorOverride,
  variant,
  iconSize,
  afterTitle,
  atEnd,
}: GradientButtonProps & Look) {
  const [isHeld, setIsHeld] = useState(false);
  const [boxWidth, setBoxWidth] = useState(0);
  const isDeaf = Boolean(disabled || loading || inactive);
  const press = usePress(onPress, isDeaf);
  const state: ButtonState = loading ? 'loading' : isHeld && !isDeaf ? 'pressed' : disabled ? 'disabled' : 'normal';

  const colors = buttonColorOverride?.singleColor ?? variant[state];
  const hasBorder = buttonColorOverride?.hasBorder ?? variant.hasBorder;
  const { box, text } = sizes[size] ?? sizes.s;
  const space = title ? gap || 8 : 0;
  /** The space beside an icon that comes before the title, or after it. */
  const beside = (width: number, isBefore = true) =>
    isBefore === !reverseAlign ? { marginRight: width } : { marginLeft: width };

  return (
    <Pressable
      role="button"
      aria-label={label || undefined}
      aria-busy={loading}
      disabled={isDeaf}
      hitSlop={size === 'l' ? undefined : 10}
      onPress={press}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      style={[styles.outer, (Boolean(width) || size === 'l') && styles.wide]}
    >
      <View
        onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}
        style={[
          styles.box,
          box,
          hasBorder && { borderWidth: 1, borderColor: colors.border },
          btnStyleProps,
          // The elements next to the button stay where they are.
          loading && { minWidth: boxWidth },
          reverseAlign ? styles.reversed : styles.row,
        ]}
      >
        <LinearGradient colors={colors.back} style={StyleSheet.absoluteFill} />
        {loading ? (
          <ActivityIndicator size={text} color={colors.text} />
        ) : (
          <>
            {iconSrc && (
              <View style={[beside(8), iconStyleProps]}>
                <Image source={iconSrc} style={styles.icon} />
              </View>
            )}
            {SvgIcon && (
              <View style={[beside(space), iconStyleProps]}>
                <SvgIcon width={iconSize?.width || 16} height={iconSize?.height || 16} />
              </View>
            )}
            <View style={styles.title}>
              <TextComponent
                numberOfLines={1}
                textBreakStrategy="simple"
                variant={textVariant}
                style={[
                  styles.shortened,
                  textVariant
                    ? { color: colors.text }
                    : [styles.text, { fontSize: text, color: colors.text }, btnTitleStyle],
                ]}
              >
                {title}
              </TextComponent>
              {afterTitle?.(colors.text)}
            </View>
            {atEnd && <View style={[beside(4, false), iconStyleProps]}>{atEnd}</View>}
          </>
        )}
        {shimmer && <Shine isOn={state === 'normal'} width={boxWidth} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  outer: { alignSelf: 'flex-start', overflow: 'hidden' },
  wide: { width: '100%' },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  reversed: { flexDirection: 'row-reverse' },
  icon: { width: 16, height: 16 },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  shortened: { flexShrink: 1 },
  text: { fontFamily: FONTS.plusJakartaSansBold, lineHeight: 20, textAlignVertical: 'center' },
});
