import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scoreCharm, scoreInvitation } from '@/assets/credit/pictures';
import scoreSpark from '@/assets/credit/scoreSpark.json';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { getCreditScoreMainAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { Skeleton } from '@/ui/Skeleton';
import { SvgImage } from '@/ui/SvgImage';
import { handleDowntimeCheck } from '@/ui/shared/downtime';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useCouchStep } from '@/ui/useCouchStep';
import { CreditScoreIndicator, type ScoreProps } from './CreditScoreIndicator';
import { CreditScoreText } from './CreditScoreText';

interface CreditScoreHomePageCardProps {
  /** Called with the text about an outage of the service, just before `toggleDownTimeModal`. */
  setDowntimeContent: (content: string) => void;
  /** Opens the host's outage sheet. The host closes it. */
  toggleDownTimeModal: () => void;
}

const ScoreFace = (score: ScoreProps) => (
  <View style={styles.face}>
    <View style={styles.top}>
      <View style={styles.score}>
        <CreditScoreText {...score} />
      </View>
      <View style={styles.charmPlace}>
        <SvgImage source={{ uri: scoreCharm }} style={styles.charm} />
      </View>
    </View>
    <View style={styles.gauge}>
      <CreditScoreIndicator {...score} arrowBottom={{ android: 25, ios: 15 }} />
    </View>
    <View style={styles.pill}>
      <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.dark}>
        View score details
      </TextComponent>
    </View>
  </View>
);

const Invitation = ({ children }: { children: ReactNode }) => (
  <View style={[styles.face, styles.night]}>
    <SvgImage source={{ uri: scoreInvitation }} style={styles.ground} />
    <View style={styles.texts}>
      <SeenAnimation source={scoreSpark} style={styles.spark} />
      <TextComponent variant="DMSansSemiBold16" numberOfLines={1} style={styles.white}>
        Credit Score
      </TextComponent>
      <TextComponent variant="DMSansMedium12" numberOfLines={2} style={[styles.white, styles.line]}>
        Check your Credit Score for FREE
      </TextComponent>
    </View>
    {children}
  </View>
);

/** Leads to the user's credit score, or to fetching it. */
export function CreditScoreHomePageCard({ setDowntimeContent, toggleDownTimeModal }: CreditScoreHomePageCardProps) {
  const navigation = useNavigation();
  const { creditScore, creditScoreComment } =
    useAppSelector(({ creditScoreState }) => creditScoreState.creditData) ?? {};
  const downtime = useAppSelector(({ AuthCheck }) => AuthCheck.data?.data?.downtime);
  const [isLoading, run] = useBusy();
  const [hasAsked, setHasAsked] = useState(!!creditScore);

  const load = useEffectEvent(() => {
    if (creditScore) return;
    // After a failure, which the call has shown, the card invites the user to fetch the score.
    void run(() => getCreditScoreMainAsyncAction().catch(() => undefined), { show: () => setHasAsked(true) });
  });
  useEffect(() => load(), []);

  const open = () => {
    if (isLoading) return;
    if (creditScore) return navigation.navigate('CreditScore', { screen: 'CreditScoreHome' });
    callTrackEvent('CS_fetch_intent', { CS_fetch_intent: 'CS_fetch_intent' });
    navigation.navigate('CreditScore', { screen: 'Pan' });
  };
  const press = () =>
    handleDowntimeCheck(
      downtime,
      'experian',
      (content) => {
        setDowntimeContent(content);
        toggleDownTimeModal();
      },
      open,
    );

  const face = () => {
    if (isLoading || !hasAsked) return <Skeleton />;
    if (creditScore) return <ScoreFace creditScore={creditScore} creditScoreComment={creditScoreComment} />;
    return (
      <Invitation>
        <ThemeButton title="Get score now" variant="outline" size="m" width="100%" inactive />
      </Invitation>
    );
  };
  const isWaiting = isLoading || !hasAsked;
  /** What it says has no words for the figure. */
  const label = creditScore ? `Credit score ${creditScore} ${creditScoreComment ?? ''} View score details` : undefined;
  const place = useCouchStep('credit_score', {
    title: 'Credit Score',
    content: "See your credit score instantly. Know where you stand financially. It's that easy!",
    copy: <View style={[styles.card, styles.copy]}>{face()}</View>,
  });

  return (
    <View ref={place}>
      <Touchable aria-label={isWaiting ? 'Credit score' : label} onPress={press} style={styles.card}>
        {face()}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: 8 / 11,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 16,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  copy: { borderWidth: 0 },
  face: { flex: 1, justifyContent: 'space-between', padding: 12 },
  top: { flexDirection: 'row' },
  score: { flex: 1.2 },
  charmPlace: { flex: 1, alignItems: 'flex-end' },
  charm: { width: '100%', maxWidth: 56, aspectRatio: 1 },
  gauge: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // On the narrowest phones the card is too low for the whole of it.
    transform: [{ scale: SIZES.width < 340 ? 0.75 : 1 }],
  },
  pill: { alignItems: 'center', paddingVertical: 8, borderRadius: 20, backgroundColor: '#EDF0F7' },
  dark: { color: ink.text },
  night: { backgroundColor: '#010918' },
  ground: { position: 'absolute', inset: 0 },
  texts: { gap: 4 },
  spark: { width: 52, height: 50 },
  white: { color: ink.onDark },
  line: { maxWidth: '85%' },
});
