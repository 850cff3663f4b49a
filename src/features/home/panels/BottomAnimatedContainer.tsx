/*
 * Lays out up to two pieces of content in a row and lets both rise with the same delay and
 * duration. A side that isn't given gets no wrapper, so it takes no room in the row.
 */
import type { ReactNode } from 'react';
import { Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Entering } from '@/ui/Entering';

const easing = Easing.out(Easing.exp);

type BottomAnimatedContainerProps = {
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Milliseconds before the rise. */
  delay?: number;
  /** How far below its place the content starts. */
  containerHeight?: number;
};

/** A foot whose two sides rise into their place once. */
export function BottomAnimatedContainer({
  leftComponent,
  rightComponent,
  leftStyle,
  rightStyle,
  style,
  delay = 0,
  containerHeight = 0,
}: BottomAnimatedContainerProps) {
  // One object serves both sides, which keeps them in step. A `containerHeight` of 100 starts them
  // 100 below their place, and the default of 0 gives no movement.
  const rise = { from: { translateY: containerHeight, easing }, delay, duration: 200 };
  return (
    <View style={[styles.row, style]}>
      {leftComponent && (
        <Entering {...rise} style={leftStyle}>
          {leftComponent}
        </Entering>
      )}
      {rightComponent && (
        <Entering {...rise} style={rightStyle}>
          {rightComponent}
        </Entering>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
