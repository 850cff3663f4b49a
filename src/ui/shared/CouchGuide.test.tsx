import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { events } from '@/platform/services';
import { action, StoreProvider, store } from '@/store';
import { asyncUpdateSkipsAction } from '@/store/actions';
import { OverlayHost } from '../Overlay';
import { CouchGuide } from './CouchGuide';

jest.mock('@/store/actions', () => ({ asyncUpdateSkipsAction: jest.fn(() => Promise.reject(new Error())) }));

const step = (title: string) => ({ x: 10, y: 300, width: 340, height: 40, title, content: '' });
const { stateChange } = action.couchAction;

beforeEach(() => {
  store.dispatch(action.authAction.stateChange({ phoneLoginAccess: true, appUpdateOpen: false }));
  store.dispatch(
    stateChange({
      visible: true,
      step: 0,
      totalStep: 2,
      stepElementArray: ['a', 'b'],
      elementId: 'a',
      stepsData: { a: step('First'), b: step('Second') },
    }),
  );
  render(
    <SafeAreaFrameContext value={{ x: 0, y: 0, width: 360, height: 800 }}>
      <StoreProvider>
        <CouchGuide />
        <OverlayHost />
      </StoreProvider>
    </SafeAreaFrameContext>,
  );
});

test('leads through its steps; the end closes it at once, whatever the back-end says', () => {
  fireEvent.press(screen.getByText('Next'));
  expect(screen.getByText('Second')).toBeTruthy();
  expect(screen.queryByText('Skip')).toBeNull();
  fireEvent.press(screen.getByText('Finish'));
  expect(store.getState().couchState.visible).toBe(false);
  expect(screen.queryByText('Second')).toBeNull();
  expect(asyncUpdateSkipsAction).toHaveBeenCalledWith({ coachGuideFlowSync: true });
  expect(events.at(-1)).toMatchObject({ name: 'Coach_guide', attributes: { Coach_guide_status: 'Completed' } });
});

test.each([
  ['the update prompt', () => action.authAction.stateChange({ appUpdateOpen: true })],
  ['the lock', () => action.authAction.setLocalAuth(false)],
  ['a scroll', () => stateChange({ needXScroll: true })],
])('waits for %s and keeps its step', (_, change) => {
  act(() => void store.dispatch(change()));
  expect(screen.queryByText('First')).toBeNull();
  expect(store.getState().couchState.visible).toBe(true);
});
