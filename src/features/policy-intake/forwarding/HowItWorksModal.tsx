import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { howItWorks1, howItWorks2, howItWorks3 } from '@/assets/intake/pictures';
import { settings } from '@/common/settings';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { holdTouches } from '@/ui/touches';

const STEP_TIME = 10_000;

const steps = [
  {
    picture: howItWorks1,
    caption: ['Send your policy document to ', settings.forwardingAddress, ' from your registered email ID'],
  },
  { picture: howItWorks2, caption: ['We will add the policy document to the Vantiro app'] },
  { picture: howItWorks3, caption: ['You will receive a notification to verify and add the policy to your portfolio'] },
];

/** Explains the forwarding in three steps, which follow each other automatically. */
export function HowItWorksModal({ onClose }: { onClose: () => void }) {
  const [{ step, from }, setPlace] = useState({ step: 0, from: -1 });
  const [slide] = useState(() => new Animated.Value(0));
  const [progress] = useState(() => new Animated.Value(0));

  const goTo = (next: number) => {
    if (!steps[next]) return;
    holdTouches();
    setPlace({ step: next, from: Math.sign(next - step) });
  };

  useEffect(() => {
    slide.setValue(from * SIZES.width);
    Animated.timing(slide, { toValue: 0, duration: 250, useNativeDriver: true }).start();
    progress.setValue(0);
    const filling = Animated.timing(progress, {
      toValue: 1,
      duration: STEP_TIME,
      easing: Easing.linear,
      useNativeDriver: false,
      isInteraction: false,
    });
    filling.start(({ finished }) => {
      if (finished) setPlace((place) => (place.step < steps.length - 1 ? { step: place.step + 1, from: 1 } : place));
    });
    return () => filling.stop();
  }, [step, from, slide, progress]);

  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  const { picture, caption } = steps[step]!;
  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="How it works" onClose={onClose} />
      <View style={styles.bars}>
        {steps.map((_, at) => (
          <Touchable
            key={at}
            aria-label={`Step ${at + 1}`}
            aria-current={at === step ? 'step' : undefined}
            disabled={at >= step}
            hitSlop={12}
            onPress={() => goTo(at)}
            style={styles.bar}
          >
            <Animated.View style={[styles.fill, { width: at < step ? '100%' : at === step ? width : 0 }]} />
          </Touchable>
        ))}
      </View>
      <View style={styles.stage}>
        <Animated.View style={{ transform: [{ translateX: slide }] }}>
          <SvgImage source={{ uri: picture }} style={styles.picture} />
          <TextComponent variant="DMSansMedium14" style={styles.caption}>
            {caption.map((piece, at) => (
              <TextComponent key={piece} style={at === 1 && styles.address}>
                {piece}
              </TextComponent>
            ))}
          </TextComponent>
        </Animated.View>
        <Touchable aria-label="Previous step" onPress={() => goTo(step - 1)} style={[styles.zone, styles.left]} />
        <Touchable aria-label="Next step" onPress={() => goTo(step + 1)} style={[styles.zone, styles.right]} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: 8 },
  bar: { flex: 1, height: 6, borderRadius: 3, backgroundColor: '#E6EEFE', overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 3, backgroundColor: ink.brand },
  stage: { overflow: 'hidden' },
  picture: { alignSelf: 'center', width: SIZES.width - 32, height: ((SIZES.width - 32) * 200) / 328 },
  caption: { alignSelf: 'center', width: '90%', minHeight: 54, marginTop: 16, textAlign: 'center', color: ink.text },
  address: { color: ink.brand },
  zone: { position: 'absolute', top: 0, bottom: 0, width: '55%' },
  left: { left: 0 },
  right: { right: 0 },
});
