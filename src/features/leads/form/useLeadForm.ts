import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { HotLeadField, HotLeadRequest } from '@/api/types/leads';
import { action, store, useAppDispatch } from '@/store';
import { saveHotLeadsAsyncAction } from '@/store/actions';
import { findErrors } from './checks';

/** What an input reports. */
export interface HotLeadInputChange {
  name: string;
  value: unknown;
  /** How many there are of each relation. */
  optionalValue?: Record<string, number | undefined>;
}

/** Saves the lead; then the user picks a time for the call, unless another screen has come in front. */
export function useSaveLead() {
  const navigation = useNavigation();
  return async (lead: HotLeadRequest) => {
    try {
      await saveHotLeadsAsyncAction(lead);
    } catch {
      // The user has been told.
      return false;
    }
    if (navigation.isFocused()) navigation.dispatch(StackActions.replace('GetSlotsNewBooking'));
    return true;
  };
}

/** The form of a category. Its answers stand in the store, its messages here. */
export function useLeadForm() {
  const dispatch = useAppDispatch();
  const save = useSaveLead();
  const [errors, setErrors] = useState<Record<string, string>>({});

  return {
    errors,
    change({ name, value }: HotLeadInputChange, more?: Record<string, unknown>) {
      dispatch(action.hotLeadAction.inputChange({ [name]: value, ...more }));
      if (errors[name]) setErrors((now) => ({ ...now, [name]: '' }));
    },
    async send(fields: HotLeadField[]) {
      const answers = store.getState().hotLeadState.userInputData;
      const found = findErrors(fields, answers);
      setErrors(found);
      if (Object.keys(found).length === 0) await save(answers);
    },
  };
}
