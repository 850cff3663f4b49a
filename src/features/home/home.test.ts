/*
 * Checks the rules behind the home's list: which sections of a layout are drawn, at which scroll
 * offsets the quiz counts as in view, how long a linked section is handed on, and how rows get
 * stable keys. The layout comes from the store's own state, and the other tests use small made-up
 * inputs.
 */
import { renderHook } from '@testing-library/react-native';
import { keysOf } from '@/common/keysOf';
import { store } from '@/store';
import { drawnSections, QUIZ } from './homeSections';
import { isQuizInView } from './quizInView';
import { useLinkedSection } from './useLinkedSection';

test('a layout is drawn without the sections that the app does not know', () => {
  const sections = drawnSections(store.getState().homeState.layout).map(({ sectionName }) => sectionName);
  expect(sections).toHaveLength(11);
  expect(sections.indexOf(QUIZ)).toBe(2);
  expect(sections).not.toContain('sync_status');
  // A layout that isn't an array gives an empty list, so callers can map the result without a
  // check.
  expect(drawnSections(null)).toEqual([]);
});

test('the quiz is in view while all of it can be seen', () => {
  // It starts at 432 + 100 + 32 = 564.
  const place = {
    heights: new Map([
      [0, 432],
      [1, 100],
      [2, 300],
    ]),
    block: 2,
    windowHeight: 800,
  };
  const inView = (offset: number, heights = place.heights) => isQuizInView({ ...place, offset, heights });
  // The quiz ends at 564 + 300 = 864. Each pair of offsets lies on both sides of a limit, so whole
  // offsets from 125 to 603 count as in view.
  expect([124, 125, 603, 604].map((offset) => inView(offset))).toEqual([false, true, true, false]);
  // Not laid out yet: 389 high.
  const unmeasured = new Map([
    [0, 432],
    [1, 100],
  ]);
  // The assumed 389 is 89 more than the measured 300, so the lower limit moves by 89 as well, from
  // 125 to 214.
  expect([213, 214].map((offset) => inView(offset, unmeasured))).toEqual([false, true]);
});

test('the sections get what a link asked for once, and again with the next link', () => {
  const first = { section: 'google-auth' };
  const seen: string[] = [];
  const { rerender } = renderHook(
    ({ params, isLoading }: { params: { section?: string }; isLoading: boolean }) => {
      const section = useLinkedSection(params, isLoading);
      // Only changes are recorded. A render that gives the same section as the one before adds
      // nothing to `seen`.
      if (seen.at(-1) !== section) seen.push(section);
    },
    { initialProps: { params: first, isLoading: true } },
  );
  expect(seen).toEqual(['']);
  rerender({ params: first, isLoading: false });
  expect(seen).toEqual(['', 'google-auth']);
  rerender({ params: first, isLoading: true });
  rerender({ params: first, isLoading: false });
  expect(seen).toEqual(['', 'google-auth', '']);
  // A copy with the same content counts as a new link, because it is another object. The empty
  // string between two equal sections shows that the request was dropped before it was made again.
  rerender({ params: { ...first }, isLoading: false });
  rerender({ params: { ...first }, isLoading: false });
  expect(seen).toEqual(['', 'google-auth', '', 'google-auth', '', 'google-auth']);
});

test('a row keeps its key when others come before it, also beside one like it', () => {
  // The number counts equal names from the start and isn't the row's index, so 'motor' in front
  // leaves the other keys alone.
  expect(keysOf(['banner', 'quiz', 'banner'])).toEqual(['banner 1', 'quiz 1', 'banner 2']);
  expect(keysOf(['motor', 'banner', 'quiz', 'banner']).slice(1)).toEqual(['banner 1', 'quiz 1', 'banner 2']);
});
