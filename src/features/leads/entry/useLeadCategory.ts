import { useEffect, useRef, useState } from 'react';
import { action, store, useAppSelector } from '@/store';
import { useScreenFocus } from '@/ui/useScreenFocus';

function heldForm() {
  const { draft, userInputData } = store.getState().hotLeadState;
  return { draft, userInputData };
}

/**
 * For each page of a lead's form: what the server offers under the name of its category. The answers lie in the store,
 * where a link may begin another form above this page. When the user returns, the page puts its own answers back.
 */
export function useLeadCategory() {
  const isFocused = useScreenFocus();
  const [first] = useState(heldForm);
  const own = useRef(first);

  useEffect(
    () =>
      store.subscribe(() => {
        const held = heldForm();
        if (held.draft === own.current.draft) own.current = held;
      }),
    [],
  );
  useEffect(() => {
    if (isFocused && heldForm().draft !== own.current.draft) {
      store.dispatch(action.hotLeadAction.stateChange(own.current));
    }
  }, [isFocused]);

  const name = first.userInputData.category;
  return useAppSelector(({ hotLeadState }) => hotLeadState.categories.find((category) => category.name === name));
}
