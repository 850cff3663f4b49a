import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { cardEmblem } from '@/assets/credit/pictures';
import { blackRoundArrow } from '@/assets/home/pictures';
import { amountText } from '@/common/rules/amounts';
import { navigate } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { CardBank } from '@/ui/creditCards/CardBank';
import { colorOf } from '@/ui/creditCards/cardColor';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { CardTag } from './CardTag';
import { getUniqueCategoryLogos } from './categoryLogos';

const MOST = 4;

function Worth({ item: { insuranceAdded, totalCoverageAmount } }: { item: CreditCardRecord }) {
  if (!insuranceAdded) return null;
  if (!totalCoverageAmount) {
    return (
      <TextComponent variant="DMSansSemiBold16" style={styles.text}>
        Comprehensive Coverage
      </TextComponent>
    );
  }
  return (
    <View style={styles.worth}>
      <TextComponent variant="DMSansSemiBold20" style={styles.text}>
        ~₹ {amountText(totalCoverageAmount)}
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.label}>
        Worth of benefits
      </TextComponent>
    </View>
  );
}

function Kinds({ item: { insuranceAdded, insurance } }: { item: CreditCardRecord }) {
  const logos = getUniqueCategoryLogos(insurance);
  if (!insuranceAdded) {
    return (
      <TextComponent variant="DMSansMedium14" style={styles.label}>
        No benefits available
      </TextComponent>
    );
  }
  return (
    <View style={styles.logos}>
      {logos.slice(0, MOST).map((uri, index) => (
        <SvgImage key={index} source={{ uri }} style={styles.logo} />
      ))}
      {logos.length > MOST && (
        <TextComponent variant="DMSansSemiBold12" style={styles.text}>
          +{logos.length - MOST}
        </TextComponent>
      )}
    </View>
  );
}

/** One of the user's cards in their list: what its insurance is worth, and of which kinds it is. */
export function HomeCreditCard({ item }: { item: CreditCardRecord }) {
  const { cardId, cardName, cardType, bankBackGroundLogo } = item;
  const color = colorOf(item);
  return (
    <Touchable onPress={() => navigate('CreditCardHome', { cardId })} style={[styles.card, { borderColor: color }]}>
      <View style={[styles.upper, { backgroundColor: color }]}>
        {bankBackGroundLogo && <SvgImage source={{ uri: bankBackGroundLogo }} style={styles.mark} />}
        <CardTag text={cardType} />
        <CardBank item={item} />
        <View style={styles.name}>
          <TextComponent variant="DMSansSemiBold16" numberOfLines={2} style={styles.white}>
            {cardName}
          </TextComponent>
          {!bankBackGroundLogo && <SvgImage source={{ uri: cardEmblem }} style={styles.emblem} />}
        </View>
      </View>
      <View style={styles.lower}>
        <Worth item={item} />
        <View style={styles.row}>
          <Kinds item={item} />
          <SvgImage source={{ uri: blackRoundArrow }} style={styles.logo} />
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 12, backgroundColor: ink.onDark, overflow: 'hidden' },
  upper: { justifyContent: 'space-between', gap: 16, minHeight: 100, padding: 16 },
  mark: { position: 'absolute', top: 0, right: 0, width: 100, height: 100 },
  name: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  white: { flexShrink: 1, color: ink.onDark },
  emblem: { width: 32, height: 24 },
  lower: { gap: 8, padding: 16 },
  worth: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  text: { color: ink.text },
  label: { color: ink.muted },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logos: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 24, height: 24 },
});
