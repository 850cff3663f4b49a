import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { action, type CouchStepData, useAppDispatch, useAppSelector } from '@/store';
import { MINIMUM_BOTTOM_COUCH_PADDING, MINIMUM_TOP_COUCH_PADDING } from '@/ui/shared/CouchGuide';

const { stateChange, reset } = action.couchAction;
/** More than the guide needs, so that the element doesn't end up at the edge again. */
const AIR = 10;

interface TourOptions {
  /** The elements, in their order. */
  steps: string[];
  /** The data that decides about the steps has come, and nothing covers the screen. */
  mayStart: boolean;
  /** Brings what stands at `y` of the app to `target`. */
  scroll: (y: number, target: number) => void;
}

/**
 * Starts the tour over the cards for a user who hasn't seen it. Returns whether the tour is still to come: sheets that
 * open by themselves wait for its end.
 */
export function useTour({ steps, mayStart, scroll }: TourOptions) {
  const dispatch = useAppDispatch();
  const { height: bottom } = useSafeAreaFrame();
  const isDone = useAppSelector(({ authState }) => !!authState.coachGuideFlowSync);
  const [hasStarted, setHasStarted] = useState(false);
  const isDue = mayStart && !isDone;
  const first = steps[0];

  const start = useEffectEvent(() => {
    const places = { step: 0, totalStep: steps.length, stepElementArray: steps, elementId: steps[0], stepsData: {} };
    dispatch(stateChange({ visible: true, needScroll: false, ...places }));
    setHasStarted(true);
  });
  useEffect(() => {
    if (!isDue || !first) return;
    const timer = setTimeout(start, 1000);
    return () => {
      clearTimeout(timer);
      dispatch(reset());
      setHasStarted(false);
    };
  }, [dispatch, isDue, first]);

  const elementId = useAppSelector(({ couchState }) => couchState.elementId);
  const isScrolling = useAppSelector(({ couchState }) => couchState.visible && couchState.needScroll);
  const element = useAppSelector(({ couchState }) => couchState.stepsData[couchState.elementId]);
  const show = useEffectEvent(({ y, height }: CouchStepData) => {
    const lowest = bottom - MINIMUM_BOTTOM_COUCH_PADDING - AIR - height;
    scroll(y, Math.max(lowest < y ? lowest : 0, MINIMUM_TOP_COUCH_PADDING + AIR));
  });
  const isPlaced = !!element;
  useEffect(() => {
    if (!hasStarted || !isScrolling || !elementId) return;
    if (isPlaced && element) show(element);
    const timer = setTimeout(() => dispatch(stateChange({ needScroll: false })), 500);
    return () => clearTimeout(timer);
  }, [dispatch, hasStarted, isScrolling, elementId, isPlaced]);

  return !isDone && !hasStarted;
}
