import { StyleSheet, View } from 'react-native';
import type { CreditReport } from '@/api/types/creditScore';
import { scoreCharm } from '@/assets/credit/pictures';
import { longDate } from '@/common/rules/policies';
import { ink } from '@/theme/ink';
import { RefreshLink } from '@/ui/RefreshLink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { CreditScoreIndicator } from './CreditScoreIndicator';
import { CreditScoreText } from './CreditScoreText';

interface ScoreBoxProps {
  report: CreditReport;
  isRefreshing: boolean;
  /** Where a new report may be asked for. */
  onRefresh?: () => void;
}

export function ScoreBox({ report, isRefreshing, onRefresh }: ScoreBoxProps) {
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
        {onRefresh && <RefreshLink title="Refresh" isBusy={isRefreshing} onPress={onRefresh} />}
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
});
