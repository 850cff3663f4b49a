import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fetchAhead, partFetches } from './fetchAhead';
import { lateSection, lateSheet, lateTab } from './lateParts';
import { OverlayHost } from './Overlay';

jest.useFakeTimers();

type SheetProps = { isOpen: boolean; close: () => void };

const Sheet = ({ isOpen }: SheetProps) => isOpen && <Text>The sheet</Text>;

test('a sheet loads when it first opens, can be closed meanwhile, and says when its file does not come', async () => {
  const load = jest.fn().mockResolvedValue(Sheet);
  // Queued for the first call alone. The second call, which Retry makes, falls back to the
  // resolved sheet.
  load.mockRejectedValueOnce(new Error('offline'));
  const Late = lateSheet<SheetProps>(load, ({ isOpen, close }) => isOpen && close);
  const close = jest.fn();
  const page = (isOpen: boolean) => (
    <>
      <Late isOpen={isOpen} close={close} />
      <OverlayHost />
    </>
  );
  render(page(false));
  expect(load).not.toHaveBeenCalled();

  screen.rerender(page(true));
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await act(async () => undefined);
  fireEvent.press(screen.getByLabelText('Close sheet'));
  expect(close).toHaveBeenCalledTimes(1);
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  expect(screen.getByText('The sheet')).toBeTruthy();
  expect(screen.queryByLabelText('Close sheet')).toBeNull();
});

test('a part that was loaded ahead is there at once', async () => {
  const part = (title: string) => async () => () => <Text>{title}</Text>;
  const Tab = lateTab(part('The tab'));
  const Section = lateSection(part('The section'));
  // Both parts must exist by now, because creating a part is what adds its fetch to this list.
  await fetchAhead(partFetches);
  render(
    <>
      <Tab />
      <Section />
    </>,
  );
  expect(screen.getByText('The tab')).toBeTruthy();
  expect(screen.getByText('The section')).toBeTruthy();
});
