import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { action, store, useAppSelector } from '@/store';

/**
 * For each page of a form that adds a policy: the answers lie in the store, where a link may begin another form above it.
 * Whoever comes back goes on with their own. Opened with new parameters, the page takes what the store holds.
 */
export function useOwnPolicyDraft() {
  const navigation = useContext(NavigationContext);
  const params = useContext(NavigationRouteContext)?.params;
  const state = useAppSelector(({ addPolicyState }) => addPolicyState);
  const own = useRef({ state, params });
  const latest = useRef({ params, isInFront: true });

  useLayoutEffect(() => {
    latest.current.params = params;
  }, [params]);
  useEffect(() => {
    const isBegunHere = latest.current.isInFront && (navigation?.isFocused() ?? true);
    if (isBegunHere) own.current = { state, params };
    else if (state.draft === own.current.state.draft) own.current.state = state;
  }, [state, params, navigation]);

  // Before whatever else the page does when it comes to the front.
  useLayoutEffect(() => {
    const stops = [
      navigation?.addListener('blur', () => {
        latest.current.isInFront = false;
      }),
      navigation?.addListener('focus', () => {
        // It comes to the front also when it opens.
        const isBack = !latest.current.isInFront && latest.current.params === own.current.params;
        latest.current.isInFront = true;
        const { draft, sent } = store.getState().addPolicyState;
        if (isBack && draft !== own.current.state.draft)
          store.dispatch(action.addPolicyAction.stateChange({ ...own.current.state, sent }));
      }),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
}
