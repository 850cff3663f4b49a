import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { callTnCPolicyContentApi } from '@/api';
import { goBack } from '@/navigation/back';
import { AlertModal } from './AlertModal';
import { DataFetchingModal } from './DataFetchingModal';
import { ModalComponent } from './ModalComponent';
import { OverlayHost } from './Overlay';
import { PrivacyPolicy } from './shared/PrivacyPolicy';

jest.mock('@/api', () => ({ callTnCPolicyContentApi: jest.fn() }));
jest.mock('@/platform/WebPage', () => {
  const { Text } = jest.requireActual('react-native');
  return { WebPage: ({ source }: { source: { html: string } }) => <Text>{source.html}</Text> };
});

const withHost = (element: ReactElement) => (
  <>
    {element}
    <OverlayHost />
  </>
);
const draw = (element: ReactElement) => render(withHost(element));
const redraw = (element: ReactElement) => screen.rerender(withHost(element));
const back = () => act(() => void goBack());
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const settle = () => act(async () => undefined);

test('the back button closes a sheet, and drops its documents where the caller wants that', () => {
  const [close, drop] = [jest.fn(), jest.fn()];
  const sheet = (docsDelete: boolean) => (
    <ModalComponent modalVisible setModalVisible={close} docsDelete={docsDelete} closeModalAndDelete={drop} />
  );
  draw(sheet(false));
  back();
  expect(close).toHaveBeenCalledWith(false);
  expect(drop).not.toHaveBeenCalled();
  redraw(sheet(true));
  back();
  expect(drop).toHaveBeenCalledTimes(1);
});

test('a confirmation runs once, keeps nobody in the sheet meanwhile, and survives a failure', async () => {
  let fail = () => {};
  const confirm = jest.fn(() => new Promise((_, reject) => (fail = reject)));
  const close = jest.fn();
  draw(
    <AlertModal
      visible
      title="Delete?"
      confirmButton={{ text: 'Delete', onPress: confirm }}
      cancelButton={{ text: 'Keep', onPress: close }}
    />,
  );
  press('Delete');
  // A phone hands the taps on the resting buttons to the page around them.
  for (const name of ['Delete', 'Keep']) {
    fireEvent.press(screen.getByRole('button', { name }), { target: name, currentTarget: 'page' });
  }
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(close).not.toHaveBeenCalled();
  back();
  expect(close).toHaveBeenCalledTimes(1);

  await act(async () => fail());
  press('Delete');
  expect(confirm).toHaveBeenCalledTimes(2);
  await act(async () => fail());
  fireEvent.press(screen.getByText('Delete?'));
  expect(close).toHaveBeenCalledTimes(2);
  press('Keep');
  expect(close).toHaveBeenCalledTimes(3);
});

test('after a failed load the back button leads out, until the next load', () => {
  const layer = (loading: boolean, hasError: boolean) => (
    <DataFetchingModal dataStatus={{ loading, hasError }} retryCall={() => undefined} />
  );
  const isShown = () => screen.queryByRole('button', { name: 'Retry' }) !== null;
  draw(layer(true, false));
  back();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  redraw(layer(false, true));
  expect(isShown()).toBe(true);
  back();
  expect(isShown()).toBe(false);
  redraw(layer(true, false));
  redraw(layer(false, true));
  expect(isShown()).toBe(true);
  redraw(layer(false, false));
  expect(isShown()).toBe(false);
});

test('a load that is silent for half a minute gives the page back', () => {
  jest.useFakeTimers();
  draw(<DataFetchingModal dataStatus={{ loading: true, hasError: false }} retryCall={() => undefined} />);
  act(() => jest.advanceTimersByTime(29_000));
  expect(screen.queryByLabelText('Loading')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByLabelText('Loading')).toBeNull();
  jest.useRealTimers();
});

test('a legal text is loaded again after a failure, and only once after that', async () => {
  const call = jest.mocked(callTnCPolicyContentApi);
  const answer = { data: { data: { content: '<p>Our terms</p>' } } };
  call.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(answer as never);
  const sheet = (isOpen: boolean) => (
    <PrivacyPolicy policyType="terms" modalVisible={isOpen} setModalVisible={() => undefined} />
  );
  draw(sheet(true));
  await settle();
  press('Retry');
  await settle();
  expect(screen.getByText(/Our terms/)).toBeTruthy();
  expect(call.mock.calls).toEqual([['t&c_policy'], ['t&c_policy']]);

  redraw(sheet(false));
  redraw(sheet(true));
  await settle();
  expect(call).toHaveBeenCalledTimes(2);
});
