/*
 * Spreads its children to the two ends of a row and lays a plus badge over the middle, out of the
 * flow so that it takes no width from them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { plusBadge } from '@/assets/risk/pictures';
import { SvgImage } from '@/ui/SvgImage';

/** Two tiles with a plus between them. */
export const TileRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.tiles}>
    {children}
    <SvgImage source={{ uri: plusBadge }} style={styles.plus} />
  </View>
);

/**
 * The 50% offsets put the badge's top left corner at the centre of the row; the margins of -16,
 * half of its 32, then bring its own centre there. A new badge size needs new margins.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', alignItems: 'stretch', justifyContent: 'space-between' },
  plus: { position: 'absolute', top: '50%', left: '50%', width: 32, height: 32, marginTop: -16, marginLeft: -16 },
});
