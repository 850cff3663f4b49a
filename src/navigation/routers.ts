import type {
  CommonActions,
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
  RouterConfigOptions,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { anew } from './anew';
import type { LinkTarget } from './linking';
import { navigationRef } from './navigation';
import { keepOpening } from './opening';
import type { RouteName } from './routes';

type NavigateAction = Extract<CommonActions.Action, { type: 'NAVIGATE' }>;
type ResetAction = Extract<CommonActions.Action, { type: 'RESET' }>;

const isNavigate = (action: NavigationAction): action is NavigateAction => action.type === 'NAVIGATE';
const isReset = (action: NavigationAction): action is ResetAction => action.type === 'RESET';

/** The bank's page. It is open until its payment is over. */
const PAYMENT = 'PaymentHandlerScreen';

/** Whether a route in front stays there: the same link was followed again, or a nested stack opens one of its screens. */
export const isSamePage = (before: object | undefined, after: object | undefined) =>
  (after && 'screen' in after) || JSON.stringify(before ?? {}) === JSON.stringify(after ?? {});

/** The state with a changed route in front. */
const changeFront = <State extends NavigationState>({ routes, ...state }: State, change: object) =>
  ({ ...state, routes: [...routes.slice(0, -1), { ...routes.at(-1), ...change }] }) as State;

/** At the end of the key of a page that was mounted anew. */
const ANEW = '*';

/** A page that is mounted anew stays where it is: it doesn't slide in. */
export const transitionOf = ({ key }: { key: string }, usual?: NativeStackNavigationOptions['animation']) =>
  key.endsWith(ANEW) ? 'none' : usual;

/**
 * For every stack of the app, as its `UNSTABLE_router`: `navigate` to a screen that is already in the stack
 * goes back to it. React Navigation itself would open a second one. If the parameters name another subject, the screen is
 * mounted anew. What its `getId` names is its subject, or else all of its parameters.
 * A screen beneath a payment isn't gone back to, because that would close the bank's page.
 */
export const stackRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (isNavigate(action)) {
      const { name, params, pop = options.routeGetIdList[name] !== anew } = action.payload;
      const front = state.routes[state.index];
      const isInFront = front?.name === name && isSamePage(front.params, params);
      const topmost = (wanted: string) => state.routes.findLastIndex((route) => route.name === wanted);
      const goesBack = isInFront || (pop && topmost(name) >= topmost(PAYMENT));
      const step = goesBack ? { ...action, payload: { ...action.payload, pop: true } } : { ...action, type: 'PUSH' };
      const next = original.getStateForAction(state, step, options);
      const open = state.routes.find(({ key }) => key === next?.routes.at(-1)?.key);
      const isSame = !params || options.routeGetIdList[name]?.({ params }) || isSamePage(open?.params, params);
      // About something else: nothing of the page before may stay, least of all a sheet or a question.
      return open && !isSame ? changeFront(next as State, { key: open.key + ANEW, state: undefined }) : next;
    }
    const next = original.getStateForAction(state, action, options);
    if (action.type === 'SET_PARAMS') {
      for (const [at, { params }] of next?.routes.entries() ?? []) keepOpening(state.routes[at]?.params, params);
    }
    const place = (next?.routes.length ?? 0) - 1;
    // Only a link's page has a path. React Navigation would drop it, here and when another page takes its place.
    const path = action.type === 'PUSH' ? (action.payload as { path?: string }).path : state.routes[place]?.path;
    if (next && path && path !== next.routes[place]?.path) return changeFront(next as State, { path });
    return next;
  },
});

type RootRouterOptions = {
  /** The first route. The app also returns to it when none of the open routes is declared any more. */
  firstRoute: () => RouteName;
  /** The target of the link that launched the app. */
  launchTarget?: LinkTarget;
  /** The root route of each nested screen that `navigate` finds by its own name. */
  navigatorOf: ReadonlyMap<string, RouteName>;
  /** Whether a route is a page of the sign-up that is under way. */
  isSignUp: (route: { name: string; params?: object }) => boolean;
};

const isHome = ({ name }: { name: string }) => name === 'Dashboard';

/** Whether a step leads 'out' of a page to the home, or to a 'tab' that the user asks for, as "Go to portfolio" does. */
function wayHome(action: NavigationAction): 'out' | 'tab' | undefined {
  if (isReset(action)) return action.payload?.routes.slice(-1).some(isHome) ? 'out' : undefined;
  // A link to the home says `pop`, and does lead there.
  if (!isNavigate(action) || !isHome(action.payload) || action.payload.pop !== undefined) return undefined;
  const { screen = 'DashboardHome' } = (action.payload.params ?? {}) as { screen?: string };
  return screen === 'DashboardHome' ? 'out' : 'tab';
}

/**
 * The root stack's router. `navigate` also takes the name of a nested screen. A reset to routes that aren't declared yet
 * waits for them: during the sign-in they are declared with the next render.
 *
 * The ways home don't close what lies beneath: a page that a link has covered, where something may be typed, the bank's
 * page, or the sign-up, during which there is no home. They lead back to it.
 */
export const rootRouter =
  ({ firstRoute, launchTarget, navigatorOf, isSignUp }: RootRouterOptions) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => {
    const stack = stackRouter(original);
    let waiting: { since: string[]; reset: PartialState<State> } | undefined;

    const startWith = (state: PartialState<State>, options: RouterConfigOptions) =>
      original.getRehydratedState({ ...state, stale: true }, options);
    const startAnew = (options: RouterConfigOptions) =>
      startWith({ routes: [{ name: firstRoute() }] } as PartialState<State>, options);

    return {
      getInitialState(options) {
        const isKnown = launchTarget?.routes.every(({ name }) => options.routeNames.includes(name));
        return isKnown ? startWith(launchTarget as PartialState<State>, options) : startAnew(options);
      },

      getStateForAction(state, action, options) {
        const isDeclared = (name: string) => state.routeNames.includes(name);
        waiting = undefined;

        const { routes, index } = state;
        const way = wayHome(action);
        const kept = routes.findLastIndex(
          (route, at) => isSignUp(route) || route.name === PAYMENT || (way === 'out' && routes[at + 1]?.path),
        );
        if (way && kept < index && kept > routes.findLastIndex(isHome)) {
          return { ...state, index: kept, routes: routes.slice(0, kept + 1) };
        }

        if (isReset(action) && action.payload?.routes.some(({ name }) => !isDeclared(name))) {
          waiting = { since: state.routeNames, reset: action.payload as PartialState<State> };
          return state;
        }
        if (isNavigate(action) && !isDeclared(action.payload.name)) {
          const { name, params, ...rest } = action.payload;
          // Several open routes may have a screen of this name: the topmost is meant. `state` may lack their nested states.
          const open = navigationRef.getRootState()?.routes.findLast(({ state }) => state?.routeNames?.includes(name));
          const holder = open?.name ?? navigatorOf.get(name);
          if (!holder || !isDeclared(holder)) return null;
          const payload = { ...rest, name: holder, params: { screen: name, params } };
          return stack.getStateForAction!(state, { ...action, payload }, options);
        }
        return stack.getStateForAction!(state, action, options);
      },

      getStateForRouteNamesChange(state, options) {
        const { since, reset } = waiting ?? {};
        const { routeNames, routeKeyChanges } = options;
        if (reset && since === state.routeNames && reset.routes.every(({ name }) => routeNames.includes(name))) {
          return startWith(reset, options);
        }
        const isAnyLeft = state.routes.some(({ name }) => routeNames.includes(name) && !routeKeyChanges.includes(name));
        return isAnyLeft ? original.getStateForRouteNamesChange(state, options) : startAnew(options);
      },
    };
  };
