/*
 * Centres a heading in one row between a left and a right ornament. The text has the heading role,
 * so that screen readers can announce it as one, and both ornaments share a style and thus a size.
 */
import { StyleSheet, View } from 'react-native';
import { leftOrnament, rightOrnament } from '@/assets/home/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** The name of what stands below, between two ornaments. */
export const TitleHeader = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <SvgImage source={{ uri: leftOrnament }} style={styles.ornament} />
    <TextComponent variant="DMSansMedium12_2" role="heading" style={styles.title}>
      {title}
    </TextComponent>
    <SvgImage source={{ uri: rightOrnament }} style={styles.ornament} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  ornament: { width: 32, height: 10 },
  title: { color: '#6A6D76' },
});
