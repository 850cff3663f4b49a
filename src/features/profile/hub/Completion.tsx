import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';

/** How much of a status such as "60%" is reached, from 0 to 1. */
const fractionOf = (status: string | undefined) => Math.min((Number.parseFloat(status ?? '') || 0) / 100, 1);

export const Completion = ({ status }: { status: string | undefined }) => (
  <View style={styles.track}>
    <View style={[styles.fill, { width: `${fractionOf(status) * 100}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  track: { height: 10, borderRadius: 5, backgroundColor: '#D8F3E8', overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 5, backgroundColor: ink.good },
});
