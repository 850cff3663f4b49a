import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { HotLeadField } from '@/api/types/leads';
import type { OpenLead } from '@/navigation/params/leads';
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

/** Where the user picks a time for the call about a saved lead, in place of this screen. */
export function useOpenCallTimes() {
  const navigation = useNavigation();
  return (lead: OpenLead) => navigation.dispatch(StackActions.replace('GetSlotsNewBooking', lead));
}

/** The form of a category. Its answers stand in the store, its messages here. */
export function useLeadForm() {
  const dispatch = useAppDispatch();
  const [errors, setErrors] = useState<Record<string, string>>({});

  return {
    errors,
    change({ name, value }: HotLeadInputChange, more?: Record<string, unknown>) {
      dispatch(action.hotLeadAction.inputChange({ [name]: value, ...more }));
      if (errors[name]) setErrors((now) => ({ ...now, [name]: '' }));
    },
    /** Gives the saved lead, or nothing when there is something to correct. */
    async send(fields: HotLeadField[]) {
      const answers = store.getState().hotLeadState.userInputData;
      const found = findErrors(fields, answers);
      setErrors(found);
      return Object.keys(found).length ? undefined : saveHotLeadsAsyncAction(answers);
    },
  };
}
