import { StyleSheet, View } from 'react-native';
import type { CreditReport } from '@/api/types/creditScore';
import { scoreCharm } from '@/assets/credit/pictures';
import { longDate } from '@/common/rules/policies';
import { ink } from '@/theme/ink';
import { refresh } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { CreditScoreIndicator } from './CreditScoreIndicator';
import { CreditScoreText } from './CreditScoreText';

interface ScoreBoxProps {
  report: CreditReport;
  /** Where a new report may be asked for. */
  onRefresh?: () => void;
}

export function ScoreBox({ report, onRefresh }: ScoreBoxProps) {
  const { creditScore, creditScoreComment, generationDate } = report;
  const score = { creditScore, creditScoreComment: creditScoreComment ?? '' };
  return (
    <View style={styles.box}>
      <View style={styles.score}>
        <CreditScoreIndicator {...score} arrowBottom={{ android: 15, ios: 15 }} />
        <CreditScoreText {...score} />
        <View style={styles.charm}>
          <SvgImage source={{ uri: scoreCharm }} style={styles.fill} />
        </View>
      </View>
      <View style={styles.foot}>
        <TextComponent variant="DMSansRegular12" style={styles.date}>
          {!!generationDate && `Score generated on ${longDate(generationDate)}`}
        </TextComponent>
        {onRefresh && (
          <Touchable hitSlop={12} onPress={onRefresh} style={styles.refresh}>
            <SvgImage source={{ uri: refresh(ink.brand) }} style={styles.icon} />
            <TextComponent variant="DMSansSemiBold12" style={styles.link}>
              Refresh
            </TextComponent>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.surface },
  score: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  charm: { flex: 1, maxWidth: 64, aspectRatio: 1 },
  fill: { width: '100%', height: '100%' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  date: { flexShrink: 1, color: ink.muted },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  link: { color: ink.brand },
});
