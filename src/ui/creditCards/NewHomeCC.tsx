import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { bankIcon, blackRoundArrow } from '@/assets/home/pictures';
import { amountText } from '@/common/rules/amounts';
import { ImageWithFallback } from '../ImageWithFallback';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { bankText } from './texts';

type NewHomeCCProps = {
  item: CreditCardRecord;
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>;
};

/** A bank card, and the worth of the insurance that comes with it. */
export function NewHomeCC({ item, navigation }: NewHomeCCProps) {
  const { cardId, cardName, cardType, bankName, bankLongLogo, bankBackGroundLogo } = item;
  const color = item.cardColor || '#1d3bae';
  return (
    <Touchable
      onPress={() => navigation.navigate('CreditCard', { screen: 'CreditCardHome', params: { cardId } })}
      style={[styles.card, { borderColor: color }]}
    >
      <View style={[styles.upper, { backgroundColor: color }]}>
        {bankBackGroundLogo && <SvgImage source={{ uri: bankBackGroundLogo }} style={styles.mark} />}
        {cardType && (
          <View style={styles.type}>
            <TextComponent variant="DMSansSemiBold10" style={styles.white}>
              {cardType}
            </TextComponent>
          </View>
        )}
        {bankLongLogo ? (
          <View style={styles.longLogo}>
            <ImageWithFallback uri={bankLongLogo} />
          </View>
        ) : (
          <View style={styles.bank}>
            <SvgImage source={{ uri: bankIcon }} style={styles.bankIcon} />
            <TextComponent variant="DMSansRegular12" numberOfLines={1} style={[styles.white, styles.bankName]}>
              {bankText(bankName)}
            </TextComponent>
          </View>
        )}
        <View style={styles.name}>
          <TextComponent variant="DMSansMedium12" numberOfLines={2} style={styles.white}>
            {cardName}
          </TextComponent>
        </View>
      </View>
      <View style={styles.lower}>
        <Benefit item={item} />
        <SvgImage source={{ uri: blackRoundArrow }} style={styles.arrow} />
      </View>
    </Touchable>
  );
}

function Benefit({ item: { insuranceAdded, totalCoverageAmount } }: { item: CreditCardRecord }) {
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
  card: { borderWidth: 1, borderRadius: 10, overflow: 'hidden', backgroundColor: '#FFF' },
  upper: { gap: 12, padding: 12 },
  mark: { position: 'absolute', top: 12, right: 12, width: 60, height: 60 },
  type: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 1,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.20)',
  },
  longLogo: { width: '40%', height: 20 },
  bank: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 20 },
  bankIcon: { width: 16, height: 16 },
  bankName: { flexShrink: 1 },
  name: { height: 32, justifyContent: 'flex-end' },
  white: { color: '#FFF' },
  lower: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 54,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  benefit: { flex: 1 },
  dark: { color: '#383B42' },
  arrow: { width: 24, height: 24 },
});
