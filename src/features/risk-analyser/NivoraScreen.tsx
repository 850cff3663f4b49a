import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import type { RootParamList } from '@/navigation/routes';
import { logClick, logVisit } from '@/platform/events';
import { dataFor, store, useAppSelector } from '@/store';
import { hasSignedUp } from '@/store/slices/auth';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { OnboardHeader } from '@/ui/onboardHeader/OnboardHeader';
import { TextComponent } from '@/ui/TextComponent';
import { holdTouches } from '@/ui/touches';
import { useBusy } from '@/ui/useBusy';
import { NivoraLoaderModal } from './NivoraLoader';
import { AmountQuestion } from './questions/AmountQuestion';
import {
  type Answers,
  ageText,
  fullRequest,
  noAnswers,
  type QuestionProps,
  shortRequest,
  skippedRequest,
} from './questions/answers';
import { Explanation } from './questions/Explanation';
import { answerText, logFullAnswers, logShortAnswers, logSignUp } from './questions/events';
import { FamilyHealthQuestion } from './questions/FamilyHealthQuestion';
import { FamilyQuestion } from './questions/FamilyQuestion';
import { HealthQuestion } from './questions/HealthQuestion';
import { HouseTypeQuestion } from './questions/HouseTypeQuestion';
import { Landing } from './questions/Landing';
import { OccupationQuestion } from './questions/OccupationQuestion';
import { fullSteps, isAnswered, LANDING, numberError, type Step, shortSteps } from './questions/steps';
import { useCalculation } from './questions/useCalculation';
import { savePage } from './signUpPage';

/** The sign-up goes on with the question at which it stopped. */
const firstStep = () => Number(/^RiskAnalyser_Q([1-5])$/.exec(store.getState().authState.nextPage ?? '')?.[1] ?? 0);

const choices = {
  family: FamilyQuestion,
  health: HealthQuestion,
  familyHealth: FamilyHealthQuestion,
  occupationId: OccupationQuestion,
  houseType: HouseTypeQuestion,
};

type Props = NativeStackScreenProps<RootParamList, 'NivoraScreen'>;

/** Asks what the user has to protect: in short during the sign-up, and in full from the home. */
export const NivoraScreen = (props: Props) => (
  // A link may ask for the others while these are open.
  <Questionnaire key={props.route.params?.fromOB ? 'full' : 'short'} {...props} />
);

function Questionnaire({ navigation, route }: Props) {
  const { bottom } = useSafeAreaInsets();
  /** The route's parameter says the opposite of its name: it is set when the app opens the questions, not the sign-up. */
  const fromOb = !route.params?.fromOB;
  const [index, setIndex] = useState(() => (fromOb ? firstStep() : 0));
  const [answers, setAnswers] = useState<Answers>(() =>
    fromOb ? noAnswers : { ...noAnswers, age: ageText(store.getState().authState.userDetails?.dob) },
  );
  const [error, setError] = useState('');
  const { isWaiting, calculate, drop } = useCalculation();
  const [isLeaving, runLeave] = useBusy();
  const scroll = useRef<ScrollViewInstance>(null);

  const steps = fromOb ? shortSteps : fullSteps(answers);
  const step = steps[index]!;
  const { question } = step;
  const isLanding = fromOb && index === 0;
  /** From a list that is longer than the page: what was picked is explained beneath it. */
  const isPicked = question === 'occupationId';
  const isPlaceKnown = useAppSelector(({ getAddrees }) => dataFor(getAddrees, answers.pincode)?.message === 'Success');
  const canGoOn = isAnswered(question, answers) && (question !== 'pincode' || isPlaceKnown);

  useEffect(() => {
    logVisit(step.event);
    scroll.current?.scrollTo({ y: 0, animated: false });
  }, [step.event]);

  const answer: QuestionProps['onAnswer'] = (given) => {
    drop();
    setError('');
    setAnswers((before) => ({ ...before, ...given }));
  };

  /** The report doesn't open if the user has closed the loader and gone to another question. */
  const show = (place: number) => {
    // A second tap would pass over a question.
    holdTouches();
    drop();
    setIndex(place);
  };

  const goBack = () => {
    setError('');
    if (index > 0) show(index - 1);
    else if (!fromOb && hasSignedUp(store.getState().authState)) {
      navigation.navigate('Dashboard', { screen: 'DashboardHome' });
    } else if (navigation.canGoBack()) {
      // A link has opened it above another page: in the sign-up itself nothing lies beneath.
      navigation.goBack();
    } else if (!fromOb) navigation.setParams({ fromOB: undefined });
    // The sign-up can't be left by going back.
    return true;
  };
  useBackPress(goBack);

  const send = () => {
    if (fromOb) {
      return calculate({
        request: shortRequest(answers),
        save: () => savePage('RiskAnalyser_Q5'),
        open: () => navigation.replace('NivoraReportOnboard'),
      });
    }
    return calculate({
      request: fullRequest(answers),
      // The report may have sent the user here.
      open: () => navigation.popTo('NivoraReportOnboard', { fromOB: true }),
    });
  };

  const goOn = () => {
    const message = numberError(question, answers);
    setError(message);
    if (message) return;
    if (isLanding) setAnswers(noAnswers);
    if (index < steps.length - 1) return show(index + 1);
    // After a restart at the last question the answers before it are missing.
    const open = steps.findIndex((other) => !isAnswered(other.question, answers));
    if (open < 0) void send();
    else show(open);
  };

  const skip = () =>
    calculate({
      request: skippedRequest,
      save: () => savePage('Nivora_Report_Page'),
      open: () => navigation.replace('LeadReport'),
    });

  const leave = () => runLeave(() => savePage('HomePage'), { leave: openHome });

  const press = (button: string, action: () => unknown) => () => {
    void action();
    const occupations = store.getState().getOccupations.data?.data;
    logClick(button, step.event, answerText(question, answers, occupations));
    if (fromOb) logShortAnswers(answers);
    else logFullAnswers(answers, occupations);
    if (isLanding) logSignUp();
  };

  return (
    <AboveKeyboard style={styles.page}>
      {!isLanding && (
        <OnboardHeader
          showProgress={false}
          showNivora
          activeStep={index}
          fromOb={fromOb}
          nivoraData={{ houseDetails: answers }}
          handleBack={goBack}
          style={styles.header}
        />
      )}
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {isLanding ? (
          <Landing />
        ) : (
          <>
            <View style={styles.titles}>
              <TextComponent variant="DMSansSemiBold20" role="heading" aria-live="polite" style={{ color: ink.text }}>
                {step.title}
              </TextComponent>
              {step.subtitle && (
                <TextComponent variant="DMSansMedium14" style={{ color: ink.muted }}>
                  {step.subtitle}
                </TextComponent>
              )}
            </View>
            <QuestionBody
              key={question}
              step={step}
              answers={answers}
              onAnswer={answer}
              error={error}
              fromOb={fromOb}
            />
            {!fromOb && !isPicked && <Explanation question={question} answers={answers} />}
          </>
        )}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        {isPicked && <Explanation question={question} answers={answers} />}
        <OnboardButton title={step.button} disabled={!canGoOn} onPress={press(step.button, goOn)} />
        {isLanding && (
          <>
            <OnboardButton
              title={LANDING.skip}
              variant="outlined"
              loading={isWaiting}
              loaderColor={ink.brand}
              onPress={press(LANDING.skip, skip)}
            />
            <OnboardButton
              title={LANDING.leave}
              variant="nocover"
              loading={isLeaving}
              loaderColor={ink.brand}
              onPress={press(LANDING.leave, leave)}
            />
          </>
        )}
      </View>
      <NivoraLoaderModal visible={isWaiting} onClose={drop} />
    </AboveKeyboard>
  );
}

interface QuestionBodyProps extends QuestionProps {
  step: Step;
  error: string;
  fromOb: boolean;
}

function QuestionBody({ step, error, fromOb, ...props }: QuestionBodyProps) {
  const { question, ranges } = step;
  if (!question) return null;
  if (question in choices) {
    const Choice = choices[question as keyof typeof choices];
    return <Choice {...props} />;
  }
  return (
    <AmountQuestion
      {...props}
      question={question as Exclude<typeof question, keyof typeof choices>}
      ranges={ranges}
      error={error}
      opensKeyboard={!fromOb && question !== 'age'}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  header: { paddingHorizontal: 16, paddingBottom: 16 },
  content: { flexGrow: 1, gap: 24, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  titles: { gap: 4 },
  footer: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
});
