import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface CardButtonProps {
  title: string;
  icon?: string;
  isGreen?: boolean;
  onPress: () => void;
}

/** A button on the dark card of a fine. */
export const CardButton = ({ title, icon, isGreen, onPress }: CardButtonProps) => (
  <Touchable aria-label={title} hitSlop={4} onPress={onPress} style={[styles.button, isGreen && styles.green]}>
    {icon && <SvgImage source={{ uri: icon }} style={styles.icon} />}
    <TextComponent variant="DMSansSemiBold14" style={styles.text}>
      {title}
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: '#2C3650',
  },
  green: { backgroundColor: '#0A7D4E' },
  icon: { width: 16, height: 16 },
  text: { color: ink.onDark },
});
