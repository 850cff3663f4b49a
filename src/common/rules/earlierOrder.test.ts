import { decisive, type EarlierOrder } from './earlierOrder';

const left: EarlierOrder = {
  answer: 'pending',
  isSame: false,
  isOver: false,
  isGivenUp: false,
  isTold: false,
  isDue: 'yes',
};

/** Everything that can be known of an order. */
const all = (['isSame', 'isOver', 'isGivenUp', 'isTold'] as const).reduce(
  (orders, fact) => orders.flatMap((order) => [order, { ...order, [fact]: true }]),
  (['paid', 'refused', 'pending', 'unknown'] as const).flatMap((answer) =>
    (['yes', 'no', 'unknown'] as const).map((isDue): EarlierOrder => ({ ...left, answer, isDue })),
  ),
);

test('whatever is known of an earlier order, nothing is paid twice by mistake, and nobody is kept from paying', () => {
  const steps = all.map((order) => decisive([order])!);
  // Whoever can't be asked may have taken it long ago.
  const mayTakeMoney = ({ answer, isOver }: EarlierOrder) =>
    answer === 'paid' || answer === 'unknown' || (answer === 'pending' && !isOver);
  const paidTwice = steps.filter(
    (order) =>
      (order.step === 'order' && order.isSame && mayTakeMoney(order)) ||
      (order.step === 'open' && order.isDue !== 'yes'),
  );
  const barred = steps.filter(({ step, isSame, isOver }) => step === 'wait' && (!isSame || isOver));
  // After a "yes" to another sum the question isn't asked again.
  const askedTwice = steps.filter(
    ({ step, answer, isGivenUp, isSame }) => step === 'ask' && answer !== 'paid' && isGivenUp && !isSame,
  );
  expect({ paidTwice, barred, askedTwice }).toEqual({ paidTwice: [], barred: [], askedTwice: [] });
});

test('an order that can be opened again comes before the question about another one', () => {
  const same = { ...left, isSame: true };
  expect(decisive([left, same])).toEqual({ ...same, step: 'open' });
});
