import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { meteocons_star } from '@/assets/motorClub/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const promises = [
  'All Vehicles, One Place',
  '24/7 Emergency Help',
  'Upto 90% off on Insurance',
  'FASTag & Challan Payments',
];

export const StarImage = () => <SvgImage source={{ uri: meteocons_star }} style={styles.star} />;

/** What the club promises, in two columns. */
export const StarredTextContainer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.points, style]}>
    {promises.map((text) => (
      <View key={text} style={styles.point}>
        <StarImage />
        <TextComponent variant="DMSansMedium12" style={styles.text}>
          {text}
        </TextComponent>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  points: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  point: { width: '48%', flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  star: { width: 15, height: 15 },
  text: { flex: 1, color: ink.onDark },
});
