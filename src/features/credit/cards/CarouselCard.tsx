import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardInsuranceBenefit } from '@/api/types/creditCards';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { CarouselCardItem } from './CarouselCardItem';
import { SnapStrip } from './SnapStrip';

const WIDTH = 285;

/** The benefits of a card, one in the middle. */
export function CarouselCard({ benefits }: { benefits: CardInsuranceBenefit[] }) {
  const [active, setActive] = useState(0);
  const [flipped, setFlipped] = useState<number>();
  const settle = (index: number) => {
    setActive(index);
    setFlipped(undefined);
  };
  return (
    <View style={styles.carousel}>
      <SnapStrip
        items={benefits}
        keyOf={(_, index) => String(index)}
        width={WIDTH}
        side={(SIZES.width - WIDTH) / 2}
        selected={active}
        onSelect={settle}
        renderItem={(item, index) => (
          <CarouselCardItem
            item={item}
            isActive={index === active}
            isFlipped={index === flipped}
            onFlip={() => setFlipped(index === flipped ? undefined : index)}
          />
        )}
      />
      <View style={styles.dots}>
        {benefits.map((_, index) => (
          <View key={index} style={[styles.dot, index === active && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { gap: 12 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#D3D9E5' },
  current: { backgroundColor: ink.brand },
});
