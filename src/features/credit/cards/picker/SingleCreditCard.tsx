import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { selected } from '@/assets/common/pictures';
import { plusRing } from '@/assets/icons';
import { sameId } from '@/common/ids';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { checkCircle } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const { toggleAddCard } = action.creditCardAction;

const icons = { saved: checkCircle(ink.good), picked: selected, free: plusRing(ink.brand) };
const labels = { saved: 'is in your portfolio', picked: 'is picked', free: 'can be added' };

export function SingleCreditCard({ card }: { card: CreditCardRecord }) {
  const dispatch = useAppDispatch();
  const { addedCards, newAddedCards } = useAppSelector(({ creditCardState }) => creditCardState);
  const isIn = (cards: CreditCardRecord[] | null) => cards?.some(({ cardId }) => sameId(cardId, card.cardId)) ?? false;
  const state = isIn(addedCards) ? 'saved' : isIn(newAddedCards) ? 'picked' : 'free';

  return (
    <BaseCard variant="FEATURE_CARD" width="100%" style={styles.card}>
      <View style={styles.row}>
        <TextComponent variant="DMSansMedium14" numberOfLines={2} style={styles.name}>
          {card.cardName}
        </TextComponent>
        <Touchable
          aria-label={`${card.cardName} ${labels[state]}`}
          aria-pressed={state !== 'free'}
          hitSlop={12}
          disabled={state === 'saved'}
          onPress={() => dispatch(toggleAddCard({ type: state === 'picked' ? 'remove' : 'add', card }))}
        >
          <SvgImage source={{ uri: icons[state] }} style={styles.icon} />
        </Touchable>
      </View>
    </BaseCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  name: { flex: 1, color: ink.text },
  icon: { width: 24, height: 24 },
});
