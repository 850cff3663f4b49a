/*
 * Registers the account from the sign-up form, reports it to analytics, and stores the page at
 * which onboarding goes on. A press on Continue runs `signUp`, which hands `register` to the busy
 * helper; `register` calls `createUser` when no matching account is held, asks `nextStep` for the
 * page, and saves it. The result then either shows a message or opens the next route. A ref keeps
 * the created account between presses, so a failed save can be repeated without a second creation.
 */
import { useRef } from 'react';
import { appNotification } from '@/api/appNotification';
import { openHome, replaceStack } from '@/navigation/navigation';
import { callAFLogEvent, callFirebaseEvent, callTrackEvent, setUserAttribute } from '@/platform/analytics';
import { logClick } from '@/platform/events';
import { platformName } from '@/platform/platformName';
import { action, saveOnboardDetailsApi, store, useAppDispatch } from '@/store';
import { useBusy } from '@/ui/useBusy';
import { givenAnswers } from '../givenAnswers';
import type { Details } from './detailsForm';
import { installIds } from './installIds';
import { nextStep } from './nextStep';
import { useCreateAccount } from './useCreateAccount';

function logSignUp({ name, email, dob }: Details, mobileNumber: string, hasWellness: boolean) {
  // The date comes in as day/month/year: '05/11/1990' is sent as '1990-11-05' in the user
  // attribute and as '05-11-1990' in the signup event.
  const [day, month, year] = dob.split('/');
  // The limit of 1 keeps just what stands before the first space, so 'Asha Rao' gives 'Asha'.
  const [firstName = ''] = name.split(' ', 1);
  setUserAttribute('firstName', firstName);
  setUserAttribute('lastName', name.slice(firstName.length));
  setUserAttribute('dob', `${year}-${month}-${day}`);
  setUserAttribute('email', email);
  setUserAttribute('mobile', `+91${mobileNumber}`);
  setUserAttribute('userType', 'general');
  callTrackEvent('UserSignup', {
    Name: name,
    Email: email,
    status: 'TRUE',
    usertype: hasWellness ? 'b2b' : 'b2c',
    flow_variant: hasWellness ? 'A/B' : 'A',
    usertype_specific: hasWellness ? 'Welvia' : 'retail',
    OTPless: 'FALSE',
    DOB: `${day}-${month}-${year}`,
  });
  callAFLogEvent('af_signup', { af_deviceOS: platformName(), af_location: '' });
  callFirebaseEvent('fb_signup', { method: 'email' });
}

/** Creates the account, saves how far the sign-up has come, and opens what follows. */
export function useSignUp() {
  const dispatch = useAppDispatch();
  const createAccount = useCreateAccount();
  const [loading, run] = useBusy();
  /** The account that stands already, while its progress could not be saved: it is not created twice. */
  const created = useRef<{ from: string; redirectPage?: string }>(undefined);

  const createUser = async (details: Details) => {
    const ids = await installIds();
    // The new record replaces these.
    const { mobileNumber, userDetails } = store.getState().authState;
    const account = await createAccount({
      fullName: details.name,
      email: details.email,
      dob: details.dob,
      consentDetails: { syncGmail: true, appAuthentication: true },
      ...ids,
    });
    // Returning here skips the analytics below and leaves the ref empty, so the next press tries
    // the creation again.
    if (!account) return undefined;
    // Uses the number and the wellness flag that were read before the account was created.
    logSignUp(details, mobileNumber, !!userDetails?.wellnessEnabled);
    dispatch(action.permissionAction.stateChange({ hasLock: false, permissionOptInTrigger: true }));
    // The details are kept as text so that a later press can be compared with them by value.
    return { from: JSON.stringify(details), redirectPage: account.onboardingRedirectPage };
  };

  /** Returns the next page, or nothing if the account couldn't be created; the message has been shown by then. */
  const register = async (details: Details) => {
    // The same details after a failed save reuse the account; a changed email, for example, gives
    // another text and calls `createUser` again.
    if (created.current?.from !== JSON.stringify(details)) created.current = await createUser(details);
    if (!created.current) return undefined;
    const { insuranceCategories } = givenAnswers(store.getState());
    const { dropPage, route } = nextStep(insuranceCategories ?? [], created.current.redirectPage);
    const { mobileNumber } = store.getState().authState;
    const { data } = await dispatch(saveOnboardDetailsApi({ mobileNumber, dropPage, question: null, answers: [] }));
    // An answer without data counts as not saved, just like a status other than 1.
    return { route, isSaved: data?.status === 1 };
  };

  const signUp = (details: Details) => {
    callTrackEvent('App_lock_auth');
    logClick('Continue', 'onboarding_signup', 'na');
    return run(() => register(details), {
      show: (next) =>
        next?.isSaved === false &&
        appNotification('error', 'Something went wrong', 'Your details are saved. Please continue again.'),
      lead: (next) => {
        // Nothing opens when there is no account (undefined) or when the save failed (false).
        if (!next?.isSaved) return;
        if (next.route === 'Dashboard') openHome();
        else replaceStack(next.route);
      },
    });
  };

  return { loading, signUp };
}
