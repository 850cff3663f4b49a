import { act, renderHook } from '@testing-library/react-native';
import { moveClock } from '@/common/clock';
import { phone } from '@/platform/browserPhone';
import { useToday } from './useToday';

jest.mock('@/platform/appState', () => {
  const { appStateChange, phone } = jest.requireActual('@/platform/browserPhone');
  return { appState: { current: () => phone.appState, onChange: appStateChange.on } };
});
afterEach(() => moveClock(0));

test('who comes back on another day sees that day', () => {
  const { result } = renderHook(useToday);
  const before = result.current;
  phone.appState = 'background';
  moveClock(3 * 86_400_000);
  act(() => {
    phone.appState = 'active';
  });
  expect(Math.round((result.current - before) / 86_400_000)).toBe(3);
});
