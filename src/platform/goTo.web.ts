const CONTROLS = 'input, textarea, button, [tabindex="0"]';

/** Takes the focus there, and with it a browser's screen reader. */
export const goTo = (element: HTMLElement) => element.focus({ preventScroll: true });

/** Takes the user to where a question is answered. */
export function goToAnswer(question: HTMLElement) {
  const answer = question.querySelector('[aria-invalid="true"]') ?? question.querySelector(CONTROLS);
  if (answer) goTo(answer as HTMLElement);
}
