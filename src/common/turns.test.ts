import { moveClock } from './clock';
import { PATIENCE } from './inTime';
import { endSession } from './session';
import { sharing, turns } from './turns';

jest.useFakeTimers();

test('changes of one record take turns, whoever makes them, and those of the next user don’t wait', async () => {
  const inTurn = turns('profile');
  const begun: string[] = [];
  const change = (name: string, ends: Promise<unknown>) => () => {
    begun.push(name);
    return ends;
  };
  const soon = Promise.resolve();
  const never = new Promise(() => undefined);
  void inTurn(change('first', soon));
  void turns('profile')(change('second', never));
  void turns('policy 1')(change('of another record', never));
  void turns()(change('of no subject', never));
  void turns()(change('of another one', never));
  void inTurn(change('third', never));
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(begun).toEqual(['first', 'of another record', 'of no subject', 'of another one', 'second']);

  endSession();
  await inTurn(change('of the next user', soon));
  expect(begun.slice(5)).toEqual(['of the next user']);
});

test('callers share a request, but nobody joins one that may have lost its line', async () => {
  const share = sharing();
  const answers: ((answer: string) => void)[] = [];
  const call = jest.fn(() => new Promise<string>((answer) => answers.push(answer)));
  const first = share('bills', call);
  expect(share('bills', call)).toBe(first);

  moveClock(11_000);
  const second = share('bills', call);
  expect(second).not.toBe(first);
  answers[0]!('late');
  await first;
  expect(share('bills', call)).toBe(second);
  expect(call).toHaveBeenCalledTimes(2);
  moveClock(0);
});
