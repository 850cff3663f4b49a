import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ornamentEnd, ornamentMiddle } from '@/assets/common/pictures';
import { SvgImage } from '@/ui/SvgImage';

interface OrnamentsProps {
  color?: string;
  /** Between the marks; 12 without it. */
  gap?: number;
  /** In their middle. */
  children?: ReactNode;
}

/** A row of fine marks that sets off a heading. */
export const Ornaments = ({ color, gap = 12, children }: OrnamentsProps) => (
  <View style={[styles.row, { gap }]}>
    <SvgImage source={{ uri: ornamentEnd(color) }} style={styles.end} />
    <SvgImage source={{ uri: ornamentMiddle(color) }} style={styles.middle} />
    {children}
    <SvgImage source={{ uri: ornamentMiddle(color) }} style={styles.middle} />
    <SvgImage source={{ uri: ornamentEnd(color) }} style={[styles.end, styles.turned]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  end: { width: 24, height: 10 },
  turned: { transform: [{ rotate: '180deg' }] },
  middle: { width: 8, height: 10 },
});
