import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { type ReactNode, useLayoutEffect } from 'react';
import { useLeadOn } from './useLeadOn';

test('a screen that has just been covered opens nothing before the user is back', async () => {
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
  );
  const lead = jest.fn();
  const { rerender } = await renderHook(
    ({ isDue }: { isDue: boolean }) => {
      useLeadOn(isDue, lead);
      // The screen loses the focus between its drawing and its effects, before an event has reported that.
      useLayoutEffect(() => {
        if (isDue) isFocused = false;
      }, [isDue]);
    },
    { wrapper, initialProps: { isDue: false } },
  );
  await rerender({ isDue: true });
  expect(lead).not.toHaveBeenCalled();

  await act(() => {
    isFocused = true;
    for (const listener of listeners) listener();
  });
  expect(lead).toHaveBeenCalledTimes(1);
});
