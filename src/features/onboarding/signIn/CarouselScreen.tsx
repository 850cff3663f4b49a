import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import intro1 from '@/assets/onboarding/intro1.json';
import intro2 from '@/assets/onboarding/intro2.json';
import intro3 from '@/assets/onboarding/intro3.json';
import { now } from '@/common/clock';
import { Animation, type AnimationHandle } from '@/platform/Animation';
import { useAppSelector } from '@/store';
import { COLORS, SIZES } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { TextComponent } from '@/ui/TextComponent';
import { tellClick, tellVisit } from '../events';

const introSlides = [
  {
    id: 1,
    title: 'We know your insurance policies are scattered',
    lottieSource: intro1,
    eventScreenName: 'obsplashscreen1',
  },
  {
    id: 2,
    title: 'Let’s bring them together & build your insurance portfolio',
    lottieSource: intro2,
    eventScreenName: 'obsplashscreen2',
  },
  { id: 3, title: 'Unlock insurance benefits & gaps', lottieSource: intro3, eventScreenName: 'obsplashscreen3' },
];

/** The first thing that a new user sees: three slides that say what the app is for. */
export function CarouselScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top, bottom } = useSafeAreaInsets();
  const splashHiddenAt = useAppSelector(({ permissionState }) => permissionState.splashLottieHiddenTS);
  const [index, setIndex] = useState(0);
  const animation = useRef<AnimationHandle>(null);

  useEffect(() => {
    if (!isFocused) return;
    tellVisit(introSlides[0].eventScreenName);
    return () => setIndex(0);
  }, [isFocused]);

  // The stamp is written a second time when the splash has really gone: the first slide must not play beneath it.
  useEffect(() => {
    if (!isFocused || !splashHiddenAt) return;
    const player = animation.current;
    if (index > 0) {
      player?.play();
      return () => player?.reset();
    }
    const timer = setTimeout(() => player?.play(), Math.max(500 - (now() - splashHiddenAt), 50));
    return () => {
      clearTimeout(timer);
      player?.reset();
    };
  }, [isFocused, index, splashHiddenAt]);

  const { id, title, lottieSource, eventScreenName } = introSlides[index];
  const isLast = index === introSlides.length - 1;
  const buttonTitle = isLast ? 'Continue' : 'Next';

  const goOn = () => {
    tellClick(buttonTitle, eventScreenName, 'na');
    if (isLast) {
      navigation.navigate('UserSignUp');
      return;
    }
    setIndex(index + 1);
    tellVisit(introSlides[index + 1].eventScreenName);
  };

  return (
    <View style={[styles.page, { paddingTop: top + 20, paddingBottom: bottom + 24 }]}>
      <View style={styles.slide}>
        <Animation
          key={id}
          ref={animation}
          source={lottieSource}
          autoPlay={false}
          loop={false}
          style={styles.animation}
        />
        <TextComponent variant="DMSansSemiBold24" role="heading" aria-live="polite" style={styles.title}>
          {title}
        </TextComponent>
      </View>
      <OnboardButton title={buttonTitle} width={SIZES.width - 40} onPress={goOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: COLORS.whiteColor },
  slide: { flex: 1, justifyContent: 'center', width: '100%' },
  animation: { width: '100%' },
  // Three lines high: the longest title has them, and the others must not move the animation.
  title: { minHeight: 96, marginTop: 16, paddingHorizontal: 24, textAlign: 'center', color: COLORS.primaryText },
});
