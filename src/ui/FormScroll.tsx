import {
  createContext,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
  type ViewInstance,
} from 'react-native';
import { goToAnswer } from '@/platform/goTo';
import { useIsAboveKeyboard } from './AboveKeyboard';
import { placeOf } from './placeOf';

/** The questions that have a message now. */
const Wrong = createContext<Set<ViewInstance> | null>(null);

export interface FormHandle {
  /** Call it with the check that sets the messages, or after it. */
  showFirstError: () => void;
}

/** The free space above the question. */
const SPACE = 24;
/** The same above a field, for its label. */
const LABEL = 48;

/**
 * The scroll view of a form. `showFirstError()` brings the first question with a message into sight and takes the user
 * there, so that the button below neither looks nor sounds dead. While the keyboard is open, a tap on a button counts.
 */
export function FormScroll({ ref, children, ...props }: ScrollViewProps & { ref?: Ref<FormHandle> }) {
  const list = useRef<ScrollViewInstance>(null);
  const top = useRef<ViewInstance>(null);
  const [wrong] = useState(() => new Set<ViewInstance>());
  const [asked, setAsked] = useState(0);
  const isAboveKeyboard = useIsAboveKeyboard();
  useImperativeHandle(ref, () => ({ showFirstError: () => setAsked((last) => last + 1) }), []);

  useEffect(() => {
    if (!asked) return;
    const lead = async () => {
      const questions = [...wrong];
      if (!top.current || !questions.length) return;
      const start = await placeOf(top.current);
      const tops = (await Promise.all(questions.map(placeOf))).map(({ y }) => y);
      const place = Math.min(...tops);
      const first = questions[tops.indexOf(place)];
      if (first) goToAnswer(first);
      list.current?.scrollTo({ y: Math.max(0, place - start.y - SPACE), animated: true });
    };
    // By then the new messages are drawn, in a sheet too.
    const timer = setTimeout(() => void lead());
    return () => clearTimeout(timer);
  }, [asked, wrong]);

  // With an iPhone's keyboard the buttons below the form rise, and may take the place of the field. Android scrolls to it
  // by itself.
  useEffect(() => {
    if (!isAboveKeyboard) return;
    const showField = async () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (!field || !top.current || !list.current?.contains(field)) return;
      const [start, form, place] = [await placeOf(top.current), await placeOf(list.current), await placeOf(field)];
      const isInSight = place.y + place.height <= form.y + form.height;
      if (!isInSight) list.current?.scrollTo({ y: Math.max(0, place.y - start.y - LABEL), animated: true });
    };
    const shown = Keyboard.addListener('keyboardDidShow', () => void showField());
    return () => shown.remove();
  }, [isAboveKeyboard]);

  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets={!isAboveKeyboard}
      keyboardShouldPersistTaps="handled"
      {...props}
      style={[styles.form, props.style]}
      ref={list}
    >
      <View ref={top} style={styles.top} />
      <Wrong value={wrong}>{children}</Wrong>
    </ScrollView>
  );
}

/** For the view around a question and its message, as its `ref`. Outside a `FormScroll` it does nothing. */
export function useErrorMark(hasError: boolean) {
  const wrong = useContext(Wrong);
  const view = useRef<ViewInstance>(null);
  useLayoutEffect(() => {
    const mine = view.current;
    if (!hasError || !mine || !wrong) return;
    wrong.add(mine);
    return () => {
      wrong.delete(mine);
    };
  }, [hasError, wrong]);
  return view;
}

const styles = StyleSheet.create({
  /** On the shortest phones, the open keyboard rather covers the page's foot than the field. */
  form: { minHeight: 100 },
  top: { position: 'absolute', top: 0 },
});
