import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { amountText } from '@/common/rules/amounts';
import { TextComponent } from '../TextComponent';

/** The worth of the insurance that comes with a bank card. */
export function CardBenefit({ item: { insuranceAdded, totalCoverageAmount } }: { item: CreditCardRecord }) {
  if (insuranceAdded && totalCoverageAmount) {
    return (
      <View style={styles.benefit}>
        <TextComponent variant="DMSansSemiBold14_3" numberOfLines={1} style={styles.dark}>
          ~₹ {amountText(totalCoverageAmount)}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.dark}>
          Worth of benefits
        </TextComponent>
      </View>
    );
  }
  return (
    <TextComponent variant="DMSansRegular12" style={[styles.benefit, styles.dark]}>
      {insuranceAdded ? 'Comprehensive Coverage' : 'No benefits available'}
    </TextComponent>
  );
}

const styles = StyleSheet.create({
  benefit: { flex: 1 },
  dark: { color: '#383B42' },
});
