import type { Id } from '@/api/types/common';
import { accessKeyAction, store } from '@/store';
import { toggled } from './rules';

/** The policies ticked for a new member, on the page that picks them and in the form after it. */
export const selectPolicies = (selectedPolicies: Id[]) =>
  store.dispatch(accessKeyAction.stateChange({ selectedPolicies }));

export const togglePolicySelection = (ids: Id[]) =>
  selectPolicies(toggled(store.getState().accessKeyState.selectedPolicies, ids));
