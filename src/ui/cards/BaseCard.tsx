import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { platformName } from '@/platform/platformName';
import { Touchable } from '../Touchable';
import { type BaseCardVariantName, cardVariant } from './baseCardVariants';

export type { BaseCardVariantName } from './baseCardVariants';

export type BaseCardProps = {
  children?: ReactNode;
  variant: BaseCardVariantName;
  /** Laid over the face; its width and height are set by `width` and `height` alone. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  width?: DimensionValue;
  /** Without it the face is as high as its content. */
  height?: DimensionValue;
  disabled?: boolean;
  /** For screen readers, where the card holds no text that says what a tap does. */
  'aria-label'?: string;
  shadow?: boolean;
  /** Set for content with pictures: on Android it takes the plain, light-blue shadow. */
  hasSvg?: boolean;
};

/** The same shadow as Android's for an elevation of 5, in the card's tint. */
const PLAIN_SHADOW = '0px 2px 6px rgba(138, 180, 248, 0.4)';

const corners = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

/** The container of every card, tile and input frame. */
export function BaseCard({
  children,
  variant,
  style,
  onPress,
  width,
  height,
  disabled,
  shadow = true,
  hasSvg,
  'aria-label': label,
}: BaseCardProps) {
  const { viewStyle, boxShadow, ring } = cardVariant(variant);
  const face = [viewStyle, style, styles.face, height !== undefined && styles.high];

  // The shadow has the shape of the face, whose corners the caller may have changed.
  const flat = StyleSheet.flatten([viewStyle, style]);
  const shape: ViewStyle = Object.fromEntries(corners.map((corner) => [corner, flat?.[corner]]));
  const isPlain = hasSvg && platformName() === 'android';

  const content = onPress ? (
    <Touchable
      activeOpacity={ring ? undefined : 1}
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={face}
    >
      {children}
    </Touchable>
  ) : (
    <View style={face}>{children}</View>
  );

  return (
    <View
      style={[styles.outer, { width, height }, shadow && [shape, { boxShadow: isPlain ? PLAIN_SHADOW : boxShadow }]]}
    >
      <View style={[styles.clip, shape, { height: height === undefined ? undefined : '100%' }]}>
        {ring ? (
          <LinearGradient
            colors={ring.colors}
            locations={ring.locations}
            start={ring.start}
            end={ring.end}
            style={[ring.style, styles.ring, height !== undefined && styles.high]}
          >
            {content}
          </LinearGradient>
        ) : (
          content
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { alignSelf: 'flex-start' },
  clip: { width: '100%', overflow: 'hidden' },
  ring: { width: '100%' },
  face: { width: '100%', position: 'relative', overflow: 'hidden' },
  high: { height: '100%' },
});
