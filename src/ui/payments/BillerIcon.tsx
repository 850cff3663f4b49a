import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { defaultBiller } from '@/assets/common/pictures';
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

/** The logo of a biller or a category on its pale box; a bill stands for one without a logo. */
export const BillerIcon = ({ uri, size = 48, style }: BillerIconProps) => (
  <View style={[styles.box, { width: size, height: size }, style]}>
    <ImageWithFallback uri={uri} Fallback={DefaultBiller} />
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 4, borderRadius: 12, backgroundColor: ink.surface, overflow: 'hidden' },
});
