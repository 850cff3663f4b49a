import { StyleSheet, View } from 'react-native';
import type { AggregationSummary } from '@/api/types/policies';
import { moneyText } from '@/common/rules/figures';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** What all policies cost in a year, and how many there are. */
export function PortfolioTotals({ totals }: { totals: AggregationSummary | null | undefined }) {
  const count = totals?.activePolicyCount ?? 0;
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <TextComponent variant="DMSansSemiBold24" numberOfLines={1} style={styles.sum}>
          {`₹ ${moneyText(totals?.premiumTotal)}`}
        </TextComponent>
        <View style={styles.pill}>
          <TextComponent variant="DMSansSemiBold10" style={styles.pillText}>
            Yearly premium
          </TextComponent>
        </View>
      </View>
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        {'You have got '}
        {count > 0 ? (
          <>
            <TextComponent variant="DMSansBold14" style={styles.count}>{`${count} active`}</TextComponent>
            {` insurance ${count === 1 ? 'policy' : 'policies'} in your portfolio`}
          </>
        ) : (
          'no active insurance policies in your portfolio'
        )}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: '#FFF' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sum: { flexShrink: 1, color: ink.text },
  pill: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 12, backgroundColor: '#E4EBFF' },
  pillText: { color: '#0032BF' },
  text: { color: '#374257' },
  count: { color: ink.brand },
});
