import type { ComponentType } from 'react';
import { ActivityIndicator, type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS_NEW } from '@/theme/theme';
import { arrowRight, chevronNext } from '../icons/kit';
import { SeenAnimation } from '../SeenAnimation';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { blueBackground, darkBackground } from './primaryBackground';

type CommonProps = {
  title?: string;
  /** Drawn after the title. */
  ImageComponent?: ComponentType;
  style?: StyleProp<ViewStyle>;
  width?: DimensionValue;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
};

export type PrimaryButtonProps = CommonProps & {
  /** Any type but "default" has the dark face. */
  type?: 'default' | 'motor' | (string & {});
};

/** The large call to action, on a raised face that moves. Its height follows its width. */
export function PrimaryButton({
  title,
  ImageComponent,
  style,
  width = '100%',
  onPress,
  loading = false,
  disabled = false,
  type = 'default',
}: PrimaryButtonProps) {
  return (
    <Touchable
      aria-label={title}
      loading={loading}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.centred, style, { width }]}
    >
      <SeenAnimation source={type === 'default' ? blueBackground : darkBackground} style={styles.background} />
      <View style={[StyleSheet.absoluteFill, styles.row, styles.lifted]}>
        {loading ? (
          <ActivityIndicator color="#FFFFFF" size={14} />
        ) : (
          <>
            <TextComponent variant="DMSansSemiBold14" style={styles.title}>
              {title}
            </TextComponent>
            {ImageComponent && <ImageComponent />}
          </>
        )}
      </View>
    </Touchable>
  );
}

export type PrimaryAltButtonProps = CommonProps & {
  /** An arrow after the title. */
  defaultIcon?: boolean;
};

/** The solid blue button. */
export function PrimaryAltButton({
  title,
  ImageComponent,
  style,
  width = '100%',
  onPress,
  loading = false,
  disabled = false,
  defaultIcon,
}: PrimaryAltButtonProps) {
  return (
    <Touchable
      aria-label={title}
      loading={loading}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.centred, styles.solid, style, { width }]}
    >
      <View style={[StyleSheet.absoluteFill, styles.row]}>
        {loading ? (
          <ActivityIndicator color="#FFFFFF" size={14} />
        ) : (
          <>
            <TextComponent variant="DMSansSemiBold12" style={styles.title}>
              {title}
            </TextComponent>
            {defaultIcon && <SvgImage source={{ uri: arrowRight('#FFF') }} style={styles.icon} />}
            {ImageComponent && <ImageComponent />}
          </>
        )}
      </View>
    </Touchable>
  );
}

export type OutlinedSecondaryButtonProps = CommonProps & {
  height?: DimensionValue;
  borderRadius?: number;
  /** A chevron after the title. */
  defaultIcon?: boolean;
  iconReverse?: boolean;
  /** Title and icon at the two ends. */
  isSpaced?: boolean;
};

/** The thin blue outline of the home tiles. Its own size props win over `style`. */
export function SecondaryButton({
  title,
  ImageComponent,
  style,
  width = '100%',
  height = 40,
  borderRadius = 8,
  onPress,
  loading = false,
  disabled = false,
  defaultIcon,
  iconReverse = false,
  isSpaced = false,
}: OutlinedSecondaryButtonProps) {
  return (
    <Touchable
      aria-label={title}
      loading={loading}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.outline,
        style,
        {
          width,
          height,
          borderRadius,
          flexDirection: iconReverse ? 'row-reverse' : 'row',
          alignItems: 'center',
          justifyContent: isSpaced ? 'space-between' : 'center',
          paddingHorizontal: 12,
        },
        disabled && styles.untouched,
      ]}
    >
      {loading ? (
        <ActivityIndicator color="#FFFFFF" size={12} />
      ) : (
        <>
          <TextComponent variant="DMSansMedium12" style={styles.outlineTitle}>
            {title}
          </TextComponent>
          {defaultIcon && <SvgImage source={{ uri: chevronNext(ink.brand) }} style={styles.chevron} />}
          {ImageComponent && <ImageComponent />}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  background: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  lifted: { paddingBottom: 2 },
  title: { color: COLORS_NEW.white[1], marginRight: 5 },
  solid: { height: 44, paddingVertical: 16, paddingHorizontal: 12, borderRadius: 12, backgroundColor: ink.brand },
  icon: { width: 16, height: 16 },
  outline: { borderWidth: 1, borderColor: ink.brand },
  /** In a tile the tap is the tile's; a browser would keep it for the disabled button. */
  untouched: { pointerEvents: 'none' },
  outlineTitle: { color: ink.brand },
  chevron: { width: 16, height: 16 },
});
