import { ActivityIndicator, StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { ShrinkingButton } from '@/ui/buttons/ShrinkingButton';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

interface CleanUIThemeButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  loading?: boolean;
  hasRightArrow?: boolean;
}

/** The wide blue button with which a vehicle comes in. */
export const CleanUIThemeButton = ({ title, onPress, disabled, loading, hasRightArrow }: CleanUIThemeButtonProps) => (
  <ShrinkingButton
    aria-label={title}
    disabled={disabled}
    loading={loading}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
  >
    {loading ? (
      <ActivityIndicator size="small" color={ink.onDark} />
    ) : (
      <>
        <TextComponent variant="DMSansSemiBold14" style={styles.title}>
          {title}
        </TextComponent>
        {hasRightArrow && <SvgImage source={{ uri: arrowRight('#FFFFFF') }} style={styles.arrow} />}
      </>
    )}
  </ShrinkingButton>
);

const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
  disabled: { opacity: 0.7 },
  title: { color: ink.onDark },
  arrow: { width: 20, height: 20 },
});
