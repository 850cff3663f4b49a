/*
 * Shows the overall coverage from the risk calculator as a percentage above a coloured pill with
 * the name of its band. If `knownPercent` gives no figure, two lines say that the risk is unknown.
 */
import { StyleSheet, View } from 'react-native';
import { getRiskValues, knownPercent } from '@/common/rules/risk';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** The badge on the risk tile. */
export function RiskShortDetail({ isSelected }: { isSelected: boolean }) {
  const percent = knownPercent(
    useAppSelector(({ homeState }) => homeState.dashboardData?.calculator?.overallCoveragePercent),
  );
  // The check is for undefined and not for a falsy value, so a known 0 still gets its badge.
  if (percent === undefined) {
    return (
      <View>
        <TextComponent variant="DMSansSemiBold12" style={styles.unknown}>
          Risk
        </TextComponent>
        <TextComponent variant="DMSansSemiBold12" style={styles.unknown}>
          unknown
        </TextComponent>
      </View>
    );
  }

  // An empty `color` becomes undefined below, which leaves the pill without a background. Its text
  // is white in every band, so a band's colour has to be dark enough to read it on.
  const { color, text } = getRiskValues(percent);
  return (
    <View style={styles.badge}>
      <TextComponent variant="DMSansSemiBold16" style={{ color: isSelected ? '#FFF' : ink.text }}>
        {percent}%
      </TextComponent>
      <View style={[styles.pill, { backgroundColor: color || undefined }]}>
        <TextComponent variant="DMSansSemiBold10" style={styles.band}>
          {text}
        </TextComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  unknown: { color: ink.danger },
  badge: { alignItems: 'flex-start', gap: 4 },
  pill: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 40 },
  band: { color: '#FFF' },
});
