import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';

type SampleProps = {
  /** What is shown: the props that make it look so. */
  of: string;
  children: ReactNode;
  /** Fills the width, instead of standing in a row with others. */
  isWide?: boolean;
};

/** One component in one state, under its description. */
export function Sample({ of, children, isWide }: SampleProps) {
  return (
    <View style={styles.sample}>
      <Text style={styles.label}>{of}</Text>
      <View style={!isWide && styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { gap: 6, marginBottom: 18 },
  label: { fontFamily: FONTS.plusJakartaSansMedium, fontSize: 11, color: COLORS.greyTextSecond },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
