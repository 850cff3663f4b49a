import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/store';
import { getCreditCardListAsyncAction, getUserCreditCardsAsyncAction } from '@/store/actions';
import { useLoad } from '@/ui/useLoad';
import { addCard } from './addCard';

/** The cards that the user has. Somebody without any goes on to the catalogue. */
export function useOwnCards() {
  const navigation = useNavigation();
  const cards = useAppSelector(({ creditCardState }) => creditCardState.addedCards);
  const { dataStatus, retry } = useLoad(async () => {
    const own = await getUserCreditCardsAsyncAction();
    const catalogue = await getCreditCardListAsyncAction({ filterValue: 'All insurance' });
    if (!own.data?.data?.length && navigation.isFocused()) addCard();
    return catalogue;
  });
  return { cards, dataStatus, retry };
}
