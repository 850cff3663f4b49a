import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { bannerGround } from '@/assets/common/pictures';
import { calculateBanner, portfolioBanner } from '@/assets/portfolio/pictures';
import { carouselDataValue, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { FocusFade } from '@/ui/FocusFade';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const PERIOD = 3000;
/** From one banner to the next. */
const LENGTH = SIZES.width - 38;

/** The banners that the reply to the booking switches on. Two banners take turns. */
export function Carousel() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const booked = useAppSelector(({ bookSlot }) => bookSlot.data);
  const strip = useRef<ScrollViewInstance>(null);
  const [shown, setShown] = useState(0);
  useEffect(() => void dispatch(carouselDataValue()), [dispatch]);

  const banners = [
    booked?.showNivoraBanner && {
      title: 'Know if your existing insurance cover is less, more or just perfect',
      button: 'Calculate now',
      picture: calculateBanner,
      open: () => navigation.navigate('NivoraScreen', { fromOB: true }),
    },
    booked?.showAddInsuranceBanner && {
      title: 'Access your personalized insurance portfolio',
      button: 'Add policy',
      picture: portfolioBanner,
      open: () => navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId: null } }),
    },
  ].filter((banner) => !!banner);

  const count = banners.length;
  useEffect(() => {
    if (count < 2) return;
    const timer = setTimeout(() => {
      strip.current?.scrollTo({ x: ((shown + 1) % count) * LENGTH, animated: true });
    }, PERIOD);
    return () => clearTimeout(timer);
  }, [shown, count]);

  if (count === 0) return null;
  const width = SIZES.width - (count > 1 ? 50 : 32);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={LENGTH}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setShown(Math.min(count - 1, Math.round(nativeEvent.contentOffset.x / LENGTH)))}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {banners.map(({ title, button, picture, open }) => (
        <View key={title} style={[styles.banner, { width }]}>
          <SvgImage source={{ uri: bannerGround() }} style={StyleSheet.absoluteFill} />
          <SvgImage source={{ uri: picture }} style={styles.picture} />
          <FocusFade style={styles.texts}>
            <TextComponent variant="DMSansExtraBold12" style={styles.title}>
              {title}
            </TextComponent>
            <Touchable hitSlop={6} onPress={open} style={styles.button}>
              <TextComponent variant="DMSansSemiBold12" style={styles.buttonText}>
                {button}
              </TextComponent>
            </Touchable>
          </FocusFade>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // From edge to edge of the page.
  strip: { marginHorizontal: -16, marginTop: 12 },
  content: { gap: 12, paddingHorizontal: 16 },
  banner: { height: 121, overflow: 'hidden', borderRadius: 16, backgroundColor: ink.brand },
  picture: { width: 108, height: 121 },
  texts: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: '60%',
    justifyContent: 'center',
    gap: 12,
    paddingRight: 12,
  },
  title: { color: ink.onDark },
  button: {
    alignSelf: 'flex-start',
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#FFF',
  },
  buttonText: { color: ink.brand },
});
