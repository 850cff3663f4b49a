import type { SosChatOption, SosChatScript, SosFollowUpQuestion } from '@/api/types/sos';

export interface Talk {
  category?: SosChatOption;
  question?: SosFollowUpQuestion;
  /** What was filed below "Others". */
  filed?: string;
}

const replyOf = ({ response, response1 }: SosChatOption | SosFollowUpQuestion) => response || response1 || '';

/** The bubbles: the assistant's and the user's by turns, so that a missing reply is an empty one. */
export const linesOf = ({ welcomeMessage = '', options }: SosChatScript, { category, question, filed }: Talk) => [
  welcomeMessage,
  ...(category ? [category.optionName, replyOf(category)] : []),
  ...(question ? [question.question, replyOf(question)] : []),
  // The thanks stand there for every category.
  ...(filed ? [filed, options?.[2]?.followUpQuestions?.[2]?.finalResponse ?? ''] : []),
];
