import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { plusRing } from '@/assets/icons';
import { navigate, openHome } from '@/navigation/navigation';
import type { CreditCardParamList } from '@/navigation/params/credit';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { AfterPause } from './AfterPause';
import { CardText } from './CardText';
import { CreditCard } from './CreditCard';
import { DeleteCard } from './DeleteCard';
import { logExplored } from './events';
import { MissingCard } from './MissingCard';
import { SnapStrip } from './SnapStrip';
import { useOwnCards } from './useOwnCards';
import { useSelectedCard } from './useSelectedCard';

const GAP = 12;
const SIDE = 16;

const explore = () => navigate('AddCreditCard', {});

/** The user's cards one by one, each with all that it insures. */
export function AddedCreditCardDetails({
  route: { params },
}: {
  route: { params?: CreditCardParamList['AddedCreditCardDetails'] };
}) {
  const { cards, dataStatus, retry } = useOwnCards();
  const { selected, card, isUnknown, select, passOn } = useSelectedCard(cards, params);
  const change = (index: number) => {
    logExplored(card);
    select(cards[index]?.cardId);
  };
  const logFirst = useEffectEvent(() => logExplored(card));
  const hasCards = cards.length > 0;
  useEffect(() => {
    if (hasCards) logFirst();
  }, [hasCards]);

  return (
    <View style={styles.page}>
      <PageHeader title="Insurance on cards">
        <Touchable aria-label="Add card" hitSlop={8} onPress={explore}>
          <SvgImage source={{ uri: plusRing() }} style={styles.icon} />
        </Touchable>
        <DeleteCard
          menu="below"
          card={card}
          onDelete={passOn}
          onDeleted={() => (cards.length > 1 ? navigate('CreditCardHome') : openHome())}
        />
      </PageHeader>
      <ScrollView contentContainerStyle={styles.content}>
        <SnapStrip
          items={cards}
          keyOf={({ cardId }) => String(cardId)}
          width={SIZES.width - (cards.length > 1 ? 50 : 2 * SIDE) + GAP}
          side={SIDE}
          selected={selected}
          onSelect={change}
          renderItem={(item, index) => (
            <Touchable aria-pressed={item === card} onPress={() => item !== card && change(index)} style={styles.item}>
              <CreditCard item={item} isSelected={item === card} />
            </Touchable>
          )}
        />
        <View style={styles.body}>
          {card ? (
            <AfterPause key={String(card.cardId)}>
              <CardText card={card}>
                <View style={styles.buttons}>
                  <View style={styles.button}>
                    <ThemeButton title="Explore cards" variant="black" onPress={explore} />
                  </View>
                  <View style={styles.button}>
                    <ThemeButton title="Add another card" variant="black" onPress={explore} />
                  </View>
                </View>
              </CardText>
            </AfterPause>
          ) : isUnknown && cards.length > 0 && !dataStatus.loading ? (
            <MissingCard toOthers={() => select(cards[0]?.cardId)} />
          ) : (
            <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
          )}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F1F3F8' },
  icon: { width: 24, height: 24 },
  content: { flexGrow: 1, gap: 16 },
  // Room for the outline.
  item: { paddingRight: GAP, paddingVertical: 5 },
  body: { flexGrow: 1, minHeight: 200, backgroundColor: ink.onDark },
  // Below each other where there is no room for their texts side by side.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flex: 1, minWidth: 150 },
});
