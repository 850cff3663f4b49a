import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { sliderKnob } from '@/assets/common/pictures';
import { stretch } from '@/platform/frame';
import { useAppSelector } from '@/store';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useSeenLoop } from '@/ui/useSeen';

const WIDTH = SIZES.width - 24;
/** Here the knob stands at the end of its track. */
const END = WIDTH - 66;
/** Let go beyond it, the knob goes on to the end. */
const MARK = WIDTH / 3;
/** A finger that moves less only taps. */
const SLACK = 10;

type SliderProps = {
  onDrag: () => void;
  /** Let go too early: the knob is back at the start. */
  onReturn: () => void;
  onSwipe: () => void;
};

/** A knob to be drawn to the end of its track. */
export function Slider(props: SliderProps) {
  const [offset] = useState(() => new Animated.Value(0));
  // The drag outlives a drawing: what it calls in the end belongs to the quiz that is on show then.
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  const [{ panHandlers, open }] = useState(() => {
    const glideTo = (toValue: number, onEnd?: () => void) =>
      Animated.timing(offset, {
        toValue,
        duration: 500,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: false,
      }).start(onEnd);

    let now = 0;
    let start = 0;
    let isHeld = false;
    offset.addListener(({ value }) => {
      now = value;
    });
    const goOn = () =>
      glideTo(END, () => {
        latest.current.onSwipe();
        // Without a quiz to answer the slider stays.
        glideTo(0);
      });
    const letGo = () => {
      if (!isHeld) return;
      isHeld = false;
      if (now > MARK) goOn();
      else glideTo(0, () => latest.current.onReturn());
    };
    const open = () => {
      latest.current.onDrag();
      goOn();
    };

    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant() {
        start = now;
        isHeld = false;
      },
      onPanResponderMove(_, { dx }) {
        if (!isHeld && Math.abs(dx) > SLACK) {
          isHeld = true;
          latest.current.onDrag();
        }
        if (isHeld) offset.setValue(Math.min(END, Math.max(0, start + dx / stretch())));
      },
      onPanResponderRelease: letGo,
      // The home may take a touch that moves up or down, until the knob is held.
      onPanResponderTerminationRequest: () => !isHeld,
      onPanResponderTerminate: letGo,
    });
    return { panHandlers, open };
  });

  // Screen readers press, and a keyboard has its keys. A tap, which is a click of its own, only touches the knob.
  const presses = {
    onClick: (event: object) => 'detail' in event && event.detail === 0 && open(),
    onKeyDown(event: { key?: string; preventDefault: () => void }) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      open();
    },
  };

  return (
    <View style={styles.frame}>
      <View style={styles.track}>
        <Hint />
        <Animated.View
          {...panHandlers}
          {...presses}
          accessible
          tabIndex={0}
          // Android's way to press it, and then that of iOS.
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={open}
          onAccessibilityTap={open}
          role="button"
          aria-label="Swipe to know"
          style={[styles.knob, { transform: [{ translateX: offset }] }]}
        >
          <SvgImage source={{ uri: sliderKnob }} style={styles.picture} />
        </Animated.View>
      </View>
    </View>
  );
}

/** Fades in again and again under the knob. */
function Hint() {
  const isOn = useAppSelector(({ staticData }) => staticData.swipeState);
  const [opacity] = useState(() => new Animated.Value(0));
  useSeenLoop(() =>
    Animated.timing(opacity, { toValue: 1, duration: 1500, useNativeDriver: true, isInteraction: false }),
  );
  if (!isOn) return null;
  return (
    <Animated.View style={[styles.hint, { opacity }]}>
      <TextComponent variant="PoppinBold14" style={styles.hintText}>
        Swipe to know
      </TextComponent>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    marginTop: 20,
    padding: 5,
    borderRadius: 32,
    backgroundColor: 'rgba(1, 9, 24, 0.12)',
  },
  track: { width: WIDTH - 10, padding: 4, borderRadius: 27, backgroundColor: 'rgba(1, 9, 24, 0.25)' },
  hint: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingLeft: 24 },
  hintText: { color: '#FFF' },
  // The browser must neither scroll the page under the finger nor select its texts.
  knob: { width: 48, height: 44, userSelect: 'none', touchAction: 'none' } as ViewStyle,
  picture: { width: 48, height: 44 },
});
