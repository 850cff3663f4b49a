import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { SIZES } from '@/theme/theme';
import { CardStrip } from '@/ui/CardStrip';
import { NewHomeCC } from '@/ui/creditCards/NewHomeCC';
import { SectionHeader } from './SectionHeader';

/** The user's bank cards, with the insurance that comes with them. */
export function DebitCreditCardSection() {
  const navigation = useNavigation();
  const cards = useAppSelector(({ homeState }) => homeState.dashboardData?.cards?.cardDetails);
  if (!cards?.length) return null;

  const open = () => {
    navigation.navigate('CreditCard', { screen: 'CardListHome' });
    callTrackEvent('IOC_intent_HP', { IOC_FB: true });
  };
  const width = cards.length === 1 ? SIZES.width - 24 : 0.6 * SIZES.width;

  return (
    <View style={styles.section}>
      <SectionHeader title="Cards x Insurance" link="Check portfolio" onPress={open} />
      <CardStrip items={cards} idOf={({ cardId }) => cardId} cardWidth={width}>
        {(card) => <NewHomeCC item={card} navigation={navigation} />}
      </CardStrip>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
});
