import { render, screen } from '@testing-library/react-native';
import { lazy } from 'react';
import { StyleSheet } from 'react-native';
import { action, StoreProvider, store } from '@/store';
import { OverlayHost } from '@/ui/Overlay';
import { LocalAuth } from './LocalAuth';

jest.mock('./latePrompt', () => ({ latePrompt: () => mockNeverLoaded }));
const mockNeverLoaded = lazy(() => new Promise<never>(() => undefined));

test('the screens are covered before the file of the dialog has loaded', () => {
  store.dispatch(
    action.authAction.stateChange({ authToken: 'a', userDetails: { userToken: 'u' }, phoneLoginAccess: false }),
  );
  render(
    <StoreProvider>
      <LocalAuth />
      <OverlayHost />
    </StoreProvider>,
  );
  const covers = screen.UNSAFE_root.findAll(
    ({ props }) => StyleSheet.flatten(props.style)?.backgroundColor === '#010918',
  );
  expect(covers.length).toBeGreaterThan(0);
});
