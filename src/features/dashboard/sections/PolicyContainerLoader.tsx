/*
 * Draws a card of skeleton blocks, without props or state: a disc and a bar with a line below
 * them, and a pill on the right.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton, type SkeletonProps } from '@/ui/Skeleton';

const block: SkeletonProps = { color: '#E4E9F2', shine: '#FFFFFF' };

/** In the place of found policies, while newer ones are on their way. */
export const PolicyContainerLoader = () => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <View style={styles.row}>
        <Skeleton {...block} width={25} height={25} radius={12.5} />
        <Skeleton {...block} width={100} height={16} radius={4} />
      </View>
      <Skeleton {...block} width={150} height={12} radius={4} />
    </View>
    <Skeleton {...block} width={80} height={24} radius={12} />
  </View>
);

/**
 * No height is set: rows of 25 and 12, a gap of 6 and twice 8 of padding make 59.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#E4EBFF',
  },
  texts: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
