import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { haptics } from '@/platform/haptics';
import { FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';
import { TextComponent } from '@/ui/TextComponent';

export const WHEEL_ROW = 48;
const SHOWN_ROWS = 5;
const SETTLE_AFTER = 100;

interface WheelProps {
  label: string;
  /** How many rows there are, and the text of each. */
  length: number;
  textOf: (row: number) => string;
  /** The row that belongs at the centre. */
  row: number;
  onTurn: (row: number) => void;
  color: string;
}

/**
 * A list that comes to rest on whole rows. It reports each row that passes the centre; when its owner answers with
 * another one, the wheel moves there once it is left alone.
 */
export function Wheel({ label, length, textOf, row, onTurn, color }: WheelProps) {
  const list = useRef<FlatList<number>>(null);
  // A list that begins at its top scrolls to a later one when it next changes its size.
  const [first] = useState(row);
  const offset = useRef(row * WHEEL_ROW);
  /** The row that the keys have chosen, until the wheel reports it. The report may come after the wheel has stopped. */
  const asked = useRef<number>(undefined);
  const isHeld = useRef(false);
  /** The form hasn't drawn the last turn yet, so `row` is still the row before. */
  const isUnanswered = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const moveTo = (target: number, animated = true) =>
    list.current?.scrollToOffset({ offset: target * WHEEL_ROW, animated });
  const settle = useEffectEvent(() => {
    if (isHeld.current || isUnanswered.current || Math.abs(offset.current - row * WHEEL_ROW) < 1) return;
    asked.current = undefined;
    moveTo(row);
  });
  useLayoutEffect(() => {
    isUnanswered.current = false;
  });
  // A change of state waits until the form's answer is drawn, on a busy phone too.
  const [rests, setRests] = useState(0);
  const settleSoon = useEffectEvent(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setRests((count) => count + 1), SETTLE_AFTER);
  });

  useEffect(() => settle(), [rests]);
  useEffect(() => settleSoon(), [row]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrolled = (y: number) => {
    offset.current = y;
    settleSoon();
    const centre = Math.min(Math.max(Math.round(y / WHEEL_ROW), 0), length - 1);
    if (centre === asked.current) asked.current = undefined;
    if (centre === row) return;
    haptics.light();
    isUnanswered.current = true;
    onTurn(centre);
  };
  const release = () => {
    isHeld.current = false;
    settleSoon();
  };
  const step = (by: number) => {
    // Keys may come faster than the wheel reports its turns.
    const from = asked.current ?? Math.round(offset.current / WHEEL_ROW);
    const target = Math.min(Math.max(from + by, 0), length - 1);
    // At either end the wheel doesn't turn, and reports nothing.
    if (target !== from) asked.current = target;
    moveTo(target, false);
  };
  const keys = {
    onKeyDown: (event: { key?: string; preventDefault: () => void }) => {
      const by = { ArrowDown: 1, ArrowUp: -1, PageDown: SHOWN_ROWS, PageUp: -SHOWN_ROWS }[event.key ?? ''];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
  };

  return (
    <View
      {...keys}
      style={styles.wheel}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={length - 1}
      aria-valuenow={row}
      aria-valuetext={textOf(row)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
    >
      <FlatList
        ref={list}
        tabIndex={-1}
        data={Array.from({ length }, (_, index) => index)}
        extraData={row}
        keyExtractor={String}
        getItemLayout={(_, index) => ({ length: WHEEL_ROW, offset: WHEEL_ROW * index, index })}
        initialScrollIndex={first}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        snapToInterval={WHEEL_ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.y)}
        onTouchStart={() => {
          isHeld.current = true;
          asked.current = undefined;
        }}
        onTouchEnd={release}
        onTouchCancel={release}
        renderItem={({ item }) => (
          <PressArea style={styles.row} onPress={() => moveTo(item)}>
            <TextComponent style={[styles.text, { color, opacity: item === row ? 1 : 0.3 }]}>
              {textOf(item)}
            </TextComponent>
          </PressArea>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: WHEEL_ROW * SHOWN_ROWS },
  content: { paddingVertical: (WHEEL_ROW * (SHOWN_ROWS - 1)) / 2 },
  row: { height: WHEEL_ROW, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: FONTS.plusJakartaSansSemiBold, fontSize: 18 },
});
