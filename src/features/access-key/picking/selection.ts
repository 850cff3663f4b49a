import type { Id } from '@/api/types/common';
import { sameSession } from '@/common/session';
import { accessKeyAction, store } from '@/store';
import { toggled } from './rules';

const ticked = () => store.getState().accessKeyState.selectedPolicies;

/** The policies ticked for a new member, on the page that picks them and in the form after it. */
export const selectPolicies = (selectedPolicies: Id[]) =>
  store.dispatch(accessKeyAction.stateChange({ selectedPolicies }));

export const togglePolicySelection = (ids: Id[]) => selectPolicies(toggled(ticked(), ids));

/** Begins with nothing ticked. The returned function puts back what was ticked before: a page beneath may be about it. */
export function beginSelection() {
  const before = ticked();
  const isCurrent = sameSession();
  selectPolicies([]);
  return () => {
    if (isCurrent()) selectPolicies(before);
  };
}
