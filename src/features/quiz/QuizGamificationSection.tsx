import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { circleXml } from '@/assets/common/pictures';
import { quizHeader } from '@/assets/quiz/pictures';
import reveal from '@/assets/quiz/reveal.json';
import type { HomeSectionProps } from '@/features/home-sections';
import { Animation } from '@/platform/Animation';
import { callTrackEvent } from '@/platform/analytics';
import { SvgImage } from '@/ui/SvgImage';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { Countdown } from './Countdown';
import { AnsweredButtons, BuildButton } from './QuizButtons';
import { QuizPictures } from './QuizPictures';
import { Slider } from './Slider';
import { useQuizzes } from './useQuizzes';

export type QuizGamificationSectionProps = Pick<HomeSectionProps, 'toggleScroll'> & {
  /** The whole card can be seen: its countdown runs. */
  gamificationFocused: boolean;
};

/** One quiz after the other, each with a knob that uncovers its answer. */
export function QuizGamificationSection({ toggleScroll, gamificationFocused }: QuizGamificationSectionProps) {
  const navigation = useNavigation();
  const isFocused = useScreenFocus();
  const { progress, quiz, count, seconds, setRunning, endReveal, next, answer } = useQuizzes();
  const { isAnswered, answered, isRevealing, isRunning, countdown } = progress;
  const isKnown = isAnswered || Boolean(quiz && (quiz.isAnswered || answered.includes(quiz.quizId)));

  const build = () => {
    navigation.navigate('AddPolicy', { screen: 'Home', params: {} });
    callTrackEvent('Banner_clicked', { Sequence: quiz?.quizId, name: quiz?.quizName, Next: false });
    callTrackEvent('Add_policy_intent_HP', { Build_Portfolio_GB: true });
  };
  /** A drag sideways must not scroll the home, nor lose the quiz to the countdown. */
  const hold = (isHeld: boolean) => {
    toggleScroll(!isHeld);
    setRunning(!isHeld);
  };

  return (
    <LinearGradient colors={['#1E56FF', '#1136A6']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      <SvgImage source={{ uri: circleXml }} coverBack style={styles.rings} />
      <View style={styles.header}>
        <SvgImage source={{ uri: quizHeader }} style={styles.title} />
        <Countdown
          round={countdown}
          number={quiz?.quizId}
          count={count}
          seconds={seconds}
          isOn={isRunning}
          isAnswered={isAnswered}
          isRunning={isRunning && gamificationFocused && isFocused && !isAnswered}
          onToggle={() => setRunning(!isRunning)}
          onDone={next}
        />
      </View>
      {isRevealing ? (
        <Reveal onEnd={endReveal} />
      ) : (
        <>
          <QuizPictures
            key={`${quiz?.quizId} ${isKnown}`}
            links={isKnown ? quiz?.answeredImageLinksV1 : quiz?.unAnsweredImageLinksV1}
            isAnswer={isKnown}
            name={quiz?.quizName}
          />
          {isAnswered ? (
            <AnsweredButtons onBuild={build} onNext={next} />
          ) : isKnown ? (
            <BuildButton onBuild={build} />
          ) : (
            <Slider
              onDrag={() => hold(true)}
              onReturn={() => hold(false)}
              onSwipe={() => {
                toggleScroll(true);
                void answer();
              }}
            />
          )}
        </>
      )}
    </LinearGradient>
  );
}

/** A second of confetti. It ends also where the player doesn't say so. */
function Reveal({ onEnd }: { onEnd: () => void }) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(() => end(), 2000);
    return () => clearTimeout(timer);
  }, []);
  return <Animation source={reveal} loop={false} speed={3} onFinish={onEnd} style={styles.reveal} />;
}

const styles = StyleSheet.create({
  card: {
    minHeight: 350,
    gap: 20,
    paddingVertical: 20,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    overflow: 'hidden',
  },
  rings: { position: 'absolute', bottom: 0, left: 0, width: 246, height: 225 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 12 },
  title: { width: 164, height: 42 },
  // As high as what it hides.
  reveal: { width: '100%', height: 271 },
});
