import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { TalkToUsModal } from '@/features/leads';
import { action, useAppDispatch } from '@/store';

/** The sheet in which the user asks to be called: `open` opens it, and the caller draws `sheet`. */
export function useTalkToUs(onToggled?: () => void) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);

  const set = (isNowOpen: boolean) => {
    onToggled?.();
    setIsOpen(isNowOpen);
  };
  const open = () => {
    // Nothing is chosen in advance.
    dispatch(action.homeAction.stateChange({ touCatSelected: 0 }));
    set(true);
  };
  const sheet = isOpen && <TalkToUsModal modalVisible toggleModal={() => set(false)} navigation={navigation} />;
  return { open, sheet };
}
