/*
 * Draws a bar that runs from empty to full once, starting when it mounts. The length of the run is
 * exported, so that FastagDetails can replace the bar when it is full.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** How long this shows before the balance does, in milliseconds. */
export const FETCHING = 1500;

/** The bar fills with the time. It doesn't follow a request. */
export function FetchingBalance() {
  // The initializer runs once, so later renders keep the same value and the bar doesn't start
  // again.
  const [part] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver can't animate width, which is a layout property, so this runs in
    // JavaScript. A value of 0.5 becomes a width of 50%.
    Animated.timing(part, { toValue: 1, duration: FETCHING, useNativeDriver: false }).start();
  }, [part]);
  return (
    <View style={styles.box}>
      <TextComponent variant="DMSansMedium14" role="status" style={styles.text}>
        FASTag balance is being fetched
      </TextComponent>
      <View style={styles.track}>
        <Animated.View
          style={[styles.fill, { width: part.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16, paddingVertical: 24 },
  text: { textAlign: 'center', color: '#374257' },
  track: { height: 8, borderRadius: 4, backgroundColor: '#DDF3E9', overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 4, backgroundColor: ink.good },
});
