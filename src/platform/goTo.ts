import { AccessibilityInfo, type HostInstance } from 'react-native';

type Element = HostInstance['children'][number];

/** In the order in which they are read. */
function first(element: Element, isIt: (element: Element) => boolean): Element | undefined {
  if (isIt(element)) return element;
  for (const child of element.children) {
    const found = first(child, isIt);
    if (found) return found;
  }
  return undefined;
}

export const firstText = (element: Element) =>
  first(element, ({ nodeName, textContent }) => nodeName === 'RN:Paragraph' && !!textContent);

/** Takes the screen reader there. */
export const goTo = (element: Element) => AccessibilityInfo.sendAccessibilityEvent(element as HostInstance, 'focus');

/**
 * Takes the user to where a question is answered: into its field, for which the keyboard opens. A press on a button
 * leaves that open, and the reader doesn't follow into a field that has the focus already.
 */
export function goToAnswer(question: HostInstance) {
  const field = first(question, ({ nodeName }) => nodeName === 'RN:TextInput') as HostInstance | undefined;
  field?.focus();
  goTo(field ?? firstText(question) ?? question);
}
