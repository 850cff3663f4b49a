import { StyleSheet, View } from 'react-native';
import { highrisk, norisk, risk } from '@/assets/risk/pictures';
import { SIZES } from '@/theme/theme';
import { Entering } from '@/ui/Entering';
import { SvgImage } from '@/ui/SvgImage';

/** How far to the right the marker comes to rest, as a part of the slider. */
const places = {
  norisk: { icon: norisk, at: 0 },
  risk: { icon: risk, at: 0.275 },
  highrisk: { icon: highrisk, at: 0.62 },
};

const types: Partial<Record<string, keyof typeof places>> = {
  HIGH_RISK: 'highrisk',
  RISK: 'highrisk',
  NO_COVERAGE: 'highrisk',
  OVER_INSURED: 'norisk',
};

/** As wide as a card of the detailed report leaves it. */
const WIDTH = SIZES.width - 80;

/** The risk on a bar from green to red. */
export function RiskSlider({ riskLevel = '' }: { riskLevel?: string }) {
  const { icon, at } = places[types[riskLevel] ?? 'risk'];
  return (
    <View aria-hidden style={styles.slider}>
      <View style={styles.bars}>
        {['#52B20E', '#FFCF39', '#F15139'].map((color) => (
          <View key={color} style={[styles.bar, { backgroundColor: color }]} />
        ))}
      </View>
      <Entering key={riskLevel} from={{ translateX: -at * WIDTH }} duration={1000} style={{ marginLeft: at * WIDTH }}>
        <SvgImage source={{ uri: icon }} style={styles.marker} />
      </Entering>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { gap: 12 },
  bars: { flexDirection: 'row' },
  bar: { flex: 1, height: 10, borderRadius: 2 },
  marker: { width: 24, height: 29 },
});
