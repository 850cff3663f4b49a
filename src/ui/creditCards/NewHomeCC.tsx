import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { blackRoundArrow } from '@/assets/home/pictures';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { CardBank } from './CardBank';
import { CardBenefit } from './CardBenefit';
import { colorOf } from './cardColor';

type NewHomeCCProps = {
  item: CreditCardRecord;
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>;
};

/** A bank card, and the worth of the insurance that comes with it. */
export function NewHomeCC({ item, navigation }: NewHomeCCProps) {
  const { cardId, cardName, cardType, bankBackGroundLogo } = item;
  const color = colorOf(item);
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
        <CardBank item={item} />
        <View style={styles.name}>
          <TextComponent variant="DMSansMedium12" numberOfLines={2} style={styles.white}>
            {cardName}
          </TextComponent>
        </View>
      </View>
      <View style={styles.lower}>
        <CardBenefit item={item} />
        <SvgImage source={{ uri: blackRoundArrow }} style={styles.arrow} />
      </View>
    </Touchable>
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
  arrow: { width: 24, height: 24 },
});
