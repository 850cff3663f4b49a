import { StyleSheet } from 'react-native';
import { receiver } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface CallButtonProps {
  /** The name of the person or service, for screen readers. */
  name: string | undefined;
  isLarge?: boolean;
  onPress: () => void;
}

export const CallButton = ({ name, isLarge, onPress }: CallButtonProps) => (
  <Touchable
    aria-label={`Call ${name ?? ''}`}
    hitSlop={4}
    onPress={onPress}
    style={[styles.button, isLarge && styles.large]}
  >
    <SvgImage source={{ uri: receiver(ink.onDark) }} style={styles.icon} />
    <TextComponent variant={isLarge ? 'PoppinBold12' : 'DMSansSemiBold12'} style={styles.text}>
      Call
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: ink.brand,
  },
  large: { height: 44, paddingHorizontal: 20, borderRadius: 22 },
  icon: { width: 16, height: 16 },
  text: { color: ink.onDark },
});
