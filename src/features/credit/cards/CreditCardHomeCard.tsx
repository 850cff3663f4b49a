import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { MaskXml } from '@/assets/credit/pictures';
import cardPerks from '@/assets/risk/cardPerks.json';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { getCreditCardStatusAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { rightRoundedArrowXml } from '@/ui/icons/pictures';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { Skeleton } from '@/ui/Skeleton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useCouchStep } from '@/ui/useCouchStep';

const Face = () => (
  <LinearGradient colors={['#EDF5F9', '#DAEEF8']} style={styles.face}>
    <SvgImage source={{ uri: MaskXml() }} style={styles.ground} />
    <View style={styles.top}>
      <TextComponent variant="DMSansBold14" numberOfLines={3} style={styles.title}>
        Uncover insurance on your Credit Cards
      </TextComponent>
      <SvgImage source={{ uri: rightRoundedArrowXml() }} style={styles.arrow} />
    </View>
    <SeenAnimation source={cardPerks} style={styles.perks} />
  </LinearGradient>
);

/** Leads to the insurance of the user's bank cards, or to adding the first. */
export function CreditCardHomeCard() {
  const navigation = useNavigation();
  const hasCards = useAppSelector(({ creditCardState }) => creditCardState.hasAddedCards);
  const [isChecking, run] = useBusy();

  // After a failure, which the call has shown, the user can still add a card.
  const check = useEffectEvent(() => hasCards || run(getCreditCardStatusAsyncAction));
  useEffect(() => void check(), []);

  const open = () => {
    if (hasCards) return navigation.navigate('CreditCard', { screen: 'CreditCardHome' });
    navigation.navigate('CreditCard', { screen: 'AddCreditCard' });
    callTrackEvent('Creditcard_intent');
  };
  const place = useCouchStep('credit_card_insurance', {
    title: 'Insurance on credit card',
    content: 'Your credit card has some hidden benefits for you. Get started by adding your card',
    copy: (
      <View style={styles.card}>
        <Face />
      </View>
    ),
  });

  return (
    <View ref={place}>
      <Touchable
        aria-label={isChecking ? 'Insurance on your cards' : undefined}
        disabled={isChecking}
        onPress={open}
        style={styles.card}
      >
        {isChecking ? <Skeleton /> : <Face />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 8 / 11, borderRadius: 16, overflow: 'hidden' },
  face: { flex: 1, justifyContent: 'space-between' },
  ground: { position: 'absolute', inset: 0 },
  top: { gap: 12, padding: 12 },
  title: { color: ink.text },
  arrow: { width: 36, height: 36 },
  perks: { margin: 4, aspectRatio: 38 / 11 },
});
