import { type ReactNode, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import type { CardInsuranceBenefit } from '@/api/types/creditCards';
import { amountText } from '@/common/rules/amounts';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Inert } from '@/ui/Inert';
import { chevronLeft } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { BenefitFace } from './BenefitFace';
import { Points } from './Points';

interface CarouselCardItemProps {
  item: CardInsuranceBenefit;
  /** The one in the middle. */
  isActive: boolean;
  isFlipped: boolean;
  onFlip: () => void;
}

/** One benefit. The card turns around to show how to activate the benefit. */
export function CarouselCardItem({ item, isActive, isFlipped, onFlip }: CarouselCardItemProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(turn, { toValue: isFlipped ? 180 : 0, friction: 8, tension: 10, useNativeDriver: true }).start();
  }, [turn, isFlipped]);

  /** The side that is turned away takes no taps and isn't read out. */
  const side = (isShown: boolean, outputRange: [string, string], children: ReactNode) => {
    const rotateY = turn.interpolate({ inputRange: [0, 180], outputRange });
    // Half-way round the sides change places. Not all browsers hide the back of what scrolls.
    const isFront = outputRange[0] === '0deg';
    const opacity = turn.interpolate({
      inputRange: [0, 89, 90, 180],
      outputRange: isFront ? [1, 1, 0, 0] : [0, 0, 1, 1],
    });
    return (
      <Inert when={!isShown}>
        <Animated.View
          style={[
            styles.side,
            { pointerEvents: isShown ? 'auto' : 'none', opacity, transform: [{ perspective: 1200 }, { rotateY }] },
          ]}
        >
          <BenefitFace item={item}>{children}</BenefitFace>
        </Animated.View>
      </Inert>
    );
  };

  return (
    <Animated.View style={[styles.card, !isActive && styles.aside]}>
      {side(
        !isFlipped,
        ['0deg', '180deg'],
        <>
          {!!item.coverageAmount && (
            <TextComponent variant="DMSansSemiBold24" style={styles.amount}>
              ₹ {amountText(item.coverageAmount)}
            </TextComponent>
          )}
          <ScrollView bounces={false} nestedScrollEnabled style={styles.description}>
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              {item.subCategoryDescription}
            </TextComponent>
          </ScrollView>
          <ThemeButton title="How to activate ?" variant="outline" onPress={onFlip} />
          <TextComponent variant="DMSansRegular12" style={styles.note}>
            Read T&Cs for details
          </TextComponent>
        </>,
      )}
      {side(
        isFlipped,
        ['180deg', '360deg'],
        <>
          <ScrollView bounces={false} nestedScrollEnabled style={styles.steps}>
            <Points texts={item.detailListDto} />
          </ScrollView>
          <Touchable hitSlop={8} onPress={onFlip} style={styles.back}>
            <SvgImage source={{ uri: chevronLeft(ink.brand) }} style={styles.arrow} />
            <TextComponent variant="DMSansSemiBold14" style={styles.link}>
              Back to summary
            </TextComponent>
          </Touchable>
        </>,
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { height: 400 },
  aside: { opacity: 0.9, transform: [{ scale: 0.91 }] },
  side: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 16,
    backgroundColor: ink.onDark,
  },
  amount: { color: '#0A7A4B' },
  description: { flexGrow: 0, height: 120 },
  text: { color: '#374257' },
  note: { textAlign: 'center', color: ink.muted },
  steps: { flex: 1 },
  back: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
  arrow: { width: 16, height: 16 },
  link: { color: ink.brand },
});
