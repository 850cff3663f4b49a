import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { anew } from './anew';
import { navigate, navigationRef, openHome, replaceStack } from './navigation';
import { rootRouter, stackRouter } from './routers';
import type { RootParamList, RouteName } from './routes';

const Root = createNativeStackNavigator<RootParamList>();
const Sos = createNativeStackNavigator();
const Blank = () => null;

const SosNavigator = () => (
  <Sos.Navigator UNSTABLE_router={stackRouter}>
    <Sos.Screen name="SosLanding" component={Blank} />
    <Sos.Screen name="SetupSOS" component={Blank} />
    <Sos.Screen name="SearchLocation" component={Blank} />
  </Sos.Navigator>
);

let setSignedIn: (value: boolean) => void;
let sessions = 0;

const signedInRoutes: RouteName[] = ['Dashboard', 'MotorHome', 'SearchLocation', 'PaymentHandlerScreen'];
const openRoutes: RouteName[] = ['NivoraScreen', 'OtpVerify', 'InitialCarouselScreen'];

const router = rootRouter({
  firstRoute: () => 'InitialCarouselScreen',
  navigatorOf: new Map([
    ['SetupSOS', 'SosNavigator'],
    ['SosLanding', 'SosNavigator'],
  ]),
  isSignUp: ({ name }) => name === 'NivoraScreen',
});

function App() {
  const [isSignedIn, setState] = useState(false);
  setSignedIn = setState;
  return (
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator UNSTABLE_router={router}>
        {openRoutes.map((name) => (
          <Root.Screen key={name} name={name} component={Blank} navigationKey={String(sessions)} />
        ))}
        {isSignedIn && signedInRoutes.map((name) => <Root.Screen key={name} name={name} component={Blank} />)}
        {isSignedIn && <Root.Screen name="VehicleHome" component={Blank} getId={anew} />}
        {isSignedIn && <Root.Screen name="SosNavigator" component={SosNavigator} />}
      </Root.Navigator>
    </NavigationContainer>
  );
}

/** The stack as texts: a nested stack's screens in brackets. */
const stack = () =>
  navigationRef.getRootState()!.routes.map(({ name, state }) => {
    const inner = state?.routes.map((route) => route.name);
    return inner ? `${name}(${inner})` : name;
  });

const params = () => navigationRef.getCurrentRoute()?.params;

beforeEach(() => {
  render(<App />);
});

test('navigate goes back to an open route, and mounts it anew for another subject alone', () => {
  act(() => setSignedIn(true));
  act(() => navigate('MotorHome', { vehicleId: 1 }));
  const page = () => navigationRef.getCurrentRoute()!.key;
  const first = page();
  for (const same of [{ vehicleId: 1 }, undefined]) {
    act(() => navigate('SearchLocation'));
    act(() => navigate('MotorHome', same));
    expect(page()).toBe(first);
  }
  act(() => navigate('SearchLocation'));
  act(() => navigate('MotorHome', { vehicleId: 2 }));
  expect(stack()).toEqual(['InitialCarouselScreen', 'MotorHome']);
  expect(params()).toEqual({ vehicleId: 2 });
  expect(page()).not.toBe(first);
});

test('a route that opens anew is never gone back to', () => {
  act(() => setSignedIn(true));
  act(() => navigate('VehicleHome', { vehicleId: 1 }));
  act(() => navigate('MotorHome'));
  for (const vehicleId of [1, 2, 2]) act(() => navigate('VehicleHome', { vehicleId }));
  expect(stack()).toEqual(['InitialCarouselScreen', 'VehicleHome', 'MotorHome', 'VehicleHome', 'VehicleHome']);
  expect(params()).toEqual({ vehicleId: 2 });
});

test('a nested screen opens by its own name, whether its navigator is open or not', () => {
  act(() => setSignedIn(true));
  act(() => navigate('SetupSOS', { step: 2 }));
  expect(stack()).toEqual(['InitialCarouselScreen', 'SosNavigator(SetupSOS)']);
  expect(params()).toEqual({ step: 2 });
  act(() => navigate('MotorHome'));
  act(() => navigate('SosLanding'));
  expect(stack()).toEqual(['InitialCarouselScreen', 'SosNavigator(SetupSOS,SosLanding)']);
  // Both stacks have this one: the nearest is meant.
  act(() => navigate('SearchLocation'));
  expect(stack()).toEqual(['InitialCarouselScreen', 'SosNavigator(SetupSOS,SosLanding,SearchLocation)']);
});

test('a stack that is replaced while signing in waits for the signed-in routes', () => {
  act(() => navigate('OtpVerify'));
  act(() => {
    setSignedIn(true);
    replaceStack('MotorHome', { vehicleId: 3 });
  });
  expect(stack()).toEqual(['MotorHome']);
  expect(params()).toEqual({ vehicleId: 3 });
});

test('a later step cancels a replacement that still waits', () => {
  act(() => replaceStack('MotorHome'));
  act(() => navigate('OtpVerify'));
  act(() => setSignedIn(true));
  expect(stack()).toEqual(['InitialCarouselScreen', 'OtpVerify']);
});

test('the root stack is replaced also from inside a stack that has a route of that name', () => {
  act(() => setSignedIn(true));
  act(() => navigate('SosLanding'));
  act(() => replaceStack('SearchLocation'));
  expect(stack()).toEqual(['SearchLocation']);
});

test('above a page of the sign-up the ways home lead back to that, and from there to the home', () => {
  act(() => setSignedIn(true));
  act(() => navigate('NivoraScreen'));
  for (const goHome of [openHome, () => navigate('Dashboard')]) {
    act(() => navigate('MotorHome'));
    act(() => navigate('SearchLocation'));
    act(goHome);
    expect(stack()).toEqual(['InitialCarouselScreen', 'NivoraScreen']);
  }
  act(openHome);
  expect(stack()).toEqual(['Dashboard']);
});

test('neither a way home nor a way back closes a payment that is under way', () => {
  act(() => setSignedIn(true));
  act(() => replaceStack('Dashboard'));
  act(() => navigate('MotorHome'));
  act(() => navigate('PaymentHandlerScreen', {} as never));
  const paying = stack();
  for (const goHome of [openHome, () => navigate('Dashboard')]) {
    act(() => navigate('MotorHome'));
    expect(stack()).toEqual([...paying, 'MotorHome']);
    act(goHome);
    expect(stack()).toEqual(paying);
  }
  act(openHome);
  expect(stack()).toEqual(['Dashboard']);
});

test('after the logout nothing of the session is left in the stack', () => {
  act(() => setSignedIn(true));
  act(() => replaceStack('NivoraScreen', { fromOB: true }));
  act(() => navigate('MotorHome'));
  act(() => {
    sessions += 1;
    setSignedIn(false);
  });
  expect(stack()).toEqual(['InitialCarouselScreen']);
});
