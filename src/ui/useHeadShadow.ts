import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';

/**
 * A light shadow under the head of a sheet, once the list below it has been scrolled. Returns the style of the head and
 * props for the list. The sheet has 16 at its sides and at least 20 above the head.
 */
export function useHeadShadow() {
  const [isScrolled, setIsScrolled] = useState(false);
  return {
    head: [styles.head, isScrolled && styles.raised],
    list: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setIsScrolled(nativeEvent.contentOffset.y > 10),
    },
  };
}

const styles = StyleSheet.create({
  /** From edge to edge of the sheet. */
  head: { margin: -16, marginTop: -20, marginBottom: -12, padding: 16, paddingTop: 20, paddingBottom: 12 },
  raised: { zIndex: 1, boxShadow: '0px 4px 8px rgba(13, 36, 107, 0.12)' },
});
