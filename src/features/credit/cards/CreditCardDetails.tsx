import { ScrollView, StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { sameId } from '@/common/ids';
import { navigate } from '@/navigation/navigation';
import type { CreditCardParamList } from '@/navigation/params/credit';
import { callFirebaseEvent, callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { addCreditCardsAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { plus } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { CardText } from './CardText';
import { CreditCard } from './CreditCard';

const Plus = drawing(plus(ink.onDark));

function AddToPortfolio({ card }: { card: CreditCardRecord }) {
  const [isAdding, run] = useBusy();
  const add = () => {
    callTrackEvent('Creditcard_added', { Creditcard_count: 1 });
    void callFirebaseEvent('creditcard_added', { Creditcard_count: 1 });
    return addCreditCardsAsyncAction([card]);
  };
  const submit = () => void run(add, { lead: () => navigate('CreditCardHome') });
  return <ThemeButton title="Add to portfolio" SvgIcon={Plus} loading={isAdding} onPress={submit} />;
}

/** A card of the catalogue, with all that it insures. */
export function CreditCardDetails({
  route: { params },
}: {
  route: { params?: Partial<CreditCardParamList['CreditCardDetails']> };
}) {
  const card = params?.card;
  const isHeld = useAppSelector(({ creditCardState }) =>
    creditCardState.addedCards.some(({ cardId }) => sameId(cardId, card?.cardId)),
  );
  return (
    <View style={styles.page}>
      <PageHeader title="Insurance on cards" />
      {card?.cardId == null ? (
        <TextComponent variant="DMSansMedium14" role="alert" style={styles.missing}>
          Something went wrong!
        </TextComponent>
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <CreditCard item={card} />
          </View>
          <CardText key={String(card.cardId)} card={card}>
            {!isHeld && <AddToPortfolio card={card} />}
          </CardText>
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { flexGrow: 1 },
  card: { paddingHorizontal: 16 },
  missing: { padding: 16, textAlign: 'center', color: '#374257' },
});
