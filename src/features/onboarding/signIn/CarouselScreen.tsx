import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logClick, logVisit } from '@/platform/events';
import { COLORS, SIZES } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { lazyUntilLoaded } from '@/ui/lazyUntilLoaded';
import { TextComponent } from '@/ui/TextComponent';
import { holdTouches } from '@/ui/touches';

const introSlides = [
  { title: 'We know your insurance policies are scattered', eventScreenName: 'obsplashscreen1' },
  {
    title: 'Let’s bring them together & build your insurance portfolio',
    eventScreenName: 'obsplashscreen2',
  },
  { title: 'Unlock insurance benefits & gaps', eventScreenName: 'obsplashscreen3' },
];

// This screen comes with the app's first code, what moves on it just after.
const IntroAnimation = lazyUntilLoaded(async () => (await import('./IntroAnimation')).IntroAnimation);

/** The first thing that a new user sees: three slides that say what the app is for. */
export function CarouselScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top, bottom } = useSafeAreaInsets();
  const [index, setIndex] = useState(0);

  useEffect(() => {
    if (!isFocused) return;
    logVisit(introSlides[0]!.eventScreenName);
    return () => setIndex(0);
  }, [isFocused]);

  const { title, eventScreenName } = introSlides[index]!;
  const isLast = index === introSlides.length - 1;
  const buttonTitle = isLast ? 'Continue' : 'Next';

  const goOn = () => {
    logClick(buttonTitle, eventScreenName, 'na');
    if (isLast) {
      navigation.navigate('UserSignUp');
      return;
    }
    // The second tap of a double tap must not skip a slide.
    holdTouches();
    setIndex(index + 1);
    logVisit(introSlides[index + 1]!.eventScreenName);
  };

  return (
    <View style={[styles.page, { paddingTop: top + 20, paddingBottom: bottom + 24 }]}>
      <View style={styles.slide}>
        <View style={styles.animation}>
          <Suspense fallback={null}>
            <IntroAnimation slide={index} isFocused={isFocused} />
          </Suspense>
        </View>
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
  // On a low screen it leaves the title its room.
  animation: { width: '100%', aspectRatio: 1, flexShrink: 1 },
  // Three lines high: the longest title has them, and the others must not move the animation.
  title: {
    flexShrink: 0,
    minHeight: 96,
    marginTop: 16,
    paddingHorizontal: 24,
    textAlign: 'center',
    color: COLORS.primaryText,
  },
});
