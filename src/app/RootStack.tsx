import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import type { LinkTarget } from '@/navigation/linking';
import { rootRouter, transitionOf } from '@/navigation/routers';
import type { RootParamList, RouteName } from '@/navigation/routes';
import { useAppSelector } from '@/store';
import { screenLayout } from '@/ui/screenLayout';
import type { Screen } from './feature';
import { fetchFeatures, fetchSignIn, screenOf } from './features';
import { firstRoute } from './firstRoute';
import { isSignUp } from './isSignUp';
import { NestedStack } from './NestedStack';
import { navigatorOf } from './navigatorOf';
import { rootRoutes } from './rootRoutes';
import { UiKit } from './uiKit';

const Stack = createNativeStackNavigator<RootParamList>();

const names = Object.keys(rootRoutes) as RouteName[];

const screens = Object.fromEntries(
  names.map((name) => {
    const row = rootRoutes[name];
    return [name, row.feature ? screenOf(name, row) : NestedStack];
  }),
) as Record<RouteName, Screen>;

/** Counts the logouts. Each removes all screens of the session, also those that need no sign-in. */
function useLogouts(isSignedIn: boolean) {
  const [known, setKnown] = useState({ isSignedIn, logouts: 0 });
  if (known.isSignedIn !== isSignedIn) {
    setKnown({ isSignedIn, logouts: known.logouts + (isSignedIn ? 0 : 1) });
  }
  return known.logouts;
}

export function RootStack({ launchTarget }: { launchTarget?: LinkTarget }) {
  const isSignedIn = useAppSelector(({ authState }) => Boolean(authState.authToken));
  const hasWellness = useAppSelector(({ authState }) => authState.userDetails?.wellnessEnabled === true);
  const logouts = useLogouts(isSignedIn);
  const [router] = useState(() => rootRouter({ firstRoute, launchTarget, navigatorOf, isSignUp }));

  useEffect(() => {
    // Later than the first screen, whose own code comes first.
    const timer = setTimeout(isSignedIn ? fetchFeatures : fetchSignIn, 2000);
    return () => clearTimeout(timer);
  }, [isSignedIn]);

  const isDeclared = (name: RouteName) => {
    const { when } = rootRoutes[name];
    return when === 'always' || (isSignedIn && (when === 'signed in' || hasWellness));
  };

  return (
    <Stack.Navigator
      UNSTABLE_router={router}
      screenLayout={screenLayout}
      screenOptions={({ route }) => ({ headerShown: false, animation: transitionOf(route) })}
    >
      {names.filter(isDeclared).map((name) => {
        const { noBackSwipe, getId, initialParams } = rootRoutes[name];
        return (
          <Stack.Screen
            key={name}
            name={name}
            component={screens[name]}
            navigationKey={String(logouts)}
            options={{ gestureEnabled: !noBackSwipe }}
            getId={getId}
            initialParams={initialParams}
          />
        );
      })}
      {UiKit && <Stack.Screen name={'UiKit' as RouteName} component={UiKit} />}
    </Stack.Navigator>
  );
}
