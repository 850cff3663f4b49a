import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OnboardingAnswers, OnboardingQuestion } from '@/api/types/onboarding';
import { useBackPress } from '@/navigation/back';
import type { RootParamList } from '@/navigation/routes';
import { callTrackEvent } from '@/platform/analytics';
import { logVisit } from '@/platform/events';
import { onBoardQuestionApi, saveOnboardDetailsApi, store, useAppDispatch, useAppSelector } from '@/store';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { OnboardHeader } from '@/ui/onboardHeader/OnboardHeader';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useLoad } from '@/ui/useLoad';
import { givenAnswers } from '../givenAnswers';
import {
  answersOf,
  continueEvents,
  hasAnswers,
  hasMismatch,
  isDone,
  isSelected,
  pageToSave,
  placeOf,
  select,
  stepAt,
  valuesOf,
} from './answers';
import { CardComponent } from './CardComponent';
import { OptionRow } from './OptionRow';
import { Turn } from './Turn';

const COUNT_PLACE = 1;

const zooms = [
  ['Which active insurance(s) do you have', 'policyType'],
  ['How many policy(s) do you have', 'policyNumber'],
] as const;
const zoomOf = (title: string) => zooms.find(([start]) => title.includes(start))?.[1] ?? '';

/** Asks, one after the other, what insurance a new user has. */
export function DynamicQuestionRenderer({
  navigation,
}: NativeStackScreenProps<RootParamList, 'BuildPersonalizePortfolio'>) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const received = useAppSelector(({ onBoardQuestion }) => onBoardQuestion.data?.questions) ?? [];
  // Without them nothing can be asked.
  const questions = received.filter(({ name, title, options }) => name && title && options);
  const saved = useAppSelector(({ saveOnboardDetails }) => saveOnboardDetails.data);
  const isSavingAny = useAppSelector(({ saveOnboardDetails }) => saveOnboardDetails.isLoading);
  // Only for the first page: it loads again after a sign-in, and must not move a user who is further by then.
  const [index, setIndex] = useState(() => placeOf(store.getState().authState.nextPage));
  const [answers, setAnswers] = useState(() => answersOf(givenAnswers(store.getState())));
  const { dataStatus, retry } = useLoad(() => dispatch(onBoardQuestionApi()));
  // A user who has gone back meanwhile stays there.
  const [, run] = useBusy(index);
  const scroll = useRef<ScrollViewInstance>(null);

  const question = questions.at(index);
  const { progress, screenName } = stepAt(index);
  const isMismatch = index === COUNT_PLACE && hasMismatch(answers);

  useEffect(() => {
    if (screenName) logVisit(screenName);
  }, [screenName]);

  // The user's own choices are never written over.
  const seed = useEffectEvent((data: OnboardingAnswers) => {
    if (!hasAnswers(answers)) setAnswers(answersOf(data));
  });
  useEffect(() => {
    if (saved) seed(saved);
  }, [saved]);

  useEffect(() => {
    scroll.current?.scrollTo({ y: 0, animated: true });
  }, [index]);

  const goBack = () => {
    if (index === 0) return false;
    setIndex(index - 1);
    return true;
  };
  useBackPress(goBack);

  const save = (name: OnboardingQuestion['name']) => {
    for (const [event, attributes] of continueEvents(answers, index)) callTrackEvent(event, attributes);
    return dispatch(
      saveOnboardDetailsApi({
        mobileNumber: store.getState().authState.mobileNumber,
        dropPage: pageToSave(answers, index),
        question: name,
        answers: valuesOf(answers, name),
      }),
    );
  };

  /** A failed save stops nobody: the answer is held, and the next pages save more. */
  const goOn = () => {
    if (isDone(answers) || index >= questions.length - 1) navigation.navigate('UserDetailsSignUp');
    else setIndex(index + 1);
  };

  const isSingle = question?.type === 'policyCount';

  return (
    <View style={styles.page}>
      <OnboardHeader
        showArrow={index > 0 || navigation.canGoBack()}
        handleBack={() => goBack() || navigation.goBack()}
        progressValue={progress}
        showError={isMismatch}
        errorMessage="Policy count does not match with policy type"
        style={styles.header}
      />
      {!question ? (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      ) : (
        <ScrollView
          ref={scroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        >
          <CardComponent
            zoomType={zoomOf(question.title)}
            selectedOptions={answers.insuranceCategories.map(String)}
            policyNumber={answers.policyCount}
          />
          <Turn step={index} style={styles.question}>
            <TextComponent variant="DMSansSemiBold20" role="heading" aria-live="polite" style={styles.title}>
              {question.title}
            </TextComponent>
            {question.subTitle && (
              <TextComponent variant="DMSansMedium14" style={styles.subTitle}>
                {question.subTitle}
              </TextComponent>
            )}
            <View role={isSingle ? 'radiogroup' : 'group'} aria-label={question.title} style={styles.options}>
              {question.options?.map(({ value, label, icon }) => (
                <OptionRow
                  key={value}
                  label={label}
                  icon={isSingle ? undefined : icon}
                  isSingle={isSingle}
                  isSelected={isSelected(answers, question.name, value)}
                  onPress={() => setAnswers(select(answers, question, value))}
                />
              ))}
            </View>
          </Turn>
          <OnboardButton
            title="Continue"
            disabled={valuesOf(answers, question.name).length === 0}
            loading={isSavingAny}
            onPress={() => !isMismatch && run(() => save(question.name), { lead: goOn })}
          />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whiteColor },
  header: { paddingHorizontal: 16, paddingBottom: 16 },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  question: { flex: 1, marginTop: 20, marginBottom: 20 },
  title: { color: COLORS.primaryText },
  subTitle: { marginTop: 4, color: '#696F80' },
  options: { gap: 10, marginTop: 16 },
});
