import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { postQuizData } from '@/api';
import { givenPeriod } from '@/common/period';
import { callTrackEvent } from '@/platform/analytics';
import { getQuizDataApi, useAppDispatch, useAppSelector } from '@/store';
import { isStale } from '@/store/hooks';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { atStart, quizOnShow, takeStep } from './progress';

/** The quizzes, the quiz on show, and its actions. */
export function useQuizzes() {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const stored = useAppSelector(({ getQuizData }) => getQuizData.data);
  const lastLoaded = useAppSelector(({ getQuizData }) => getQuizData.lastTimeLoaded);
  const modelLoaded = useAppSelector(({ homeState }) => homeState.lastDashboardLoaded);
  const layoutLoaded = useAppSelector(({ homeState }) => homeState.lastLayoutLoaded);
  // A failed load empties the store; the quizzes go on with what they have.
  const [held, setHeld] = useState(stored);
  if (stored && stored !== held) setHeld(stored);
  const [progress, step] = useReducer(takeStep, atStart);
  /** Answers that the server hasn't taken yet. */
  const unsent = useRef(new Set<number>());

  const quizzes = held?.quizDetails ?? [];
  const quiz = quizOnShow(quizzes, progress);
  const load = () => void dispatch(getQuizDataApi());

  const loadStale = useEffectEvent(() => {
    if (isStale(lastLoaded, 300_000)) load();
  });
  // The emergency screens have a second home. Only the home in front loads and counts.
  useEffect(() => {
    if (isFocused) loadStale();
  }, [isFocused, modelLoaded, layoutLoaded]);
  useEffect(() => step({ type: 'run', isRunning: isFocused }), [isFocused]);

  const send = async (quizId: number) => {
    unsent.current.add(quizId);
    const reply = await postQuizData(quizId);
    if (reply.status === 200) unsent.current.delete(quizId);
  };

  return {
    progress,
    quiz,
    count: quizzes.length,
    seconds: held?.timerDurationSec && givenPeriod(held.timerDurationSec, 0),
    setRunning: (isRunning: boolean) => step({ type: 'run', isRunning }),
    endReveal: () => step({ type: 'revealed' }),

    next() {
      step({ type: 'next', count: quizzes.length });
      for (const quizId of unsent.current) void send(quizId);
      load();
      callTrackEvent('Banner_clicked', { Sequence: quiz?.quizId, name: quiz?.quizName, Next: true });
    },

    async answer() {
      if (!quiz) return step({ type: 'run', isRunning: true });
      const { quizId, quizName } = quiz;
      step({ type: 'answer', quizId });
      await send(quizId);
      callTrackEvent('Banner_swiped', { Sequence: quizId, name: quizName });
    },
  };
}
