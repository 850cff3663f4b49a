import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import type { CreditCardParamList } from '@/navigation/params/credit';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Desclaimer } from '@/ui/Desclaimer';
import { arrowRight } from '@/ui/icons/kit';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { AfterPause } from './AfterPause';
import { addCard } from './addCard';
import { CardContainer } from './CardContainer';
import { CarouselCard } from './CarouselCard';
import { ClaimCreditModal } from './ClaimCreditModal';
import { DeleteCard } from './DeleteCard';
import { logExplored } from './events';
import { MissingCard } from './MissingCard';
import { NoInsurance } from './NoInsurance';
import { useOwnCards } from './useOwnCards';
import { useSelectedCard } from './useSelectedCard';

const Benefits = ({ card }: { card?: CreditCardRecord }) =>
  card?.insuranceAdded ? (
    <CarouselCard benefits={card.insurance ?? []} />
  ) : (
    <View style={styles.without}>
      <NoInsurance />
      <ThemeButton title="Explore other cards" onPress={addCard} />
      <Desclaimer padding content="Please refer the bank's website for T&Cs and precise details." />
    </View>
  );

/** The user's cards, and what the selected one insures. */
export function CreditCardHome({ route: { params } }: { route: { params?: CreditCardParamList['CreditCardHome'] } }) {
  const { cards, dataStatus, retry } = useOwnCards();
  const { selected, card, isUnknown, select, passOn } = useSelectedCard(cards, params);
  const [isClaiming, setIsClaiming] = useState(false);
  const { bottom } = useSafeAreaInsets();
  useBackPress(openHome);

  const isNamed = params?.cardId != null;
  const logCard = useEffectEvent(() => logExplored(card));
  useEffect(() => {
    if (isNamed && cards.length) logCard();
  }, [isNamed, cards]);

  const isReady = !dataStatus.loading && !dataStatus.hasError;
  const isMissing = isReady && isUnknown && cards.length > 0;

  const afterDelete = () => {
    if (cards.length < 2) openHome();
  };

  return (
    <View style={styles.page}>
      <PageHeader title="Benefit Details">
        {isReady && <DeleteCard menu="beside" card={card} onDelete={passOn} onDeleted={afterDelete} />}
      </PageHeader>
      {!isMissing && (
        <CardContainer
          cards={cards}
          dataStatus={dataStatus}
          selected={selected}
          onSelect={({ cardId }) => select(cardId)}
        />
      )}
      <View style={styles.body}>
        {isReady ? (
          <AfterPause key={String(card?.cardId)}>
            <ScrollView bounces={false} contentContainerStyle={styles.content}>
              {isMissing ? <MissingCard toOthers={() => select(cards[0]?.cardId)} /> : <Benefits card={card} />}
            </ScrollView>
          </AfterPause>
        ) : (
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        )}
      </View>
      {isReady && card?.insuranceAdded && (
        <Touchable onPress={() => setIsClaiming(true)} style={[styles.claim, { paddingBottom: bottom + 14 }]}>
          <TextComponent variant="DMSansSemiBold14" style={styles.claimText}>
            Need Help Claiming? Start Here
          </TextComponent>
          <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
        </Touchable>
      )}
      {isClaiming && <ClaimCreditModal claimDetails={card?.claimProcessDto} onClose={() => setIsClaiming(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#E6EEFE' },
  body: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: ink.onDark, overflow: 'hidden' },
  content: { paddingTop: 24, paddingBottom: 60 },
  without: { gap: 24, paddingHorizontal: 16 },
  claim: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 14,
    paddingHorizontal: 16,
    backgroundColor: '#0D246B',
  },
  claimText: { color: ink.onDark },
  arrow: { width: 20, height: 20 },
});
