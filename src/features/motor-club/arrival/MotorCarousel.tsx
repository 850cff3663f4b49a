import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { getStory1Xml, getStory2Xml, getStory3Xml, getStory4Xml, getStory5Xml } from '@/assets/payments/pictures';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const slides = [
  ['Navigate with confidence', 'Effortless insurance policy management', getStory1Xml()],
  ['Drive towards a cleaner future', 'Check & manage vehicle PUC', getStory4Xml()],
  ['Track and recharge FASTag', 'Seamless FASTag experience', getStory2Xml()],
  ['Stay free of traffic fines', 'Track and manage your vehicle challans', getStory3Xml()],
  ['Get help in case of an emergency', 'Receive immediate assistance in case of an emergency', getStory5Xml()],
] as const;

const PAUSE = 3_000;
const W = SIZES.width;

interface MotorCarouselProps {
  activeSlide: number;
  setActiveSlide: (index: number) => void;
}

/** What the club does, in five slides that turn by themselves. Behind the last one comes the first again. */
export function MotorCarousel({ activeSlide, setActiveSlide }: MotorCarouselProps) {
  const list = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const timer = setTimeout(() => list.current?.scrollTo({ x: (activeSlide + 1) * W, animated: true }), PAUSE);
    return () => clearTimeout(timer);
  }, [activeSlide]);

  const follow = (x: number) => {
    setActiveSlide(Math.round(x / W) % slides.length);
    if (x >= slides.length * W - 1) list.current?.scrollTo({ x: 0, animated: false });
  };

  return (
    <View style={styles.show}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {[...slides, slides[0]].map(([title, text, picture], index) => (
          <View key={index} aria-hidden={index !== activeSlide} style={styles.slide}>
            <View style={styles.frame}>
              <SvgImage source={{ uri: picture }} style={styles.picture} />
            </View>
            <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
              {title}
            </TextComponent>
            <TextComponent variant="DMSansRegular14" style={styles.text}>
              {text}
            </TextComponent>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {slides.map(([title], index) => (
          <View key={title} style={[styles.dot, index !== activeSlide && styles.faint]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  show: { flex: 1 },
  strip: { flexGrow: 0 },
  slide: { flexShrink: 1, width: W, alignItems: 'center', gap: 8 },
  // On a low screen it cuts the sky, and the texts stay whole.
  frame: { flexShrink: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  picture: { width: W, aspectRatio: 414 / 430 },
  title: { width: '80%', marginTop: 24, color: ink.text, textAlign: 'center' },
  text: { width: '80%', color: '#374257', textAlign: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 32 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: ink.text },
  faint: { opacity: 0.1 },
});
