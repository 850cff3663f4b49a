import type { HotLeadField } from '@/api/types/leads';
import { isBlank } from '@/common/rules/field';

/** By the names of their questions. */
export type Answers = Record<string, unknown>;

/** Whether the form may be sent: optional questions are to be answered too, and an open follow-up stands for its question. */
export const isComplete = (fields: HotLeadField[], answers: Answers) =>
  fields.every(({ fieldName, type, subQuestion }) => {
    const answer = answers[fieldName];
    if (subQuestion && answer) return !isBlank(answers[subQuestion.fieldName]);
    return type === 'boolean' || !isBlank(answer);
  });

/** The server's pattern, without anchors. A pattern that can't be read lets every text pass. */
function matches(pattern: string | undefined, text: string) {
  try {
    return new RegExp(pattern ?? '').test(text);
  } catch {
    return true;
  }
}

function isValid({ type, validation, option, multiAllowed }: HotLeadField, answer: unknown) {
  if (type === 'text') return matches(validation, String(answer));
  if (type !== 'dropdown' && type !== 'multi_select') return true;
  const chosen = multiAllowed && typeof answer === 'string' ? answer.split(',') : [answer];
  return chosen.every((each) => option?.some(({ value }) => value === each));
}

function messageFor(field: HotLeadField, answer: unknown) {
  const { name, type, optional, customErrors } = field;
  if (isBlank(answer)) {
    return optional || type === 'boolean' ? '' : customErrors?.blank || `${name} is required`;
  }
  if (isValid(field, answer)) return '';
  return customErrors?.invalid || `Please ${type === 'text' ? 'enter' : 'select'} the ${name}`;
}

/** The messages, by the names of their questions. A follow-up counts while its question has an answer. */
export function findErrors(fields: HotLeadField[], answers: Answers) {
  const asked = fields.flatMap((field) =>
    field.subQuestion && answers[field.fieldName] ? [field, field.subQuestion] : [field],
  );
  const errors = asked.map((field) => [field.fieldName, messageFor(field, answers[field.fieldName])] as const);
  return Object.fromEntries(errors.filter(([, message]) => message));
}
