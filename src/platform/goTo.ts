import { AccessibilityInfo, type HostInstance } from 'react-native';

type Element = HostInstance['children'][number];

/** The first match in the order in which a screen reader reads. */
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

/** Moves the screen reader to the element. */
export const goTo = (element: Element) => AccessibilityInfo.sendAccessibilityEvent(element as HostInstance, 'focus');

/**
 * Takes the user to the answer of a question. If that is a field, the keyboard opens. The screen reader is moved as
 * well, because it doesn't follow if the field has kept the focus through a press on a button.
 */
export function goToAnswer(question: HostInstance) {
  const field = first(question, ({ nodeName }) => nodeName === 'RN:TextInput') as HostInstance | undefined;
  field?.focus();
  goTo(field ?? firstText(question) ?? question);
}
