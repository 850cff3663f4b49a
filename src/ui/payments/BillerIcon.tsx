import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { defaultBiller } from '@/assets/common/pictures';
import { DEFAULT_BILLER_ICON_URL } from '@/common/settings';
import { ink } from '@/theme/ink';
import { drawing } from '../drawing';
import { ImageWithFallback } from '../ImageWithFallback';

const DefaultBiller = drawing(defaultBiller);

interface BillerIconProps {
  uri: string | null | undefined;
  /** The side of the box. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The logo of a biller in a framed box, or of a category, which has no frame. If the picture doesn't load, a drawn bill
 * takes its place.
 */
export const BillerIcon = ({ uri, size = 48, style }: BillerIconProps) => (
  <View style={[styles.box, { width: size, height: size }, style]}>
    <ImageWithFallback uri={uri || DEFAULT_BILLER_ICON_URL} Fallback={DefaultBiller} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    padding: 3,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#EDF1FD',
    overflow: 'hidden',
  },
});
