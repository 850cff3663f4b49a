import type {
  CommonActions,
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
  RouterConfigOptions,
} from '@react-navigation/native';
import { homes } from './homes';
import type { RouteName } from './routes';

type NavigateAction = Extract<CommonActions.Action, { type: 'NAVIGATE' }>;
type ResetAction = Extract<CommonActions.Action, { type: 'RESET' }>;

const isNavigate = (action: NavigationAction): action is NavigateAction => action.type === 'NAVIGATE';
const isReset = (action: NavigationAction): action is ResetAction => action.type === 'RESET';

/**
 * For every stack of the app, as its `UNSTABLE_router`: `navigate` to a screen that is already in the stack
 * goes back to it with the new parameters. React Navigation itself would open a second one.
 */
export const stackRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      isNavigate(action) ? { ...action, payload: { ...action.payload, pop: action.payload.pop ?? true } } : action,
      options,
    ),
});

/** The navigator that holds a screen of this name: an open one, the topmost first, else the one that `homes` names. */
function holderOf(name: string, state: NavigationState) {
  const open = state.routes.findLast((route) => route.state?.routeNames?.includes(name));
  return open?.name ?? homes.get(name);
}

/**
 * The root stack's router. It also takes the names of nested screens, and it keeps a reset to routes that are not
 * declared yet: at the sign-in they come with the next render.
 * `firstRoute` names the route to start anew from when a change of the declared routes leaves none.
 */
export const rootRouter =
  (firstRoute: () => RouteName) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => {
    const stack = stackRouter(original);
    let waiting: { since: string[]; reset: PartialState<State> } | undefined;

    const start = (reset: PartialState<State>, options: RouterConfigOptions) =>
      original.getRehydratedState({ ...reset, stale: true }, options);

    return {
      getStateForAction(state, action, options) {
        const isDeclared = (name: string) => state.routeNames.includes(name);

        if (isReset(action) && action.payload?.routes.some((route) => !isDeclared(route.name))) {
          waiting = { since: state.routeNames, reset: action.payload as PartialState<State> };
          return state;
        }
        if (isNavigate(action) && !isDeclared(action.payload.name)) {
          const { name, params, ...rest } = action.payload;
          const holder = holderOf(name, state);
          if (!holder || !isDeclared(holder)) return null;
          const payload = { ...rest, name: holder, params: { screen: name, params, pop: true } };
          return stack.getStateForAction!(state, { ...action, payload }, options);
        }
        return stack.getStateForAction!(state, action, options);
      },

      getStateForRouteNamesChange(state, options) {
        const { since, reset } = waiting ?? {};
        waiting = undefined;
        if (
          reset &&
          since === state.routeNames &&
          reset.routes.every(({ name }) => options.routeNames.includes(name))
        ) {
          return start(reset, options);
        }
        const stays = state.routes.some(
          ({ name }) => options.routeNames.includes(name) && !options.routeKeyChanges.includes(name),
        );
        if (stays) return original.getStateForRouteNamesChange(state, options);
        return start({ routes: [{ name: firstRoute() }] } as PartialState<State>, options);
      },
    };
  };
