import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { heroImgXml1, heroImgXml2, heroImgXml3, heroImgXml4 } from '@/assets/sos/pictures';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { useSeen } from '@/ui/useSeen';

const pictures = [heroImgXml1(), heroImgXml2(), heroImgXml3(), heroImgXml4()];

const PAUSE = 4000;
const FADE = 500;

/** Shows one picture after the other while they are in sight. */
export function HeroPictures() {
  const [index, setIndex] = useState(0);
  const [opacity] = useState(() => new Animated.Value(0));

  const isSeen = useSeen();
  useEffect(() => {
    if (!isSeen) return;
    const fade = (toValue: number, delay = 0) =>
      Animated.timing(opacity, { toValue, delay, duration: FADE, useNativeDriver: true });
    const fading = Animated.sequence([fade(1), fade(0, PAUSE - FADE)]);
    fading.start(({ finished }) => finished && setIndex((last) => (last + 1) % pictures.length));
    return () => fading.stop();
  }, [isSeen, index, opacity]);

  return (
    <Animated.View style={[styles.picture, { opacity }]}>
      <SvgImage source={{ uri: pictures[index] }} coverBack style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ picture: { width: SIZES.width, height: 260 } });
