import { decisive, type EarlierOrder } from './earlierOrder';

/** Everything that can be known of an order. */
const all = (['isSame', 'isOver', 'isGivenUp', 'isTold', 'hasGone'] as const).reduce<EarlierOrder[]>(
  (orders, fact) => orders.flatMap((order) => [order, { ...order, [fact]: true }]),
  (['paid', 'refused', 'pending', 'unknown'] as const).map((answer) => ({ answer, isSame: false, isOver: false })),
);

test('whatever is known of an earlier order, nothing is paid twice by mistake, and nobody is kept from paying', () => {
  const steps = all.map((order) => decisive([order])!);
  const mayTakeMoney = ({ answer, isOver }: EarlierOrder) => answer === 'paid' || (answer !== 'refused' && !isOver);
  const paidTwice = steps.filter((order) => order.step === 'order' && order.isSame && mayTakeMoney(order));
  const barred = steps.filter(({ step, isSame, isOver }) => step === 'wait' && (!isSame || isOver));
  // After a "yes" the question isn't asked again.
  const askedTwice = steps.filter(
    (order) =>
      order.step === 'ask' && order.answer !== 'paid' && decisive([{ ...order, isGivenUp: true }])?.step !== 'order',
  );
  expect({ paidTwice, barred, askedTwice }).toEqual({ paidTwice: [], barred: [], askedTwice: [] });
});

test('an order that can be opened again comes before the question about another one', () => {
  const pending = { answer: 'pending', isOver: false } as const;
  const same = { ...pending, isSame: true };
  expect(decisive([{ ...pending, isSame: false }, same])).toEqual({ ...same, step: 'open' });
});
