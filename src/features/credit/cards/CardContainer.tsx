import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { SIZES } from '@/theme/theme';
import type { DataStatus } from '@/ui/DataFetchingCard';
import { Skeleton } from '@/ui/Skeleton';
import { NewCreditCard } from './NewCreditCard';
import { SnapStrip } from './SnapStrip';

interface CardContainerProps {
  cards: CreditCardRecord[];
  dataStatus: DataStatus;
  /** The place of the card whose benefits are shown. */
  selected: number;
  onSelect: (card: CreditCardRecord) => void;
}

const GAP = 12;
/** The next card looks in from the right. */
const WIDTH = SIZES.width - 56;
const block = { width: WIDTH - GAP, height: 139, color: '#D3DEFF', shine: '#E6EEFE' };

/** The user's cards in a strip. */
export function CardContainer({ cards, dataStatus, selected, onSelect }: CardContainerProps) {
  if (dataStatus.loading) {
    return (
      <View style={styles.waiting}>
        <Skeleton {...block} />
        <Skeleton {...block} />
      </View>
    );
  }
  const [first, ...others] = cards;
  if (dataStatus.hasError || !first) return null;
  if (!others.length) {
    return (
      <View style={styles.single}>
        <NewCreditCard item={first} isSelected />
      </View>
    );
  }
  return (
    <View style={styles.strip}>
      <SnapStrip
        items={cards}
        keyOf={({ cardId }) => String(cardId)}
        width={WIDTH}
        side={GAP}
        selected={selected}
        onSelect={(index) => onSelect(cards[index]!)}
        renderItem={(card, index) => (
          <View style={styles.item}>
            <NewCreditCard item={card} isSelected={index === selected} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flexDirection: 'row', gap: GAP, height: 155, paddingLeft: GAP, overflow: 'hidden' },
  single: { height: 155, paddingHorizontal: GAP },
  strip: { height: 155 },
  item: { paddingRight: GAP },
});
