import { useEffect, useEffectEvent, useState } from 'react';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { useScreenFocus } from '@/ui/useScreenFocus';

/**
 * What the server offers under the name that this screen's lead bears. A link may begin another lead above it: when the
 * user is back, this one goes on.
 */
export function useLeadCategory() {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const userInputData = useAppSelector(({ hotLeadState }) => hotLeadState.userInputData);
  const leadResponse = useAppSelector(({ hotLeadState }) => hotLeadState.leadResponse);
  const [own, setOwn] = useState({ userInputData, leadResponse });

  const isAnother = userInputData.category !== own.userInputData.category;
  const isNews = userInputData !== own.userInputData || leadResponse !== own.leadResponse;
  if (isFocused && isNews && !isAnother) setOwn({ userInputData, leadResponse });

  const goOn = useEffectEvent(() => void dispatch(action.hotLeadAction.stateChange(own)));
  useEffect(() => {
    if (isFocused && isAnother) goOn();
  }, [isFocused, isAnother]);

  return useAppSelector(({ hotLeadState }) =>
    hotLeadState.categories.find(({ name }) => name === own.userInputData.category),
  );
}
