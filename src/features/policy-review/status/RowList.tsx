import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export interface Row {
  key: string;
  icon: string;
  title: string | undefined;
  /** At the right end. */
  end: string;
  onPress: () => void;
}

interface RowListProps {
  title: string;
  text?: string;
  rows: Row[];
}

/** A heading and a card of rows, each of which opens another screen. */
export const RowList = ({ title, text, rows }: RowListProps) => (
  <View style={styles.section}>
    <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
      {title}
    </TextComponent>
    {text && (
      <TextComponent variant="DMSansRegular14" style={styles.text}>
        {text}
      </TextComponent>
    )}
    <View style={styles.card}>
      {rows.map((row, index) => (
        <Touchable
          key={row.key}
          aria-label={row.title}
          onPress={row.onPress}
          style={[styles.row, index > 0 && styles.ruled]}
        >
          <SvgImage source={{ uri: row.icon }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold14" style={styles.label}>
            {row.title}
          </TextComponent>
          <SvgImage source={{ uri: row.end }} style={styles.end} />
        </Touchable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { color: ink.text },
  text: { marginTop: -4, color: ink.muted },
  card: { borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 12 },
  ruled: { borderTopWidth: 1, borderColor: '#EBEEF5' },
  icon: { width: 32, height: 32 },
  label: { flex: 1, color: ink.text },
  end: { width: 24, height: 24 },
});
