import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import type { Drawing } from '../drawing';
import { arrowRight } from '../icons/kit';
import { SvgImage } from '../SvgImage';
import { TextComponent, type TextVariantName } from '../TextComponent';
import { Touchable } from '../Touchable';

const GREY = '#A9A9A9';

const looks = {
  lightFilled: { background: '#D1E4FF', title: '#114FA6' },
  filled: { background: ink.brand, title: '#fff' },
  noFilled: { background: 'transparent', title: ink.brand },
  // The caller's styles give the colours.
  custom: { background: undefined, title: 'transparent' },
};

export type SecondaryButtonProps = {
  title?: string;
  variant: keyof typeof looks;
  /** In place of the variant's icon; a component that draws nothing leaves it out. */
  ImageComponent?: Drawing;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textInputVariant?: TextVariantName;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  isLeftIcon?: boolean;
  /** Icon and title at the two ends. */
  isSpaced?: boolean;
  /** A larger icon after the title. */
  sizeIcon?: boolean;
};

/** The pill with an icon. The caller's styles win over the variant's, also while it is disabled. */
export function SecondaryButton({
  title,
  variant,
  ImageComponent,
  style,
  textStyle,
  textInputVariant = 'DMSansExtraBold12',
  onPress,
  loading = false,
  disabled = false,
  isLeftIcon,
  isSpaced = false,
  sizeIcon = false,
}: SecondaryButtonProps) {
  const look = looks[variant] ?? looks.filled;
  const side = isLeftIcon || sizeIcon ? 16 : 12;
  const iconColor = disabled ? GREY : variant === 'custom' ? '#fff' : look.title;
  const icon = (
    <View style={styles.lifted}>
      {ImageComponent ? (
        <ImageComponent {...(!isLeftIcon && { width: side, height: side })} />
      ) : (
        <SvgImage source={{ uri: arrowRight(iconColor) }} style={{ width: side, height: side }} />
      )}
    </View>
  );

  return (
    <Touchable
      aria-label={title}
      loading={loading}
      activeOpacity={0.8}
      hitSlop={5}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, { backgroundColor: disabled ? '#D3D3D3' : look.background }, style]}
    >
      {loading ? (
        <ActivityIndicator size="small" color="#fff" style={styles.spinner} />
      ) : (
        <View style={[styles.row, isSpaced && styles.spaced]}>
          {isLeftIcon && icon}
          <TextComponent
            variant={textInputVariant}
            style={[styles.lifted, { color: disabled ? GREY : look.title }, textStyle]}
          >
            {title}
          </TextComponent>
          {!isLeftIcon && icon}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 3,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 18,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  /** As high as the title, so that the pill keeps its height. */
  spinner: { height: 16 },
  spaced: { width: '100%', justifyContent: 'space-between' },
  lifted: { bottom: 1 },
});
