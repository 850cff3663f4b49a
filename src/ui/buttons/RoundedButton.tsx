import { ActivityIndicator, StyleSheet } from 'react-native';
import { COLORS, SIZES } from '@/theme/theme';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';

export interface RoundedButtonProps {
  title: string;
  onPress?: () => void;
  /** Doesn't change the look: the caller sets the colours too. */
  disabled?: boolean;
  loading?: boolean;
  /** A picture string, drawn before the title. */
  iconSrc?: string;
  outBgColor?: string;
  outerBorderColor?: string;
  textColor?: string;
  width?: number;
  height?: number;
}

/** The round-ended button of the upload sheets, in any colours. */
export function RoundedButton({
  title,
  onPress,
  disabled,
  loading,
  iconSrc,
  outBgColor = COLORS.secondWhiteColor,
  outerBorderColor = COLORS.secondWhiteColor,
  textColor = COLORS.whiteColor,
  width = SIZES.width - 32,
  height = 48,
}: RoundedButtonProps) {
  return (
    <Touchable
      aria-label={title}
      disabled={disabled}
      loading={loading}
      onPress={onPress}
      style={[styles.button, { width, height, borderColor: outerBorderColor, backgroundColor: outBgColor }]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={textColor} />
      ) : (
        <>
          {iconSrc && <SvgImage source={{ uri: iconSrc }} style={styles.icon} />}
          <TextComponent variant="DMSansSemiBold14" style={{ color: textColor }}>
            {title}
          </TextComponent>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 20,
    borderWidth: 1,
    borderRadius: 24,
  },
  icon: { width: 16, height: 16 },
});
