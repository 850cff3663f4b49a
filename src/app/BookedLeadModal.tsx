import { Suspense, useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/navigation/navigation';
import { sameScreen } from '@/navigation/sameScreen';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { latePrompt } from './latePrompt';

const BookedLeadPrompt = latePrompt('BookedLeadPrompt');

/** Says that the user already has an open request. Its cross closes it, or another page. */
export function BookedLeadModal() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ hotLeadState }) => hotLeadState.bookedModalOpen);
  const close = () => dispatch(action.hotLeadAction.stateChange({ bookedModalOpen: false }));
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const isStillThere = sameScreen();
    return navigationRef.addListener('state', () => !isStillThere() && leave());
  }, [isOpen]);
  return (
    isOpen && (
      <Suspense fallback={null}>
        <BookedLeadPrompt onClose={close} />
      </Suspense>
    )
  );
}
