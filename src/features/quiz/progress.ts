import type { Quiz } from '@/api/types/home';

/** Where the user is among the quizzes. The server's list stays as it came. */
export interface QuizProgress {
  index: number;
  /** The quiz on show has just been answered. This holds until the next quiz, whatever the server sends. */
  isAnswered: boolean;
  /** Every quiz that was answered here: a list that is on its way may not know of it yet. */
  answered: readonly number[];
  isRevealing: boolean;
  /** The countdown may run. */
  isRunning: boolean;
  /** Each change begins the countdown anew. */
  countdown: number;
}

export type QuizStep =
  | { type: 'next'; count: number }
  | { type: 'answer'; quizId: number }
  | { type: 'revealed' }
  | { type: 'run'; isRunning: boolean };

export const atStart: QuizProgress = {
  index: 0,
  isAnswered: false,
  answered: [],
  isRevealing: false,
  isRunning: true,
  countdown: 0,
};

export function takeStep(now: QuizProgress, step: QuizStep): QuizProgress {
  switch (step.type) {
    case 'next':
      return {
        ...now,
        index: step.count ? (now.index + 1) % step.count : now.index,
        isAnswered: false,
        isRevealing: false,
        isRunning: true,
        countdown: now.countdown + 1,
      };
    case 'answer':
      return {
        ...now,
        isAnswered: true,
        answered: [...now.answered, step.quizId],
        isRevealing: true,
        isRunning: false,
        countdown: now.countdown + 1,
      };
    case 'revealed':
      return { ...now, isRevealing: false };
    case 'run':
      return { ...now, isRunning: step.isRunning };
  }
}

/** A new list may be shorter than the old list. */
export const quizOnShow = (quizzes: readonly Quiz[], { index }: QuizProgress): Quiz | undefined =>
  quizzes[index % Math.max(quizzes.length, 1)];
