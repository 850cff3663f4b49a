import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { store } from '@/store';
import { putBack } from '@/store/root';

/** The form, and the payment with its policyholder if the form files one. */
function heldForm() {
  const { addPolicyState, policyJourney, postPaymentInsState } = store.getState();
  return { addPolicyState, policyJourney, postPaymentInsState };
}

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
    let own = heldForm();
    const isOwn = () => heldForm().addPolicyState.draft === own.addPolicyState.draft;
    const stopListening = store.subscribe(() => {
      if (isOwn() || (!hasBegun && (navigation?.isFocused() ?? true))) own = heldForm();
    });
    const stopWaiting = navigation?.addListener('focus', () => {
      if (isOwn()) return;
      // Neither belongs to one form alone: the last save and the kinds of insurance.
      const { sent, categoryResponseList } = store.getState().addPolicyState;
      const addPolicyState = { ...own.addPolicyState, sent, categoryResponseList };
      store.dispatch(putBack({ ...store.getState(), ...own, addPolicyState }));
    });
    return () => {
      stopListening();
      stopWaiting?.();
    };
  }, [navigation, hasBegun]);
}
