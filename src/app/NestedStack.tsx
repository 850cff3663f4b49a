import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { stackRouter, transitionOf } from '@/navigation/routers';
import { store } from '@/store';
import { screenLayout } from '@/ui/screenLayout';
import { screenOf } from './features';
import { nestedRoutes, type StackName, stackRules } from './nestedRoutes';
import type { FeatureName, RouteRow } from './routeRow';

const Stack = createNativeStackNavigator();

const screensOf = (name: StackName) =>
  Object.entries<FeatureName | RouteRow>(nestedRoutes[name]).map(([screen, given]) => {
    const row = typeof given === 'string' ? { feature: given } : given;
    return { ...row, name: screen, component: screenOf(screen, row) };
  });

const screens = Object.fromEntries(Object.keys(nestedRoutes).map((name) => [name, screensOf(name as StackName)]));

/** The stack inside a root route, as `nestedRoutes` has it. */
export function NestedStack({ route }: { route: { name: StackName } }) {
  const { first, animation } = stackRules[route.name] ?? {};
  const [initialRouteName] = useState(() => first?.(store.getState()));
  return (
    <Stack.Navigator
      UNSTABLE_router={stackRouter}
      screenLayout={screenLayout}
      initialRouteName={initialRouteName}
      screenOptions={({ route: page }) => ({ headerShown: false, animation: transitionOf(page, animation) })}
    >
      {screens[route.name]!.map(({ name, component, noBackSwipe, getId, initialParams }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={{ gestureEnabled: !noBackSwipe }}
          getId={getId}
          initialParams={initialParams}
        />
      ))}
    </Stack.Navigator>
  );
}
