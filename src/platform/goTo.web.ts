const CONTROLS = 'input, textarea, button, [tabindex="0"]';

/** Moves the focus to the element. A browser's screen reader follows. */
export const goTo = (element: HTMLElement) => element.focus({ preventScroll: true });

/** Takes the user to the answer of a question. */
export function goToAnswer(question: HTMLElement) {
  const answer = question.querySelector('[aria-invalid="true"]') ?? question.querySelector(CONTROLS);
  if (answer) goTo(answer as HTMLElement);
}
