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
  /** The cross stands on a pale disc. */
  hasDisc?: boolean;
}

/** The top of a sheet: its title, and the button that closes it. */
export const SheetTitle = ({ title, icon, text, onClose, disabled, hasDisc }: SheetTitleProps) => (
  <View style={styles.top}>
    <View style={styles.row}>
      {icon && <SvgImage source={{ uri: icon }} style={styles.icon} />}
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        {title}
      </TextComponent>
      <Touchable aria-label="Close" hitSlop={10} disabled={disabled} onPress={onClose} style={hasDisc && styles.disc}>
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
  disc: { margin: -4, padding: 4, borderRadius: 16, backgroundColor: '#F7F8F8' },
  icon: { width: 24, height: 24 },
  text: { color: '#374257' },
});
