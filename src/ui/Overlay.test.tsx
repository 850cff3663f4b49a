import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { goBack, onBackPress, pressEscape } from '@/navigation/back';
import { navigate, navigationRef } from '@/navigation/navigation';
import { Overlay, OverlayHost, type OverlayLayer, useOverlayOpen } from './Overlay';

const Tabs = createBottomTabNavigator();

let open: (names: string[]) => void;
const close = jest.fn();

const layers: Record<string, OverlayLayer> = { sheet: 'sheet', update: 'prompt', lock: 'lock', alert: 'alert' };

function Count() {
  const [taps, setTaps] = useState(0);
  return <Text onPress={() => setTaps(taps + 1)}>taps: {taps}</Text>;
}

function Home() {
  const [names, setNames] = useState<string[]>([]);
  open = setNames;
  const hasOverlay = useOverlayOpen();
  return (
    <>
      <Text>{hasOverlay ? 'a sheet is open' : 'no sheet'}</Text>
      {names.map((name) => (
        <Overlay key={name} layer={layers[name]} onClose={name === 'lock' ? undefined : () => close(name)}>
          <Text>{name}</Text>
          {name === 'sheet' && <Count />}
        </Overlay>
      ))}
    </>
  );
}

const draw = (beside?: ReactNode) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Tabs.Navigator>
        <Tabs.Screen name="Home" component={Home} />
        <Tabs.Screen name="Profile">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
      {beside}
      <OverlayHost />
    </NavigationContainer>,
  );

const shown = () => screen.queryAllByText(/^(sheet|update|lock|alert)$/).map(({ props }) => props.children);

test('overlays lie in the order of their layers, and the keys reach the topmost alone', () => {
  draw();
  const screenHandler = jest.fn(() => true);
  const stop = onBackPress(screenHandler);
  act(() => open(['alert', 'sheet', 'update']));
  // Screen readers can only reach the topmost overlay too.
  expect(screen.queryAllByText(/^(sheet|update|alert)$/)).toHaveLength(1);
  expect(
    screen.getAllByText(/^(sheet|update|alert)$/, { includeHiddenElements: true }).map((t) => t.props.children),
  ).toEqual(['sheet', 'update', 'alert']);

  goBack();
  expect(close.mock.calls).toEqual([['alert']]);
  act(() => open(['sheet', 'update']));
  pressEscape();
  expect(close).toHaveBeenLastCalledWith('update');

  act(() => open(['sheet', 'lock']));
  close.mockClear();
  expect(goBack()).toBe(true);
  expect(close).not.toHaveBeenCalled();

  act(() => open([]));
  expect(pressEscape()).toBe(false);
  expect(screenHandler).not.toHaveBeenCalled();
  expect(goBack()).toBe(true);
  expect(screenHandler).toHaveBeenCalled();
  stop();
});

test('a sheet is out of sight while its screen has lost the focus, and keeps its state', () => {
  draw();
  act(() => open(['sheet']));
  act(() => screen.getByText('taps: 0').props.onPress());
  expect(screen.getByText('a sheet is open', { includeHiddenElements: true })).toBeTruthy();

  act(() => navigate('Profile'));
  expect(shown()).toEqual([]);
  expect(pressEscape()).toBe(false);

  act(() => navigate('Home'));
  expect(shown()).toEqual(['sheet']);
  expect(screen.getByText('taps: 1')).toBeTruthy();
});

test('an overlay of the app itself shows over every screen', () => {
  draw(
    <Overlay layer="lock">
      <Text>lock</Text>
    </Overlay>,
  );
  act(() => navigate('Profile'));
  expect(shown()).toEqual(['lock']);
  expect(screen.getByText('no sheet', { includeHiddenElements: true })).toBeTruthy();
});
