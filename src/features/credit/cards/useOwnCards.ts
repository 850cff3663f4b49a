import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/store';
import { getCreditCardListAsyncAction, getUserCreditCardsAsyncAction } from '@/store/actions';
import { useLoad } from '@/ui/useLoad';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { addCard } from './addCard';

/** The cards that the user has. Somebody without any goes on to the catalogue. */
export function useOwnCards() {
  const cards = useAppSelector(({ creditCardState }) => creditCardState.addedCards);
  const { dataStatus, retry } = useLoad(async () => {
    await getUserCreditCardsAsyncAction();
    return getCreditCardListAsyncAction({ filterValue: 'All insurance' });
  });

  const isLoaded = !dataStatus.loading && !dataStatus.hasError;
  const isFocused = useScreenFocus();
  const leadOn = useEffectEvent(() => {
    if (isLoaded && isFocused && !cards.length) addCard();
  });
  useEffect(() => leadOn(), [isLoaded]);
  return { cards, dataStatus, retry };
}
