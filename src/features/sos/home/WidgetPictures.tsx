/*
 * Shows the widget's pictures in a sideways list; a timer moves the index, and an effect scrolls
 * the list after it.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { widget01, widget02, widget03, widget04 } from '@/assets/sos/pictures';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { useSeen } from '@/ui/useSeen';

const pictures = [widget01, widget02, widget03, widget04];

/**
 * One picture and the gap after it: (width - 32) + 8. On a width of 360 that is 328 + 8 = 336.
 * Change it together with the styles below.
 */
const STEP = SIZES.width - 24;
const PAUSE = 3000;

/** How the widget comes to the phone's home screen, in four steps that follow by themselves. */
export function WidgetPictures() {
  const list = useRef<ScrollViewInstance>(null);
  const [index, setIndex] = useState(0);

  const isSeen = useSeen();
  useEffect(() => {
    if (!isSeen) return;
    // Counts from the last index, so the timer needn't restart at each step. After 3 comes (3 + 1)
    // % 4 = 0. The cleanup stops it once the list is out of sight.
    const timer = setInterval(() => setIndex((last) => (last + 1) % pictures.length), PAUSE);
    return () => clearInterval(timer);
  }, [isSeen]);
  useEffect(() => list.current?.scrollTo({ x: index * STEP, animated: true }), [index]);

  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={STEP}
      decelerationRate="fast"
      contentContainerStyle={styles.list}
    >
      {pictures.map((picture) => (
        <SvgImage key={picture} source={{ uri: picture }} style={styles.picture} containerStyle={styles.frame} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 16 },
  picture: { width: SIZES.width - 32, height: 150 },
  frame: { borderRadius: 12, overflow: 'hidden' },
});
