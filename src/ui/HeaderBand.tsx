import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { headerDecoration } from '@/assets/common/pictures';
import { SvgImage } from './SvgImage';

interface HeaderBandProps {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The ground of a light page header, with a pale drawing in its corner. */
export const HeaderBand = ({ style, children }: HeaderBandProps) => (
  <View style={[styles.band, style]}>
    <SvgImage source={{ uri: headerDecoration }} style={styles.decoration} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  band: { overflow: 'hidden' },
  decoration: { position: 'absolute', top: 0, right: 0, width: 140, height: 100 },
});
