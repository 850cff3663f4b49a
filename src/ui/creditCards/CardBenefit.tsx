import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { amountText } from '@/common/rules/amounts';
import { TextComponent } from '../TextComponent';

/** The worth of the insurance that comes with a bank card. */
export function CardBenefit({ item, color = '#383B42' }: { item: CreditCardRecord; color?: string }) {
  const { insuranceAdded, totalCoverageAmount } = item;
  if (insuranceAdded && totalCoverageAmount) {
    return (
      <View style={styles.benefit}>
        <TextComponent variant="DMSansSemiBold14_3" numberOfLines={1} style={{ color }}>
          ~₹ {amountText(totalCoverageAmount)}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={{ color }}>
          Worth of benefits
        </TextComponent>
      </View>
    );
  }
  return (
    <TextComponent variant="DMSansRegular12" style={[styles.benefit, { color }]}>
      {insuranceAdded ? 'Comprehensive Coverage' : 'No benefits available'}
    </TextComponent>
  );
}

const styles = StyleSheet.create({
  benefit: { flex: 1 },
});
