import type { LinkTarget } from './linking';
import { navigationRef } from './navigation';
import { isSamePage } from './routers';

/** Their user goes from one vehicle or card to the next. In front, they take a link to another one themselves. */
const browsed = ['MotorHome', 'CreditCardHome'];

/**
 * Whether a link goes back to an open route, and closes what lies above it: there is one home, and one SOS home. While the
 * SOS home is open, an alert may be counting down there, so a link to the home opens another one above it.
 */
function isOpenOnce(name: string) {
  const routes = navigationRef.getRootState()?.routes;
  const sosHome = routes?.find(({ state }) => state?.routes.some((screen) => screen.name === 'SosHomeScreen'));
  return name === (sosHome?.name ?? 'Dashboard');
}

/** Opens a link's page above all that is open, with a stack of its own: nothing that is typed there closes. */
export function openAbove({ name, params, path, state }: LinkTarget['routes'][0]) {
  const screen = state?.routes[0];
  const page = screen ?? { name, params };
  const front = navigationRef.getCurrentRoute();
  const isInFront = front?.name === page.name && (browsed.includes(page.name) || isSamePage(front.params, page.params));
  navigationRef.dispatch({
    type: isInFront || isOpenOnce(name) ? 'NAVIGATE' : 'PUSH',
    payload: {
      name,
      params: screen ? { screen: screen.name, params: screen.params } : params,
      // `openHome` leads back from a page that has one.
      path: isInFront ? undefined : (screen?.path ?? path),
      pop: true,
    },
    target: navigationRef.getRootState()?.key,
  });
}
