import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { bankIcon } from '@/assets/home/pictures';
import { cutText } from '@/common/rules/texts';
import { ImageWithFallback } from '../ImageWithFallback';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';

/** The logo of a card's bank in white, or its name. */
export function CardBank({ item: { bankName, bankLongLogo } }: { item: CreditCardRecord }) {
  if (bankLongLogo) {
    return (
      <View style={styles.longLogo}>
        <ImageWithFallback uri={bankLongLogo} />
      </View>
    );
  }
  return (
    <View style={styles.bank}>
      <SvgImage source={{ uri: bankIcon }} style={styles.bankIcon} />
      <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.name}>
        {cutText(bankName, 30)}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  longLogo: { width: '40%', height: 20 },
  bank: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 20 },
  bankIcon: { width: 16, height: 16 },
  name: { flexShrink: 1, color: '#FFF' },
});
