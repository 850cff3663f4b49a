/*
 * Shows the coverage figures of the risk calculator as small cards, two to a row, above buttons to
 * recalculate and to open the report. The panel reads the report from the store, `coverCards`
 * splits it by kind of insurance, and `CardNew` turns each part into a sum, a caption and a bar.
 * One flag from the user's own portfolio decides whether the cards tell what is covered or what is
 * missing. The sizes come from the screen width when the module loads.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CalculatorReport } from '@/api/types/riskCalculator';
import { criticalIllnessIcon, healthIcon, houseIcon, termIcon, zeroMarker } from '@/assets/home/pictures';
import { getRiskActiveColor } from '@/common/riskColors';
import { getRiskValues } from '@/common/rules/risk';
import { callTrackEvent } from '@/platform/analytics';
import { getVantiroReportData, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BaseCard } from '@/ui/cards/BaseCard';
import { Entering, zoomIn } from '@/ui/Entering';
import { arrowRight } from '@/ui/icons/kit';
import { refresh } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { coverCards, coverTexts, filledSegments, SEGMENTS } from './coverTexts';

/**
 * The 32 is the panel's padding of 12 on each side plus the gap of 8 between two cards. A screen
 * 392 wide gives cards of 180. A larger padding or gap must be added here too, or the second card
 * wraps onto its own row.
 */
const CARD_WIDTH = (SIZES.width - 32) / 2;
/** On the narrowest phones a sum would be cut before its "Cr". */
const ICON = SIZES.width < 360 ? 24 : 32;

/** How far the user's insurance covers what they need, by kind. */
export function Nivora() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const report = useAppSelector(({ homeState }) => homeState.dashboardData?.calculator);
  // When this is set, every card shows its gap instead of its cover.
  const showNoPolicy = useAppSelector(({ homeState }) => homeState.dashboardData?.selfPortfolio?.showNoPolicy);

  const onReCalculatePress = () => {
    navigation.navigate('NivoraScreen', { fromOB: true });
    callTrackEvent('Nivora_recalc_HP', { Nivora_TS: true });
  };

  const viewReport = () => {
    // The report opens with the held figures, and follows when the reply has come.
    dispatch(getVantiroReportData());
    navigation.navigate('NivoraReportOnboard', { fromOB: true });
    // Without a report the percentage is sent as undefined, while the level is worked out as if it
    // were 0.
    callTrackEvent('Nivora_view_report_HP', {
      Nivora_TS: true,
      Risk_percentage: report?.overallCoveragePercent,
      Risk_level: getRiskValues(report?.overallCoveragePercent ?? 0).text,
    });
  };

  // `headerText` is also the React key of a card, so each kind may come only once in what
  // `coverCards` returns.
  return (
    <Entering from={zoomIn} to={zoomIn} style={styles.panel}>
      <View style={styles.cards}>
        {coverCards(report).map((card) => (
          <CardNew key={card.headerText} {...card} displayType={showNoPolicy ? 'gap' : 'cover'} />
        ))}
      </View>
      <View style={styles.buttons}>
        <Touchable activeOpacity={0.8} onPress={onReCalculatePress} style={[styles.button, styles.outlined]}>
          <SvgImage source={{ uri: refresh(ink.brand) }} style={styles.buttonIcon} />
          <TextComponent variant="DMSansSemiBold12" style={{ color: ink.brand }}>
            Recalculate
          </TextComponent>
        </Touchable>
        <Touchable activeOpacity={0.8} onPress={viewReport} style={[styles.button, styles.filled]}>
          <TextComponent variant="DMSansSemiBold12" style={{ color: '#FFF' }}>
            See report
          </TextComponent>
          <SvgImage source={{ uri: arrowRight('#FFF') }} style={styles.buttonIcon} />
        </Touchable>
      </View>
    </Entering>
  );
}

/**
 * The keys are both the titles on the cards and the type of `headerText`. A kind that `coverCards`
 * adds needs an entry here to pass the type check.
 */
const icons = {
  Term: termIcon,
  Health: healthIcon,
  Home: houseIcon,
  'Home Content': houseIcon,
  'Critical illness': criticalIllnessIcon,
};

type CardNewProps = {
  headerText: keyof typeof icons;
  /**
   * The type is taken from the term cover, and the cards of all kinds use it, so their data must
   * have the same shape.
   */
  categoryData?: CalculatorReport['termCoverResponse'];
  /** What is covered, or what is missing. */
  displayType: 'cover' | 'gap';
};

/** One kind of insurance, with a bar of its coverage. */
function CardNew({ headerText, categoryData, displayType }: CardNewProps) {
  const { value, caption, color, isZero } = coverTexts(categoryData, displayType);
  const percent = categoryData?.coveragePercent;
  // `percent` is undefined when the kind has no data, and it goes on like that to the count of
  // segments and to the colour.
  const filled = filledSegments(percent);

  // Segments are counted from 0, so a `filled` of 3 colours those at 0, 1 and 2. The others keep
  // the grey of their base style, and a `filled` of 0 leaves the whole bar grey.
  return (
    <BaseCard variant="PORTFOLIO_CARD_MEDIUM" width={CARD_WIDTH} height={80} style={styles.card}>
      <View style={styles.top}>
        <SvgImage source={{ uri: icons[headerText] }} style={styles.icon} />
        <View style={styles.texts}>
          <TextComponent variant="PoppinSemiBold12" numberOfLines={1} style={styles.header}>
            {headerText}
          </TextComponent>
          <View style={styles.line}>
            <TextComponent variant="PoppinBold14" numberOfLines={1} style={[styles.value, { color }]}>
              {value}
            </TextComponent>
            <TextComponent variant="PoppinSemiBold10" style={{ color }}>
              {caption}
            </TextComponent>
            {isZero && <SvgImage source={{ uri: zeroMarker }} style={styles.marker} />}
          </View>
        </View>
      </View>
      <View style={styles.bar}>
        {Array.from({ length: SEGMENTS }, (_, index) => (
          <View
            key={index}
            style={[styles.segment, index < filled && { backgroundColor: getRiskActiveColor(percent) }]}
          />
        ))}
      </View>
    </BaseCard>
  );
}

/**
 * The segments share the card's width less its padding of 16 and a further 18. For a card of 180
 * that is 146 divided by `SEGMENTS`. The bar has no gap of its own: `space-between` spreads the
 * room left over, so a change to the card's padding must be carried into the segment width.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', gap: 16, paddingHorizontal: 12 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: {
    justifyContent: 'space-between',
    padding: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 8,
    backgroundColor: '#FFF',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: ICON, height: ICON },
  texts: { flex: 1 },
  header: { color: ink.text },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  value: { flexShrink: 1 },
  marker: { width: 12, height: 12 },
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  segment: {
    width: (CARD_WIDTH - 16 - 18) / SEGMENTS,
    height: 8,
    borderRadius: 2,
    backgroundColor: 'rgba(235, 238, 245, 1)',
  },
  buttons: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    borderWidth: 1,
    borderColor: ink.brand,
    borderRadius: 12,
  },
  outlined: { backgroundColor: '#FFF' },
  filled: { backgroundColor: ink.brand },
  buttonIcon: { width: 16, height: 16 },
});
