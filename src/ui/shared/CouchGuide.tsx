import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { callTrackEvent } from '@/platform/analytics';
import { action, type CouchStepData, useAppDispatch, useAppSelector } from '@/store';
import { asyncUpdateSkipsAction } from '@/store/actions';
import { COLORS, FONTS } from '@/theme/theme';
import { ThemeButton } from '../buttons/ThemeButton';
import { Overlay } from '../Overlay';
import { useModelPriorityCheck } from '../useModelPriorityCheck';
import { couchPlacement, TIP } from './couchPlacement';

/** An element this close to the top or the bottom of the window has to be scrolled before the guide can mark it. */
export const MINIMUM_TOP_COUCH_PADDING = 150;
export const MINIMUM_BOTTOM_COUCH_PADDING = 60;

const { stateChange, reset } = action.couchAction;

/**
 * A tour over the screen in front: it darkens the window, draws one marked element above the dark, and explains it.
 * A screen starts it in `couchState`, and each marked element reports its place there.
 */
export function CouchGuide() {
  const couch = useAppSelector(({ couchState }) => couchState);
  const mayShow = useModelPriorityCheck('COUCH_GUIDE');
  const data = couch.stepsData?.[couch.elementId];
  const isShown =
    mayShow && couch.visible && couch.step < couch.totalStep && data && !couch.needScroll && !couch.needXScroll;
  return (
    isShown && (
      <Overlay layer="prompt">
        <Step key={couch.elementId} data={data} />
      </Overlay>
    )
  );
}

function Step({ data }: { data: CouchStepData }) {
  const dispatch = useAppDispatch();
  const { step, totalStep, stepElementArray } = useAppSelector(({ couchState }) => couchState);
  const app = useSafeAreaFrame();
  const [opacity] = useState(() => new Animated.Value(0));
  const isLast = step === totalStep - 1;
  const { isBelow, top, left, arrow } = couchPlacement(data, app);

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: 700, useNativeDriver: true });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  const end = (status: 'Skipped' | 'Completed') => {
    dispatch(reset());
    // After a failure, which the call has shown, the guide starts again at the next visit of its screen.
    asyncUpdateSkipsAction({ coachGuideFlowSync: true }).catch(() => undefined);
    callTrackEvent('Coach_guide', { Coach_guide_status: status });
  };
  const next = () => {
    if (isLast) end('Completed');
    else dispatch(stateChange({ step: step + 1, elementId: stepElementArray[step + 1] }));
  };

  return (
    <Animated.View style={[styles.mask, { opacity }]}>
      <View style={[styles.element, { left: data.x, top: data.y, width: data.width, height: data.height }]}>
        {data.topDesign as ReactNode}
      </View>
      <View style={[styles.tip, { left, top }]} role="dialog" aria-label={data.title}>
        <View style={[styles.card, isBelow && styles.cardBelow]}>
          <View style={[styles.arrow, { left: arrow, top: isBelow ? -6 : 142 }]} />
          <Text style={styles.title}>{data.title}</Text>
          <Text style={styles.content}>{data.content}</Text>
          <View style={styles.buttons}>
            {!isLast && <ThemeButton title="Skip" size="m" variant="outline" onPress={() => end('Skipped')} />}
            <ThemeButton title={isLast ? 'Finish' : 'Next'} size="m" variant="black" onPress={next} />
          </View>
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  element: { position: 'absolute', pointerEvents: 'none' },
  tip: { position: 'absolute', width: TIP.width, height: TIP.height },
  card: {
    height: TIP.cardHeight,
    padding: 12,
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
  },
  cardBelow: { marginTop: 10 },
  arrow: {
    position: 'absolute',
    width: 12,
    height: 12,
    backgroundColor: COLORS.whiteColor,
    transform: [{ rotate: '45deg' }],
  },
  title: { fontFamily: FONTS.plusJakartaSansBold, fontSize: 14, lineHeight: 20, color: COLORS.primaryText },
  content: {
    minHeight: 48,
    fontFamily: FONTS.plusJakartaSansSemiBold,
    fontSize: 12,
    lineHeight: 16,
    color: COLORS.primaryText,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 'auto' },
});
