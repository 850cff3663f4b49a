import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { navigationRef } from '@/navigation/navigation';
import { stackRouter } from '@/navigation/routers';
import type { RootParamList, RouteName } from '@/navigation/routes';
import { StoreProvider } from '@/store';
import { OverlayHost } from './Overlay';

const Stack = createNativeStackNavigator<RootParamList>();
const Empty = () => null;

/** For tests: the screens of a stack, with the last one open. Those without a component are empty. */
export async function openStack(
  // biome-ignore lint/suspicious/noExplicitAny: each screen has its own props
  screens: Partial<Record<RouteName, ComponentType<any>>>,
  routes: { name: RouteName; params?: object }[],
) {
  const drawn = render(
    <NavigationContainer ref={navigationRef} initialState={{ index: routes.length - 1, routes }}>
      <StoreProvider>
        <Stack.Navigator UNSTABLE_router={stackRouter} screenOptions={{ headerShown: false }}>
          {(Object.keys(screens) as RouteName[]).map((name) => (
            <Stack.Screen key={name} name={name} component={screens[name] ?? Empty} />
          ))}
        </Stack.Navigator>
        <OverlayHost />
      </StoreProvider>
    </NavigationContainer>,
  );
  await act(async () => undefined);
  return drawn;
}

export const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
