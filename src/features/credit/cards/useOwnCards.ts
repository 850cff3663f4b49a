import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/store';
import { getCreditCardListAsyncAction, getUserCreditCardsAsyncAction } from '@/store/actions';
import { useLoad } from '@/ui/useLoad';
import { addCard } from './addCard';

/** The cards that the user has. Somebody without any goes on to the catalogue. */
export function useOwnCards() {
  const cards = useAppSelector(({ creditCardState }) => creditCardState.addedCards);
  const { dataStatus, retry } = useLoad(async () => {
    await getUserCreditCardsAsyncAction();
    return getCreditCardListAsyncAction({ filterValue: 'All insurance' });
  });

  const isLoaded = !dataStatus.loading && !dataStatus.hasError;
  const navigation = useNavigation();
  // Once, or nobody without a card could go back from the catalogue.
  const leadOn = useEffectEvent(() => {
    if (isLoaded && navigation.isFocused() && !cards.length) addCard();
  });
  useEffect(() => leadOn(), [isLoaded]);
  return { cards, dataStatus, retry };
}
