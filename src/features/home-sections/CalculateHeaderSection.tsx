/*
 * Shows the cover gauge beside two buttons, one for the report and one for a new calculation. The
 * cover percentage read from the store here goes only into the tracking event; the gauge is given
 * no value by this component. Narrow screens get a smaller gauge and tighter spacing, decided once
 * when the module loads.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getRiskValues } from '@/common/rules/risk';
import { callTrackEvent } from '@/platform/analytics';
import { getVantiroReportData, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { BaseCard } from '@/ui/cards/BaseCard';
import { drawing } from '@/ui/drawing';
import { refresh } from '@/ui/icons/line';
import { SemiCircularProgressBar } from '@/ui/SemiCircularProgressBar';
import { TextComponent } from '@/ui/TextComponent';

/**
 * Created once, outside the component. Made anew on each render it would be a different component
 * type each time, and React would mount the icon again.
 */
const RefreshIcon = drawing(refresh(ink.brand));

/** The gauge has a size of its own, and the buttons beside it need their place. */
const isNarrow = SIZES.width < 350;

/** How much of the needed cover is held, the report about it, and the way to work it out anew. */
export function CalculateHeaderSection() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Falls back to 0 when any step of the path is absent, so the event and getRiskValues get a
  // number even before the dashboard data is there.
  const contentCover =
    useAppSelector(({ homeState }) => homeState.dashboardData?.calculator?.homeContentCoverResponse?.coveragePercent) ??
    0;

  // The event reports the percentage that was on hand at the press, not one from the request that
  // has just started.
  const viewReport = () => {
    // The report screen opens with what is there; what the server sends follows.
    void dispatch(getVantiroReportData());
    navigation.navigate('NivoraReportOnboard', { fromOB: true });
    callTrackEvent('Nivora_view_report_HP', {
      Nivora_FB: true,
      Risk_percentage: contentCover,
      Risk_level: getRiskValues(contentCover).text,
    });
  };
  // Requests nothing and leaves the stored cover as it is; it only opens the calculator.
  const recalculate = () => {
    navigation.navigate('NivoraScreen', { fromOB: true });
    callTrackEvent('Nivora_recalc_HP', { Nivora_FB: true });
  };

  // The gauge is wrapped only to shrink it on a narrow screen. On wider ones isNarrow is false,
  // which React Native accepts as no style.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <TextComponent variant="PoppinSemiBold18" role="heading" style={styles.title}>
          Nivora:
        </TextComponent>
        <TextComponent variant="PoppinRegular12" style={styles.subtitle}>
          Calculate risk in your portfolio
        </TextComponent>
      </View>
      <BaseCard variant="PORTFOLIO_CATEGORY_SINGLE" width="100%" style={styles.card}>
        <View style={styles.row}>
          <View style={isNarrow && styles.small}>
            <SemiCircularProgressBar />
          </View>
          <View style={styles.side}>
            <TextComponent variant="PoppinSemiBold12" style={styles.title}>
              AI-generated unbiased coverage report
            </TextComponent>
            <SecondaryButton title="View report" variant="filled" onPress={viewReport} />
            <SecondaryButton
              title="Re-calculate"
              variant="noFilled"
              ImageComponent={RefreshIcon}
              onPress={recalculate}
              style={styles.link}
            />
          </View>
        </View>
      </BaseCard>
    </View>
  );
}

/**
 * A scale changes only what is drawn, and the gauge would still take its full width in the row.
 * The negative margins give 16 back on each side, 32 in all, to the buttons. At a width of 320
 * this applies, along with no gap and a padding of 8; at 350 it doesn't.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 12 },
  header: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  title: { color: ink.text },
  subtitle: { flexShrink: 1, color: ink.muted },
  card: { borderWidth: 1, borderColor: ink.line },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: isNarrow ? 0 : 8,
    padding: isNarrow ? 8 : 12,
    paddingBottom: 0,
  },
  small: { marginHorizontal: -16, transform: [{ scale: 0.84 }] },
  side: { flex: 1, alignItems: 'flex-start', gap: 12, marginBottom: 18 },
  link: { paddingHorizontal: 0 },
});
