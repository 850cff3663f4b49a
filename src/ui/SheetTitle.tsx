import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { cross } from './icons/kit';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

interface SheetTitleProps {
  title: string;
  /** A picture before the title. */
  icon?: string;
  /** Under the title. */
  text?: string;
  onClose: () => void;
  /** The way out rests. */
  disabled?: boolean;
}

/** The top of a sheet: its title, and the button that closes it. */
export const SheetTitle = ({ title, icon, text, onClose, disabled }: SheetTitleProps) => (
  <View style={styles.top}>
    <View style={styles.row}>
      {icon && <SvgImage source={{ uri: icon }} style={styles.icon} />}
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        {title}
      </TextComponent>
      <Touchable aria-label="Close" hitSlop={10} disabled={disabled} onPress={onClose}>
        <SvgImage source={{ uri: cross(ink.text) }} style={styles.icon} />
      </Touchable>
    </View>
    {text && (
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        {text}
      </TextComponent>
    )}
  </View>
);

const styles = StyleSheet.create({
  top: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1, color: ink.text },
  icon: { width: 24, height: 24 },
  text: { color: '#374257' },
});
