/** An order of the last day for the thing that is to be paid now. */
export interface EarlierOrder {
  /** By the back-end's word: "pending" as long as it isn't paid, "unknown" if nobody could be asked. */
  answer: 'paid' | 'refused' | 'pending' | 'unknown';
  /** The new payment is for the same sum or plan, so one of the two is enough. */
  isSame: boolean;
  /** It is so old that the bank takes no money for it any more. */
  isOver: boolean;
  /** The user has cancelled it or wants another one beside it, or a newer order took its place. */
  isGivenUp: boolean;
  /** The user may have read that it was paid. */
  isTold: boolean;
  /** Whether its bill is among the due ones. "No": another phone has paid it, or the bank is still working on it. */
  isDue: 'yes' | 'no' | 'unknown';
}

/**
 * What the pay button does: show the earlier order's result, say that its bill has gone, open it again, say that nobody can
 * tell now, ask whether the user wants to pay both, or send a new order. For one order the bank takes money only once,
 * however often its page opens.
 */
const steps = ['show', 'gone', 'open', 'wait', 'ask', 'order'] as const;

function stepAfter({ answer, isSame, isOver, isGivenUp, isTold, isDue }: EarlierOrder): (typeof steps)[number] {
  if (answer === 'refused') return 'order';
  if (answer === 'paid') return isSame && !isTold ? 'show' : 'ask';
  if (isDue === 'no') return 'gone';
  if (isSame && !isOver) return isDue === 'yes' ? 'open' : 'wait';
  // What was given up may have been paid before that, which matters if the sum is the same.
  return (isGivenUp && !isSame) || (isOver && answer === 'pending') ? 'order' : 'ask';
}

/** The earlier order that decides, with its step. Of several steps, the first of the list is taken. */
export const decisive = <Order extends EarlierOrder>(orders: Order[]) =>
  orders
    .map((order) => ({ ...order, step: stepAfter(order) }))
    .sort((one, other) => steps.indexOf(one.step) - steps.indexOf(other.step))
    .at(0);
