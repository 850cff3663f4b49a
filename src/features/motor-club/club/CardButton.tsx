import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { BriefDisabledPressable } from '@/ui/buttons/BriefDisabledPressable';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

interface CardButtonProps {
  title: string;
  onPress: () => void;
  look?: 'dark' | 'green' | 'light';
  icon?: (color?: string) => string;
  iconFirst?: boolean;
}

/** The small button on a card, which takes its own presses. */
export function CardButton({ title, onPress, look = 'dark', icon, iconFirst }: CardButtonProps) {
  const { back, text } = looks[look];
  return (
    <BriefDisabledPressable
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: back, opacity: pressed ? 0.7 : 1 },
        iconFirst && styles.reversed,
      ]}
    >
      <TextComponent variant="DMSansSemiBold12" style={{ color: text }}>
        {title}
      </TextComponent>
      {icon && <SvgImage source={{ uri: icon(text) }} style={styles.icon} />}
    </BriefDisabledPressable>
  );
}

const looks = {
  dark: { back: '#2A3140', text: ink.onDark },
  green: { back: '#0D8050', text: ink.onDark },
  light: { back: '#E9EDF5', text: ink.text },
};

const styles = StyleSheet.create({
  button: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  reversed: { flexDirection: 'row-reverse' },
  icon: { width: 14, height: 14 },
});
