/*
 * Shows either the user's coverage report or an invitation to calculate one, depending on what the
 * store holds. Each time the screen gains focus, both the report and the flag that one exists are
 * requested again, and the selectors redraw the card when the answers arrive. The buttons lead
 * into the calculator or to the finished report. The same card element is drawn on the dashboard
 * and handed to the guided tour.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { user1, user2, user3, user4 } from '@/assets/dashboard/pictures';
import insuranceCalculator from '@/assets/risk/insuranceCalculator.json';
import { callTrackEvent } from '@/platform/analytics';
import { fetchCalculatoreLastReport, getVantiroReportData, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ProgressBar } from '@/ui/ProgressBar';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCouchStep } from '@/ui/useCouchStep';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** How well the user is covered, or the way to find out. */
export function RiskCard() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  // Compared with true, so a payload that hasn't loaded yet counts as no report. Until the answer
  // is in, the user sees the invitation to calculate.
  const hasReport = useAppSelector(({ CalcualtorLastReport }) => CalcualtorLastReport.data?.payload === true);
  // This comes from another slice than hasReport and from another request. The report card can
  // therefore appear while the percentage is still undefined, and ProgressBar is then given
  // undefined.
  const percentage = useAppSelector(({ vantiroReport }) => vantiroReport.data?.overallCoveragePercent);

  // Tied to focus and not just to mounting, because the calculator opens as another screen while
  // this one may stay mounted. On the way back isFocused turns true again, the effect reruns, and
  // a new result can replace the old one.
  useEffect(() => {
    if (!isFocused) return;
    void dispatch(getVantiroReportData());
    void dispatch(fetchCalculatoreLastReport());
  }, [dispatch, isFocused]);

  const calculate = () => {
    navigation.navigate('CalculatorNavigator', { screen: 'AgeSlider' });
    callTrackEvent('RA_intent', {});
  };
  // The report is requested again before the screen opens, but nothing waits for it. The report
  // screen can therefore be reached while the store still holds the earlier data.
  const viewReport = () => {
    void dispatch(getVantiroReportData());
    navigation.navigate('CalculatorNavigator', { screen: 'vantiroReport' });
    callTrackEvent('RA_intent', {});
  };

  // Built as a value before the return because it is used twice, as the content below the titles
  // and as the copy for the tour step. Both places therefore show the same variant, also after
  // hasReport changes.
  const card = hasReport ? (
    <View style={[styles.card, styles.light]}>
      <TextComponent variant="DMSansBold14" style={styles.dark}>
        AI-generated personalised & unbiased coverage report
      </TextComponent>
      <ProgressBar percentage={percentage} dashboard />
      <View style={styles.buttons}>
        <Pill title="Recalculate" color={ink.text} onPress={calculate} />
        <Pill title="View Report" color="#284CFF" onPress={viewReport} />
      </View>
    </View>
  ) : (
    <View style={[styles.card, styles.night]}>
      <SeenAnimation source={insuranceCalculator} style={styles.animation} />
      <View style={styles.faces}>
        {[user1, user2, user3, user4].map((picture, index) => (
          <SvgImage key={index} source={{ uri: picture }} style={[styles.face, index > 0 && styles.over]} />
        ))}
        <TextComponent variant="DMSansMedium12" style={styles.more}>
          & more
        </TextComponent>
      </View>
      <TextComponent variant="DMSansMedium12" style={styles.white}>
        Over 1,023+ users have used this tool to analyse their risk and find the protection gap
      </TextComponent>
      <ThemeButton title="Find ideal insurance cover" size="l" shimmer onPress={calculate} />
    </View>
  );
  // As a hook, this has to run on every render, whichever variant of the card was built above. The
  // ref it returns belongs on the view that wraps the card.
  const place = useCouchStep('risk_analyzer', {
    title: 'Nivora - Risk Analyzer',
    content: 'Check if your existing insurance cover is less, more or just perfect',
    copy: card,
  });

  // The wrapper with the ref is set to collapsable={false}, since React Native may otherwise drop
  // a view that only does layout from the native tree, and the ref would have nothing to measure.
  return (
    <View style={styles.section}>
      <View style={styles.titles}>
        <TextComponent variant="DMSansExtraBold16" role="heading" style={styles.dark}>
          Nivora - Risk Analyzer
        </TextComponent>
        <TextComponent variant="DMSansMedium12" style={styles.subtitle}>
          Find out whether you are under-insured, over-insured or rightly insured
        </TextComponent>
      </View>
      <View ref={place} collapsable={false}>
        {card}
      </View>
    </View>
  );
}

/**
 * The two pills share the row by flex, up to 140 wide each. On wider rows the space left over goes
 * between them.
 */
const Pill = ({ title, color, onPress }: { title: string; color: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[styles.pill, { backgroundColor: color }]}>
    <TextComponent variant="DMSansBold14" style={styles.white}>
      {title}
    </TextComponent>
  </Touchable>
);

/**
 * The variant styles come after card in the style arrays and win over it, which is how light
 * raises the gap from 12 to 16. The faces overlap by 8, so four of them take 24 + 3 × 16 = 72 in
 * width.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16 },
  titles: { gap: 4 },
  dark: { color: ink.text },
  subtitle: { color: ink.muted },
  card: { gap: 12, padding: 12, borderRadius: 16 },
  light: { gap: 16, borderWidth: 1, borderColor: ink.line, backgroundColor: ink.onDark },
  night: { backgroundColor: '#020829' },
  animation: { width: '100%' },
  faces: { flexDirection: 'row', alignItems: 'center' },
  face: { width: 24, height: 24 },
  over: { marginLeft: -8 },
  more: { marginLeft: 8, color: ink.onDark },
  white: { color: ink.onDark },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  pill: { alignItems: 'center', justifyContent: 'center', flex: 1, maxWidth: 140, height: 40, borderRadius: 20 },
});
