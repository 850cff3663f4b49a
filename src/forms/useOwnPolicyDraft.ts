import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { action, store } from '@/store';

/**
 * For each page of a form that adds a policy. The answers lie in the store, where a link may begin another form above the
 * page. The page follows the store's form while it is in front, or while the form is still its own. When it comes back to
 * the front and finds another form, it restores its own.
 * A sheet passes `hasBegun` once it has begun its form: what begins after that, on the page beneath it too, isn't its own.
 */
export function useOwnPolicyDraft(hasBegun = false) {
  const navigation = useContext(NavigationContext);

  // Before whatever else the page does when it comes to the front.
  useLayoutEffect(() => {
    const held = () => store.getState().addPolicyState;
    let own = held();
    const stopListening = store.subscribe(() => {
      if (held().draft === own.draft || (!hasBegun && (navigation?.isFocused() ?? true))) own = held();
    });
    const stopWaiting = navigation?.addListener('focus', () => {
      // Neither belongs to one form alone: the last save and the kinds of insurance.
      const { draft, sent, categoryResponseList } = held();
      if (draft === own.draft) return;
      store.dispatch(action.addPolicyAction.stateChange({ ...own, sent, categoryResponseList }));
    });
    return () => {
      stopListening();
      stopWaiting?.();
    };
  }, [navigation, hasBegun]);
}
