import { CommonActions, type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { appNotification, type Outcome } from '@/api';
import { now } from '@/common/clock';
import { showFailure } from '@/store';
import { offerNotifications } from '@/store/actions';
import { AlertModal } from '@/ui/AlertModal';
import { useBusy } from '@/ui/useBusy';
import { useStayWhile } from '@/ui/useStayWhile';
import type { saveAccess } from './saveAccess';

/** After the last page has closed, the user is asked to allow notifications. */
const PAUSE = 1000;

/** The server refuses what has been deleted on another phone, and says so. */
export const showProblem = (reply?: Outcome<unknown>) => {
  const { status = 500 } = reply?.response ?? {};
  if (status < 500) showFailure(reply);
  else appNotification('error', 'Something went wrong!', '');
};

/**
 * Saves a member's access. After that, `dialog` shows the success and leads to the overview. While the save is running,
 * the user can't go back and change the selection.
 */
export function useSave({ isSwitching = false, leave }: { isSwitching?: boolean; leave?: () => void } = {}) {
  const navigation = useNavigation();
  const [isSaving, run] = useBusy();
  const [isDone, setIsDone] = useState(false);
  const goBack = useStayWhile(isSaving || isSwitching, leave);

  const save = (call: () => ReturnType<typeof saveAccess>) =>
    run(call, { show: (answer) => (answer === true ? setIsDone(true) : showProblem(answer || undefined)) });

  const finish = () => {
    setIsDone(false);
    openOverview(navigation);
    offerNotifications('Enable notifications to receive real-time updates as & when the family is updated.', {
      after: PAUSE,
      triggerTime: now(),
    });
  };

  const dialog = (
    <AlertModal
      visible={isDone}
      title="Policies shared successfully"
      description="Your family now has access to your insurance policies"
      confirmButton={{ text: 'Done', variant: 'green-solid', onPress: finish }}
    />
  );
  return { isSaving, save, goBack, dialog };
}

/** Opens the overview without any form beneath it. */
export const openOverview = (navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch'>) =>
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'LandingPageAccessKey' }] }));
