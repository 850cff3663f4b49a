import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';
import { useSeenLoop } from '@/ui/useSeen';

const HEIGHT = 20;
const PAUSE = 1500;

/** Two lines that take turns. */
export function Ticker({ lines }: { lines: [string, string] }) {
  const [offset] = useState(() => new Animated.Value(0));
  const move = (toValue: number) =>
    Animated.timing(offset, {
      toValue,
      delay: PAUSE,
      duration: 400,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
  useSeenLoop(() => Animated.sequence([move(-HEIGHT), move(0)]));
  return (
    <View style={styles.box}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {lines.map((line) => (
          <TextComponent
            key={line}
            variant="DMSansMedium14"
            numberOfLines={1}
            allowFontScaling={false}
            style={styles.line}
          >
            {line}
          </TextComponent>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: HEIGHT, overflow: 'hidden' },
  line: { height: HEIGHT, textAlign: 'center', color: '#067A49' },
});
