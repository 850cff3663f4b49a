import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { endSession } from '@/common/session';
import { navigationRef } from '@/navigation/navigation';
import { openStack } from './testStack';
import { useBusy } from './useBusy';

let answer: (value: string) => void;
let refuse: (reason: unknown) => void;
const call = jest.fn(
  () =>
    new Promise<string>((resolve, reject) => {
      answer = resolve;
      refuse = reject;
    }),
);
const show = jest.fn();
const lead = jest.fn();

function Sheet({ about }: { about: number }) {
  const [isBusy, run] = useBusy(about);
  return <Button title={isBusy ? 'Saving' : 'Save'} onPress={() => void run(call, { show, lead })} />;
}

const leave = jest.fn();

function Page() {
  const [, run] = useBusy();
  return <Button title="Delete" onPress={() => void run(call, { leave })} />;
}

function Home() {
  const [open, setOpen] = useState<number | undefined>(1);
  return (
    <>
      {open && <Sheet about={open} />}
      <Button title="Close" onPress={() => setOpen(undefined)} />
      <Button title="Next" onPress={() => setOpen(2)} />
    </>
  );
}

const press = (title: string) => fireEvent.press(screen.getByText(title));

beforeEach(async () => {
  jest.clearAllMocks();
  await openStack({ Dashboard: Home, MotorHome: () => null }, [{ name: 'Dashboard' }]);
  press('Save');
});

test.each<[what: string, meanwhile: () => void, shows: number, leads: number]>([
  ['nothing else happened', () => undefined, 1, 1],
  ['another screen was opened', () => navigationRef.navigate('MotorHome'), 1, 0],
  ['the sheet was closed', () => press('Close'), 0, 0],
  ['the button came to stand for something else', () => press('Next'), 0, 0],
  ['the screen changed its own parameters', () => navigationRef.setParams({ screen: 'Portfolio' } as never), 1, 1],
  ['the same link was followed again', () => navigationRef.navigate('Dashboard', { screen: 'Portfolio' }), 1, 1],
  ['the session ended', endSession, 0, 0],
])('an answer, when meanwhile %s', async (_, meanwhile, shows, leads) => {
  act(meanwhile);
  await act(async () => answer('done'));
  expect([show.mock.calls.length, lead.mock.calls.length]).toEqual([shows, leads]);
  if (shows) expect(show).toHaveBeenCalledWith('done');
});

test('a screen that is over is left when the user comes back to it', async () => {
  await openStack({ Dashboard: Page, MotorHome: () => null }, [{ name: 'Dashboard' }]);
  press('Delete');
  act(() => navigationRef.navigate('MotorHome'));
  await act(async () => answer('done'));
  expect(leave).not.toHaveBeenCalled();
  for (const _ of ['back', 'and once more']) {
    act(() => navigationRef.goBack());
    expect(leave).toHaveBeenCalledTimes(1);
    act(() => navigationRef.navigate('MotorHome'));
  }
});

test('one call at a time, free again after a refusal, which nothing follows', async () => {
  press('Saving');
  expect(call).toHaveBeenCalledTimes(1);
  await act(async () => refuse({ message: 'shown already' }));
  expect(show).not.toHaveBeenCalled();
  press('Save');
  expect(call).toHaveBeenCalledTimes(2);
});

test('a call that follows an answer takes one tap, too', async () => {
  show.mockImplementationOnce(() => press('Saving'));
  await act(async () => answer('done'));
  expect(call).toHaveBeenCalledTimes(2);
  press('Saving');
  expect(call).toHaveBeenCalledTimes(2);
});

test('a button that now stands for something else can send at once, and an older answer doesn’t free it', async () => {
  const answerFirst = answer;
  press('Next');
  press('Save');
  expect(call).toHaveBeenCalledTimes(2);
  await act(async () => answerFirst('old'));
  expect(screen.getByText('Saving')).toBeTruthy();
  expect(show).not.toHaveBeenCalled();
});
