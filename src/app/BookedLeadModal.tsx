import { lazy } from 'react';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { Overlay } from '@/ui/Overlay';

const BookedLeadPrompt = lazy(async () => ({ default: (await import('./prompts')).BookedLeadPrompt }));

/** Tells, over whatever screen is open, that the user already has an open request. Only its cross closes it. */
export function BookedLeadModal() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ hotLeadState }) => hotLeadState.bookedModalOpen);
  return (
    isOpen && (
      <Overlay layer="prompt">
        <BookedLeadPrompt onClose={() => dispatch(action.hotLeadAction.stateChange({ bookedModalOpen: false }))} />
      </Overlay>
    )
  );
}
