import { endSession } from './session';
import { turns } from './turns';

const soon = () => new Promise((resolve) => setTimeout(resolve));

test('changes take turns, and those of the next user don’t wait for them', async () => {
  const inTurn = turns();
  const begun: string[] = [];
  const change = (name: string, ends: Promise<unknown>) => () => {
    begun.push(name);
    return ends;
  };
  const never = new Promise(() => undefined);
  void inTurn(change('first', soon()));
  void inTurn(change('second', never));
  void inTurn(change('third', never));
  await soon();
  await soon();
  expect(begun).toEqual(['first', 'second']);

  endSession();
  await inTurn(change('of the next user', soon()));
  expect(begun).toEqual(['first', 'second', 'of the next user']);
});
