/*
 * Shows the coverage ring and the coverage tiles with fixed sample values, without state or
 * loading.
 */
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { CircularProgressBar } from '@/ui/CircularProgressBar';
import { CustomButton, NewCustomBtn } from '@/ui/CoverageTiles';
import { Sample } from './Sample';

/**
 * The percentages include both ends and 150, to show what the ring makes of a value beyond full.
 * The amount in it is the same throughout, so the rings differ by their fill alone. The tiles
 * cover a pair of colours against a single one, and a percentage against none, where the value is
 * a dash.
 */
export const Covers = () => (
  <>
    {[0, 25, 50, 75, 100, 150].map((percent) => (
      <Sample key={percent} of={`CircularProgressBar: ${percent}`}>
        <View style={styles.ring}>
          <CircularProgressBar fillValue={percent} existingCoverage="1.25 Cr" tintColorCode={ink.brand} />
        </View>
      </Sample>
    ))}
    <Sample of="CustomButton" isWide>
      <View style={styles.row}>
        <CustomButton colors={['#547FFF', ink.brand]} title="Existing cover" value="₹ 1.25 Cr" />
        <CustomButton colors="#0D246B" title="Coverage shortfall" value="₹ 85 L" />
      </View>
    </Sample>
    <Sample of="NewCustomBtn" isWide>
      <View style={styles.row}>
        <NewCustomBtn
          colors="#FFF0BF"
          title="Coverage shortfall"
          value="₹ 15 L"
          titleColor="#AC8300"
          coveragePercent={80}
        />
        <NewCustomBtn colors="#E7F7F0" title="Additional coverage" value="-" titleColor={ink.good} />
      </View>
    </Sample>
  </>
);

const styles = StyleSheet.create({
  ring: { paddingVertical: 8, paddingHorizontal: 60 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
});
