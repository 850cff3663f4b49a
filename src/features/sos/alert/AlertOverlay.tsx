import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing, StyleSheet, View } from 'react-native';
import { sending } from '@/assets/icons';
import { speak } from '@/platform/reader';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { FONTS, SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { checkCircle } from '@/ui/icons/line';
import { Overlay } from '@/ui/Overlay';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { type AlertStage, COUNTDOWN } from './raiseAlert';

interface AlertOverlayProps {
  stage: Exclude<AlertStage, 'idle'>;
  onClose: () => void;
}

/** Above all else, the app lock too: an alert that was raised by mistake can be cancelled without unlocking. */
export const AlertOverlay = ({ stage, onClose }: AlertOverlayProps) => (
  <Overlay layer="alert" onClose={onClose}>
    <View style={styles.veil}>
      {stage === 'preparing' || stage === 'counting' ? (
        <Countdown isRunning={stage === 'counting'} onCancel={onClose} />
      ) : (
        <Outcome isSent={stage === 'sent'} />
      )}
    </View>
  </Overlay>
);

const FIRST = 5;
const TICK = 1200;
const FADE = 500;

const LABEL = 'A message goes out to your emergency contacts in a few seconds, unless you press Cancel';

/** Stands in for the text until the server has sent it. */
const UNKNOWN = 'Your emergency contacts are told that you need help.';

interface CountdownProps {
  /** False while the message is on its way. */
  isRunning: boolean;
  onCancel: () => void;
}

function Countdown({ isRunning, onCancel }: CountdownProps) {
  const [count, setCount] = useState(FIRST);
  const [opacity] = useState(() => new Animated.Value(1));
  const [pulse] = useState(() => new Animated.Value(0));
  const message = useAppSelector(({ getSosMessage }) => getSosMessage.data);

  // A phone's reader says no label of a dialog.
  useEffect(() => speak(LABEL), []);
  useEffect(() => {
    if (!isRunning) return;
    const ticking = setInterval(() => setCount((last) => Math.max(0, last - 1)), TICK);
    const beat = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: TICK,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      });
    const beating = Animated.loop(Animated.sequence([beat(1), beat(0)]));
    const fading = Animated.timing(opacity, {
      toValue: 0,
      delay: COUNTDOWN - FADE,
      duration: FADE,
      useNativeDriver: true,
    });
    beating.start();
    fading.start();
    return () => {
      clearInterval(ticking);
      beating.stop();
      fading.stop();
    };
  }, [isRunning, opacity, pulse]);

  return (
    <Animated.View role="alertdialog" aria-label={LABEL} style={[styles.column, { opacity }]}>
      <View style={styles.box}>
        <TextComponent variant="DMSansBold12" style={styles.white}>
          {isRunning ? message || UNKNOWN : 'Preparing your message…'}
        </TextComponent>
        <View style={styles.row}>
          <SvgImage source={{ uri: sending(ink.brand) }} style={styles.icon} />
          <TextComponent variant="DMSansMedium12" style={styles.sending}>
            Sending message...
          </TextComponent>
          <ThemeButton
            title="Cancel"
            size="m"
            variant="blue-outline-new"
            textVariant="DMSansSemiBold12"
            onPress={onCancel}
          />
        </View>
      </View>
      <View style={styles.room}>
        <View style={styles.circle}>
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              styles.pulse,
              {
                opacity: pulse.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0.05] }),
                transform: [{ scale: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, WIDEST / CIRCLE] }) }],
              },
            ]}
          />
          <TextComponent role="timer" style={styles.count}>
            {count}
          </TextComponent>
        </View>
      </View>
    </Animated.View>
  );
}

const Outcome = ({ isSent }: { isSent: boolean }) => (
  <View style={[styles.pill, isSent && styles.sent]}>
    {isSent ? (
      <SvgImage source={{ uri: checkCircle(ink.onDark) }} style={styles.icon} />
    ) : (
      <ActivityIndicator size="small" color={ink.onDark} />
    )}
    <TextComponent role="alert" variant="DMSansBold12" style={styles.white}>
      {isSent ? 'Message sent to emergency contacts' : 'Sending message...'}
    </TextComponent>
  </View>
);

const CIRCLE = 180;
const WIDEST = 312;
const ORANGE = '#F0541E';

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', paddingTop: 100, backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  // A screen reader reads the message first, which is drawn below the number.
  column: { flexDirection: 'column-reverse', flexShrink: 1, alignItems: 'center', gap: 22, paddingBottom: 16 },
  // Shrinks on a low screen, so that "Cancel" stays in sight.
  room: { flexShrink: 1, justifyContent: 'center', height: WIDEST },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: ORANGE,
  },
  pulse: { zIndex: -1, borderRadius: CIRCLE / 2, backgroundColor: ORANGE },
  count: { fontFamily: FONTS.poppinsSemiBold, fontSize: 60, lineHeight: 72, color: ink.onDark },
  box: { zIndex: 1, gap: 12, width: SIZES.width - 32, padding: 16, borderRadius: 16, backgroundColor: '#010918' },
  white: { flexShrink: 1, color: ink.onDark },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    paddingLeft: 12,
    borderRadius: 20,
    backgroundColor: ink.onDark,
  },
  sending: { flex: 1, color: ink.text },
  icon: { width: 16, height: 16 },
  pill: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: SIZES.width - 100,
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: '#0D246B',
  },
  sent: { backgroundColor: '#087F4D' },
});
