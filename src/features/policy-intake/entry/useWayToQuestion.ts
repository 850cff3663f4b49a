import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** A question that is wrong may stand far above the button: the page goes there. */
export function useWayToQuestion() {
  const page = useRef<ScrollView>(null);
  const form = useRef(0);
  const questions = useRef<Record<string, number>>({});
  return {
    page,
    onForm: ({ nativeEvent }: LayoutChangeEvent) => {
      form.current = nativeEvent.layout.y;
    },
    onQuestion: (name: string, y: number) => {
      questions.current[name] = y;
    },
    show: (names: string[]) => {
      const first = Math.min(...names.map((name) => questions.current[name] ?? 0));
      page.current?.scrollTo({ y: form.current + first - 12, animated: true });
    },
  };
}
