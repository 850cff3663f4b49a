import { StyleSheet, View } from 'react-native';
import { getSvgXML, needle } from '@/assets/credit/pictures';
import { platformName } from '@/platform/platformName';
import { SvgImage } from '@/ui/SvgImage';
import { bandColor } from './band';

export interface ScoreProps {
  creditScore?: number | string;
  /** Its band, as the bureau calls it. */
  creditScoreComment?: string;
}

interface CreditScoreIndicatorProps extends ScoreProps {
  /** How far above the gauge's foot the needle lies. */
  arrowBottom: { android: number; ios: number };
}

/** A half circle from 300 to 900, with a needle that points to the score. */
export function CreditScoreIndicator({ creditScore, creditScoreComment = '', arrowBottom }: CreditScoreIndicatorProps) {
  const { xml, angle } = getSvgXML(bandColor(creditScoreComment), creditScore);
  const bottom = arrowBottom[platformName() === 'ios' ? 'ios' : 'android'];
  return (
    <View aria-hidden style={styles.gauge}>
      <SvgImage source={{ uri: `data:image/svg+xml;utf8,${xml}` }} style={styles.fill} />
      <View style={[styles.row, { bottom }]}>
        <View style={{ transform: [{ rotate: angle }] }}>
          <SvgImage source={{ uri: needle }} style={styles.needle} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { width: 115, maxWidth: '100%', aspectRatio: 107 / 82 },
  fill: { width: '100%', height: '100%' },
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  needle: { width: 24, height: 24 },
});
