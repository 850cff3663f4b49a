import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { arrowRight } from '../icons/kit';
import { SvgImage } from '../svg/SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';

const DISABLED = 'rgba(7, 12, 26, 0.50)';

/** The edge that uncovers the lighter face is soft. */
const COVER = 540;
const FADE = ['#1E56FF00', ink.brand] as const;
const [LEFT, RIGHT] = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
];

const looks: Partial<Record<string, { box?: ViewStyle; title: string }>> = {
  filled: { title: '#fff' },
  outlined: { box: { backgroundColor: 'transparent', borderWidth: 1, borderColor: ink.brand }, title: ink.brand },
  nocover: { box: { backgroundColor: 'transparent' }, title: ink.brand },
};

export type OnboardButtonProps = {
  title?: string;
  /** Any other text gives the filled look without its arrow. */
  variant?: 'filled' | 'outlined' | 'nocover' | (string & {});
  width?: DimensionValue;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  showArrow?: boolean;
  /** A picture before the title. */
  svgUrl?: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  loaderColor?: string;
  /** A lighter face that is uncovered once, from the left. */
  shimmer?: boolean;
};

/** The call to action of sign-up and of everything that asks questions. */
export function OnboardButton({
  title,
  variant = 'filled',
  width = '100%',
  buttonStyle,
  textStyle,
  showArrow = true,
  svgUrl = '',
  onPress,
  disabled = false,
  loading = false,
  loaderColor = '#fff',
  shimmer = false,
}: OnboardButtonProps) {
  const [sweep] = useState(() => new Animated.Value(-10));
  // This runs from the start, even out of sight, so that a button that shimmers later is already uncovered.
  useEffect(() => {
    Animated.timing(sweep, {
      toValue: SIZES.width,
      duration: 4000,
      useNativeDriver: true,
      isInteraction: false,
    }).start();
  }, [sweep]);

  const look = looks[variant];
  const color = disabled ? DISABLED : (look?.title ?? '#fff');
  const hasArrow = showArrow && (look || disabled);
  /** The spinner takes as much, so that the button keeps its height. */
  const contentHeight = svgUrl ? 24 : hasArrow ? 20 : 18;

  return (
    <Touchable
      aria-label={title}
      loading={loading}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, look?.box, { width }, buttonStyle, disabled && styles.disabled, shimmer && styles.shimmering]}
    >
      {shimmer && (
        <Animated.View style={[styles.cover, { transform: [{ translateX: sweep }] }]}>
          <LinearGradient colors={FADE} locations={[0, 40 / COVER]} start={LEFT} end={RIGHT} style={{ flex: 1 }} />
        </Animated.View>
      )}
      {loading ? (
        <ActivityIndicator size="small" color={loaderColor} style={{ height: contentHeight }} />
      ) : (
        <>
          {svgUrl !== '' && <SvgImage source={{ uri: svgUrl }} style={styles.picture} />}
          <TextComponent variant="DMSansSemiBold14" style={[styles.title, textStyle, { color }]}>
            {title}
          </TextComponent>
          {hasArrow && <SvgImage source={{ uri: arrowRight(color) }} style={styles.arrow} />}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: ink.brand,
    overflow: 'hidden',
  },
  disabled: { backgroundColor: '#E5E5E5' },
  shimmering: { backgroundColor: '#4472FF' },
  cover: { position: 'absolute', top: 0, left: -40, width: COVER, height: 60 },
  picture: { width: 24, height: 24 },
  title: { textAlign: 'center' },
  arrow: { width: 20, height: 20 },
});
