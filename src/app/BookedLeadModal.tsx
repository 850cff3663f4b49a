import { Suspense } from 'react';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { latePrompt } from './latePrompt';

const BookedLeadPrompt = latePrompt('BookedLeadPrompt');

/** Says, above any screen, that the user already has an open request. Only its cross closes it. */
export function BookedLeadModal() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ hotLeadState }) => hotLeadState.bookedModalOpen);
  return (
    isOpen && (
      <Suspense fallback={null}>
        <BookedLeadPrompt onClose={() => dispatch(action.hotLeadAction.stateChange({ bookedModalOpen: false }))} />
      </Suspense>
    )
  );
}
