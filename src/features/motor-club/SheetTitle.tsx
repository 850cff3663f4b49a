import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { getCrossIconXml } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface SheetTitleProps {
  title: string;
  /** Under the title. */
  text?: string;
  onClose: () => void;
}

/** The top of a sheet, with the cross that closes it. */
export const SheetTitle = ({ title, text, onClose }: SheetTitleProps) => (
  <View style={styles.top}>
    <View style={styles.row}>
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        {title}
      </TextComponent>
      <Touchable aria-label="Close" hitSlop={12} onPress={onClose}>
        <SvgImage source={{ uri: getCrossIconXml() }} style={styles.cross} />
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
  cross: { width: 24, height: 24 },
  text: { color: '#374257' },
});
