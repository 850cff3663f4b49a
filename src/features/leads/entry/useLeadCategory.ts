import { useEffect, useRef, useState } from 'react';
import { action, store, useAppSelector } from '@/store';
import { useScreenFocus } from '@/ui/useScreenFocus';

const answers = () => store.getState().hotLeadState.userInputData;

/**
 * What the server offers under the name that this screen's lead bears. A link may begin another lead above it: when the
 * user is back, this one goes on with its own answers.
 */
export function useLeadCategory() {
  const isFocused = useScreenFocus();
  const [name] = useState(() => answers().category);
  const own = useRef(answers());

  useEffect(() => {
    if (!isFocused) return;
    if (answers() !== own.current) store.dispatch(action.hotLeadAction.stateChange({ userInputData: own.current }));
    return () => {
      own.current = answers();
    };
  }, [isFocused]);

  return useAppSelector(({ hotLeadState }) => hotLeadState.categories.find((category) => category.name === name));
}
