import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { keepPlace } from '@/platform/reader';
import { OverlayHost } from '@/ui/Overlay';
import { SheetLayer } from '@/ui/SheetLayer';
import { TextComponent } from '@/ui/TextComponent';
import { Toasts } from './Toasts';

jest.useFakeTimers();
const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
const sent = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
const texts = () => said.mock.calls.map(([text]) => text);
beforeEach(() => jest.clearAllMocks());

test('what goes wrong is said when it appears and when it changes, and so is every toast', () => {
  const message = (count: number) => (
    <TextComponent role="alert">
      Select {count} <TextComponent>people</TextComponent>
    </TextComponent>
  );
  render(message(2));
  screen.rerender(message(2));
  screen.rerender(message(3));
  render(<TextComponent>Not urgent</TextComponent>);
  expect(texts()).toEqual(['Select 2 people', 'Select 3 people']);

  render(<Toasts />);
  act(() => appNotification('error', 'Something went wrong', 'Please try again'));
  expect(texts().at(-1)).toBe('Something went wrong Please try again');
});

test('the reader goes to the first text of a sheet, and back to the button that has opened it', () => {
  const { readFromTop } = jest.requireActual<typeof import('@/platform/readFromTop')>('@/platform/readFromTop');
  const element = (nodeName: string, ...children: object[]) =>
    ({ nodeName, children, isConnected: true }) as unknown as HostInstance;
  const title = element('RN:Paragraph');
  readFromTop(element('RN:View', element('RN:View'), element('RN:View', title), element('RN:Paragraph')));
  jest.runAllTimers();
  expect(sent.mock.calls).toEqual([[title, 'focus']]);

  const button = element('RN:View');
  const page = (isOpen: boolean) => (
    <>
      {isOpen && <SheetLayer>{null}</SheetLayer>}
      <OverlayHost />
    </>
  );
  keepPlace(button);
  render(page(true));
  screen.rerender(page(false));
  act(() => void jest.runOnlyPendingTimers());
  expect(sent).toHaveBeenLastCalledWith(button, 'focus');
});
