/*
 * Lists the covers of a report as pressable cards, each with a bar of segments, a percentage and
 * two tiles for what is held and what is missing. The list filters the covers and owns the
 * navigation, while a card only draws one cover and calls back when pressed. A press hands the
 * whole report to the detail screen together with the type of the chosen cover. With nothing to
 * list, a placeholder takes the place of the cards.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CalculatorReport } from '@/common/records/riskCalculator';
import { getRiskActiveColor, getRiskInActiveColor } from '@/common/riskColors';
import { ink } from '@/theme/ink';
import { NewCustomBtn } from '@/ui/CoverageTiles';
import { coversOf, missingTile, type ShownCover } from '@/ui/covers';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCountUp } from '@/ui/useCountUp';
import { NoReport } from '../NoReport';
import { TileRow } from '../TileRow';

/** How much of each cover is held. Vehicles have to be insured anyway: the detailed report says how. */
export function CategoryCards({ report }: { report: CalculatorReport | null }) {
  const navigation = useNavigation();
  // The filter runs before the check for emptiness, so a report with nothing but a motor cover
  // also ends in `NoReport`.
  const covers = coversOf(report).filter(({ kind }) => kind.type !== 'Motor');
  if (!covers.length) return <NoReport />;
  // `kind.type` is both the React key and the `insuranceType` sent to the detail screen, so it has
  // to be unique among the covers shown.
  return (
    <View style={styles.list}>
      <TextComponent variant="DMSansRegular12" style={styles.hint}>
        click on insurance type to view details
      </TextComponent>
      {covers.map((shown) => (
        <CategoryCard
          key={shown.kind.type}
          {...shown}
          onPress={() =>
            navigation.navigate('CalculatorNavigator', {
              screen: 'vantiroDetailReport',
              params: { CoverReportData: report, insuranceType: shown.kind.type },
            })
          }
        />
      ))}
    </View>
  );
}

/**
 * Serves as the number of segments and as the percent that each one stands for. The two agree only
 * at 10, since 10 × 10 = 100; another count needs a separate divisor.
 */
const SEGMENTS = 10;

function CategoryCard({ kind, cover, onPress }: ShownCover & { onPress: () => void }) {
  // A missing percentage counts as 0, so the card shows an empty bar and not NaN.
  const coveragePercent = cover.coveragePercent ?? 0;
  // Used for the visible figure alone. The label for screen readers, the bar and its colours take
  // `coveragePercent` itself, so they don't depend on the counter.
  const counted = useCountUp(coveragePercent);
  // Segments are filled by whole tens: 47.5% gives floor(4.75) = 4 active and 6 inactive ones, and
  // is read out as 47%. Below 10% none is active, and from 100% on all ten are. Both colours
  // depend on the percentage of the cover, not on the position of the segment.
  return (
    <Touchable
      aria-label={`${kind.title}, ${Math.floor(coveragePercent)}% covered`}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.head}>
        <SvgImage source={{ uri: kind.icon }} style={styles.icon} />
        <View style={styles.middle}>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={{ color: ink.text }}>
            {kind.title}
          </TextComponent>
          <View style={styles.bar}>
            {Array.from({ length: SEGMENTS }, (_, at) => (
              <View
                key={at}
                style={[
                  styles.segment,
                  {
                    backgroundColor:
                      at < Math.floor(coveragePercent / SEGMENTS)
                        ? getRiskActiveColor(coveragePercent)
                        : getRiskInActiveColor(coveragePercent),
                  },
                ]}
              />
            ))}
          </View>
        </View>
        <View style={styles.percent}>
          <TextComponent variant="DMSansSemiBold18" style={{ color: ink.text }}>
            {counted}%
          </TextComponent>
          <TextComponent variant="DMSansRegular12" style={{ color: ink.muted }}>
            covered
          </TextComponent>
        </View>
      </View>
      <TileRow>
        <NewCustomBtn
          colors={ink.onDark}
          title="Existing cover"
          value={cover.existingCoverageString || '-'}
          titleColor={ink.text}
        />
        <NewCustomBtn {...missingTile({ kind, cover })} />
      </TileRow>
    </Touchable>
  );
}

/**
 * `minWidth` on the percentage keeps the bar from changing width between short figures such as 5%
 * and 50%. The segments share the bar equally up to 20 each, so it grows to at most 10 × 20 + 9 ×
 * 2 = 218.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 18 },
  hint: { textAlign: 'center', color: ink.muted },
  card: {
    gap: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24 },
  middle: { flex: 1, gap: 8 },
  bar: { flexDirection: 'row', gap: 2 },
  segment: { flexGrow: 1, flexShrink: 1, maxWidth: 20, height: 8, borderRadius: 2 },
  percent: { alignItems: 'flex-end', minWidth: 52 },
});
