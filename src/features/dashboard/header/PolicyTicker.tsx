/*
 * Shows covers from the first family policy entry as a column of rows in a window one row high,
 * and scrolls on after each pause. The index drives it: a timeout moves it on, the change reruns
 * the effect, and that sets the next timeout. Scrolling by hand is off.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { coverOf, isInTicker } from '../rules';

/**
 * Height of the window and of each row. Scroll offsets are multiples of it, so the three have to
 * agree.
 */
export const ROW = 45;
const PAUSE = 1600;

/** The user's covers, one line at a time. */
export function PolicyTicker() {
  const totals = useAppSelector(({ familyPolicy }) => familyPolicy.data?.[0]?.aggregationSummary);
  const covers = totals?.categoryWiseYearlyPremium?.filter(isInTicker) ?? [];
  const count = covers.length;
  const list = useRef<ScrollViewInstance>(null);
  const [index, setIndex] = useState(0);

  useEffect(() => {
    // A single row has nowhere to go, and a count of zero would make the modulo below NaN.
    if (count < 2) return;
    const timer = setTimeout(() => {
      // With three covers the index runs 0, 1, 2, 0 and the offset 0, 45, 90, 0.
      const next = (index + 1) % count;
      setIndex(next);
      list.current?.scrollTo({ y: next * ROW, animated: true });
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [index, count]);

  return (
    <ScrollView ref={list} scrollEnabled={false} showsVerticalScrollIndicator={false} style={styles.window}>
      {covers.map((cover, place) => {
        const amount = coverOf(cover);
        return (
          <View key={place} style={styles.row}>
            <SvgImage source={{ uri: cover.logo }} style={styles.logo} />
            <TextComponent variant="DMSansBold14" numberOfLines={2} style={styles.text}>
              {amount ? `${cover.category} - ₹\u00A0${amount}` : cover.category}
            </TextComponent>
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, height: ROW },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: ROW },
  logo: { width: 24, height: 24 },
  text: { flexShrink: 1, color: ink.text },
});
