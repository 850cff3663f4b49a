import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { CardBank } from '@/ui/creditCards/CardBank';
import { CardBenefit } from '@/ui/creditCards/CardBenefit';
import { colorOf } from '@/ui/creditCards/cardColor';
import { TextComponent } from '@/ui/TextComponent';
import { CardTag } from './CardTag';

interface NewCreditCardProps {
  item: CreditCardRecord;
  /** The benefits of the selected card are shown; the other cards are faded. */
  isSelected: boolean;
}

export const NewCreditCard = ({ item, isSelected }: NewCreditCardProps) => (
  <View style={[styles.card, { backgroundColor: colorOf(item), opacity: isSelected ? 1 : 0.5 }]}>
    <CardTag text={item.cardType} isLeft />
    <CardBank item={item} />
    <TextComponent variant="DMSansSemiBold16_4" numberOfLines={1} style={styles.name}>
      {cutText(item.cardName, 50)}
    </TextComponent>
    <View style={styles.benefit}>
      <CardBenefit item={item} color={ink.onDark} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, height: 139, paddingTop: 30, paddingHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
  name: { color: ink.onDark },
  benefit: { flexDirection: 'row' },
});
