import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { defaultBiller } from '@/assets/common/pictures';
import { DEFAULT_BILLER_ICON_URL } from '@/common/settings';
import { ink } from '@/theme/ink';
import { drawing } from '../drawing';
import { ImageWithFallback } from '../ImageWithFallback';

const DefaultBiller = drawing(defaultBiller);

interface BillerIconProps {
  uri: string | null | undefined;
  /** Of the box around it. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The logo of a biller or a category on its pale box. Where no picture can be had, a drawn bill stands there. */
export const BillerIcon = ({ uri, size = 48, style }: BillerIconProps) => (
  <View style={[styles.box, { width: size, height: size }, style]}>
    <ImageWithFallback uri={uri || DEFAULT_BILLER_ICON_URL} Fallback={DefaultBiller} />
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 4, borderRadius: 12, backgroundColor: ink.surface, overflow: 'hidden' },
});
