import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pause, play } from '@/assets/icons';
import { useBackPress } from '@/navigation/back';
import type { AccessKeyRoutes } from '@/navigation/params/access-key';
import { Animation, type AnimationData, type AnimationHandle } from '@/platform/Animation';
import { ink } from '@/theme/ink';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { holdTouches } from '@/ui/touches';
import { useTopSpace } from '@/ui/useTopSpace';

const titles = ['What is policy share?', 'Why it is important?', 'How to share with family?'];
const PAUSE = 300;

interface AKHelpSlidesProps {
  route: { params?: AccessKeyRoutes['AKHelpSlides'] };
}

/** Explains in three short films what it is to share policies. */
export function AKHelpSlides({ route }: AKHelpSlidesProps) {
  const navigation = useNavigation();
  const top = useTopSpace();
  const { bottom } = useSafeAreaInsets();
  const scenes = useScenes();
  const { step: given, from = 'ShareAccesskey' } = route.params ?? {};
  const step = titles[Number(given)] ? Number(given) : 0;

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('AccessKey', { screen: from as 'ShareAccesskey' });
  };
  // The slides share one route, so that going back from the page doesn't lead through all of them.
  const goTo = (next: number) => {
    holdTouches();
    if (next < titles.length) navigation.setParams({ step: next } as never);
    else leave();
  };

  useBackPress(() => {
    if (step === 0) leave();
    else goTo(step - 1);
    return true;
  });

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <View style={styles.steps}>
        {titles.map((title, index) => (
          <Touchable
            key={title}
            aria-label={`Step ${index + 1}`}
            aria-current={index === step ? 'step' : undefined}
            hitSlop={{ top: 16, bottom: 16 }}
            disabled={index >= step}
            onPress={() => goTo(index)}
            style={[styles.step, index === step && styles.current]}
          />
        ))}
      </View>
      <SheetTitle title={titles[step]!} onClose={leave} />
      <View style={styles.stage}>
        <Touchable
          aria-label="Previous slide"
          disabled={step === 0}
          onPress={() => goTo(step - 1)}
          style={[styles.zone, styles.left]}
        />
        <Touchable aria-label="Next slide" onPress={() => goTo(step + 1)} style={[styles.zone, styles.right]} />
        <View style={styles.slide}>{scenes && <Film key={step} scene={scenes[step]!} />}</View>
      </View>
      <ThemeButtonNew title={step + 1 < titles.length ? 'Next' : 'Finish'} showArrow onPress={() => goTo(step + 1)} />
    </View>
  );
}

/** The film begins after a moment, and stops at its last frame. */
function Film({ scene }: { scene: AnimationData }) {
  const film = useRef<AnimationHandle>(null);
  const [state, setState] = useState<'waiting' | 'playing' | 'paused' | 'over'>('waiting');

  useEffect(() => {
    const timer = setTimeout(() => {
      film.current?.play();
      setState('playing');
    }, PAUSE);
    return () => clearTimeout(timer);
  }, []);

  const isPlaying = state === 'playing';
  const toggle = () => {
    if (isPlaying) film.current?.pause();
    else if (state === 'paused') film.current?.resume();
    else film.current?.play();
    setState(isPlaying ? 'paused' : 'playing');
  };

  return (
    <>
      <Animation
        ref={film}
        source={scene}
        autoPlay={false}
        loop={false}
        resizeMode="cover"
        onFinish={() => setState('over')}
        style={styles.film}
      />
      <Touchable aria-label={isPlaying ? 'Pause' : 'Play'} hitSlop={8} onPress={toggle} style={styles.control}>
        <SvgImage source={{ uri: (isPlaying ? pause : play)(ink.text) }} style={styles.icon} />
      </Touchable>
    </>
  );
}

/** The films are large, so they are loaded with this page only. */
function useScenes() {
  const [scenes, setScenes] = useState<AnimationData[]>();
  useEffect(() => {
    // Without the films the titles and buttons still work.
    import('./scenes').then((loaded) => setScenes(loaded.scenes)).catch(() => undefined);
  }, []);
  return scenes;
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingHorizontal: 16, backgroundColor: '#EFF3FF' },
  steps: { flexDirection: 'row', gap: 8 },
  step: { flex: 1, height: 4, borderRadius: 2, backgroundColor: '#C3D1FF' },
  current: { backgroundColor: ink.brand },
  stage: { flex: 1, alignItems: 'center' },
  zone: { position: 'absolute', top: 0, bottom: 0, width: '45%' },
  left: { left: 0 },
  right: { right: 0 },
  slide: {
    flex: 1,
    width: '80%',
    borderRadius: 24,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  film: { width: '100%', height: '100%', pointerEvents: 'none' },
  control: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 33,
    height: 33,
    borderRadius: 17,
    backgroundColor: ink.onDark,
    boxShadow: '0px 2px 8px rgba(13, 36, 107, 0.2)',
  },
  icon: { width: 16, height: 16 },
});
